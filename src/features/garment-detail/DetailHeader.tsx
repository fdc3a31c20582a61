/*
 * Draws a one-line title between a back button and a button that opens a menu. Both buttons are
 * absolutely positioned, so neither pushes the title, whose equal side margins keep it centred and
 * clear of them. The menu itself is drawn elsewhere: the header is told whether it is open and
 * passes presses back to the parent.
 */
import { StyleSheet, Text, View } from 'react-native';
import { sharedAssets } from '../../assets/figma/shared/sharedAssets';
import { wardrobeClothesAssets } from '../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { FigmaImage } from '../../design/image/FigmaImage';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { PressArea } from '../../design/touch/PressArea';

interface DetailHeaderProps {
  title: string;
  /**
   * Reaches the page only as the expanded state of the more-button, for screen readers; it changes
   * nothing that is drawn here.
   */
  menuOpen: boolean;
  onBackPress: () => void;
  onMorePress: () => void;
}

/** Spans the window, so that the back button stays at its edge however narrow the column is. */
export function DetailHeader({ title, menuOpen, onBackPress, onMorePress }: DetailHeaderProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.header}>
      <PressArea label="返回" margin={12} style={[styles.button, styles.back]} onPress={onBackPress}>
        <FigmaImage source={sharedAssets.navBack} resizeMode="contain" style={styles.backIcon} />
      </PressArea>
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <PressArea
        label="更多操作"
        aria-expanded={menuOpen}
        margin={12}
        style={[styles.button, styles.more]}
        onPress={onMorePress}
      >
        <FigmaImage source={wardrobeClothesAssets.detailMore} style={styles.moreIcon} />
      </PressArea>
    </View>
  );
}

const createStyles = ({ s, insets, width, layoutWidth }: ScreenScale) => {
  // The space on either side of the centred column, in whole points. A window 1000 wide with a
  // column of 600 gives 200, and a column as wide as the window gives 0. The title and the
  // more-button add it to follow the column; the back button leaves it out.
  const besideColumn = Math.round((width - layoutWidth) / 2);
  // The buttons' top of 18 is half of 88 - 52, which centres them in the header. The title's
  // margin of 112 passes the more-button's inner edge at 32 + 52 = 84, leaving 28 units between
  // them.
  return StyleSheet.create({
    header: { height: s(88), marginTop: insets.top + s(26), justifyContent: 'center' },
    title: {
      marginHorizontal: besideColumn + s(112),
      fontSize: s(34),
      lineHeight: s(48),
      fontWeight: '600',
      textAlign: 'center',
      color: appPalette.ink,
    },
    button: {
      position: 'absolute',
      top: s(18),
      width: s(52),
      height: s(52),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(26),
    },
    back: { left: s(28) },
    backIcon: { width: s(28), height: s(36) },
    more: { right: besideColumn + s(32) },
    moreIcon: { width: s(36), height: s(36) },
  });
};
