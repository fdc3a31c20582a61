/*
 * Sets the tab and mode that the next page opens with, then names that page as the back target.
 */
import type { App } from '../coordinator/app';
import type { BackTarget } from '../navigation/route';

export function leaveMyPhotoCapture({ cells }: App): BackTarget {
  cells.set({ initialAvatarTab: 'my-photo', initialMode: 'guide' });
  return 'myPhotoConfirm';
}

export function leaveMyPhotoConfirm({ cells }: App): BackTarget {
  cells.set({ initialAvatarTab: 'preset', initialMode: 'preset' });
  return 'tryOn';
}
