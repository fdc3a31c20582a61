/*
 * Draws a phone-style keypad and reports each press as a digit string or a backspace. It doesn't
 * know the value being typed, so length limits and deletion are up to the parent.
 */
import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

const digitRows = [
  ['1', '2', '3'],
  ['4', '5', '6'],
  ['7', '8', '9'],
];

/**
 * Letters printed under the digits as decoration; they are not part of what a press reports. 1 and
 * 0 have no entry, so their keys show the digit alone.
 */
const letters: Record<string, string> = {
  2: 'ABC',
  3: 'DEF',
  4: 'GHI',
  5: 'JKL',
  6: 'MNO',
  7: 'PQRS',
  8: 'TUV',
  9: 'WXYZ',
};

interface NumberKeyboardProps {
  onDigitPress: (digit: string) => void;
  onBackspacePress: () => void;
}

export function NumberKeyboard({ onDigitPress, onBackspacePress }: NumberKeyboardProps) {
  const styles = useStyles(createStyles);
  // Passed straight to `map`, which also supplies an index and an array; those are ignored because
  // it takes one parameter.
  const digitKey = (digit: string) => (
    <PressArea
      key={digit}
      label={digit}
      style={[styles.key, styles.face]}
      onPress={() => onDigitPress(digit)}
    >
      <Text style={styles.digit}>{digit}</Text>
      {digit in letters && <Text style={styles.letters}>{letters[digit]}</Text>}
    </PressArea>
  );
  // The last row starts with an empty cell of the same flexible width as a key. Without it, 0 and
  // delete would spread over two halves instead of lining up under the columns above.
  return (
    <View style={styles.keyboard}>
      {digitRows.map((row) => (
        <View key={row[0]} style={styles.row}>
          {row.map(digitKey)}
        </View>
      ))}
      <View style={styles.row}>
        <View style={styles.key} />
        {digitKey('0')}
        <PressArea label="删除" style={styles.key} onPress={onBackspacePress}>
          <Text style={styles.backspace}>⌫</Text>
        </PressArea>
      </View>
    </View>
  );
}

/**
 * `face` is separate from `key` so that the blank cell and the delete key keep the size of a key
 * without its white surface.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    keyboard: {
      gap: s(12),
      padding: s(12),
      paddingBottom: insets.bottom + s(24),
      backgroundColor: appPalette.fill,
    },
    row: { flexDirection: 'row', gap: s(12) },
    key: { flex: 1, minHeight: s(84), alignItems: 'center', justifyContent: 'center' },
    face: {
      borderRadius: s(12),
      backgroundColor: appPalette.white,
      boxShadow: '0px 1px 0px rgba(15, 14, 17, 0.2)',
    },
    digit: { fontSize: s(42), lineHeight: s(50), color: appPalette.ink },
    letters: {
      fontSize: s(18),
      lineHeight: s(22),
      fontWeight: '500',
      letterSpacing: 1,
      color: appPalette.mutedWarm,
    },
    backspace: { fontSize: s(36), lineHeight: s(48), color: appPalette.mutedWarm },
  });
