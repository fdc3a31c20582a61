/** Where the keyboard comes to stand, in points. */
export interface KeyboardFrame {
  height?: number;
  /** Its upper edge on the screen. */
  screenY?: number;
}

export interface KeyboardMove {
  /** Missing when it goes away. */
  frame?: KeyboardFrame;
  /** In milliseconds, where the system tells. */
  duration?: number;
}

/** Reports when the keyboard on the screen shows, changes its size or hides. Returns what ends the watch. */
export type WatchKeyboard = (listener: (move: KeyboardMove) => void) => () => void;
