import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { parseHexColor } from '../../../../design/color/parseHexColor';
import type { Size } from '../../../../design/geometry/containFrame';
import type { PaintStroke } from '../draft';
import type { EditorHistory } from '../history';
import { useDraftField } from '../useDraftField';
import { dabShape } from './brush';

/** A move of the finger redraws the last group only. */
const GROUP_SIZE = 50;

/** The dabs on a picture that is shown at this size, the later ones on top. */
export function PaintStrokes({ history, ...picture }: Size & { history: EditorHistory }) {
  const dabs = useDraftField(history, 'paintStrokes');
  const starts = Array.from({ length: Math.ceil(dabs.length / GROUP_SIZE) }, (_, i) => i * GROUP_SIZE);
  return starts.map((start) => (
    <DabGroup key={start} dabs={dabs.slice(start, start + GROUP_SIZE)} {...picture} />
  ));
}

const DabGroup = memo(
  ({ dabs, ...picture }: Size & { dabs: readonly PaintStroke[] }) => (
    <View style={StyleSheet.absoluteFill}>
      {dabs.map((dab) => (
        <Dab key={dab.id} dab={dab} {...picture} />
      ))}
    </View>
  ),
  // Dabs are only ever added at the end, so the last one stands for all before it.
  (a, b) => a.dabs.at(-1) === b.dabs.at(-1) && a.width === b.width && a.height === b.height,
);

const Dab = memo(({ dab, ...picture }: Size & { dab: PaintStroke }) => {
  const { width, height, layers } = dabShape(dab, picture);
  const { r, g, b } = parseHexColor(dab.color);
  const [feather, ...inner] = layers.map(({ name, size, opacity }) => ({
    name,
    style: {
      width: width * size,
      height: height * size,
      borderRadius: (Math.min(width, height) * size) / 2,
      backgroundColor: `rgba(${r}, ${g}, ${b}, ${opacity.toFixed(3)})`,
    },
  }));
  const place = {
    left: picture.width * dab.x - width / 2,
    top: picture.height * dab.y - height / 2,
    transform: [{ rotate: `${dab.rotation.toFixed(2)}deg` }],
  };
  return (
    <View style={[styles.layer, feather?.style, place]}>
      {inner.map(({ name, style }) => (
        <View key={name} style={[styles.layer, style]} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  layer: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
});
