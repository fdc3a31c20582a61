import { screenReader } from '../../platform/screen-reader/screenReader';
import { pause } from '../pause';

export interface PermissionNotice {
  /** Why the app is about to ask. */
  message: string;
  /** On its way out; it is gone a moment later. */
  isLeaving: boolean;
}

/** What the system's dialog waits for, so that the reason can be read first. */
const SETTLE_MS = 350;
const LEAVE_MS = 250;

let notice: PermissionNotice | null = null;
let removal: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();

function change(next: PermissionNotice | null) {
  notice = next;
  for (const listener of listeners) listener();
}

/** For the component that draws it. */
export const permissionBanner = {
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
  getSnapshot: () => notice,
};

/** Resolves when the banner has settled. A newer message takes the place of the shown one. */
export function showPermissionBanner({ message }: { message: string }): Promise<void> {
  clearTimeout(removal);
  change({ message, isLeaving: false });
  screenReader.announce(message);
  return pause(SETTLE_MS);
}

export function hidePermissionBanner(): void {
  if (!notice || notice.isLeaving) return;
  change({ ...notice, isLeaving: true });
  removal = setTimeout(() => change(null), LEAVE_MS);
}
