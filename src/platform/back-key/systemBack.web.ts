import type { ListenToSystemBack } from './types';

/**
 * A browser has no back key: Escape takes its place. An open window hears it first, on the document, and keeps
 * it to itself; so this listens one step further out.
 */
export const listenToSystemBack: ListenToSystemBack = (onPress) => {
  if (typeof window === 'undefined') return;
  // While pinyin is being typed, Escape only drops it. macOS tells the page of the key all the same; Safari, only by
  // its code 229, that it belonged to the pinyin.
  const keepFromApp = (event: KeyboardEvent) => {
    const isPinyinKey = event.isComposing || event.keyCode === 229;
    if (event.key === 'Escape' && isPinyinKey) event.stopImmediatePropagation();
  };
  window.addEventListener('keydown', keepFromApp, true);
  window.addEventListener('keydown', (event) => {
    if (event.key === 'Escape') onPress();
  });
};
