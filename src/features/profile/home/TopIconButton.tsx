/*
 * Draws an icon without visible text as a button; `label` is what names it to screen readers, so
 * it has to say what the press does.
 */
import { StyleSheet } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

interface TopIconButtonProps {
  label: string;
  icon: ImageSource;
  onPress: () => void;
}

export function TopIconButton({ label, icon, onPress }: TopIconButtonProps) {
  // The margins below are plain numbers, not passed through `s` as the sizes in the styles are.
  const styles = useStyles(createStyles);
  return (
    <PressArea
      label={label}
      margin={{ top: 10, bottom: 10, left: 4, right: 4 }}
      style={styles.button}
      onPress={onPress}
    >
      <FigmaImage source={icon} resizeMode="contain" style={styles.icon} />
    </PressArea>
  );
}

/**
 * The icon of 44 is centred in a button of 56, which leaves 6 free on each side.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    button: { width: s(56), height: s(56), alignItems: 'center', justifyContent: 'center' },
    icon: { width: s(44), height: s(44) },
  });
