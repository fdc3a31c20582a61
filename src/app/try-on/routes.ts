import { placeholder } from '../navigation/placeholder';
import type { Routes } from '../navigation/route';

export const tryOnRoutes = {
  tryOn: { scene: placeholder, tab: 'wardrobe', back: 'clothesDetail' },
  myPhotoCapture: { scene: placeholder, tab: 'wardrobe', back: 'myPhotoConfirm' },
  myPhotoConfirm: { scene: placeholder, tab: 'wardrobe', back: 'tryOn' },
  dnaTryOn: { scene: placeholder, back: 'dnaProfile', pushesHistory: true },
  dnaTryOnHistory: { scene: placeholder, back: 'dnaTryOn', pushesHistory: true },
} satisfies Routes;
