import { Keyboard, TextInput } from 'react-native';
import type { DeferFocus } from './types';

/** Android takes a window down a moment after React has. */
const DISMISSAL_MS = 100;

/** A field below a window does become the focused one, but the system refuses it the keyboard. */
export const deferFocus: DeferFocus = () => {
  const before = TextInput.State.currentlyFocusedInput();
  return () => {
    setTimeout(() => {
      const field = TextInput.State.currentlyFocusedInput();
      if (!field || field === before || Keyboard.isVisible()) return;
      field.blur();
      field.focus();
    }, DISMISSAL_MS);
  };
};
