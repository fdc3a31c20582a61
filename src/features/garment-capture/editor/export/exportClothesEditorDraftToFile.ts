import { clamp } from '../../../../design/geometry/clamp';
import { saveJpegUpload } from '../../../../services/device/jpegUpload';
import { type LoadedImage, loadSourceImage } from '../../../../services/device/sourceImage';
import type { UploadFile } from '../../../../services/device/uploadFile';
import type { ClothesEditorDraft, EditorTool } from '../draft';
import { stampPaintStrokes } from './stampPaintStrokes';

const edits: Record<EditorTool, (image: LoadedImage, draft: ClothesEditorDraft) => Promise<void>> = {
  crop: applyCropRect,
  rotate: applyRotation,
  paint: (image, { paintStrokes }) => stampPaintStrokes(image, paintStrokes),
};

/** The picture at its full size with the edits of one tool, as that tool's preview shows them, in a JPEG file. */
export async function exportClothesEditorDraftToFile(
  address: string,
  draft: ClothesEditorDraft,
  tool: EditorTool,
  name: string | undefined,
): Promise<UploadFile> {
  const image = await loadSourceImage(address);
  try {
    await edits[tool](image, draft);
    return await saveJpegUpload(image, { quality: 92, name, prefix: 'garment-edited' });
  } finally {
    image.dispose();
  }
}

async function applyCropRect(image: LoadedImage, { cropRatioKey, cropRect }: ClothesEditorDraft) {
  if (cropRatioKey === 'origin') return;
  const [left, right] = pixelEdges(cropRect.x, cropRect.width, image.width);
  const [top, bottom] = pixelEdges(cropRect.y, cropRect.height, image.height);
  await image.crop(left, top, right, bottom);
}

/** Inside the picture, and at least a pixel apart. */
function pixelEdges(start: number, length: number, pixels: number) {
  const first = clamp(Math.round(start * pixels), 0, Math.max(pixels - 2, 0));
  return [first, clamp(Math.round((start + length) * pixels), first + 1, pixels)] as const;
}

/** Mirrored first, as in the preview. The other way round, one flip would reverse the turn. */
async function applyRotation(image: LoadedImage, draft: ClothesEditorDraft) {
  if (draft.flipHorizontal) await image.mirror('leftToRight');
  if (draft.flipVertical) await image.mirror('topToBottom');
  if (draft.rotationAngle !== 0) await image.rotate(draft.rotationAngle);
}
