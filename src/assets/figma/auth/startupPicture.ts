// Drawn by `npm run art`: change art/areas instead.
import { bitmap } from '../../imageSource';
import startupPictureFile from './startup-picture.jpg';

export const startupPicture = bitmap(startupPictureFile, 1125, 2436);
