import type { StyleProp, ViewStyle } from 'react-native';
import { appPalette } from '../../../../design/palette';
import { CloseButton } from '../../../../widgets/dialogs/CloseButton';

interface SheetCloseButtonProps {
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** The same cross on all of the week's sheets. */
export function SheetCloseButton(props: SheetCloseButtonProps) {
  return <CloseButton size={60} length={32} color={appPalette.charcoal} {...props} />;
}
