import type { HostInstance } from 'react-native';
import type { ScreenReader } from './types';

const elementOf = (control: HostInstance) => control as unknown as HTMLElement;
const goTo = (control: HostInstance) => elementOf(control).focus({ preventScroll: true });

export const screenReader: ScreenReader = {
  announce: () => {},
  goTo,
  returnTo(control) {
    const isCovered = elementOf(control).closest('[aria-hidden="true"]');
    if (document.activeElement === document.body && !isCovered) goTo(control);
  },
};
