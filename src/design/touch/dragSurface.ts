import type { ViewStyle } from 'react-native';

/**
 * For the style of everything that follows a finger. Without it a browser scrolls the page or selects text
 * instead, and the drag ends after a few pixels.
 */
export const dragSurface = { touchAction: 'none', userSelect: 'none' } as ViewStyle;
