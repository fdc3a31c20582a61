import { type ReactNode, type Ref, useState } from 'react';
import {
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { type TapSeries, useGuardedPress } from './useTapGuard';

type PressMargin = number | { top?: number; right?: number; bottom?: number; left?: number };

interface PressAreaProps
  extends Omit<
    PressableProps,
    'style' | 'children' | 'hitSlop' | 'accessibilityLabel' | 'onPress' | 'onPressIn' | 'onPressOut'
  > {
  ref?: Ref<View>;
  onPress?: () => void;
  /** What a press does, in Chinese. Needed where no text inside the area says it. */
  label?: string;
  /** How far beyond its edges the area takes presses, in points. */
  margin?: PressMargin;
  /** Tabs and back arrows are in theirs by themselves. */
  series?: TapSeries;
  /** Whether what the area stands for is chosen, or switched on. */
  'aria-pressed'?: boolean;
  style?: StyleProp<ViewStyle>;
  pressedStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * Whatever can be pressed. An area with further areas inside passes `role="group"`: browsers allow no button
 * within a button.
 */
export function PressArea({
  role = 'button',
  label,
  margin,
  // Always given: on Android a view whose `disabled` goes from true to absent stays disabled.
  disabled = false,
  series = usualSeries(role, label),
  'aria-pressed': chosen,
  style,
  pressedStyle = styles.pressed,
  onPress,
  children,
  ...pressable
}: PressAreaProps) {
  // A style that depends on the state of `Pressable` would redraw the area with each focus and hover, too.
  const [pressed, setPressed] = useState(false);
  const handlePress = useGuardedPress(onPress, series);
  const isDimmed = StyleSheet.flatten(style)?.opacity !== undefined;
  return (
    <Pressable
      role={role}
      accessibilityLabel={label}
      {...stateOf(chosen)}
      disabled={disabled}
      // Else Android fades a dimmed button's label and ground each by itself, and the label nearly vanishes.
      needsOffscreenAlphaCompositing={isDimmed}
      hitSlop={margin}
      onPress={handlePress}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
      style={[style, isDimmed && styles.dimmed, pressed && pressedStyle]}
      {...pressable}
    >
      {Platform.OS === 'web' && margin !== undefined && <BrowserMargin margin={margin} />}
      {children}
    </Pressable>
  );
}

/** React Native drops `aria-pressed`, and Android knows no such state. */
const stateOf = (chosen: boolean | undefined) =>
  Platform.OS === 'web' ? { 'aria-pressed': chosen } : { 'aria-selected': chosen };

function usualSeries(role: PressAreaProps['role'], label: string | undefined): TapSeries | undefined {
  if (role === 'tab') return 'tabs';
  return label === '返回' ? 'back' : undefined;
}

/** Browsers know no `hitSlop`: an invisible child reaches beyond the edges instead. */
function BrowserMargin({ margin }: { margin: PressMargin }) {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof margin === 'number' ? { top: margin, right: margin, bottom: margin, left: margin } : margin;
  return <View style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }} />;
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.75 },
  // What fades as one is cut off at its edges, so of a shadow only bits in the corners would be left.
  dimmed: Platform.OS === 'web' ? {} : { boxShadow: [] },
});
