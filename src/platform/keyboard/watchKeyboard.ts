/*
 * Turns React Native's keyboard events into moves: one with a frame when it shows, one without
 * when it hides.
 */
import { Keyboard, Platform } from 'react-native';
import type { WatchKeyboard } from './types';

// Android tells only afterwards, and gives a duration of 0 for none.
const when = Platform.OS === 'ios' ? 'Will' : 'Did';

export const watchKeyboard: WatchKeyboard = (listener) => {
  const shown = Keyboard.addListener(`keyboard${when}Show`, ({ endCoordinates, duration }) =>
    listener({ frame: endCoordinates ?? {}, duration: duration || undefined }),
  );
  const hidden = Keyboard.addListener(`keyboard${when}Hide`, (event) =>
    listener({ duration: event?.duration || undefined }),
  );
  // Both subscriptions have to go, or the listener would still hear half of the moves.
  return () => {
    shown.remove();
    hidden.remove();
  };
};
