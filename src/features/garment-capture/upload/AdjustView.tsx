/*
 * Draws a black page with one photo, a back button over it and a row of three buttons beneath. It
 * keeps no state: the angle comes in as a property and presses go out through callbacks, so a turn
 * shows once the caller passes new degrees. The card's height is worked out from the screen, while
 * the other places are fixed distances from the safe areas.
 */
import { StyleSheet, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { LightStatusBar } from '../../../design/frame/LightStatusBar';
import { ScreenContainer } from '../../../design/frame/ScreenContainer';
import { WardrobeBackButton } from '../../../design/frame/WardrobeBackButton';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { PreviewCard } from './PreviewCard';

interface AdjustViewProps {
  picture: ImageSource;
  /**
   * Goes straight to the card, which fits the whole photo in when it lies on its side.
   */
  degrees: number;
  backIcon: ImageSource;
  leftLabel: string;
  centerLabel: string;
  rightLabel: string;
  onBackPress: () => void;
  /**
   * Apart from onBackPress, so the left tool may do something other than the arrow at the top.
   */
  onLeftPress: () => void;
  onCenterPress: () => void;
  onRightPress: () => void;
}

/**
 * In design units, and counted from below the top inset, which the card's style adds.
 */
const CARD_TOP = 115;
/** Between card and screen edge, where the buttons are. */
const CARD_BOTTOM = 230;

/** A photo that was just taken, to be used, turned or taken again. */
export function AdjustView({
  picture,
  degrees,
  backIcon,
  leftLabel,
  centerLabel,
  rightLabel,
  onBackPress,
  onLeftPress,
  onCenterPress,
  onRightPress,
}: AdjustViewProps) {
  const { s, insets, usableHeight, layoutWidth } = useScreenScale();
  const styles = useStyles(createStyles);
  // The card gives way on short screens, so that it doesn't run under the buttons. If s halves its
  // argument and 700 points are usable, 700 - 172.5 leaves 527.5, which is less than 574.5 and
  // wins.
  const height = Math.min(s(1149), usableHeight - s(CARD_TOP + CARD_BOTTOM));
  return (
    <ScreenContainer
      layoutWidth={layoutWidth}
      style={styles.page}
      overlayChildren={<WardrobeBackButton top={insets.top + s(22)} icon={backIcon} onPress={onBackPress} />}
    >
      <LightStatusBar />
      <PreviewCard picture={picture} width={s(690)} height={height} degrees={degrees} style={styles.card}>
        <View style={styles.shade} />
      </PreviewCard>
      <View style={styles.toolbar}>
        <PressArea label={leftLabel} style={styles.tool} onPress={onLeftPress}>
          <FigmaImage source={wardrobeClothesAssets.cameraAdjustLeft} style={styles.glyph} />
        </PressArea>
        <PressArea label={centerLabel} onPress={onCenterPress}>
          <FigmaImage source={wardrobeClothesAssets.cameraAdjustConfirm} style={styles.confirm} />
        </PressArea>
        <PressArea label={rightLabel} style={styles.tool} onPress={onRightPress}>
          <FigmaImage source={wardrobeClothesAssets.cameraAdjustRight} style={styles.glyph} />
        </PressArea>
      </View>
      <View style={styles.bar} />
    </ScreenContainer>
  );
}

/**
 * The confirm button is the tallest in the toolbar, which therefore spans 76 to 206 units above
 * the bottom inset. That stays within the 230 of CARD_BOTTOM, so a bigger button or offset has to
 * be weighed against it.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    page: { backgroundColor: '#000000' },
    card: {
      position: 'absolute',
      top: insets.top + s(CARD_TOP),
      left: s(30),
      borderRadius: s(43),
      backgroundColor: '#141316',
    },
    shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.12)' },
    toolbar: {
      position: 'absolute',
      bottom: insets.bottom + s(76),
      alignSelf: 'center',
      width: s(589),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    tool: {
      width: s(88),
      height: s(88),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(44),
      backgroundColor: 'rgba(255,255,255,0.16)',
    },
    glyph: { width: s(44), height: s(44) },
    confirm: { width: s(130), height: s(130) },
    bar: {
      position: 'absolute',
      bottom: insets.bottom + s(11),
      alignSelf: 'center',
      width: s(318),
      height: s(14),
      borderRadius: s(7),
      backgroundColor: appPalette.white,
    },
  });
