import { StyleSheet, Text, View } from 'react-native';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import type { SmartHomeProduct } from './products';

interface SmartHomeProductCardProps extends Omit<SmartHomeProduct, 'key'> {
  /** In points. */
  width: number;
  onPress: () => void;
}

export function SmartHomeProductCard({
  title,
  price,
  image,
  imageResizeMode,
  imagePadding,
  width,
  onPress,
}: SmartHomeProductCardProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  return (
    <PressArea style={{ width }} onPress={onPress}>
      <View style={[styles.box, { padding: s(imagePadding) }]}>
        <FigmaImage source={image} resizeMode={imageResizeMode} style={styles.picture} />
      </View>
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <Text style={styles.price}>{price}</Text>
    </PressArea>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    box: { height: s(200), overflow: 'hidden', borderRadius: s(16), backgroundColor: '#F7F8FA' },
    picture: {
      width: '100%',
      height: '100%',
      borderWidth: 1,
      borderColor: appPalette.hairline,
      borderRadius: s(16),
    },
    title: {
      marginTop: s(12),
      fontSize: s(24),
      lineHeight: s(34),
      textAlign: 'center',
      color: appPalette.inkWarm,
    },
    price: {
      marginTop: s(6),
      fontSize: s(28),
      lineHeight: s(40),
      fontWeight: '600',
      textAlign: 'center',
      color: appPalette.accent,
    },
  });
