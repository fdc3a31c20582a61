/*
 * Shows one choice of a radio group as a card: a framed picture with a label and an arrow below
 * it. The card keeps no state of its own. A press only calls `onPress`, and the look changes once
 * the parent passes a new `chosen` back, so the parent also has to see that just one card is
 * chosen.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

interface GenderCardProps {
  label: string;
  picture: ImageSource;
  arrow: ImageSource;
  chosen: boolean;
  onPress: () => void;
}

export function GenderCard({ label, picture, arrow, chosen, onPress }: GenderCardProps) {
  const styles = useStyles(createStyles);
  return (
    <PressArea role="radio" label={label} aria-checked={chosen} style={styles.card} onPress={onPress}>
      <View style={[styles.frame, chosen && styles.chosenFrame]}>
        <FigmaImage
          source={picture}
          resizeMode="contain"
          style={[styles.picture, chosen && styles.chosenPicture]}
        />
      </View>
      <View style={styles.footer}>
        <Text style={[styles.label, chosen && styles.chosenLabel]}>{label}</Text>
        <FigmaImage source={arrow} resizeMode="contain" style={styles.arrow} />
      </View>
    </PressArea>
  );
}

/**
 * The frame has a border even when not chosen, only transparent, so choosing recolours it without
 * moving the content. The chosen picture still fits inside the clipped frame: half of its 106
 * units plus the shift of 4 is 57, and there are 60 from the middle to the border. At 48% each,
 * two cards leave 4% of the row between them.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    card: { width: '48%' },
    frame: {
      height: s(124),
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderWidth: s(2),
      borderColor: 'transparent',
      borderRadius: s(28),
      backgroundColor: appPalette.white,
    },
    chosenFrame: { borderColor: appPalette.inkPlum, backgroundColor: '#F1F0F2' },
    picture: { width: s(100), height: s(100), borderRadius: s(50) },
    chosenPicture: { transform: [{ translateY: s(4) }, { scale: 1.06 }] },
    footer: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingTop: s(16),
      paddingHorizontal: s(12),
    },
    label: { fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: appPalette.mutedWarm },
    chosenLabel: { fontWeight: '700', color: appPalette.inkPlum },
    arrow: { width: s(40), height: s(40) },
  });
