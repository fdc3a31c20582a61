import type { HostInstance } from 'react-native';

export interface ScreenReader {
  /** Says what no view shows, or not for long enough. In a browser the page itself has to say it. */
  announce: (text: string) => void;
  /** Goes to a control. In a browser the keyboard's focus does, too. */
  focus: (control: HostInstance) => void;
}
