/*
 * Lets the user pick a birthday in a sheet and hands it back as text. The outer component sizes
 * and shows the sheet; the inner one keeps a draft date in a reducer, seeded from the text in
 * `value` and changed by the columns. The draft reaches the caller only through the confirm
 * button, while cancel and a press on the backdrop call just `onClose`. `visible` belongs to the
 * caller, which has to turn it off in `onClose`.
 */
import { useReducer } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { BirthdayColumns } from '../../../widgets/birthday/BirthdayColumns';
import { changeBirthday, formatBirthday, parseBirthdayValue } from '../../../widgets/birthday/birthday';
import { SlideUpSheet } from '../../../widgets/dialogs/SlideUpSheet';

interface BirthdayPickerProps {
  value: string;
  onConfirm: (birthday: string) => void;
  onClose: () => void;
}

/** In design units, above the system's bar. */
const HEIGHT = 664;

/** Slides up from the foot of the screen. Its picker lives only while it is open. */
export function BirthdaySheet({ visible, ...picker }: BirthdayPickerProps & { visible: boolean }) {
  const styles = useStyles(createStyles);
  // The height is a design length and goes through `s`, while the bottom inset is already in
  // screen units and is added after scaling. The sheet's bottom padding includes the same inset,
  // so the added height is not taken from the picker.
  const { s, insets } = useScreenScale();
  return (
    <SlideUpSheet
      label="选择生日"
      visible={visible}
      distance={s(HEIGHT) + insets.bottom}
      backdropColor="rgba(0,0,0,0.38)"
      style={styles.sheet}
      onBackdropPress={picker.onClose}
    >
      <BirthdayPicker {...picker} />
    </SlideUpSheet>
  );
}

function BirthdayPicker({ value, onConfirm, onClose }: BirthdayPickerProps) {
  const styles = useStyles(createStyles);
  // The third argument runs once, at mount, so a later change of `value` doesn't reset the draft;
  // only a fresh mount does. The current year is read at that moment and passed to the parser.
  const [date, pick] = useReducer(changeBirthday, value, (text) =>
    parseBirthdayValue(text, new Date().getFullYear()),
  );
  // Both calls are needed: `onConfirm` carries the date, and `onClose` is what asks the caller to
  // hide the sheet.
  const confirm = () => {
    onConfirm(formatBirthday(date));
    onClose();
  };
  return (
    <>
      <View style={styles.header}>
        <PressArea style={styles.action} onPress={onClose}>
          <Text style={styles.cancel}>取消</Text>
        </PressArea>
        <Text role="heading" style={styles.title}>
          选择生日
        </Text>
        <PressArea style={[styles.action, styles.confirm]} onPress={confirm}>
          <Text style={styles.confirmText}>确定</Text>
        </PressArea>
      </View>
      <View style={styles.pill}>
        <Text accessibilityLiveRegion="polite" style={styles.date}>
          {formatBirthday(date)}
        </Text>
      </View>
      <BirthdayColumns value={date} height={420} rowHeight={70} onPick={pick} />
    </>
  );
}

const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    sheet: {
      paddingTop: s(28),
      paddingBottom: insets.bottom + s(36),
      paddingHorizontal: s(42),
      borderTopLeftRadius: s(44),
      borderTopRightRadius: s(44),
    },
    header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    action: { minWidth: s(92), minHeight: s(56), justifyContent: 'center' },
    confirm: { alignItems: 'flex-end' },
    cancel: { fontSize: s(30), lineHeight: s(42), color: appPalette.mutedWarm },
    title: { fontSize: s(34), lineHeight: s(48), fontWeight: '700', color: appPalette.inkPlum },
    confirmText: { fontSize: s(30), lineHeight: s(42), fontWeight: '700', color: appPalette.accent },
    pill: {
      alignSelf: 'center',
      marginVertical: s(26),
      paddingHorizontal: s(40),
      paddingVertical: s(12),
      borderRadius: s(36),
      backgroundColor: '#FFF1E0',
    },
    date: {
      fontSize: s(34),
      lineHeight: s(48),
      fontWeight: '700',
      fontVariant: ['tabular-nums'],
      color: appPalette.accent,
    },
  });
