import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { lineDrawing } from '../../assets/drawing';
import { FigmaImage } from '../image/FigmaImage';
import { appPalette } from '../palette';
import { useScreenScale } from '../scale/useScreenScale';

const tick = lineDrawing('M1.5 6L6 10.5L14.5 1.5', { color: appPalette.white, width: 2.6, grid: '16 12' });

interface SelectionMarkProps {
  selected: boolean;
  /** In design units. */
  size: number;
  /** Of the disc behind the tick. */
  color: string;
  /** Border and fill while it isn't selected. */
  ringStyle: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** A disc with a tick on what is selected, an empty ring on what could be. */
export function SelectionMark({ selected, size, color, ringStyle, style }: SelectionMarkProps) {
  const { s } = useScreenScale();
  const circle = { width: s(size), height: s(size), borderRadius: s(size) };
  return (
    <View style={[styles.mark, circle, selected ? { backgroundColor: color } : ringStyle, style]}>
      {selected && <FigmaImage source={tick} style={{ width: s(16), height: s(12) }} />}
    </View>
  );
}

const styles = StyleSheet.create({ mark: { alignItems: 'center', justifyContent: 'center' } });
