/*
 * Notes the text fields that receive focus between the two calls, then focuses the latest one
 * still in the page.
 */
import type { DeferFocus } from './types';

export const deferFocus: DeferFocus = () => {
  const asked: HTMLElement[] = [];
  const note = ({ target }: FocusEvent) => {
    if (target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement) asked.unshift(target);
  };
  // Focus events don't bubble, so the document has to listen in the capture phase.
  document.addEventListener('focus', note, true);
  return () => {
    document.removeEventListener('focus', note, true);
    // The window's own fields have gone with it.
    asked.find((field) => field.isConnected)?.focus();
  };
};
