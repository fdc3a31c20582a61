import { placeholder } from '../navigation/placeholder';
import type { Routes } from '../navigation/route';

export const bodyProfileRoutes = {
  dnaProfile: { scene: placeholder, back: 'profile' },
} satisfies Routes;
