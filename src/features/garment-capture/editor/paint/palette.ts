import { clamp } from '../../../../design/geometry/clamp';
import { type ClothesEditorDraft, DEFAULT_PAINT_PALETTE } from '../draft';

export const currentPaintColor = ({ paintPalette, paintColorKey }: ClothesEditorDraft): string =>
  (paintPalette.find(({ key }) => key === paintColorKey) ?? DEFAULT_PAINT_PALETTE[0]).value;

/** A colour joins the palette once, and isn't chosen by that. */
export function addPaintColor({ paintPalette }: ClothesEditorDraft, value: string) {
  if (paintPalette.some((color) => color.value.toLowerCase() === value.toLowerCase())) return {};
  return { paintPalette: [...paintPalette, { key: `paint-added-${paintPalette.length + 1}`, value }] };
}

/** The hue in degrees, the others from 0 to 1. */
export function hslToHex(hue: number, saturation: number, lightness: number): string {
  const chroma = (1 - Math.abs(2 * lightness - 1)) * saturation;
  /** Full within 60° of the channel's own hue, and gone at 120°. */
  const channel = (ownHue: number) => {
    const distance = Math.abs(((hue - ownHue + 540) % 360) - 180);
    const value = chroma * clamp(2 - distance / 60, 0, 1) + lightness - chroma / 2;
    return Math.round(value * 255)
      .toString(16)
      .padStart(2, '0');
  };
  return `#${channel(0)}${channel(120)}${channel(240)}`;
}

/** What the hue bar shows and picks. */
export const hueBarColor = (hue: number) => hslToHex(hue, 0.82, 0.64);

/** What the board picks at these fractions of its width and height. */
export const boardColor = (hue: number, across: number, down: number) =>
  hslToHex(hue, clamp(across, 0.02, 1), clamp(1 - down, 0.12, 0.94));
