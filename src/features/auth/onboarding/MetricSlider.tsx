/*
 * Turns a touch or an accessibility step on a ruler into a number within a range. A touch comes in
 * as a fraction of the track and goes through `metricAt`; a step starts from the current value and
 * goes through `clampMetric`. Both end in `onChange` as text.
 */
import { StyleSheet, View } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { dragSurface } from '../../../design/touch/dragSurface';
import { stepActions } from '../../../design/touch/stepActions';
import { useTrackTouch } from '../../../design/touch/useTrackTouch';
import { clampMetric, type MetricRange, metricAt } from './metricRange';

interface MetricSliderProps {
  label: string;
  value: number;
  range: MetricRange;
  trackSource: ImageSource;
  indicatorSource: ImageSource;
  onChange: (text: string) => void;
}

/** A ruler with a marker under the finger. It shows only what comes back as `value`. */
export function MetricSlider({
  label,
  value,
  range,
  trackSource,
  indicatorSource,
  onChange,
}: MetricSliderProps) {
  const styles = useStyles(createStyles);
  const touch = useTrackTouch((fraction) => onChange(String(metricAt(fraction, range))));
  // Rounds first, so a step starts from the number that is read out: at 170.4, a step of 1 asks
  // for 171 and not 171.4.
  const moveBy = (step: number) => onChange(String(clampMetric(Math.round(value) + step, range)));
  const { min, max } = range;
  // The share of the range that lies below the value: with a min of 100 and a max of 200, 150
  // gives 50%. The max must be above the min, since equal ends would divide by zero.
  const left = `${((value - min) / (max - min)) * 100}%` as const;
  // The pictures take no touches, so a touch lands on the outer view, which holds the handlers.
  return (
    <View
      role="slider"
      aria-label={label}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={Math.round(value)}
      style={[styles.area, dragSurface]}
      {...stepActions(moveBy)}
      {...touch}
    >
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        <FigmaImage source={trackSource} resizeMode="stretch" style={styles.track} />
        <FigmaImage source={indicatorSource} resizeMode="stretch" style={[styles.indicator, { left }]} />
      </View>
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    area: { height: s(72) },
    track: { position: 'absolute', top: s(12), width: '100%', height: s(48) },
    // Its middle marks the value.
    indicator: { position: 'absolute', top: s(8), width: s(20), height: s(58), marginLeft: s(-10) },
  });
