import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface ScreenContainerProps {
  /** The width of the content column: the screen's `layoutWidth`. */
  layoutWidth: number;
  style?: StyleProp<ViewStyle>;
  innerStyle?: StyleProp<ViewStyle>;
  /** Drawn across the whole screen, behind and above the column. */
  outerChildren?: ReactNode;
  overlayChildren?: ReactNode;
  children?: ReactNode;
}

/** Centres a screen's content column. */
export function ScreenContainer({
  layoutWidth,
  style,
  innerStyle,
  outerChildren,
  overlayChildren,
  children,
}: ScreenContainerProps) {
  return (
    <View style={[styles.screen, style]}>
      {outerChildren}
      <View style={[styles.column, innerStyle, { width: layoutWidth }]}>{children}</View>
      {overlayChildren}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center' },
  column: { flex: 1 },
});
