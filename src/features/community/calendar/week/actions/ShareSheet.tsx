/*
 * Slides up a sheet that shows a day's outfit picture above a row of ways to share it. It has no
 * state of its own: DayActionLayers passes a day only while the share layer is open, and that
 * alone makes the sheet visible. The cross and the backdrop both call onClose, after which the
 * parent takes the day away again.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { communityAssets } from '../../../../../assets/figma/community/communityAssets';
import { FigmaImage } from '../../../../../design/image/FigmaImage';
import { appPalette } from '../../../../../design/palette';
import type { ScreenScale } from '../../../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../../../design/scale/useScreenScale';
import { useStyles } from '../../../../../design/scale/useStyles';
import { PressArea } from '../../../../../design/touch/PressArea';
import { SlideUpSheet } from '../../../../../widgets/dialogs/SlideUpSheet';
import { SHEET_BACKDROP } from '../sheetBackdrop';
import type { WeekLogDay } from '../weekDays';
import { SheetHeader } from './SheetHeader';

interface ShareSheetProps {
  /** It is closed without one. */
  day: WeekLogDay | undefined;
  onClose: () => void;
}

/** None of these is connected yet. */
const WAYS_TO_SHARE = [
  { key: 'save', label: '保存图片', icon: communityAssets.communityShareSave },
  { key: 'wechat', label: '微信好友', icon: communityAssets.communityShareWechat },
  { key: 'moments', label: '朋友圈', icon: communityAssets.communityShareMoments },
  { key: 'link', label: '生成链接', icon: communityAssets.communityShareLink },
];

/**
 * With memo it renders again only for a new day or a new onClose, apart from changes in the hooks
 * it uses. While it is closed the parent passes undefined, so changes to the week pass it by.
 */
export const ShareSheet = memo(function ShareSheet({ day, onClose }: ShareSheetProps) {
  // The full screen height is the distance to slide, which is enough for a sheet of any height up
  // to the screen's.
  const { height } = useScreenScale();
  const styles = useStyles(createStyles);
  // While the sheet is closed there is no day, hence the optional reads. A day without a cover
  // picture gets the text in the same box, so the layout keeps its shape.
  return (
    <SlideUpSheet
      label="分享"
      visible={!!day}
      distance={height}
      backdropColor={SHEET_BACKDROP}
      style={styles.sheet}
      onBackdropPress={onClose}
    >
      <SheetHeader title="分享" date={day?.date} onClosePress={onClose} />
      <View style={styles.preview}>
        {day?.coverImageUrl ? (
          <FigmaImage source={{ uri: day.coverImageUrl }} resizeMode="contain" style={styles.picture} />
        ) : (
          <Text style={styles.empty}>暂无穿搭图片</Text>
        )}
      </View>
      <View style={styles.ways}>
        {WAYS_TO_SHARE.map(({ key, label, icon }) => (
          <PressArea key={key} style={styles.way}>
            <FigmaImage source={icon} style={styles.wayIcon} />
            <Text style={styles.wayLabel}>{label}</Text>
          </PressArea>
        ))}
      </View>
    </SlideUpSheet>
  );
});

/**
 * The picture takes 88% of its box, about 554 by 649 of the 630 by 738 units, and keeps its
 * proportions within that. The bottom inset is already in screen units, so it is added without
 * scaling. It belongs to the padding of the white row, whose background therefore reaches the
 * screen's lower edge.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    sheet: { justifyContent: 'space-between', minHeight: s(1203), backgroundColor: appPalette.pageGrey },
    preview: {
      alignItems: 'center',
      alignSelf: 'center',
      justifyContent: 'center',
      width: s(630),
      height: s(738),
      marginBottom: s(32),
      borderRadius: s(32),
      backgroundColor: appPalette.white,
    },
    picture: { width: '88%', height: '88%' },
    empty: { fontSize: s(28), lineHeight: s(40), color: appPalette.mutedWarm },
    ways: {
      flexDirection: 'row',
      justifyContent: 'space-evenly',
      paddingTop: s(44),
      paddingBottom: insets.bottom + s(44),
      backgroundColor: appPalette.white,
    },
    way: { alignItems: 'center', gap: s(16), width: s(150) },
    wayIcon: { width: s(96), height: s(96) },
    wayLabel: { fontSize: s(24), lineHeight: s(34), color: appPalette.charcoal },
  });
