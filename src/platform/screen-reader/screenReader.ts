import { AccessibilityInfo, type HostInstance } from 'react-native';
import type { ScreenReader } from './types';

const goTo = (control: HostInstance) => AccessibilityInfo.sendAccessibilityEvent(control, 'focus');

export const screenReader: ScreenReader = {
  announce: (text) => AccessibilityInfo.announceForAccessibility(text),
  goTo,
  returnTo: goTo,
};
