import { Platform, type TextStyle } from 'react-native';
import { type GradientEnd, linearGradient } from './linearGradient';

/** Fills a text with a gradient where letters can cut one out: in browsers. The phone takes the first colour. */
export function gradientText(to: GradientEnd, colors: readonly [string, ...string[]]): TextStyle {
  if (Platform.OS !== 'web') return { color: colors[0] };
  return { ...linearGradient(to, colors), backgroundClip: 'text', color: 'transparent' } as TextStyle;
}
