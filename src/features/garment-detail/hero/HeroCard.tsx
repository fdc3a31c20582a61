/*
 * Lays a garment's picture, two action pills, two step buttons and a status picker over one
 * another in a card. It keeps no state: the parent owns the garment, the open menu and the limits
 * of stepping, and learns of presses through callbacks. The order of the children matters, because
 * later ones are drawn over earlier ones and the menu's backdrop has to fall between them.
 */
import { StyleSheet, Text, View } from 'react-native';
import { sharedAssets } from '../../../assets/figma/shared/sharedAssets';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { cardShadow } from '../../../design/shadow/cardShadow';
import { PressArea } from '../../../design/touch/PressArea';
import { MenuBackdrop } from '../DropMenu';
import { TryOnPill } from '../TryOnPill';
import { type StatusOption, StatusPicker } from './StatusPicker';

interface HeroCardProps {
  /**
   * Used as the picture's key: a new id mounts a fresh image, while a new source for the same
   * garment updates the one already there.
   */
  garmentId: number | null;
  /**
   * Undefined falls back to a bundled picture, so the frame is never without a source.
   */
  mainImage: ImageSource | undefined;
  statusOptions: readonly StatusOption[];
  /**
   * Controls the backdrop and the picker together, so that one cannot be open without the other.
   */
  statusMenuOpen: boolean;
  previousDisabled: boolean;
  nextDisabled: boolean;
  onStatusPillPress: () => void;
  onStatusPress: (key: string) => void;
  /**
   * Called from the backdrop, for a press beside the menu; a press on the pill or on an option has
   * its own callback.
   */
  onDismiss: () => void;
  onActionPress: (key: 'edit' | 'try-on') => void;
  onPreviousPress: () => void;
  onNextPress: () => void;
}

/** The garment's picture with its status, its two actions and the steps to its neighbours. */
export function HeroCard({
  mainImage = wardrobeClothesAssets.detailMain,
  onActionPress,
  ...props
}: HeroCardProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  // The backdrop follows the picture and the actions but precedes the step buttons and the picker.
  // Moving it to the end would lay it over the menu it belongs to.
  return (
    <View style={styles.card}>
      <View accessible role="img" aria-label="衣物图片" style={styles.pictureBox}>
        {/* The former garment's picture must not stay while the next one loads. */}
        <FigmaImage key={props.garmentId} source={mainImage} resizeMode="contain" style={styles.picture} />
      </View>
      <View style={styles.actions}>
        <PressArea style={styles.edit} onPress={() => onActionPress('edit')}>
          <FigmaImage source={wardrobeClothesAssets.detailEditMini} style={styles.editIcon} />
          <Text style={styles.editLabel}>编辑</Text>
        </PressArea>
        <TryOnPill fontSize={s(26)} onPress={() => onActionPress('try-on')} />
      </View>
      {props.statusMenuOpen && <MenuBackdrop onPress={props.onDismiss} />}
      <StepButton side="previous" disabled={props.previousDisabled} onPress={props.onPreviousPress} />
      <StepButton side="next" disabled={props.nextDisabled} onPress={props.onNextPress} />
      <StatusPicker
        options={props.statusOptions}
        open={props.statusMenuOpen}
        onPillPress={props.onStatusPillPress}
        onOptionPress={props.onStatusPress}
      />
    </View>
  );
}

interface StepButtonProps {
  /**
   * These names double as keys of the style sheet, where `styles[side]` finds the button's
   * position, so renaming one means renaming the style as well.
   */
  side: 'previous' | 'next';
  disabled: boolean;
  onPress: () => void;
}

function StepButton({ side, disabled, onPress }: StepButtonProps) {
  const styles = useStyles(createStyles);
  // Both sides use the back arrow. The `next` style turns the whole button by 180 degrees, which
  // leaves its round background looking the same and points the arrow the other way. A label is
  // needed because the arrow has no text.
  return (
    <PressArea
      label={side === 'previous' ? '上一件' : '下一件'}
      margin={14}
      disabled={disabled}
      style={[styles.step, styles[side], disabled && styles.disabled]}
      onPress={onPress}
    >
      <FigmaImage source={sharedAssets.navBack} resizeMode="contain" style={styles.stepIcon} />
    </PressArea>
  );
}

/**
 * The actions' negative margin is their height of 60 plus a gap of 22, so in the picture box of
 * 560 they span 478 to 538. The content then takes 560 - 82 + 60 = 538, or 580 with the padding of
 * 18 and 24. That is below the minimum of 686, and the spare 106 is split evenly above and below.
 * Changing the pills' height means changing the 60 in the margin too.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    card: {
      minHeight: s(686),
      justifyContent: 'center',
      marginTop: s(12),
      paddingTop: s(18),
      paddingBottom: s(24),
      paddingHorizontal: s(24),
      borderRadius: s(24),
      backgroundColor: appPalette.white,
    },
    pictureBox: {
      height: s(560),
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: s(19),
    },
    picture: { width: s(458), height: s(540) },
    // Over the foot of the picture.
    actions: { flexDirection: 'row', justifyContent: 'center', gap: s(20), marginTop: -s(60 + 22) },
    edit: {
      minWidth: s(140),
      height: s(60),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: s(8),
      borderRadius: s(30),
      backgroundColor: appPalette.white,
      boxShadow: cardShadow(s, 'middle'),
    },
    editIcon: { width: s(24), height: s(24) },
    editLabel: { fontSize: s(26), lineHeight: s(36), fontWeight: '500', color: appPalette.ink },
    step: {
      position: 'absolute',
      top: s(270),
      width: s(40),
      height: s(40),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(20),
      backgroundColor: appPalette.fill,
    },
    previous: { left: s(36) },
    next: { right: s(36), transform: [{ rotate: '180deg' }] },
    disabled: { opacity: 0.34 },
    stepIcon: { width: s(12), height: s(20) },
  });
