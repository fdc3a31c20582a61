/*
 * Turns touches on a rail into a whole number from low to high, kept in one field of the editor's
 * draft. The value shown is read back from the draft, so the knob and fill follow the history and
 * no copy is held here. While a finger moves, the working draft is updated, and the end of the
 * touch commits it. Step actions take a shorter path and commit each change at once.
 */
import { StyleSheet, View } from 'react-native';
import { clamp } from '../../../design/geometry/clamp';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { dragSurface } from '../../../design/touch/dragSurface';
import { stepActions } from '../../../design/touch/stepActions';
import { useTrackTouch } from '../../../design/touch/useTrackTouch';
import { EDITOR_COLORS } from './editorColors';
import type { EditorHistory } from './history';
import { useDraftField } from './useDraftField';

interface RangeSliderProps {
  history: EditorHistory;
  field: 'rotationAngle' | 'brushSize' | 'brushHardness';
  label: string;
  low: number;
  high: number;
  /** Dots on the rail, each in an equal share of it. */
  ticks: readonly number[];
  tickColor: (tick: number) => string;
}

/** Sets one whole number of the draft. A tap or a drag is one step of the history. */
export function RangeSlider({ history, field, label, low, high, ticks, tickColor }: RangeSliderProps) {
  const styles = useStyles(createStyles);
  const value = useDraftField(history, field);
  // The fraction is the finger's place along the rail. With low 1 and high 9, a fraction of 0.3
  // gives 1 + round(2.4) = 3. Nothing is clamped here, so the result is in range only while the
  // fraction is within 0 to 1, and it is whole only if low is.
  const touch = useTrackTouch(
    (fraction) => history.updateWorkingDraft({ [field]: low + Math.round(fraction * (high - low)) }),
    history.commitWorkingDraft,
  );
  // High must differ from low, or this divides by zero. From 1 to 9, a value of 3 stands at 25%.
  // The fill's width and the knob's left share this string, so they can't drift apart.
  const place = `${((value - low) / (high - low)) * 100}%` as const;
  return (
    <View
      role="slider"
      aria-label={label}
      aria-valuemin={low}
      aria-valuemax={high}
      aria-valuenow={value}
      style={[styles.area, dragSurface]}
      {...stepActions((by) => history.commitDraftChange({ [field]: clamp(value + by, low, high) }))}
      {...touch}
    >
      <View pointerEvents="none" style={styles.rail}>
        <View style={styles.track}>
          <View style={[styles.fill, { width: place }]} />
          {ticks.map((tick) => (
            <View key={tick} style={[styles.dot, { backgroundColor: tickColor(tick) }]} />
          ))}
        </View>
        <View style={[styles.knob, { left: place }]} />
      </View>
    </View>
  );
}

/**
 * The negative margin cancels the area's padding, so the larger touch target takes no extra room
 * in the layout. The fill is absolute to stay out of the row that is shared among the dots. The
 * knob is pulled back by half its width, which puts its centre on the value and lets it reach past
 * the rail at both ends.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    // A finger is wider than the rail.
    area: { paddingVertical: s(20), marginVertical: -s(20) },
    rail: { height: s(34), justifyContent: 'center' },
    track: {
      height: s(9),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-around',
      borderRadius: s(5),
      backgroundColor: EDITOR_COLORS.railBg,
    },
    fill: {
      position: 'absolute',
      left: 0,
      height: s(9),
      borderRadius: s(5),
      opacity: 0.7,
      backgroundColor: EDITOR_COLORS.railFill,
    },
    dot: { width: s(6), height: s(6), borderRadius: s(3) },
    knob: {
      position: 'absolute',
      width: s(27),
      height: s(27),
      marginLeft: -s(27) / 2,
      borderRadius: s(14),
      borderWidth: 1,
      borderColor: EDITOR_COLORS.knobBorder,
      backgroundColor: EDITOR_COLORS.knob,
      boxShadow: `0px ${s(2)}px ${s(6)}px ${EDITOR_COLORS.accentBorder}`,
    },
  });
