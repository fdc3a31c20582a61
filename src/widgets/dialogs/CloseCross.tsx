import { StyleSheet, View } from 'react-native';
import { useScreenScale } from '../../design/scale/useScreenScale';

export interface CloseCrossProps {
  /** In design units, of both strokes. */
  length: number;
  thickness?: number;
  color: string;
}

/** The cross of a close button, which has to centre it. */
export function CloseCross({ length, thickness = 4, color }: CloseCrossProps) {
  const { s } = useScreenScale();
  const height = Math.max(s(thickness), 1);
  const stroke = { width: s(length), height, borderRadius: height / 2, backgroundColor: color };
  return (
    <>
      <View style={[styles.stroke, stroke, { transform: [{ rotate: '45deg' }] }]} />
      <View style={[styles.stroke, stroke, { transform: [{ rotate: '-45deg' }] }]} />
    </>
  );
}

const styles = StyleSheet.create({
  stroke: { position: 'absolute' },
});
