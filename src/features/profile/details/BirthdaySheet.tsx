/*
 * Lets the user pick a birthday in columns and reports it as a string on confirmation. The stored
 * string is parsed into a date, usePicks holds the date being picked, and each pick changes it
 * through changeBirthday. The result is formatted again for the pill above the columns and for
 * onChange.
 */
import { StyleSheet, Text } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { useStableCallback } from '../../../design/touch/useStableCallback';
import { BirthdayColumns } from '../../../widgets/birthday/BirthdayColumns';
import { type BirthdayDate, changeBirthday, formatBirthday } from '../../../widgets/birthday/birthday';
import { PickerSheet, type SheetProps } from './PickerSheet';
import { parseStoredBirthday } from './storedBirthday';
import { usePicks } from './usePicks';

interface BirthdaySheetProps extends SheetProps {
  value: string;
  onChange: (birthday: string) => void;
}

export function BirthdaySheet({ value, onChange, ...sheet }: BirthdaySheetProps) {
  const styles = useStyles(createStyles);
  // The current year goes in as an argument, so the parsing of the stored value depends on today's
  // date.
  const [date, setDate] = usePicks(parseStoredBirthday(value, new Date().getFullYear()), sheet.visible);
  // A column reports only the part that changed. changeBirthday combines it with the current date,
  // so `date` has to be the latest one, or an earlier pick in another column would be lost.
  const pick = useStableCallback((change: Partial<BirthdayDate>) => setDate(changeBirthday(date, change)));
  return (
    <PickerSheet {...sheet} title="您的生日是?" onConfirm={() => onChange(formatBirthday(date))}>
      <Text accessibilityLiveRegion="polite" style={styles.pill}>
        {formatBirthday(date)}
      </Text>
      <BirthdayColumns value={date} height={300} rowHeight={54} onPick={pick} />
    </PickerSheet>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    pill: {
      alignSelf: 'center',
      marginBottom: s(24),
      paddingVertical: s(10),
      paddingHorizontal: s(36),
      overflow: 'hidden',
      borderRadius: s(34),
      fontSize: s(32),
      lineHeight: s(46),
      fontWeight: '700',
      color: appPalette.accent,
      backgroundColor: appPalette.baseWarm,
    },
  });
