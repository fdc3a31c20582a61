/*
 * Shows a page for the physical wardrobe: a video, a heading, a short text and a button for adding
 * a device, between the kind switch and the bottom tab bar. It keeps no state and does not
 * navigate; each press goes to a callback, and the caller decides which screen follows.
 */
import { StyleSheet, Text, View } from 'react-native';
import { linearGradient } from '../../../design/gradient/linearGradient';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { calcBottomTabPadding } from '../../../design/scale/tokens';
import { useStyles } from '../../../design/scale/useStyles';
import { BottomTabBar } from '../../../design/tab-bar/BottomTabBar';
import type { BottomTabItem, BottomTabKey } from '../../../design/tab-bar/tabs';
import { PressArea } from '../../../design/touch/PressArea';
import { VideoPlayer } from '../../../design/video/VideoPlayer';
import { brandVideoUrl } from '../../../services/config';
import { WardrobeSegment } from '../../../widgets/segment/WardrobeSegment';

export interface ClothesPhysicalPlaceholderScreenProps {
  /**
   * Left out, the address comes from `brandVideoUrl()`, which is called again on each drawing.
   */
  videoUrl?: string;
  title?: string;
  description?: string;
  addDeviceLabel?: string;
  activeBottomTab: BottomTabKey;
  tabItems?: BottomTabItem[];
  onCloudWardrobePress: () => void;
  /**
   * Has to be passed, but may be undefined; pressing the kind already shown then does nothing.
   */
  onPhysicalWardrobePress: (() => void) | undefined;
  onAddDevicePress: () => void;
  onTabPress: (key: BottomTabKey) => void;
}

/** Introduces the smart wardrobe at home, which can't be connected yet. */
export function ClothesPhysicalPlaceholderScreen({
  videoUrl = brandVideoUrl(),
  title = '让衣橱，更懂你',
  description = '连接智能实体衣橱，开启衣物管理体验',
  addDeviceLabel = '添加设备',
  activeBottomTab,
  tabItems,
  onCloudWardrobePress,
  onPhysicalWardrobePress,
  onAddDevicePress,
  onTabPress,
}: ClothesPhysicalPlaceholderScreenProps) {
  const styles = useStyles(createStyles);
  // The segment is fixed to "physical", so a press on "cloud" changes nothing here until the
  // caller shows another screen. The band comes first so that the segment and card are drawn over
  // it.
  return (
    <View style={styles.screen}>
      <View style={styles.band} />
      <WardrobeSegment
        kind="physical"
        onPress={(kind) => (kind === 'cloud' ? onCloudWardrobePress() : onPhysicalWardrobePress?.())}
      />
      <View style={styles.card}>
        <View style={styles.video}>
          <VideoPlayer uri={videoUrl} />
        </View>
        <View style={styles.heading}>
          <View style={styles.line} />
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <View style={styles.line} />
        </View>
        <Text style={styles.description}>{description}</Text>
        <PressArea style={styles.button} onPress={onAddDevicePress}>
          <Text style={styles.buttonLabel}>{addDeviceLabel}</Text>
        </PressArea>
      </View>
      <BottomTabBar items={tabItems} activeKey={activeBottomTab} onTabPress={onTabPress} />
    </View>
  );
}

/**
 * The card's height is fixed, so its contents have to fit. Before scaling, 22 padding, 362 video,
 * 78 + 44 heading, 30 + 34 description and 61 + 90 button make 721 of 781. A second line of
 * description brings it to 755, but a third reaches 789 and runs over. The band and the screen's
 * padding both add the top inset, so they move together on devices with a notch. The divider lines
 * are at least 1 high: at a scale of 0.4, `s(2)` would give about 0.8.
 */
const createStyles = (screen: ScreenScale) => {
  const { s, insets } = screen;
  return StyleSheet.create({
    screen: {
      flex: 1,
      alignItems: 'center',
      paddingTop: insets.top + s(20),
      paddingBottom: calcBottomTabPadding(screen),
      backgroundColor: '#F7F8FA',
    },
    band: {
      position: 'absolute',
      top: 0,
      right: 0,
      left: 0,
      height: insets.top + s(176),
      backgroundColor: '#F0F4F7',
    },
    card: {
      alignItems: 'center',
      width: s(709),
      height: s(781),
      marginTop: s(37),
      paddingTop: s(22),
      borderRadius: s(30),
      backgroundColor: appPalette.white,
      boxShadow: `0px ${s(8)}px ${s(32)}px rgba(51, 51, 51, 0.06)`,
    },
    video: {
      width: s(664),
      height: s(362),
      overflow: 'hidden',
      borderRadius: s(29),
      backgroundColor: appPalette.hairline,
    },
    heading: { flexDirection: 'row', alignItems: 'center', gap: s(22), marginTop: s(78) },
    line: { width: s(35), height: Math.max(s(2), 1), backgroundColor: '#EBEBEB' },
    title: { fontSize: s(32), lineHeight: s(44), fontWeight: '500', color: 'rgba(0,0,0,0.8)' },
    description: {
      marginTop: s(30),
      fontSize: s(24),
      lineHeight: s(34),
      textAlign: 'center',
      color: '#666666',
    },
    button: {
      ...linearGradient('right', ['#7A4DFF', appPalette.violet]),
      alignItems: 'center',
      justifyContent: 'center',
      width: s(664),
      height: s(90),
      marginTop: s(61),
      borderRadius: s(60),
    },
    buttonLabel: { fontSize: s(30), lineHeight: s(42), fontWeight: '700', color: appPalette.white },
  });
};
