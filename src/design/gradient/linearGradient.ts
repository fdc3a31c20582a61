import { Platform, type ViewStyle } from 'react-native';

export type GradientEnd = 'top' | 'right' | 'bottom' | 'left' | 'bottom right' | 'top right';

/**
 * A gradient as part of a style, running towards `to`. A colour may carry its place: "#FBF9FF 38%".
 */
export function linearGradient(to: GradientEnd, colors: readonly string[]): ViewStyle {
  const image = `linear-gradient(to ${to}, ${colors.join(', ')})`;
  return { [Platform.OS === 'web' ? 'backgroundImage' : 'experimental_backgroundImage']: image };
}
