import { memo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { clamp } from '../../../design/geometry/clamp';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { dragSurface } from '../../../design/touch/dragSurface';
import { stepActions } from '../../../design/touch/stepActions';
import { useTrackTouch } from '../../../design/touch/useTrackTouch';
import {
  type BodyMetricEditorItem,
  fitMetric,
  resolveMetricPosition,
  resolveMetricValueFromPosition,
} from './bodyMetrics';
import { type BodyProfile, savedValues } from './bodyProfile';
import { MetricTitle } from './MetricTitle';
import { useWorkingValue } from './useBodyProfile';

const TICKS = Array.from({ length: 21 }, (_, tick) => tick);
/** At least: a value such as 182.5 needs more. */
const LABEL_WIDTH = 142;

interface MetricRulerProps {
  body: BodyProfile;
  item: BodyMetricEditorItem;
  /** In points. */
  width: number;
}

export function MetricRuler({ body, item, width }: MetricRulerProps) {
  const reset = () => body.edit(item.key, savedValues(body.store.getState())[item.key] ?? item.defaultValue);
  return (
    <View>
      <MetricTitle label={item.label} reset={{ label: `重置${item.label}`, onPress: reset }} />
      <Slider body={body} item={item} width={width} />
    </View>
  );
}

/** All that a drag redraws, and only when it reaches another whole number. */
function Slider({ body, item, width }: MetricRulerProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  const value = useWorkingValue(body, item.key);
  const touch = useTrackTouch((position) =>
    body.edit(item.key, resolveMetricValueFromPosition(item, position)),
  );
  const placed = value ?? item.defaultValue;
  const x = resolveMetricPosition(item, placed) * width;
  const [labelWidth, setLabelWidth] = useState(s(LABEL_WIDTH));
  const labelLeft = clamp(x - labelWidth / 2, 0, width - labelWidth);

  return (
    <>
      <Text
        numberOfLines={1}
        style={[styles.value, { transform: [{ translateX: labelLeft }] }]}
        onLayout={({ nativeEvent }) => setLabelWidth(nativeEvent.layout.width)}
      >
        <Text style={[styles.number, value !== undefined && styles.known]}>{value ?? '--'}</Text>
        {` ${item.unit}`}
      </Text>
      <View
        role="slider"
        aria-label={item.label}
        aria-valuemin={item.min}
        aria-valuemax={item.max}
        aria-valuenow={value && Math.round(value)}
        style={[styles.track, dragSurface, { width }]}
        {...stepActions((by) => body.edit(item.key, fitMetric(item, placed + by)))}
        {...touch}
      >
        <Scale marks={item.marks} />
        <View pointerEvents="none" style={[styles.indicator, { transform: [{ translateX: x }] }]} />
      </View>
    </>
  );
}

const Scale = memo(({ marks }: Pick<BodyMetricEditorItem, 'marks'>) => {
  const styles = useStyles(createStyles);
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <View style={styles.ticks}>
        {TICKS.map((tick) => (
          <View key={tick} style={tick % 5 === 0 ? styles.majorTick : styles.tick} />
        ))}
      </View>
      {marks.map((mark, index) => (
        <Text key={mark} style={[styles.mark, { left: `${25 * (index + 1)}%` }]}>
          {mark}
        </Text>
      ))}
    </View>
  );
});

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    value: {
      alignSelf: 'flex-start',
      minWidth: s(LABEL_WIDTH),
      fontSize: s(22),
      lineHeight: s(48),
      textAlign: 'center',
      color: appPalette.mutedCool,
    },
    number: { fontSize: s(36), fontWeight: '700', color: appPalette.ink },
    known: { color: appPalette.violet },
    track: { height: s(100) },
    ticks: { marginTop: s(8), flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    tick: { width: 1, height: s(24), backgroundColor: '#D9D8DE' },
    majorTick: { width: 1, height: s(48), backgroundColor: '#B4B2BB' },
    mark: {
      position: 'absolute',
      top: s(64),
      width: s(70),
      marginLeft: -s(35),
      fontSize: s(22),
      lineHeight: s(32),
      textAlign: 'center',
      color: appPalette.mutedCool,
    },
    indicator: {
      position: 'absolute',
      top: s(8),
      left: -s(5) / 2,
      width: s(5),
      height: s(48),
      borderRadius: s(3),
      backgroundColor: appPalette.violet,
    },
  });
