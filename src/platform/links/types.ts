export interface Links {
  /** Opens an address outside the app; fails when the system refuses it. */
  open(address: string): Promise<void>;
  /** Opens the app's page in the system's settings; fails where there is none. */
  openSettings(): Promise<void>;
}
