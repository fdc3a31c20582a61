/*
 * Draws the header of the outfit calendar: a back button, a title in the middle and a chip that
 * leads to the other view. The back icon, the chip's label and both actions come from the caller,
 * and no state is kept here.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { communityAssets } from '../../../assets/figma/community/communityAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import { calcContentWidth, type ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

interface CalendarHeaderProps {
  backIcon: ImageSource;
  /** The name of the other view. */
  switchLabel: string;
  onBackPress: () => void;
  onSwitchViewPress: () => void;
}

/**
 * memo skips a render only while each prop keeps its identity. A callback or a backIcon object
 * made anew by the caller on each render would undo it.
 */
export const CalendarHeader = memo(function CalendarHeader({
  backIcon,
  switchLabel,
  onBackPress,
  onSwitchViewPress,
}: CalendarHeaderProps) {
  const styles = useStyles(createStyles);
  // The title stands first because it spans the whole header: the buttons come later, so they lie
  // above it and get their taps.
  return (
    <View style={styles.header}>
      <Text role="heading" style={styles.title}>
        穿搭日志
      </Text>
      <PressArea label="返回" margin={12} style={styles.back} onPress={onBackPress}>
        <FigmaImage source={backIcon} style={styles.backIcon} />
      </PressArea>
      <PressArea margin={10} style={styles.chip} onPress={onSwitchViewPress}>
        <FigmaImage source={communityAssets.communityCalendarSwitchChip} style={styles.chipIcon} />
        <Text style={styles.chipLabel}>{switchLabel}</Text>
      </PressArea>
    </View>
  );
});

/**
 * Being absolute from edge to edge, the title is centred on the header and not on the room left
 * between a narrow button and a wider chip. It also leaves the flow to those two, which
 * space-between pushes to the ends. The chip's radius is half its height, for fully round ends.
 */
const createStyles = ({ s, scale, layoutWidth }: ScreenScale) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      width: calcContentWidth(layoutWidth, scale),
      height: s(54),
    },
    title: {
      position: 'absolute',
      left: 0,
      right: 0,
      fontSize: s(36),
      lineHeight: s(54),
      fontWeight: '600',
      textAlign: 'center',
      color: appPalette.ink,
    },
    back: { width: s(48), height: s(48), alignItems: 'center', justifyContent: 'center' },
    backIcon: { width: s(20), height: s(36) },
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: s(8),
      height: s(54),
      paddingHorizontal: s(20),
      borderRadius: s(27),
      backgroundColor: 'rgba(255,255,255,0.72)',
    },
    chipIcon: { width: s(26), height: s(26) },
    chipLabel: { fontSize: s(24), lineHeight: s(34), fontWeight: '500', color: appPalette.ink },
  });
