/*
 * Shows how much of the password has been typed without showing the digits: just the length of
 * `value` is used, also in the accessibility label.
 */
import { StyleSheet, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { TEEN_MODE_PASSWORD_LENGTH } from './teenModeSteps';

const positions = Array.from({ length: TEEN_MODE_PASSWORD_LENGTH }, (_, position) => position);

/** A cell for each digit: a dot in those that are typed, a border round the next. */
export function PasswordDots({ value }: { value: string }) {
  const styles = useStyles(createStyles);
  // For "12", positions 0 and 1 get a dot, position 2 gets the border and position 3 stays plain.
  // At four digits no position equals the length, so no cell is marked as next.
  return (
    <View accessible role="img" aria-label={`已输入 ${value.length} 位`} style={styles.row}>
      {positions.map((position) => (
        <View key={position} style={[styles.cell, position === value.length && styles.next]}>
          {position < value.length && <View style={styles.dot} />}
        </View>
      ))}
    </View>
  );
}

/**
 * The border is drawn inside the fixed cell size, so marking the next cell doesn't shift the row.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: s(32) },
    cell: {
      width: s(100),
      height: s(120),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(20),
      backgroundColor: appPalette.pageGrey,
    },
    next: { borderWidth: s(2), borderColor: appPalette.amber },
    dot: { width: s(24), height: s(24), borderRadius: s(12), backgroundColor: appPalette.inkWarm },
  });
