/*
 * Lets the user pick a height or a weight from a scrolling list of whole numbers. MEASURES
 * supplies the texts, the range and the starting value, MeasureSheet holds the pick until it is
 * confirmed, and Ruler draws the rows and scrolls to the pending one. Values are strings without a
 * unit throughout, since they are compared with === to find the marked row.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { ScrollGroup } from '../../../design/scroll/ScrollGroup';
import { PressArea } from '../../../design/touch/PressArea';
import { PickerSheet, type SheetProps } from './PickerSheet';

/**
 * Both ends are included, hence the + 1: numbers(150, 190) gives 41 strings, "150" to "190".
 */
const numbers = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, step) => String(from + step));

/**
 * `start` is used when no value is stored. It should be one of `values`, or the sheet would open
 * with no row marked.
 */
const MEASURES = {
  height: { title: '您的身高是?', unit: 'cm', start: '168', values: numbers(150, 190) },
  weight: { title: '您的体重是?', unit: 'kg', start: '48', values: numbers(30, 90) },
};

interface MeasureSheetProps extends SheetProps {
  measure: keyof typeof MEASURES;
  /** Without its unit. One that the list doesn't offer stays as it is. */
  value: string;
  onChange: (value: string) => void;
}

/** Closed without "确认", it opens again on the last pick. */
export function MeasureSheet({ measure, value, onChange, ...sheet }: MeasureSheetProps) {
  const styles = useStyles(createStyles);
  const { title, unit, start, values } = MEASURES[measure];
  const [picked, setPicked] = useState<string>();
  // A pick wins over the stored value, and an empty value falls back to `start`: with nothing
  // picked, "" gives "168" for the height. A stored "171.5" is shown and confirmed unchanged,
  // though no row is marked for it.
  const pending = picked ?? (value || start);
  // Dropping the pick after reporting it makes the next opening follow `value` again, so a later
  // change from outside isn't hidden by an old pick.
  const confirm = () => {
    onChange(pending);
    setPicked(undefined);
  };
  return (
    <PickerSheet {...sheet} title={title} onConfirm={confirm}>
      <Text accessibilityLiveRegion="polite" style={styles.pending}>
        {pending}
        <Text style={styles.unit}> {unit}</Text>
      </Text>
      <Ruler values={values} pending={pending} onPick={setPicked} />
    </PickerSheet>
  );
}

/** Opens with the pending value in its middle. */
function Ruler({
  values,
  pending,
  onPick,
}: {
  values: string[];
  pending: string;
  onPick: (value: string) => void;
}) {
  const styles = useStyles(createStyles);
  const list = useRef<ScrollView>(null);
  // Runs when the content's size becomes known, because there is nothing to scroll before that.
  // Picking a row leaves the size alone, so the list stays where the user scrolled it.
  const showPending = () => {
    const rowsAbove = Number(pending) - Number(values[0]);
    // Puts the middle of the row at the middle of the list. For 168 there are 18 rows above, so at
    // a scale of 1 this is 18.5 * 32 - 220 / 2 = 482. For 150 it is 16 - 110 = -94, which the next
    // line raises to 0. It relies on rows one number apart.
    const y = (rowsAbove + 0.5) * styles.row.height - styles.list.height / 2;
    list.current?.scrollTo({ y: Math.max(y, 0), animated: false });
  };
  return (
    <ScrollGroup role="radiogroup" style={styles.list}>
      <ScrollView ref={list} showsVerticalScrollIndicator={false} onContentSizeChange={showPending}>
        {values.map((value) => (
          <PressArea
            key={value}
            role="radio"
            aria-checked={value === pending}
            style={styles.row}
            onPress={() => onPick(value)}
          >
            <View style={[styles.tick, value === pending && styles.pendingTick]} />
            <Text style={[styles.number, value === pending && styles.pendingNumber]}>{value}</Text>
          </PressArea>
        ))}
      </ScrollView>
    </ScrollGroup>
  );
}

/**
 * Ruler calculates with the heights of `row` and `list`, so both must stay plain numbers, and
 * space added between the rows would put its scroll position off.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    pending: {
      marginBottom: s(16),
      fontSize: s(64),
      lineHeight: s(80),
      fontWeight: '700',
      textAlign: 'center',
      color: appPalette.ink,
    },
    unit: { fontSize: s(28), fontWeight: '500', color: appPalette.mutedWarm },
    list: { flexGrow: 0, height: s(220), borderRadius: s(24), backgroundColor: appPalette.baseLight },
    row: {
      height: s(32),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: s(20),
      paddingRight: '38%',
    },
    tick: { width: s(48), height: 1, backgroundColor: appPalette.hintWarm },
    pendingTick: { width: s(96), height: s(6), borderRadius: s(3), backgroundColor: appPalette.amber },
    number: {
      // The room beyond the column is for a larger system font, which would break the picked number in two.
      width: s(64) + s(20),
      marginRight: -s(20),
      fontSize: s(24),
      lineHeight: s(32),
      color: appPalette.mutedWarm,
    },
    pendingNumber: { fontSize: s(28), fontWeight: '700', color: appPalette.accent },
  });
