/*
 * Holds the canvas screen's back and save controls in two forms: a full header above the square
 * card, and two loose buttons over the tall one. Both take the same props, so the screen builds
 * one object and picks the form by its presentation. Neither keeps state: the export and the rule
 * for when saving is allowed live with the caller.
 */
import { StyleSheet, Text, View } from 'react-native';
import { sharedAssets } from '../../../assets/figma/shared/sharedAssets';
import { WardrobeBackButton } from '../../../design/frame/WardrobeBackButton';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

interface HeaderProps {
  /**
   * Changes only the wording of the button. The caller has to set `saveDisabled` as well while the
   * picture is made, or a second press could start another export.
   */
  exporting: boolean;
  /**
   * Blocks the press and fades the button to 0.45. The back button isn't affected.
   */
  saveDisabled: boolean;
  onBackPress: () => void;
  onSavePress: () => void;
}

/**
 * One text for both forms, though their idle labels differ.
 */
const EXPORTING_LABEL = '生成中...';

/** Above the square card, across the window. */
export function CanvasHeader({ exporting, saveDisabled, onBackPress, onSavePress }: HeaderProps) {
  const { s, insets } = useScreenScale();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.header}>
      <Text role="heading" style={styles.title}>
        自由搭配
      </Text>
      <WardrobeBackButton
        top={insets.top + s(34)}
        icon={sharedAssets.outfitCanvasBack}
        onPress={onBackPress}
      />
      <PressArea
        disabled={saveDisabled}
        margin={s(12)}
        style={[styles.button, styles.save, saveDisabled && styles.disabled]}
        onPress={onSavePress}
      >
        <Text style={styles.label}>{exporting ? EXPORTING_LABEL : '保存'}</Text>
      </PressArea>
    </View>
  );
}

/** Over the top of the tall card. */
export function FloatingButtons({
  top,
  exporting,
  saveDisabled,
  onBackPress,
  onSavePress,
}: HeaderProps & { top: number }) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  // A fragment, so both buttons are placed against the screen's container and no wrapper between
  // them catches touches meant for the card. They share `top` and a height of s(72), which keeps
  // them level.
  return (
    <>
      <WardrobeBackButton
        top={top}
        left={s(70)}
        zIndex={0}
        icon={sharedAssets.outfitCanvasBack}
        style={styles.floatingBack}
        onPress={onBackPress}
      />
      <PressArea
        disabled={saveDisabled}
        style={[styles.button, styles.next, { top }, saveDisabled && styles.disabled]}
        onPress={onSavePress}
      >
        <Text style={styles.label}>{exporting ? EXPORTING_LABEL : '下一步'}</Text>
        <FigmaImage source={sharedAssets.outfitCanvasNextArrow} resizeMode="contain" style={styles.arrow} />
      </PressArea>
    </>
  );
}

/**
 * The title and the save button are centred on one line by separate sums. The title's space runs
 * from 12 to 108 below the inset, so its middle is at 60; the button starts at 32 and is 56 high,
 * which gives 32 + 28 = 60. Change one and the other has to follow. `button` holds what both save
 * buttons share, and `disabled` comes last in their style lists.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    header: {
      position: 'absolute',
      top: 0,
      width: '100%',
      height: insets.top + s(108),
      justifyContent: 'center',
      paddingTop: insets.top + s(12),
    },
    title: {
      fontSize: s(32),
      lineHeight: s(38),
      fontWeight: '700',
      textAlign: 'center',
      color: appPalette.ink,
    },
    button: {
      position: 'absolute',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: s(12),
      paddingHorizontal: s(24),
      backgroundColor: appPalette.ink,
    },
    save: {
      top: insets.top + s(32),
      right: s(24),
      minWidth: s(104),
      height: s(56),
      borderWidth: 1,
      borderColor: appPalette.fill,
      borderRadius: s(37),
    },
    next: { right: s(70), minWidth: s(185), height: s(72), borderRadius: s(52) },
    disabled: { opacity: 0.45 },
    label: { fontSize: s(28), lineHeight: s(38), color: appPalette.white },
    arrow: { width: s(36), height: s(36) },
    floatingBack: { width: s(72), height: s(72), borderRadius: s(36) },
  });
