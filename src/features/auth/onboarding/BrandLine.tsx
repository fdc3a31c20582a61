/*
 * Draws one centred row with a star picture and the brand text. The caller supplies the star, so a
 * screen that lets its pictures be replaced can pass on a replaced star, while the text is fixed
 * here.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';

export function BrandLine({ star }: { star: ImageSource }) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.line}>
      <FigmaImage source={star} resizeMode="contain" style={styles.star} />
      <Text style={styles.text}>Vombrelle · AI智能衣橱助手</Text>
    </View>
  );
}

/**
 * The gap is a margin on the star, so star and text are centred together as one group.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
    star: { width: s(30), height: s(30), marginRight: s(10) },
    text: { fontSize: s(26), lineHeight: s(36), fontWeight: '600', color: appPalette.mutedWarm },
  });
