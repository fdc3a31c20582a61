import { StyleSheet, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import { calcContentWidth, type ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { products } from './products';
import { SmartHomeProductCard } from './SmartHomeProductCard';

const PADDING = 34;
const GAP = 30;

/** What the shop offers, three in a row. */
export function ProductPanel({ onProductPress }: { onProductPress: ((key: string) => void) | undefined }) {
  const { s, scale, layoutWidth } = useScreenScale();
  const styles = useStyles(createStyles);
  const width = Math.floor((calcContentWidth(layoutWidth, scale) - 2 * s(PADDING) - 2 * s(GAP)) / 3);
  return (
    <View style={styles.panel}>
      {products.map(({ key, ...product }) => (
        <SmartHomeProductCard key={key} {...product} width={width} onPress={() => onProductPress?.(key)} />
      ))}
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    panel: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      columnGap: s(GAP),
      rowGap: s(40),
      padding: s(PADDING),
      borderRadius: s(30),
      backgroundColor: appPalette.white,
      boxShadow: `0px ${s(8)}px ${s(32)}px rgba(120, 84, 44, 0.07)`,
    },
  });
