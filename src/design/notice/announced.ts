import { Platform } from 'react-native';

/**
 * Goes with `role="alert"`, `role="status"` or `aria-live="polite"`, on a text or on the view around it. These make a
 * browser say what comes or changes, but Android hears only of `aria-live`, and only on a view that it mounts.
 */
export const announced =
  Platform.OS === 'web' ? {} : ({ accessibilityLiveRegion: 'polite', collapsable: false } as const);
