/*
 * Shows a month in a sheet that slides up, from which a day can be picked. `MonthSheet` draws the
 * frame and the two buttons at its foot; `Month` draws the calendar and holds the only state, the
 * month in view. The selected day belongs to the caller: a press reports a day, and the mark moves
 * only when `selectedDate` comes back changed. Days are compared as text, so the caller's strings
 * must have exactly the form that `formatPickerDate` gives.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { centred } from '../../../design/geometry/centred';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { formatPickerDate, parseLocalDate, WEEKDAY_LABELS } from '../../../services/dates/days';
import { monthCells } from '../../../services/dates/monthCells';
import { SlideUpSheet } from '../../../widgets/dialogs/SlideUpSheet';

/** In design units. */
export interface MonthSheetLook {
  backdropColor: string;
  /** A plain bar without it. */
  handleIcon?: ImageSource;
  /**
   * Height of a day's cell; the row of weekdays above takes its height from its text.
   */
  rowHeight: number;
  circle: number;
  dayFontSize: number;
  /** Of the weekdays and the two buttons. */
  labelFontSize: number;
  weekdayColor: string;
}

/** Days are "YYYY-MM-DD". */
export interface MonthSheetProps {
  visible: boolean;
  /** The sheet opens on its month. */
  selectedDate: string;
  /** They carry a dot. */
  markedDates?: readonly string[];
  /**
   * Also called for the day that is already selected, so a caller that wants a second press to
   * clear it must check for that.
   */
  onSelect: (day: string) => void;
  onClear: () => void;
  /**
   * Carries no date: the caller works out today and passes it back as `selectedDate`.
   */
  onToday: () => void;
  /**
   * Called by a press on the backdrop. Picking a day and the two buttons at the foot don't call
   * it.
   */
  onClose: () => void;
}

/**
 * Indexed by the month as `Date` counts it, from 0, so 0 gives 一 and 11 gives 十二.
 */
const MONTHS = ['一', '二', '三', '四', '五', '六', '七', '八', '九', '十', '十一', '十二'];

/** Picks a day from a month's calendar. It never closes by itself. */
export function MonthSheet({
  look,
  visible,
  onClear,
  onToday,
  onClose,
  ...month
}: MonthSheetProps & { look: MonthSheetLook }) {
  const { s, height } = useScreenScale();
  const styles = useStyles(createStyles);
  const label = [styles.footLabel, { fontSize: s(look.labelFontSize) }];
  // `Month` has the selected date as its key, so a date set from outside mounts it afresh and the
  // view goes to that date's month. Without the key it would stay on the month it started with.
  // Turning the pages leaves the key alone, so the month in view is kept while the date stays the
  // same.
  return (
    <SlideUpSheet
      label="选择日期"
      visible={visible}
      distance={height}
      backdropColor={look.backdropColor}
      style={styles.sheet}
      onBackdropPress={onClose}
    >
      {look.handleIcon ? (
        <FigmaImage source={look.handleIcon} style={styles.handle} />
      ) : (
        <View style={[styles.handle, styles.handleBar]} />
      )}
      <Month key={month.selectedDate} look={look} {...month} />
      <View style={styles.foot}>
        <PressArea style={styles.footButton} onPress={onClear}>
          <Text style={label}>清除选择</Text>
        </PressArea>
        <PressArea style={styles.footButton} onPress={onToday}>
          <Text style={label}>今天</Text>
        </PressArea>
      </View>
    </SlideUpSheet>
  );
}

type MonthProps = Pick<MonthSheetProps, 'selectedDate' | 'markedDates' | 'onSelect'> & {
  look: MonthSheetLook;
};

