/*
 * Lists the chosen days as pills, with a button to add one and a month sheet to pick it from. The
 * days, the draft day and whether the sheet is open all belong to the caller; presses are merely
 * passed on. A pill has two press areas side by side, one for the day itself and one that clears
 * it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { CloseCross } from '../../../widgets/dialogs/CloseCross';
import { MonthSheet, type MonthSheetLook } from '../dates/MonthSheet';

/** Days are "YYYY-MM-DD". */
export interface WearDatesProps {
  /**
   * Must hold no day twice, because the day is the pill's React key. The same list is marked in
   * the month sheet.
   */
  dateValues: readonly string[];
  datePickerVisible: boolean;
  /** The day that the sheet marks and opens on. */
  dateDraftValue: string;
  onDatePillPress: (day: string) => void;
  /**
   * Names the pill's day, unlike onDateClearSelectionPress, which comes from the sheet and names
   * none.
   */
  onDateClearPress: (day: string) => void;
  onAddDatePress: () => void;
  onDateSelect: (day: string) => void;
  onDateClearSelectionPress: () => void;
  onDateTodayPress: () => void;
  /**
   * Called when the sheet asks to close. It stays open until the caller turns datePickerVisible
   * off.
   */
  onDateCancelPress: () => void;
}

/**
 * Built once outside the component, so the sheet gets the same object at each render. A circle of
 * 78 in a row of 92 leaves 14 between the circles of two weeks.
 */
const sheetLook: MonthSheetLook = {
  backdropColor: 'rgba(30,30,30,0.7)',
  rowHeight: 92,
  circle: 78,
  dayFontSize: 28,
  labelFontSize: 24,
  weekdayColor: appPalette.mutedWarm,
};

/** When the outfit is worn, with the sheet that changes it. */
export function WearDates({ dateValues, ...props }: WearDatesProps) {
  const styles = useStyles(createStyles);
  // A fragment, so the pills and the button become direct children of the surrounding block and
  // take their spacing from its gap.
  return (
    <>
      <View style={styles.pills}>
        {dateValues.map((day) => (
          <View key={day} style={styles.pill}>
            <PressArea style={styles.day} onPress={() => props.onDatePillPress(day)}>
              <Text style={styles.text}>{day}</Text>
            </PressArea>
            <PressArea label="清除日期" style={styles.clear} onPress={() => props.onDateClearPress(day)}>
              <CloseCross length={16} thickness={2} color={appPalette.ink} />
            </PressArea>
          </View>
        ))}
      </View>
      <PressArea label="添加穿着日期" margin={6} style={styles.add} onPress={props.onAddDatePress}>
        <Text style={styles.text}>＋ 添加穿着日期</Text>
      </PressArea>
      <MonthSheet
        look={sheetLook}
        visible={props.datePickerVisible}
        selectedDate={props.dateDraftValue}
        markedDates={dateValues}
        onSelect={props.onDateSelect}
        onClear={props.onDateClearSelectionPress}
        onToday={props.onDateTodayPress}
        onClose={props.onDateCancelPress}
      />
    </>
  );
}

/**
 * The pills wrap onto further lines. The day has padding on its left alone, since the clear area
 * of s(54) already keeps the text away from the right edge.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    pills: { flexDirection: 'row', flexWrap: 'wrap', gap: s(12) },
    pill: {
      flexDirection: 'row',
      height: s(58),
      borderWidth: 1,
      borderColor: appPalette.hairline,
      borderRadius: s(10),
      backgroundColor: appPalette.white,
    },
    day: { justifyContent: 'center', paddingLeft: s(20) },
    clear: { width: s(54), alignItems: 'center', justifyContent: 'center' },
    text: { fontSize: s(24), lineHeight: s(34), color: appPalette.ink },
    add: { alignSelf: 'flex-start', opacity: 0.7 },
  });
