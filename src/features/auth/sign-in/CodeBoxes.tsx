import { useEffect, useRef } from 'react';
import { Platform, Pressable, StyleSheet, Text, type TextInput, type TextStyle, View } from 'react-native';
import { FieldInput } from '../../../design/form/FieldInput';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { CODE_LENGTH } from './useAutoSubmit';

const positions = Array.from({ length: CODE_LENGTH }, (_, position) => position);

interface CodeBoxesProps {
  code: string;
  onChangeText: (text: string) => void;
}

/** Six boxes that show what is typed into one unseen field. */
export function CodeBoxes({ code, onChangeText }: CodeBoxesProps) {
  const styles = useStyles(createStyles);
  const { input, refocus } = useKeptFocus();
  return (
    <View>
      <Pressable tabIndex={-1} accessible={false} aria-hidden style={styles.row} onPress={refocus}>
        {positions.map((position) => (
          <View
            key={position}
            pointerEvents="none"
            style={[styles.box, position === code.length && styles.currentBox]}
          >
            <Text style={styles.digit}>{code[position]}</Text>
          </View>
        ))}
      </Pressable>
      {/* No maximum length here: a pasted "123 456" has to arrive whole to keep its six digits. */}
      <FieldInput
        ref={input}
        accessibilityLabel="验证码"
        autoComplete="one-time-code"
        autoFocus
        caretHidden
        keyboardType="number-pad"
        selectionColor="transparent"
        style={styles.input}
        value={code}
        onChangeText={onChangeText}
      />
    </View>
  );
}

/** Focuses the field soon after it appeared, and anew at each tap, which brings a hidden keyboard back. */
function useKeptFocus() {
  const input = useRef<TextInput>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const focusAfter = (delayMs: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => input.current?.focus(), delayMs);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the boxes appear.
  useEffect(() => {
    focusAfter(100);
    return () => clearTimeout(timer.current);
  }, []);

  const refocus = () => {
    if (input.current?.isFocused()) input.current.blur();
    focusAfter(50);
  };
  /** A mouse click beside the field takes its focus, and what is typed next would be lost. */
  useEffect(() => {
    if (Platform.OS !== 'web') return;
    const catchKey = ({ key }: KeyboardEvent) => {
      // A blank presses what has the focus, such as the agreement's box.
      const isTyped = /^(\S|Backspace)$/.test(key);
      if (isTyped && !document.querySelector('[aria-modal]')) input.current?.focus();
    };
    document.addEventListener('keydown', catchKey);
    return () => document.removeEventListener('keydown', catchKey);
  }, []);
  return { input, refocus };
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'space-between' },
    box: {
      width: s(78),
      height: s(98),
      borderRadius: s(10),
      borderWidth: s(2),
      borderColor: '#F7F6F4',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: '#F7F6F4',
    },
    currentBox: { borderColor: appPalette.inkWarm, backgroundColor: appPalette.white },
    digit: { fontSize: s(44), lineHeight: s(56), fontWeight: '700', color: appPalette.inkWarm },
    input: Platform.select<TextStyle>({
      // Over the boxes, or a right click there couldn't paste. Letters so small at the top leave the caret behind the
      // last: a click above them would put it before the first.
      web: { ...StyleSheet.absoluteFill, opacity: 0, fontSize: 1, paddingBottom: s(96) },
      // Android offers the code of an SMS only to a field that is there to see.
      default: { position: 'absolute', width: 1, height: 1, color: 'transparent' },
    }),
  });
