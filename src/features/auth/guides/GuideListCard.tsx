/*
 * Draws a purely decorative list card: a tinted box with a picture, three grey bars and an empty
 * ring, tilted as a whole. It takes no presses and holds no text.
 */
import { StyleSheet, View } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { cardShadow } from '../../../design/shadow/cardShadow';

interface GuideListCardProps {
  /**
   * Without it the tinted box keeps its size, so the bars stay where they are.
   */
  icon?: ImageSource;
  iconBackground: string;
  /** As in "3deg". */
  rotate: string;
}

/** Stands for a garment in a list: a picture, and bars where the words would be. */
export function GuideListCard({ icon, iconBackground, rotate }: GuideListCardProps) {
  const styles = useStyles(createStyles);
  // The tilt is a transform and does not affect layout, so neighbouring cards keep their spacing
  // whatever the angle.
  return (
    <View style={[styles.card, { transform: [{ rotate }] }]}>
      <View style={[styles.iconBox, { backgroundColor: iconBackground }]}>
        <FigmaImage source={icon} resizeMode="contain" style={styles.icon} />
      </View>
      <View style={styles.bars}>
        <View style={[styles.bar, styles.nameBar]} />
        <View style={[styles.bar, styles.kindBar]} />
        <View style={[styles.bar, styles.placeBar]} />
      </View>
      <View style={styles.ring} />
    </View>
  );
}

/**
 * `bars` takes the free width and thereby pushes the ring to the right edge. Inside the padding
 * that leaves about 586 - 48 - 98 - 20 - 28 = 392 design units, enough for the widest bar of 316.
 * Stacked, the bars need 32 + 16 + 31 and two gaps of 10, which is 99 of the card's 150.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    card: {
      width: s(586),
      height: s(150),
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: s(24),
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: '#F4DFC6',
      borderRadius: s(40),
      backgroundColor: appPalette.white,
      boxShadow: cardShadow(s, 'high'),
    },
    iconBox: {
      width: s(98),
      height: s(98),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(20),
    },
    icon: { width: s(68), height: s(68) },
    bars: { flex: 1, marginLeft: s(20), gap: s(10) },
    bar: { borderRadius: s(30), backgroundColor: '#EFECE9' },
    nameBar: { width: s(316), height: s(32) },
    kindBar: { width: s(145), height: s(16) },
    placeBar: { width: s(132), height: s(31) },
    ring: { width: s(28), height: s(28), borderWidth: 1, borderColor: '#CFC7BF', borderRadius: s(14) },
  });
