// The body profile: its steps and the examples of good and bad photos.
import { backdrop, disc, line, look, png, spare } from '../pictures.mjs';

const screen = (tone) => spare(backdrop(tone, { size: [375, 812] }));
const example = { size: [300, 300], tone: 'sand' };

export const table = 'dnaProfileAssets';
export const pictures = {
  entryScreen: screen('warm'),
  reviewScreen: screen('violet'),
  successScreen: screen('mint'),
  uploadEntryScreen: screen('amber'),
  uploadSelectScreen: screen('sky'),
  uploadReviewScreen: screen('rose'),
  selectScreen: screen('sand'),
  heroLeft: look('winter', { size: [308, 411], tone: 'sky' }),
  heroRight: look('avatarFemale', { size: [339, 467], tone: 'warm' }),
  photoUploading: png(line('image-up', { size: 300, color: '#d9cec4', width: 1 })),
  photoSuccess: spare(png(disc('check', { size: 300, ground: '#58b58c' }))),
  tipFront: look('avatarFemale', example),
  tipContour: look('avatarMale', example),
  badCloseup: look('blossom', { ...example, zoom: 3 }),
  badClothes: look('longCoat', { ...example, zoom: 1 }),
  badLight: look('avatarFemale', { ...example, tone: 'night', zoom: 1 }),
  badPosture: look('garden', { ...example, zoom: 1 }),
  cameraIcon: line('camera', { size: 40 }),
  albumIcon: line('image', { size: 40 }),
  checkBadge: disc('check', { size: 52, ground: '#58b58c', width: 2.6 }),
};
