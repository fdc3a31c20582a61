export interface Links {
  /** Opens an address outside the app; fails when the system refuses it. */
  open(address: string): Promise<void>;
}
