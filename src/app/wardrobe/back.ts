/*
 * Tidies the cells as a wardrobe page is left and returns the screen to go back to.
 */
import type { App } from '../coordinator/app';
import type { BackTarget } from '../navigation/route';

export const leaveClosetForm = ({ cells }: App): BackTarget => {
  cells.set({ closetFormEditing: false, closetCoverFile: null });
  return 'clothesHome';
};

/**
 * The tab has to match the page returned to.
 */
export const leavePhysicalWardrobe = ({ cells }: App): BackTarget => {
  const { physicalPlaceholderOrigin: origin } = cells.get();
  cells.set({ activeBottomTab: origin === 'profile' ? 'profile' : 'wardrobe' });
  return origin;
};
