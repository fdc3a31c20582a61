import { log } from '../../platform/log/log';
import { screenReader } from '../../platform/screen-reader/screenReader';
import { isAuthScreen } from '../navigation/routeIds';
import { after, type Cells, watch } from './cells';
import type { ToastStyle, ToastVariant } from './state';

const TOAST_DURATION_MS = 2200;

export type ShowToast = (message: string, variant?: ToastVariant, style?: ToastStyle) => void;

const expiredTexts = ['未登录或登录已失效', '登录状态已失效'];

/** The texts by which the service and the request pipeline say that the session is over. */
const isAuthExpiredToastMessage = (message: string) => expiredTexts.some((text) => message.includes(text));

/** One toast at a time. Nobody who is signing in, or has just signed out, is told that the session is over. */
export const createToast =
  (cells: Cells): ShowToast =>
  (message, variant = 'info', style = 'default') => {
    const { currentScreen, authExpiredMuteUntil } = cells.get();
    const muted = Date.now() <= authExpiredMuteUntil;
    if (isAuthExpiredToastMessage(message) && (muted || isAuthScreen(currentScreen))) {
      log.info('auth', 'suppress auth-expired toast', { message, screen: currentScreen, muted });
      return;
    }
    log.info('auth', 'show toast', { message, variant, screen: currentScreen });
    cells.set({ toastMessage: message || null, toastVariant: variant, toastStyle: style });
    // Not by the toast itself: it is drawn anew when a window opens or closes meanwhile, and would be heard twice.
    if (message) screenReader.announce(message);
  };

/** Takes each toast away after its time, and a message of an expired session as soon as sign-in is on screen. */
export function startToasts(cells: Cells): () => void {
  const stopTimer = watch(
    cells,
    (state) => [state.toastMessage] as const,
    ([message], signal) => {
      if (message) after(TOAST_DURATION_MS, signal, () => cells.set({ toastMessage: null }));
    },
  );
  const stopClearing = watch(
    cells,
    (state) => [state.toastMessage, state.currentScreen] as const,
    ([message, screen]) => {
      if (message && isAuthScreen(screen) && isAuthExpiredToastMessage(message)) {
        cells.set({ toastMessage: null });
      }
    },
  );
  return () => {
    stopTimer();
    stopClearing();
  };
}
