// The body profile: its steps and the examples of good and bad photos.
import {
  clearFace,
  clearOutline,
  closeUp,
  emptyPhoto,
  fromBehind,
  hiddenFace,
  looseClothes,
  unevenLight,
  wholeBody,
} from '../avatar/photos.mjs';
import { backdrop, disc, emblem, line, png, shape, spare } from '../pictures.mjs';

/**
 * 375 by 812 is half of the 750 by 1624 used for full pages elsewhere, so the proportions are the
 * same.
 */
const screen = (tone) => spare(backdrop(tone, { size: [375, 812] }));
/**
 * The size goes both to the drawing function and to `png`, so a photo is composed for the shape it
 * is exported in.
 */
const photo = (draw, size) => png(() => draw(size), { size, opaque: true });

export const table = 'dnaProfileAssets';
/**
 * The four `bad` examples share one square size and the two tips another, so each set lines up.
 * `emptyPhoto` is passed to `shape` as it is, not called through `photo`.
 */
export const pictures = {
  entryScreen: screen('warm'),
  reviewScreen: screen('violet'),
  successScreen: screen('mint'),
  uploadEntryScreen: screen('amber'),
  uploadSelectScreen: screen('sky'),
  uploadReviewScreen: screen('rose'),
  selectScreen: screen('sand'),
  heroLeft: photo(hiddenFace, [308, 411]),
  heroRight: photo(clearFace, [339, 467]),
  photoUploading: png(shape(emptyPhoto, { size: 300 })),
  photoSuccess: spare(png(disc('check', { size: 300, ground: '#58b58c' }))),
  tipFront: photo(wholeBody, [260, 260]),
  tipContour: photo(clearOutline, [260, 260]),
  badCloseup: photo(closeUp, [151, 151]),
  badClothes: photo(looseClothes, [151, 151]),
  badLight: photo(unevenLight, [151, 151]),
  badPosture: photo(fromBehind, [151, 151]),
  cameraIcon: line('camera', { size: 40 }),
  albumIcon: line('image', { size: 40 }),
  checkBadge: emblem('check', { size: 52, hue: 'green', radius: 24 }),
};
