import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ImageSource } from '../../assets/imageSource';
import { FigmaImage } from '../../design/image/FigmaImage';
import { useScreenScale } from '../../design/scale/useScreenScale';

interface ClothesSelectionIndicatorProps {
  selected?: boolean;
  selectedIcon?: ImageSource;
  unselectedIcon?: ImageSource;
  /** In design units. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** The mark of a chosen card, or of one that can be chosen. */
export function ClothesSelectionIndicator({
  selected = false,
  selectedIcon,
  unselectedIcon,
  size = 24,
  style,
}: ClothesSelectionIndicatorProps) {
  const { s } = useScreenScale();
  const icon = selected ? selectedIcon : unselectedIcon;
  if (icon === undefined) return null;
  const box = { width: s(size), height: s(size) };
  return (
    // A long press takes the mark away, and a browser never tells the end of a touch that began on what is gone.
    <View pointerEvents="none" style={[style, box]}>
      <FigmaImage source={icon} resizeMode="contain" style={box} />
    </View>
  );
}
