/** Reports when the app leaves the front and when it is back. Returns what ends the watch. */
export type WatchAppState = (listener: (active: boolean) => void) => () => void;
