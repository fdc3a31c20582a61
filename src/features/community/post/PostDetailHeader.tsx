/*
 * Draws the row at the top of a post: a back button, the author's avatar and name, and a follow
 * pill. The name comes from the screen, while the avatar is a fixed asset. The back button reports
 * to the screen through `onBackPress`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { communityAssets } from '../../../assets/figma/community/communityAssets';
import { linearGradient } from '../../../design/gradient/linearGradient';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

export function PostDetailHeader({ name, onBackPress }: { name: string; onBackPress: () => void }) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.row}>
      <PressArea label="返回" margin={12} style={styles.back} onPress={onBackPress}>
        <FigmaImage source={communityAssets.postDetailBackIcon} style={styles.backIcon} />
      </PressArea>
      <FigmaImage source={communityAssets.postDetailAuthorAvatar} style={styles.avatar} />
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <PressArea style={styles.follow}>
        <Text style={styles.followLabel}>关注</Text>
      </PressArea>
    </View>
  );
}

/**
 * The name has `flex: 1` and a single line, so a long one is cut short and doesn't push the pill
 * out of the row. The other parts have fixed widths: 40 + 74 + 107, plus three gaps of 18, take
 * 275 of the row. `marginBottom` lifts the row off the lower edge of the top bar, where the screen
 * aligns it. The gradient is spread into `follow` first, so the keys written after it would win
 * over any of the same name.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: s(18),
      marginBottom: s(17),
      marginHorizontal: s(30),
    },
    back: { alignItems: 'center', justifyContent: 'center', width: s(40), height: s(40) },
    backIcon: { width: s(20), height: s(36) },
    avatar: { width: s(74), height: s(74), borderRadius: s(37) },
    name: { flex: 1, fontSize: s(30), lineHeight: s(42), fontWeight: '500', color: appPalette.ink },
    follow: {
      ...linearGradient('right', [appPalette.amberLight, appPalette.accentSoft]),
      alignItems: 'center',
      justifyContent: 'center',
      width: s(107),
      height: s(52),
      borderRadius: s(26),
    },
    followLabel: { fontSize: s(26), lineHeight: s(36), fontWeight: '600', color: appPalette.white },
  });
