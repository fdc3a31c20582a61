/*
 * Fills the drawer's grid area with a picture, a line of text and an upload button. It holds no
 * state and doesn't decide when it appears: the drawer mounts it only once a category has loaded
 * with no garments, so it isn't seen during a load or after a failed one.
 */
import { StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

/**
 * Where the upload leads is the caller's matter; the press is passed on as it is.
 */
export function EmptyDrawer({ onUploadPress }: { onUploadPress: () => void }) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.column}>
      <FigmaImage
        source={wardrobeClothesAssets.emptyPromptIcon}
        resizeMode="contain"
        style={styles.picture}
      />
      <Text style={styles.text}>当前无单品</Text>
      <PressArea label="上传衣物" style={styles.button} onPress={onUploadPress}>
        <Text style={styles.label}>＋ 上传衣物</Text>
      </PressArea>
    </View>
  );
}

/**
 * The button's radius of 50 is more than half its height of 74, so its ends are fully round
 * whatever its width.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    column: { alignItems: 'center', gap: s(20), paddingTop: s(96) },
    picture: { width: s(40), height: s(65) },
    text: { fontSize: s(24), lineHeight: s(34), color: appPalette.hintWarm },
    button: {
      minWidth: s(244),
      height: s(74),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(50),
      backgroundColor: appPalette.ink,
    },
    label: { fontSize: s(28), lineHeight: s(40), color: appPalette.white },
  });
