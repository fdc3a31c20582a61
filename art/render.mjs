// SVG text to picture files.
import sharp from 'sharp';

const pixelsPerUnit = 1.5;
const softPixelsPerUnit = 0.25;
const spareWidth = 200;

/** The pixels of a picture's file. */
export function pixels({ size: [w, h], spare, soft }) {
  const full = soft ? softPixelsPerUnit : pixelsPerUnit;
  const scale = spare ? Math.min(full, spareWidth / w) : full;
  return [w, h].map((side) => Math.max(1, Math.round(side * scale)));
}

export const fileType = ({ kind, opaque }) => (kind === 'gif' ? 'gif' : opaque ? 'jpg' : 'png');

/**
 * SVG text fitted whole into a box of pixels, or covering it, which leaves no bare line at an edge. A blur fades
 * where the drawing ends: `data-bleed` tells how many units round the picture are drawn for it and cut off.
 */
export function fitted(text, [width, height], fit = 'contain') {
  const bleed = Number(text.match(/data-bleed="(\d+)"/)?.[1] ?? 0);
  const [w, h] = text
    .match(/width="([\d.]+)" height="([\d.]+)"/)
    .slice(1)
    .map((side) => side - 2 * bleed);
  // Filter lighting follows the pixel grid, so lit cloth is always drawn at one scale and then resized.
  const scale = text.includes('feDiffuseLighting') ? pixelsPerUnit : Math.min(width / w, height / h);
  const drawn = [w, h].map((side) => (side + 2 * bleed) * scale);
  const sized = text.replace(/width="[\d.]+" height="[\d.]+"/, `width="${drawn[0]}" height="${drawn[1]}"`);
  const image = sharp(Buffer.from(sized), { unlimited: true });
  if (bleed) {
    const edge = Math.ceil(bleed * scale);
    const [inner, tall] = drawn.map((side) => Math.floor(side) - 2 * edge);
    image.extract({ left: edge, top: edge, width: inner, height: tall });
  }
  return image.resize(width, height, { fit, background: '#0000' });
}

/** GIF knows no half-transparency: soft edges are mixed with the page's cream. */
async function gifFrame(text, size) {
  const { data, info } = await fitted(text, size).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  for (let p = 0; p < data.length; p += 4) {
    const alpha = data[p + 3] / 255;
    for (const [i, cream] of [255, 246, 236].entries()) {
      data[p + i] = data[p + i] * alpha + cream * (1 - alpha);
    }
    data[p + 3] = alpha < 0.06 ? 0 : 255;
  }
  return sharp(data, { raw: info }).png().toBuffer();
}

export async function render(picture, drawn) {
  const size = pixels(picture);
  if (picture.kind === 'gif') {
    const frames = await Promise.all(drawn.map((text) => gifFrame(text, size)));
    return sharp(frames, { join: { animated: true } })
      .gif({ delay: 90, loop: 0, effort: 10 })
      .toBuffer();
  }
  if (picture.opaque) {
    return fitted(drawn, size, 'cover')
      .flatten({ background: '#fff6ec' })
      .jpeg({ quality: 86, mozjpeg: true })
      .toBuffer();
  }
  const palette = { palette: true, colours: 256, quality: 92, effort: 8, dither: 0.7 };
  return fitted(drawn, size)
    .png(picture.soft ? { compressionLevel: 9 } : palette)
    .toBuffer();
}
