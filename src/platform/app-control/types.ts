export interface AppControl {
  readonly platform: 'android' | 'ios' | 'web';
  /** Closes the app where the system allows it. */
  exit(): void;
  /** Loads the page anew. The phone's scripts are all there from the start, so it does nothing there. */
  reload(): void;
}
