/*
 * Wraps the look of an option in a press area with the shared behaviour: role, checked state,
 * dimming and touch margin. It changes no choice itself, but hands the option to the caller.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useScreenScale } from '../../design/scale/useScreenScale';
import { PressArea } from '../../design/touch/PressArea';
import type { FilterOption } from './filterOption';

interface OptionAreaProps {
  option: FilterOption;
  role?: 'checkbox' | 'radio';
  style: StyleProp<ViewStyle>;
  /**
   * Gets the whole option as last drawn, so its `selected` is the state before the press.
   */
  onOptionPress: (option: FilterOption) => void;
  children: ReactNode;
}

/** What every option does, whatever it looks like. */
export function OptionArea({ option, role = 'checkbox', style, onOptionPress, children }: OptionAreaProps) {
  const { s } = useScreenScale();
  return (
    <PressArea
      role={role}
      aria-checked={option.selected}
      disabled={option.disabled}
      margin={s(8)}
      style={[style, option.disabled && styles.disabled]}
      pressedStyle={styles.pressed}
      onPress={() => onOptionPress(option)}
    >
      {children}
    </PressArea>
  );
}

/**
 * Nothing here depends on the screen, so one sheet serves all. `disabled` is applied after the
 * caller's style, so its opacity wins.
 */
const styles = StyleSheet.create({
  disabled: { opacity: 0.45 },
  pressed: { opacity: 0.76 },
});
