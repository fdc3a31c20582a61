import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useGuardedPress, useTapGuard } from './useTapGuard';

interface BackdropProps {
  /** For a backdrop that is a screen reader's way out, in Chinese. */
  label?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
  children?: ReactNode;
}

/** Lies beneath an open menu, panel or card and takes the presses beside it. */
export function Backdrop({ label, disabled, style, onPress, children }: BackdropProps) {
  // When the layer closes, the second tap must not reach what it covered.
  useTapGuard();
  return (
    <Pressable
      {...(label ? { role: 'button', 'aria-label': label } : { tabIndex: -1, accessible: false })}
      disabled={disabled}
      style={[StyleSheet.absoluteFill, style]}
      onPress={useGuardedPress(onPress)}
    >
      {children}
    </Pressable>
  );
}
