/*
 * Shows a small centred card with a question and two fixed answers over a dimmed backdrop. The
 * title is both the visible heading and the label of the overlay. Every way out except the confirm
 * button ends in `onCancelPress`, so leaving needs a deliberate press. The card keeps no state,
 * and the caller hides it through `visible`.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { ImageSource } from '../../assets/imageSource';
import { ModalOverlay } from '../../design/frame/ModalOverlay';
import { FigmaImageBackground } from '../../design/image/FigmaImageBackground';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { PressArea } from '../../design/touch/PressArea';

interface ExitConfirmCardProps {
  visible: boolean;
  title: string;
  /** Covers the card, under its content. */
  background?: ImageSource;
  /** Also a press beside the card, and the back key. */
  onCancelPress: () => void;
  /**
   * The only handler that stands for leaving. Hiding the card afterwards is up to the caller.
   */
  onConfirmPress: () => void;
}

/** Asks before work that isn't saved is left. */
export function ExitConfirmCard({
  visible,
  title,
  background,
  onCancelPress,
  onConfirmPress,
}: ExitConfirmCardProps) {
  const styles = useStyles(createStyles);
  // `xMidYMid slice` is what `cover` means for an SVG: the picture is centred, fills the card and
  // loses what sticks out. Both props are given so that either kind of picture is cropped alike.
  // The press margins of the two pills together take 12 points of the gap between them, so a wider
  // margin needs a look at that gap.
  return (
    <ModalOverlay
      label={title}
      visible={visible}
      backdropColor="rgba(30,30,30,0.7)"
      onBackdropPress={onCancelPress}
    >
      <FigmaImageBackground
        source={background}
        resizeMode="cover"
        svgPreserveAspectRatio="xMidYMid slice"
        style={styles.card}
      >
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <View style={styles.buttons}>
          <PressArea margin={6} style={styles.pill} onPress={onCancelPress}>
            <Text style={styles.label}>取消</Text>
          </PressArea>
          <PressArea margin={6} style={[styles.pill, styles.confirm]} onPress={onConfirmPress}>
            <Text style={[styles.label, styles.confirmLabel]}>确定</Text>
          </PressArea>
        </View>
      </FigmaImageBackground>
    </ModalOverlay>
  );
}

/**
 * The width doesn't adapt to the texts: 470 less the paddings of 80 and the gap of 28 leaves 181
 * for each pill. A title of one line makes the card 38 + 40 + 40 + 62 + 34 = 214 high, and each
 * further line adds 40.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    card: {
      width: s(470),
      minHeight: s(160),
      paddingTop: s(38),
      paddingBottom: s(34),
      paddingHorizontal: s(40),
      overflow: 'hidden',
      borderRadius: s(28),
      backgroundColor: appPalette.white,
    },
    title: {
      fontSize: s(28),
      lineHeight: s(40),
      fontWeight: '500',
      textAlign: 'center',
      color: appPalette.ink,
    },
    buttons: { flexDirection: 'row', gap: s(28), marginTop: s(40) },
    pill: {
      flex: 1,
      height: s(62),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(58),
      backgroundColor: appPalette.fill,
    },
    confirm: { backgroundColor: appPalette.ink },
    label: { fontSize: s(26), lineHeight: s(36), color: appPalette.ink },
    confirmLabel: { color: appPalette.white },
  });
