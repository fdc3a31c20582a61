/*
 * Lays out one row with the caller's text at the left and a bordered dislike chip at the right,
 * pushed apart by space-between.
 */
import { StyleSheet, Text, View } from 'react-native';
import { communityAssets } from '../../../assets/figma/community/communityAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

export function PostDetailMeta({ metaText }: { metaText: string }) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.row}>
      <Text style={styles.text}>{metaText}</Text>
      <PressArea style={styles.dislike}>
        <FigmaImage source={communityAssets.postDetailDislikeIcon} style={styles.icon} />
        <Text style={styles.text}>不喜欢</Text>
      </PressArea>
    </View>
  );
}

/**
 * Both texts share one style, so a change to it reaches the chip's label too. The chip's radius of
 * 26 is half its height of 52, giving round ends. Its border of 1 doesn't go through s, so it
 * keeps its width at every scale.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: s(30) },
    text: { fontSize: s(24), lineHeight: s(34), color: appPalette.mutedWarm },
    dislike: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: s(8),
      height: s(52),
      paddingHorizontal: s(20),
      borderWidth: 1,
      borderColor: appPalette.hairline,
      borderRadius: s(26),
    },
    icon: { width: s(30), height: s(30) },
  });
