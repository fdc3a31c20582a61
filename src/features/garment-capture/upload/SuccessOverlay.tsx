/*
 * Shows a dialog built from layers: ribbons, confetti, glow and card are pictures at the back, and
 * a panel with the texts, the garment and two buttons lies over them. The caller decides when it
 * is visible and what the presses do, as nothing here closes it. All layers are placed against one
 * stage of fixed design size, so art and panel must be moved together.
 */
import { StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { ModalOverlay } from '../../../design/frame/ModalOverlay';
import { linearGradient } from '../../../design/gradient/linearGradient';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

interface SuccessOverlayProps {
  visible: boolean;
  picture: ImageSource;
  /**
   * Serves as the heading and also as the label of the whole overlay.
   */
  title: string;
  description: string;
  submitLabel: string;
  againLabel: string;
  onSubmitPress: () => void;
  onAgainPress: () => void;
  /**
   * The art takes no touches, so the panel alone holds a tap back. One on the card's rim, outside
   * the panel, counts as a tap on the backdrop.
   */
  onBackdropPress: () => void;
}

/** Celebrates a garment that has joined the closet. */
export function SuccessOverlay({
  visible,
  picture,
  title,
  description,
  submitLabel,
  againLabel,
  onSubmitPress,
  onAgainPress,
  onBackdropPress,
}: SuccessOverlayProps) {
  const styles = useStyles(createStyles);
  // The stage uses box-none to let touches through itself but not through its children, whereas
  // none on the art shuts out the pictures within it as well. The order matters too: the panel
  // comes last and is therefore drawn above the card.
  return (
    <ModalOverlay
      label={title}
      visible={visible}
      backdropColor="rgba(18,18,18,0.72)"
      onBackdropPress={onBackdropPress}
    >
      <View pointerEvents="box-none" style={styles.stage}>
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <FigmaImage
            source={wardrobeClothesAssets.successRibbons}
            resizeMode="contain"
            style={styles.ribbons}
          />
          <FigmaImage
            source={wardrobeClothesAssets.successModalConfetti}
            resizeMode="contain"
            style={styles.ribbons}
          />
          <FigmaImage
            source={wardrobeClothesAssets.successModalGlow}
            resizeMode="stretch"
            style={styles.glow}
          />
          <FigmaImage
            source={wardrobeClothesAssets.successModalCard}
            resizeMode="stretch"
            style={styles.card}
          />
        </View>
        {/* Android mounts no view that only lays out: a tap on its blank part would reach the backdrop. */}
        <View collapsable={false} style={styles.panel}>
          <View>
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
            <Text style={styles.description}>{description}</Text>
          </View>
          <View style={styles.tile}>
            <FigmaImage source={picture} resizeMode="contain" style={styles.picture} />
          </View>
          <View style={styles.buttons}>
            <PressArea style={[styles.button, styles.submit]} onPress={onSubmitPress}>
              <Text style={styles.submitLabel}>{submitLabel}</Text>
            </PressArea>
            <PressArea style={[styles.button, styles.again]} onPress={onAgainPress}>
              <Text style={styles.againLabel}>{againLabel}</Text>
            </PressArea>
          </View>
        </View>
      </View>
    </ModalOverlay>
  );
}

const createStyles = ({ s }: ScreenScale) => {
  // Shared by the description and both buttons. Without the const assertion the weight would widen
  // to string, which a text style doesn't accept.
  const label = { fontSize: s(28), lineHeight: s(40), fontWeight: '700' } as const;
  // The card sticks out 5 units on both sides of the stage, as -5 + 870 = 865 against 860, and the
  // panel is centred with 128 on either side. One-line texts make 60 + 12 + 40 = 112 units, the
  // tile 226 and the buttons 76. Of the panel's 566 that leaves 152, split into two gaps of 76,
  // which shrink when a text wraps.
  return StyleSheet.create({
    stage: { width: s(860), height: s(940) },
    ribbons: { position: 'absolute', top: s(390), left: s(20), width: s(820), height: s(612) },
    glow: { position: 'absolute', top: -s(124), left: -s(2), width: s(864), height: s(1004), opacity: 0.82 },
    card: { position: 'absolute', top: -s(128), left: -s(5), width: s(870), height: s(1010) },
    panel: {
      position: 'absolute',
      top: s(174),
      left: s(128),
      width: s(604),
      height: s(566),
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    title: {
      fontSize: s(44),
      lineHeight: s(60),
      fontWeight: '700',
      textAlign: 'center',
      color: appPalette.ink,
    },
    description: { ...label, marginTop: s(12), textAlign: 'center', color: appPalette.inkWarm },
    tile: {
      width: s(206),
      height: s(226),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(28),
      backgroundColor: appPalette.white,
    },
    picture: { width: s(160), height: s(188) },
    buttons: { flexDirection: 'row', gap: s(24) },
    button: { height: s(76), alignItems: 'center', justifyContent: 'center', borderRadius: s(38) },
    submit: { width: s(236), borderWidth: 1, borderColor: '#D9D4CF', backgroundColor: appPalette.white },
    submitLabel: { ...label, color: appPalette.ink },
    again: { ...linearGradient('right', ['#FF5A7D', '#C86CFF']), width: s(246) },
    againLabel: { ...label, color: appPalette.white },
  });
};
