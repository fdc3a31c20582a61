/*
 * Draws a rounded bar with an icon and a faded prompt inside one press area; the prompt is plain
 * text rather than an input, so nothing is typed here.
 */
import { StyleSheet, Text } from 'react-native';
import { communityAssets } from '../../../assets/figma/community/communityAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

export function PostDetailInputBar() {
  const styles = useStyles(createStyles);
  return (
    <PressArea style={styles.bar}>
      <FigmaImage source={communityAssets.postDetailInputIcon} style={styles.icon} />
      <Text style={styles.placeholder}>说点什么...</Text>
    </PressArea>
  );
}

/**
 * The radius of 34 is half the height of 68, which rounds the ends into half circles. The margin
 * of 25 applies to all four sides.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: s(14),
      height: s(68),
      margin: s(25),
      paddingHorizontal: s(26),
      borderRadius: s(34),
      backgroundColor: appPalette.white,
    },
    icon: { width: s(30), height: s(30) },
    placeholder: { fontSize: s(26), lineHeight: s(36), color: appPalette.ink, opacity: 0.5 },
  });
