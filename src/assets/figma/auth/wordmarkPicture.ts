// Drawn by `npm run art`: change art/areas instead.
import { bitmap } from '../../imageSource';
import wordmarkPictureFile from './wordmark-picture.png';

export const wordmarkPicture = bitmap(wordmarkPictureFile, 945, 198);
