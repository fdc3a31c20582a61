import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { useStyles } from '../../../../design/scale/useStyles';
import { PressArea } from '../../../../design/touch/PressArea';
import { CloseCross } from '../../../../widgets/dialogs/CloseCross';

interface SheetCloseButtonProps {
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

export function SheetCloseButton({ style, onPress }: SheetCloseButtonProps) {
  const styles = useStyles(createStyles);
  return (
    <PressArea label="关闭" margin={8} style={[styles.button, style]} onPress={onPress}>
      <CloseCross length={32} color={appPalette.charcoal} />
    </PressArea>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    button: { width: s(60), height: s(60), alignItems: 'center', justifyContent: 'center' },
  });
