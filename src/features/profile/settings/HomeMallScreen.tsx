/*
 * Shows a store page made of a header, a brand video, a section title between two short rules, and
 * a description. It holds no state of its own; the video address comes from the service
 * configuration and the back button hands control to the parent.
 */
import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { VideoPlayer } from '../../../design/video/VideoPlayer';
import { brandVideoUrl } from '../../../services/config';

export function HomeMallScreen({ onBackPress }: { onBackPress: () => void }) {
  const styles = useStyles(createStyles);
  // The scale function is needed here as well as in the stylesheet because the back button's
  // `margin` is a prop, not a style.
  const { s } = useScreenScale();
  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          家居商城
        </Text>
        <PressArea label="返回" margin={s(16)} style={styles.back} onPress={onBackPress}>
          <View style={styles.chevron} />
        </PressArea>
      </View>
      <VideoPlayer uri={brandVideoUrl()} style={styles.video} />
      <View style={styles.section}>
        <View style={styles.rule} />
        <Text style={styles.sectionTitle}>场景示例</Text>
        <View style={styles.rule} />
      </View>
      <Text style={styles.description}>
        丰富的穿搭灵感与家居好物方案，满足多种生活场景需求，更多品质选择敬请期待
      </Text>
    </View>
  );
}

/**
 * The back button is absolutely positioned so that it takes no room in the header and the title
 * stays centred on the full width. Its chevron is no image: a square with only left and bottom
 * borders, turned 45 degrees clockwise, brings that corner round to point left. The rules' height
 * has a floor of 1 so that they don't get too thin on small screens: if `s(2)` gives 0.8, the
 * height becomes 1. The video box of 686 by 386 is close to 16:9.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    page: {
      flex: 1,
      alignItems: 'center',
      paddingTop: insets.top,
      paddingBottom: insets.bottom,
      backgroundColor: appPalette.baseLight,
    },
    header: { width: '100%', height: s(88), alignItems: 'center', justifyContent: 'center' },
    title: { fontSize: s(36), lineHeight: s(48), fontWeight: '700', color: appPalette.inkWarm },
    back: { position: 'absolute', left: s(16), padding: s(22) },
    chevron: {
      width: s(24),
      height: s(24),
      borderLeftWidth: s(4),
      borderBottomWidth: s(4),
      borderColor: appPalette.inkWarm,
      transform: [{ rotate: '45deg' }],
    },
    video: { width: s(686), height: s(386), marginTop: s(32), borderRadius: s(24) },
    section: { flexDirection: 'row', alignItems: 'center', gap: s(20), marginTop: s(56) },
    rule: { width: s(35), height: Math.max(s(2), 1), backgroundColor: appPalette.amber },
    sectionTitle: { fontSize: s(32), lineHeight: s(44), fontWeight: '700', color: appPalette.inkWarm },
    description: {
      width: s(552),
      marginTop: s(24),
      fontSize: s(26),
      lineHeight: s(42),
      textAlign: 'center',
      color: appPalette.mutedWarm,
    },
  });
