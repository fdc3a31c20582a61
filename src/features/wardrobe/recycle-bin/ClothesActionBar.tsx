/*
 * Lays two buttons side by side, an outlined one at the left and a default one at the right, over
 * the bottom of the page.
 */
import { StyleSheet, View } from 'react-native';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { ClothesActionButton } from '../dialogs/ClothesActionButton';

interface ClothesActionBarProps {
  leftLabel: string;
  rightLabel: string;
  /**
   * Has to be passed, even as undefined, so a caller can't forget it unnoticed.
   */
  onLeftPress: (() => void) | undefined;
  onRightPress: (() => void) | undefined;
}

/** Two buttons over the foot of a page. */
export function ClothesActionBar({
  leftLabel,
  rightLabel,
  onLeftPress,
  onRightPress,
}: ClothesActionBarProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.bar}>
      <ClothesActionButton variant="outline" width={212} label={leftLabel} onPress={onLeftPress} />
      <ClothesActionButton width={212} label={rightLabel} onPress={onRightPress} />
    </View>
  );
}

/**
 * The bar spans the full width to centre its buttons, so "box-none" is needed for presses beside
 * them to reach the page below. The bottom inset keeps it above the system's home indicator.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    bar: {
      position: 'absolute',
      right: 0,
      bottom: insets.bottom + s(30),
      left: 0,
      flexDirection: 'row',
      justifyContent: 'center',
      gap: s(36),
      pointerEvents: 'box-none',
    },
  });
