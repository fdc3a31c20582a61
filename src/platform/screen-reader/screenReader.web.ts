import type { ScreenReader } from './types';

export const screenReader: ScreenReader = {
  announce: () => {},
  focus: (control) => (control as unknown as HTMLElement).focus({ preventScroll: true }),
};
