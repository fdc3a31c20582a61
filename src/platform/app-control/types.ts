export interface AppControl {
  readonly platform: 'android' | 'ios' | 'web';
  /** Closes the app where the system allows it. */
  exit(): void;
}
