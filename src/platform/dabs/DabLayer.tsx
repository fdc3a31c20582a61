import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type * as types from './types';

/** A group holds this many dabs, or this many smaller groups. */
const GROUP_SIZE = 16;
/** Dabs in each of the outermost groups. */
const LARGEST_SPAN = GROUP_SIZE ** 2;

/** The dabs are views in a tree of groups, of which a move redraws and lays out only the last branch. */
export const DabLayer: types.DabLayer = ({ items, width, height, toDab }) => (
  <View style={{ position: 'absolute', width, height }}>
    {divide(items, LARGEST_SPAN, toDab as DabGroupProps['toDab'])}
  </View>
);

interface DabGroupProps {
  items: readonly unknown[];
  /** The most that it will ever hold. */
  span: number;
  toDab: (item: unknown) => types.Dab;
}

function divide(items: DabGroupProps['items'], span: number, toDab: DabGroupProps['toDab']) {
  const starts = Array.from({ length: Math.ceil(items.length / span) }, (_, i) => i * span);
  return starts.map((start) => (
    <DabGroup key={start} items={items.slice(start, start + span)} span={span} toDab={toDab} />
  ));
}

const DabGroup = memo(
  ({ items, span, toDab }: DabGroupProps) =>
    span === 1 ? (
      <DabView {...toDab(items[0])} />
    ) : (
      // Android would dissolve a view that only lays out, and hand all dabs to one parent.
      <View
        collapsable={false}
        // A full group stays as it is, so Android keeps it as one picture.
        renderToHardwareTextureAndroid={span === LARGEST_SPAN && items.length === span}
        style={StyleSheet.absoluteFill}
      >
        {divide(items, span / GROUP_SIZE, toDab)}
      </View>
    ),
  (a, b) => a.items.at(-1) === b.items.at(-1) && a.toDab === b.toDab,
);

function DabView({ x, y, rotation, capsules }: types.Dab) {
  return capsules.map(({ name, width, height, color }) => (
    <View
      key={name}
      style={{
        position: 'absolute',
        left: x - width / 2,
        top: y - height / 2,
        width,
        height,
        borderRadius: Math.min(width, height) / 2,
        backgroundColor: color,
        transform: [{ rotate: `${rotation.toFixed(2)}deg` }],
      }}
    />
  ));
}
