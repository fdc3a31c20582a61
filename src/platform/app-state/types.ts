/** False while the person is in another app, or in another tab of the browser. */
export type IsAppInFront = () => boolean;

/** Reports when the app leaves the front and when it is back. Returns what ends the watch. */
export type WatchAppState = (listener: (active: boolean) => void) => () => void;
