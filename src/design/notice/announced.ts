import { Platform } from 'react-native';

/**
 * Goes with `role="alert"` or `role="status"`, on a text or on the view around it. By the role alone a browser says
 * what comes or changes there; Android needs a live region, and only a view that it mounts is one.
 */
export const announced =
  Platform.OS === 'web' ? {} : ({ accessibilityLiveRegion: 'polite', collapsable: false } as const);
