/*
 * Lays out the foot of a step: a round back button of fixed size and a next button that fills the
 * rest of the row. It decides nothing itself; the caller says which button is disabled and
 * receives the presses. What stands inside the next button is the arrow, unless the caller passes
 * children.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { cardShadow } from '../../../design/shadow/cardShadow';
import { PressArea } from '../../../design/touch/PressArea';
import { DarkButton } from '../form/DarkButton';

interface StepFooterProps {
  icons: { back: ImageSource; footerNextArrow: ImageSource };
  /**
   * Separate from nextDisabled, so a step can block one way and leave the other open.
   */
  backDisabled?: boolean;
  nextDisabled?: boolean;
  /**
   * Comes after the button's own style and wins over it, for instance to dim the button.
   */
  nextStyle?: StyleProp<ViewStyle>;
  onBackPress: () => void;
  onNextPress: () => void;
  /** Takes the arrow's place while something runs. */
  children?: ReactNode;
}

/** The round back button and the wide button that leads on. */
export function StepFooter({
  icons,
  backDisabled,
  nextDisabled,
  nextStyle,
  onBackPress,
  onNextPress,
  children,
}: StepFooterProps) {
  const styles = useStyles(createStyles);
  // The arrow is the fallback for falsy children, so a caller can pass a condition that yields
  // false when nothing runs.
  return (
    <View style={styles.row}>
      <PressArea
        label="上一步"
        series="back"
        disabled={backDisabled}
        style={styles.back}
        onPress={onBackPress}
      >
        <FigmaImage source={icons.back} resizeMode="contain" style={styles.backIcon} />
      </PressArea>
      <DarkButton
        label="下一步"
        disabled={nextDisabled}
        style={[styles.next, nextStyle]}
        onPress={onNextPress}
      >
        {children || (
          <FigmaImage source={icons.footerNextArrow} resizeMode="contain" style={styles.nextIcon} />
        )}
      </DarkButton>
    </View>
  );
}

/**
 * A radius of s(40) on a box of s(80) makes the back button a circle. The right margin of s(4) on
 * its icon moves the arrow s(2) left of the exact middle.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: s(24) },
    back: {
      width: s(80),
      height: s(80),
      borderRadius: s(40),
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: appPalette.white,
      boxShadow: cardShadow(s, 'middle'),
    },
    backIcon: { width: s(18), height: s(32), marginRight: s(4) },
    next: { flex: 1, height: s(80) },
    nextIcon: { width: s(40), height: s(40) },
  });
