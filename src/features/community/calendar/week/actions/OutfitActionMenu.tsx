/*
 * Draws a small floating menu for one outfit and reports the pressed row as a DayAction. It
 * carries out nothing itself and keeps no state of its own: DayActionLayers mounts it while the
 * menu layer is open, passes in the favourite flag and sends the action on to handleDayAction
 * together with the day.
 */
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { communityAssets } from '../../../../../assets/figma/community/communityAssets';
import type { Drawing } from '../../../../../assets/imageSource';
import { FigmaImage } from '../../../../../design/image/FigmaImage';
import { appPalette } from '../../../../../design/palette';
import type { ScreenScale } from '../../../../../design/scale/createScreenScale';
import { useStyles } from '../../../../../design/scale/useStyles';
import { PressArea } from '../../../../../design/touch/PressArea';
import { useLayerFocus } from '../../../../../design/touch/useLayerFocus';
import { useTapGuard } from '../../../../../design/touch/useTapGuard';
import type { DayAction } from './dayActions';

interface OutfitActionMenuProps {
  /**
   * Switches the star's drawing and the pressed state told to screen readers. The label reads the
   * same either way.
   */
  isFavorite: boolean;
  onActionPress: (action: DayAction) => void;
}

const DESTRUCTIVE = '#FF3B30';

/** Floats under the more button of the card in the middle. */
export function OutfitActionMenu({ isFavorite, onActionPress }: OutfitActionMenuProps) {
  const styles = useStyles(createStyles);
  useTapGuard();
  // The ref sits on the share row, so it has to move along if another row is put at the top.
  const first = useLayerFocus();
  return (
    <View role="menu" aria-label="穿搭操作" style={styles.menu}>
      <PressArea ref={first} style={styles.row} onPress={() => onActionPress('share')}>
        <FigmaImage source={communityAssets.iconOutfitShare} style={styles.icon} />
        <Text style={styles.label}>分享穿搭</Text>
      </PressArea>
      <PressArea aria-pressed={isFavorite} style={styles.row} onPress={() => onActionPress('favorite')}>
        <FigmaImage
          source={isFavorite ? FilledStar : communityAssets.iconOutfitFavorite}
          style={styles.icon}
        />
        <Text style={styles.label}>添加到收藏</Text>
      </PressArea>
      <PressArea style={[styles.row, styles.divided]} onPress={() => onActionPress('delete')}>
        <FigmaImage
          source={communityAssets.iconOutfitDelete}
          style={[styles.icon, { tintColor: DESTRUCTIVE }]}
        />
        <Text style={[styles.label, { color: DESTRUCTIVE }]}>删除整套穿搭</Text>
      </PressArea>
    </View>
  );
}

/**
 * Stands in for the outlined asset when the outfit is a favourite. Its colour is fixed in the
 * path, and the caller's props are spread after the viewBox, so the 40 by 40 drawing scales to the
 * size they give. The component above can name it before this line because it runs only once the
 * module has been evaluated.
 */
const FilledStar: Drawing = (svg) => (
  <Svg viewBox="0 0 40 40" {...svg}>
    <Path
      d="M20 4l5 10.3 11.3 1.6-8.2 8 1.9 11.3L20 29.9l-10 5.3 1.9-11.3-8.2-8L15 14.3z"
      fill="#fb923c"
      stroke="#fb923c"
      strokeWidth={2.5}
      strokeLinejoin="round"
    />
  </Svg>
);

/**
 * The right inset adds the margin beside the layout column to s(32). With a width of 1000 and a
 * layoutWidth of 800 the margin is 100, so the menu keeps to the column's edge and not to the
 * screen's.
 */
const createStyles = ({ s, width, layoutWidth }: ScreenScale) => {
  const line = 'rgba(15, 14, 17, 0.08)';
  return StyleSheet.create({
    menu: {
      position: 'absolute',
      top: s(104),
      right: (width - layoutWidth) / 2 + s(32),
      minWidth: s(282),
      paddingVertical: s(14),
      paddingHorizontal: s(34),
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: line,
      borderRadius: s(34),
      backgroundColor: appPalette.white,
      boxShadow: `0px ${s(8)}px ${s(18)}px rgba(0,0,0,0.08)`,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: s(24), minHeight: s(70) },
    divided: { paddingTop: s(8), borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: line },
    icon: { width: s(36), height: s(36) },
    label: { fontSize: s(24), lineHeight: s(34), color: appPalette.ink },
  });
};
