import { View, type ViewProps } from 'react-native';
import { type GradientEnd, linearGradient } from './linearGradient';

interface GradientViewProps extends ViewProps {
  colors: readonly string[];
  /** The edge or corner of the last colour. */
  to?: GradientEnd;
}

export function GradientView({ colors, to = 'bottom', style, ...view }: GradientViewProps) {
  return <View {...view} style={[linearGradient(to, colors), style]} />;
}
