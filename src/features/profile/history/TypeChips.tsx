/*
 * Draws a row of chips of which one is chosen, marked up as a radio group for screen readers. It
 * keeps no state of its own: a press hands the chip's key to `onChoose`, and the highlight moves
 * only when the caller passes a new `chosen`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

interface TypeChipsProps<Key> {
  labels: Record<Key & string, string>;
  chosen: Key;
  onChoose: (key: Key) => void;
}

/**
 * The chips stand in the order in which `labels` lists its keys, since `Object.keys` keeps that
 * order for keys that don't look like integers. Pressing the chosen chip calls `onChoose` as well.
 */
export function TypeChips<Key extends string>({ labels, chosen, onChoose }: TypeChipsProps<Key>) {
  const styles = useStyles(createStyles);
  return (
    <View role="radiogroup" style={styles.row}>
      {(Object.keys(labels) as Key[]).map((key) => (
        <PressArea
          key={key}
          role="radio"
          aria-checked={key === chosen}
          margin={{ top: 8, bottom: 8 }}
          style={[styles.chip, key === chosen && styles.chosenChip]}
          onPress={() => onChoose(key)}
        >
          <Text style={[styles.label, key === chosen && styles.chosenLabel]}>{labels[key]}</Text>
        </PressArea>
      ))}
    </View>
  );
}

/**
 * The radius is half the height, 26 of 52, which makes the ends round.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: s(16), marginTop: s(24), paddingLeft: s(64) },
    chip: {
      height: s(52),
      justifyContent: 'center',
      paddingHorizontal: s(28),
      borderRadius: s(26),
      backgroundColor: appPalette.fill,
    },
    chosenChip: { backgroundColor: appPalette.ink },
    label: { fontSize: s(24), lineHeight: s(34), color: appPalette.mutedWarm },
    chosenLabel: { fontWeight: '500', color: appPalette.white },
  });
