import type { StyleProp, ViewStyle } from 'react-native';
import { centred } from '../../design/geometry/centred';
import { useScreenScale } from '../../design/scale/useScreenScale';
import { PressArea } from '../../design/touch/PressArea';
import { CloseCross, type CloseCrossProps } from './CloseCross';

interface CloseButtonProps extends CloseCrossProps {
  /** The side of the button, in design units. */
  size: number;
  /** How far beside it a press still counts, in points. */
  margin?: number;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** The cross that closes a dialog, a sheet or a form. */
export function CloseButton({ size, margin = 8, style, onPress, ...cross }: CloseButtonProps) {
  const { s } = useScreenScale();
  const square = { width: s(size), height: s(size) };
  return (
    <PressArea label="关闭" margin={margin} style={[centred, square, style]} onPress={onPress}>
      <CloseCross {...cross} />
    </PressArea>
  );
}
