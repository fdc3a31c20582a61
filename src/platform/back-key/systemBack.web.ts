import type { ListenToSystemBack } from './types';

/**
 * A browser has no back key: Escape takes its place. An open window hears it first, on the document, and keeps
 * it to itself; so this listens one step further out.
 */
export const listenToSystemBack: ListenToSystemBack = (onPress) => {
  if (typeof window === 'undefined') return;
  window.addEventListener('keydown', (event) => {
    if (event.key === 'Escape') onPress();
  });
};
