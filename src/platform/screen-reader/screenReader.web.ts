import type { HostInstance } from 'react-native';
import type { ScreenReader } from './types';

const goTo = (control: HostInstance) => (control as unknown as HTMLElement).focus({ preventScroll: true });

export const screenReader: ScreenReader = {
  announce: () => {},
  goTo,
  returnTo(control) {
    if (document.activeElement === document.body) goTo(control);
  },
};
