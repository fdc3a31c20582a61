/*
 * Lays out the top row of a sheet, with a slot at the left, the title above the date in the middle
 * and the closing cross at the right. ReplaceOutfitSheet puts its filter button in the slot, while
 * ShareSheet leaves it empty.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../../../design/palette';
import type { ScreenScale } from '../../../../../design/scale/createScreenScale';
import { useStyles } from '../../../../../design/scale/useStyles';
import { SheetCloseButton } from '../SheetCloseButton';

interface SheetHeaderProps {
  title: string;
  /**
   * Undefined while the sheet has no day. The line of text is then simply blank.
   */
  date: string | undefined;
  /** A button at the left. */
  children?: ReactNode;
  onClosePress: () => void;
}

/** The head of a sheet that belongs to one day. */
export function SheetHeader({ title, date, children, onClosePress }: SheetHeaderProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.header}>
      <View style={styles.side}>{children}</View>
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.date}>{date}</Text>
      </View>
      <SheetCloseButton onPress={onClosePress} />
    </View>
  );
}

/**
 * The left slot keeps its width even when it is empty. It has the same figure as the cross, 60,
 * which keeps the title in the middle.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      height: s(130),
      paddingTop: s(12),
      paddingHorizontal: s(28),
    },
    side: { width: s(60) },
    texts: { flex: 1, alignItems: 'center' },
    title: { fontSize: s(32), lineHeight: s(44), fontWeight: '600', color: appPalette.ink },
    date: { fontSize: s(24), lineHeight: s(34), color: appPalette.mutedWarm },
  });
