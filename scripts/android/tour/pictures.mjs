import sharp from 'sharp';

/** About as many bytes as a photo of this size has. */
export const lengthOf = (width, height, quality = 100) => Math.round((width * height * quality) / 300);

/** Puts a plain picture, filled up to the length of a photo, among a phone's files. Gives its path. */
export async function savePicture(files, width, height, format, quality) {
  const plain = sharp({ create: { width, height, channels: 3, background: '#b66' } });
  const bytes = await plain.toFormat(format).toBuffer();
  const path = `/cache/${files.size}.${format}`;
  files.set(
    `file://${path}`,
    Buffer.concat([bytes], Math.max(bytes.length, lengthOf(width, height, quality))),
  );
  return path;
}
