// Drawn by `npm run art`: change art/areas instead.
import * as bitmaps from './bitmaps';
import * as drawings from './drawings';

export const dnaProfileAssets = {
  entryScreen: bitmaps.entryScreen,
  reviewScreen: bitmaps.reviewScreen,
  successScreen: bitmaps.successScreen,
  uploadEntryScreen: bitmaps.uploadEntryScreen,
  uploadSelectScreen: bitmaps.uploadSelectScreen,
  uploadReviewScreen: bitmaps.uploadReviewScreen,
  selectScreen: bitmaps.selectScreen,
  heroLeft: bitmaps.heroLeft,
  heroRight: bitmaps.heroRight,
  photoUploading: bitmaps.photoUploading,
  photoSuccess: bitmaps.photoSuccess,
  tipFront: bitmaps.tipFront,
  tipContour: bitmaps.tipContour,
  badCloseup: bitmaps.badCloseup,
  badClothes: bitmaps.badClothes,
  badLight: bitmaps.badLight,
  badPosture: bitmaps.badPosture,
  cameraIcon: drawings.cameraIcon,
  albumIcon: drawings.albumIcon,
  checkBadge: drawings.checkBadge,
} as const;
