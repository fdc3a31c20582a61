/*
 * Draws a row of weekdays in one of two forms, chosen by the props: plain columns of text, or tabs
 * of which one is active. A tap on a tab reports its index through onItemPress, and the mark moves
 * when the caller passes a new activeIndex.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import { calcContentWidth, type ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

/**
 * The presence of the labels key tells the two shapes apart, so an object with both would be drawn
 * plain.
 */
type WeekdayRowProps =
  | { labels: readonly string[]; itemWidth: number }
  | {
      items: readonly { key: string; weekdayLabel: string; dateLabel: string }[];
      activeIndex: number;
      onItemPress: (index: number) => void;
    };

/** The names of the weekdays: plain above a month, or as chips with their dates to choose a day of the week. */
export function CommunityOutfitCalendarWeekdayRow(props: WeekdayRowProps) {
  const styles = useStyles(createStyles);
  // Each label is also its React key, so no two may be the same; single letters that repeat within
  // a week would clash.
  if ('labels' in props) {
    return (
      <View style={styles.row}>
        {props.labels.map((label) => (
          <Text key={label} style={[styles.plain, { width: props.itemWidth }]}>
            {label}
          </Text>
        ))}
      </View>
    );
  }
  return (
    <View role="tablist" style={[styles.row, styles.chips]}>
      {props.items.map(({ key, weekdayLabel, dateLabel }, index) => (
        <DayChip
          key={key}
          index={index}
          label={weekdayLabel}
          date={dateLabel}
          active={index === props.activeIndex}
          onPress={props.onItemPress}
        />
      ))}
    </View>
  );
}

interface DayChipProps {
  index: number;
  label: string;
  date: string;
  active: boolean;
  onPress: (index: number) => void;
}

/**
 * The chip gets its index and the shared onPress, not a closure made by the row, which would be a
 * new prop each time and defeat memo. With a steady onItemPress, moving from day 2 to day 4
 * renders only those two chips again.
 */
const DayChip = memo(function DayChip({ index, label, date, active, onPress }: DayChipProps) {
  const styles = useStyles(createStyles);
  return (
    <PressArea
      role="tab"
      aria-selected={active}
      style={[styles.chip, active && styles.activeChip]}
      onPress={() => onPress(index)}
    >
      <Text style={[styles.label, active && styles.activeText]}>{label}</Text>
      <Text style={[styles.date, active && styles.activeText]}>{date}</Text>
    </PressArea>
  );
});

/**
 * Seven chips of 93 with six gaps of 12 want 651 + 72 = 723 design units; where the row is
 * narrower, flexShrink lets them give way evenly. The row of chips is s(34) wider than the usual
 * content.
 */
const createStyles = ({ s, scale, layoutWidth }: ScreenScale) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'space-between' },
    plain: { fontSize: s(30), lineHeight: s(42), textAlign: 'center', color: appPalette.mutedCool },
    chips: { gap: s(12), width: calcContentWidth(layoutWidth, scale) + s(34) },
    chip: {
      flexShrink: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: s(8),
      width: s(93),
      minHeight: s(110),
      borderRadius: s(15),
      backgroundColor: 'rgba(255,255,255,0.2)',
    },
    // The shadow sets it off from a white cloud.
    activeChip: {
      backgroundColor: 'rgba(255,255,255,0.72)',
      boxShadow: `0px ${s(2)}px ${s(12)}px rgba(40,56,96,0.24)`,
    },
    label: { fontSize: s(24), lineHeight: s(32), color: appPalette.charcoal },
    date: { fontSize: s(28), lineHeight: s(36), color: appPalette.charcoal },
    activeText: { fontWeight: '500', color: appPalette.ink },
  });
