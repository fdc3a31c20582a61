import { type CropRatioKey, type CropRect, createDefaultCropRect } from './crop/cropGeometry';

export type EditorTool = 'crop' | 'rotate' | 'paint';

export interface PaintColor {
  readonly key: string;
  /** "#" and six hexadecimal digits. */
  readonly value: string;
}

/** One dab of the brush. Its centre and size are fractions of the picture, whatever size that is drawn at. */
export interface PaintStroke {
  readonly id: string;
  readonly color: string;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  readonly hardness: number;
  readonly opacity: number;
  /** In degrees. */
  readonly rotation: number;
}

/** The edits of all tools. A draft never changes, so the next one shares what it leaves alone. */
export interface ClothesEditorDraft {
  readonly cropRatioKey: CropRatioKey;
  readonly cropRect: CropRect;
  /** Whole degrees, clockwise. */
  readonly rotationAngle: number;
  readonly flipHorizontal: boolean;
  readonly flipVertical: boolean;
  readonly paintColorKey: string;
  readonly paintPalette: readonly PaintColor[];
  readonly brushSize: number;
  readonly brushHardness: number;
  /** The number of the last dab. */
  readonly paintStrokeCount: number;
  readonly paintStrokes: readonly PaintStroke[];
}

export const DEFAULT_PAINT_PALETTE = [
  { key: 'paint-black', value: '#262626' },
  { key: 'paint-gray', value: '#AFAFB1' },
  { key: 'paint-orange', value: '#DE822D' },
  { key: 'paint-beige', value: '#D7C3A3' },
  { key: 'paint-pink', value: '#D8ADA2' },
  { key: 'paint-brown', value: '#7A563C' },
  { key: 'paint-red', value: '#A93434' },
  { key: 'paint-blue', value: '#4D86B8' },
  { key: 'paint-green', value: '#5E7830' },
] as const satisfies readonly PaintColor[];

/** Each tool's own fields, as they start and as its reset restores them. */
export const INITIAL_TOOL_FIELDS = {
  crop: { cropRatioKey: 'free', cropRect: createDefaultCropRect('free') },
  rotate: { rotationAngle: 0, flipHorizontal: false, flipVertical: false },
  paint: {
    paintColorKey: DEFAULT_PAINT_PALETTE[0].key,
    paintPalette: DEFAULT_PAINT_PALETTE,
    brushSize: 6,
    brushHardness: 4,
    paintStrokeCount: 0,
    paintStrokes: [],
  },
} as const satisfies Record<EditorTool, Partial<ClothesEditorDraft>>;

export function buildInitialDraft(): ClothesEditorDraft {
  const { crop, rotate, paint } = INITIAL_TOOL_FIELDS;
  return { ...crop, ...rotate, ...paint };
}

export const isDraftEqual = (a: ClothesEditorDraft, b: ClothesEditorDraft) => isEqual(a, b);

/** Stops at what both share, so that thousands of dabs cost nothing. */
function isEqual(a: unknown, b: unknown): boolean {
  if (a === b) return true;
  if (!isRecord(a) || !isRecord(b)) return false;
  const keys = Object.keys(a);
  return keys.length === Object.keys(b).length && keys.every((key) => isEqual(a[key], b[key]));
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;
