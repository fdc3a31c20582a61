/*
 * Lays out the controls of the paint tool: the palette and a slider each for brush size and
 * hardness. All of them share the history passed in, so the panel keeps no values itself. Opening
 * the colour picker is left to the parent.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { useStyles } from '../../../../design/scale/useStyles';
import { EDITOR_COLORS } from '../editorColors';
import type { EditorHistory } from '../history';
import { RangeSlider } from '../RangeSlider';
import { useDraftField } from '../useDraftField';
import { MAX_BRUSH_VALUE, MIN_BRUSH_VALUE } from './brush';
import { PaletteRow } from './PaletteRow';

/**
 * The whole numbers from 1 to 10. The length equals the highest value only because the lowest is
 * 1.
 */
const BRUSH_TICKS = Array.from({ length: MAX_BRUSH_VALUE }, (_, i) => i + 1);

export function PaintPanel({
  history,
  onPickerPress,
}: {
  history: EditorHistory;
  onPickerPress: () => void;
}) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.panel}>
      <PaletteRow history={history} onPickerPress={onPickerPress} />
      <BrushRange history={history} field="brushSize" label="尺寸" />
      <BrushRange history={history} field="brushHardness" label="硬度" />
    </View>
  );
}

interface BrushRangeProps {
  history: EditorHistory;
  /**
   * Both fields share one scale, which is why one set of limits and ticks serves them.
   */
  field: 'brushSize' | 'brushHardness';
  label: string;
}

function BrushRange({ history, field, label }: BrushRangeProps) {
  const styles = useStyles(createStyles);
  // The number in the header and the ticks follow this value: at 4, ticks 1 to 4 are tinted and 5
  // to 10 stay transparent.
  const value = useDraftField(history, field);
  return (
    <View style={styles.range}>
      <View style={styles.header}>
        <Text style={styles.label}>{label}</Text>
        <Text style={[styles.label, styles.value]}>{value}</Text>
      </View>
      <RangeSlider
        history={history}
        field={field}
        label={label}
        low={MIN_BRUSH_VALUE}
        high={MAX_BRUSH_VALUE}
        ticks={BRUSH_TICKS}
        tickColor={(tick) => (tick <= value ? 'rgba(15, 14, 17, 0.16)' : 'transparent')}
      />
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    panel: { gap: s(26) },
    range: { gap: s(14) },
    header: { flexDirection: 'row', justifyContent: 'space-between' },
    label: { fontSize: s(28), lineHeight: s(34), color: EDITOR_COLORS.black },
    value: { color: EDITOR_COLORS.secondaryText },
  });
