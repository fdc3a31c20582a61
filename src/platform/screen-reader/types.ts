import type { HostInstance } from 'react-native';

export interface ScreenReader {
  /** Says what no view shows, or not for long enough. In a browser the page itself has to say it. */
  announce: (text: string) => void;
  /** Goes to a control. In a browser the keyboard goes there, too. */
  goTo: (control: HostInstance) => void;
  /** Goes back to a control, unless it is hidden. A browser does so only if the keyboard is nowhere else. */
  returnTo: (control: HostInstance) => void;
}
