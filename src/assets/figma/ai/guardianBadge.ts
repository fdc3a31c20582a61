// Drawn by `npm run art`: change art/areas instead.
import { bitmap } from '../../imageSource';
import guardianBadgeFile from './guardian-badge.png';

export const guardianBadge = bitmap(guardianBadgeFile, 456, 501);