function Month({ look, selectedDate, markedDates = [], onSelect }: MonthProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  // Read on mount only. If `parseLocalDate` yields nothing, the calendar starts at the current
  // month.
  const [shown, setShown] = useState(() => parseLocalDate(selectedDate) ?? new Date());
  const year = shown.getFullYear();
  // Counted from 0, so `monthCells` and the spoken label get it plus one, while `Date` and
  // `MONTHS` take it as it is.
  const month = shown.getMonth();
  const cell = [styles.cell, { height: s(look.rowHeight) }];
  // A radius as long as the side is more than the half a circle needs, so the shape is round at
  // any size.
  const circle = { width: s(look.circle), height: s(look.circle), borderRadius: s(look.circle) };

  // `Date` carries a month out of range into the next or previous year: from December 2024, month
  // 12 becomes January 2025, and from January, month -1 becomes the December before. The day is
  // set to 1 because a 31st carried into a shorter month would spill over and skip it.
  const arrow = (label: string, glyph: string, step: number) => (
    <PressArea
      label={label}
      margin={s(12)}
      style={styles.arrow}
      onPress={() => setShown(new Date(year, month + step, 1))}
    >
      <Text style={styles.arrowGlyph}>{glyph}</Text>
    </PressArea>
  );

  // The weekdays and the days are children of one wrapping row. The seven weekdays fill its first
  // line, and the blanks from `monthCells` then push the 1st under its own weekday.
  return (
    <>
      <View style={styles.header}>
        {arrow('上个月', '‹', -1)}
        <Text role="heading" style={styles.title}>{`${MONTHS[month]}月 ${year}`}</Text>
        {arrow('下个月', '›', 1)}
      </View>
      <View style={styles.days}>
        {WEEKDAY_LABELS.map((weekday) => (
          <Text
            key={weekday}
            style={[styles.weekday, { fontSize: s(look.labelFontSize), color: look.weekdayColor }]}
          >
            {weekday}
          </Text>
        ))}
        {monthCells(year, month + 1).map((number, place) => {
          // biome-ignore lint/suspicious/noArrayIndexKey: a blank is nothing but its place
          if (number === null) return <View key={place} style={cell} />;
          // In the form of the props' days: the 7th of May 2024 is "2024-05-07".
          const day = formatPickerDate(new Date(year, month, number));
          // A selected day shows no dot even if it is marked, since the dot has the same colour as
          // the filled circle.
          const selected = day === selectedDate;
          return (
            <PressArea
              key={day}
              role="radio"
              aria-checked={selected}
              label={`${month + 1}月${number}日`}
              style={cell}
              onPress={() => onSelect(day)}
            >
              <View style={[styles.circle, circle, selected && styles.selected]}>
                <Text
                  style={{
                    fontSize: s(look.dayFontSize),
                    color: selected ? appPalette.white : appPalette.ink,
                  }}
                >
                  {number}
                </Text>
                {!selected && markedDates.includes(day) && <View style={styles.dot} />}
              </View>
            </PressArea>
          );
        })}
      </View>
    </>
  );
}

const createStyles = ({ s, insets, width, layoutWidth }: ScreenScale) => {
  // A hair less than a seventh, or rounding would push the Saturday into the next row.
  const seventh = '14.28%';
  // Weekdays and day cells must keep the same width, or the columns wouldn't line up. Seven of
  // them take 99.96 % of the row, which leaves no room for an eighth. The side padding adds 22 to
  // half of what the window has beyond the column, so the sheet spans the window while the
  // calendar stays in the column.
  return StyleSheet.create({
    sheet: {
      paddingTop: s(16),
      paddingBottom: insets.bottom + s(28),
      paddingHorizontal: (width - layoutWidth) / 2 + s(22),
      borderTopLeftRadius: s(44),
      borderTopRightRadius: s(44),
      boxShadow: `0px ${s(-4)}px ${s(20)}px rgba(15,14,17,0.08)`,
    },
    handle: { alignSelf: 'center', width: s(72), height: s(8), marginBottom: s(28) },
    handleBar: { borderRadius: s(4), backgroundColor: '#D8D8D8' },
    header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    arrow: { ...centred, width: s(64), height: s(64) },
    arrowGlyph: { fontSize: s(44), lineHeight: s(52), color: appPalette.ink },
    title: { fontSize: s(28), lineHeight: s(40), fontWeight: '600', color: appPalette.ink },
    days: { flexDirection: 'row', flexWrap: 'wrap', marginTop: s(44) },
    weekday: { width: seventh, marginBottom: s(18), textAlign: 'center' },
    cell: { ...centred, width: seventh },
    circle: centred,
    selected: { backgroundColor: appPalette.ink },
    dot: {
      position: 'absolute',
      bottom: s(8),
      width: s(6),
      height: s(6),
      borderRadius: s(3),
      backgroundColor: appPalette.ink,
    },
    foot: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      marginTop: s(18),
      paddingTop: s(16),
      borderTopWidth: StyleSheet.hairlineWidth,
      borderColor: '#ECECEC',
    },
    footButton: {
      ...centred,
      minWidth: s(144),
      height: s(58),
      paddingHorizontal: s(24),
      borderRadius: s(29),
      backgroundColor: '#F4F5F8',
    },
    footLabel: { color: '#4E5565' },
  });
};
