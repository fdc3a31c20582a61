import { StyleSheet, Text, View } from 'react-native';
import { FigmaImage } from '../../../../design/image/FigmaImage';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { useStyles } from '../../../../design/scale/useStyles';
import { PressArea } from '../../../../design/touch/PressArea';
import type { MonthGridCell } from './monthDays';

interface DayCellProps {
  cell: MonthGridCell;
  width: number;
  onPress: (day: string) => void;
}

export function CommunityOutfitCalendarDayCell({ cell, width, onPress }: DayCellProps) {
  const styles = useStyles(createStyles);
  const { key, date, lunar, occasionIconUrl, variant } = cell;
  if (!date) return <View style={{ width }} />;
  const isToday = variant === 'selected';
  return (
    <PressArea
      label={`${date}日${isToday ? '，今天' : ''}${occasionIconUrl ? '，已有穿搭' : ''}`}
      style={[styles.cell, { width }, isToday && styles.today]}
      onPress={() => onPress(key)}
    >
      <Text style={styles.date}>{date}</Text>
      {!!lunar && (
        <Text numberOfLines={1} style={styles.lunar}>
          {lunar}
        </Text>
      )}
      {!!occasionIconUrl && <FigmaImage source={{ svgUri: occasionIconUrl }} style={styles.icon} />}
    </PressArea>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    // As high as a row and the gap below it, which the icon reaches into.
    cell: { alignItems: 'center', minHeight: s(98) + s(21), paddingTop: s(8), borderRadius: s(8) },
    today: { backgroundColor: '#EEE9FF' },
    date: { fontSize: s(30), lineHeight: s(30), fontWeight: '500', color: appPalette.ink },
    lunar: { marginTop: s(4), fontSize: s(20), lineHeight: s(24), color: appPalette.mutedCool },
    icon: { width: s(44), height: s(44), marginTop: s(6) },
  });
