import { memo, useMemo } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useScreenScale } from '../../design/scale/useScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { ScrollGroup } from '../../design/scroll/ScrollGroup';
import { PressArea } from '../../design/touch/PressArea';
import { type BirthdayDate, birthdayYears, getDaysInMonth } from './birthday';

interface BirthdayColumnsProps {
  value: BirthdayDate;
  /** In design units. */
  height: number;
  rowHeight: number;
  /** Keep it the same at every drawing: a pick then redraws two rows. */
  onPick: (change: Partial<BirthdayDate>) => void;
}

const months = Array.from({ length: 12 }, (_, index) => index + 1);

/** Year, month and day side by side. A press picks; scrolling only looks around. */
export function BirthdayColumns({ value, height, rowHeight, onPick }: BirthdayColumnsProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  const currentYear = new Date().getFullYear();
  const daysInMonth = getDaysInMonth(value.year, value.month);
  const years = useMemo(() => birthdayYears(currentYear), [currentYear]);
  const days = useMemo(() => Array.from({ length: daysInMonth }, (_, index) => index + 1), [daysInMonth]);

  const column = (part: keyof BirthdayDate, unit: string, numbers: number[]) => (
    <ScrollGroup role="radiogroup" aria-label={unit} style={styles.column}>
      <FlatList
        data={numbers}
        extraData={value[part]}
        keyExtractor={String}
        initialNumToRender={Math.ceil(height / rowHeight)}
        getItemLayout={(_, index) => ({ index, length: s(rowHeight), offset: s(10) + s(rowHeight) * index })}
        renderItem={({ item }) => (
          <Row
            part={part}
            number={item}
            unit={unit}
            picked={item === value[part]}
            height={s(rowHeight)}
            styles={styles}
            onPick={onPick}
          />
        )}
        showsVerticalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={styles.rows}
      />
    </ScrollGroup>
  );

  return (
    <View style={[styles.columns, { height: s(height) }]}>
      {column('year', '年', years)}
      {column('month', '月', months)}
      {column('day', '日', days)}
    </View>
  );
}

interface RowProps {
  part: keyof BirthdayDate;
  number: number;
  unit: string;
  picked: boolean;
  height: number;
  styles: ReturnType<typeof createStyles>;
  onPick: BirthdayColumnsProps['onPick'];
}

const Row = memo(({ part, number, unit, picked, height, styles, onPick }: RowProps) => (
  <PressArea
    role="radio"
    aria-checked={picked}
    style={[styles.row, { height }, picked && styles.pickedRow]}
    onPress={() => onPick({ [part]: number })}
  >
    <Text style={[styles.text, picked && styles.pickedText]}>
      {number}
      {unit}
    </Text>
  </PressArea>
));

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    columns: { flexDirection: 'row', gap: s(14) },
    column: { flex: 1 },
    list: { borderRadius: s(24), backgroundColor: '#FAF6F1' },
    rows: { paddingVertical: s(10), paddingHorizontal: s(8) },
    row: { alignItems: 'center', justifyContent: 'center', borderRadius: s(18) },
    pickedRow: { backgroundColor: appPalette.inkPlum },
    text: { fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: appPalette.mutedWarm },
    pickedText: { fontWeight: '700', color: appPalette.white },
  });
