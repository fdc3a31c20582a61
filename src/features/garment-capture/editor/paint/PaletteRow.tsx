/*
 * Shows the palette as a row of discs that scrolls sideways, with the entry to the colour picker
 * in front. The palette and the chosen key both come from the draft. A press commits the new key
 * to the history, which brings the tick and the ring to that disc, so choosing a colour can be
 * undone.
 */
import { StyleSheet, Text, View } from 'react-native';
import { parseHexColor } from '../../../../design/color/parseHexColor';
import { GradientView } from '../../../../design/gradient/GradientView';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { useStyles } from '../../../../design/scale/useStyles';
import { SideScroller } from '../../../../design/scroll/SideScroller';
import { PressArea } from '../../../../design/touch/PressArea';
import { EDITOR_COLORS } from '../editorColors';
import type { EditorHistory } from '../history';
import { useDraftField } from '../useDraftField';

/**
 * Ends in the red it starts with, so the hues come full circle.
 */
const HUE_BAR_COLORS = ['#FF6B6B', '#F5B942', '#95C94B', '#3B82F6', '#8B5CF6', '#FF6B6B'];

/**
 * Spoken labels for the keys listed here. A key without a name, such as that of a mixed colour, is
 * read out with its colour value.
 */
const colorNames: Record<string, string> = {
  'paint-black': '黑色',
  'paint-gray': '灰色',
  'paint-orange': '橙色',
  'paint-beige': '米色',
  'paint-pink': '粉色',
  'paint-brown': '棕色',
  'paint-red': '红色',
  'paint-blue': '蓝色',
  'paint-green': '绿色',
};

/** A black tick would be lost on these. */
function isDark(color: string) {
  const { r, g, b } = parseHexColor(color);
  // Brightness from 0 to 255, with green weighing most. #262626 gives 38 and gets the white tick;
  // #3B82F6 gives about 122 and keeps the black one.
  return 0.299 * r + 0.587 * g + 0.114 * b < 110;
}

export function PaletteRow({
  history,
  onPickerPress,
}: {
  history: EditorHistory;
  onPickerPress: () => void;
}) {
  const styles = useStyles(createStyles);
  const palette = useDraftField(history, 'paintPalette');
  // Compared by key, not by colour, so two entries of the same colour are not both ticked as long
  // as their keys differ.
  const chosen = useDraftField(history, 'paintColorKey');
  return (
    <SideScroller style={styles.row}>
      <PressArea label="调色" style={styles.item} onPress={onPickerPress}>
        <GradientView colors={HUE_BAR_COLORS} to="right" style={styles.rainbow} />
      </PressArea>
      {palette.map(({ key, value }) => (
        <PressArea
          key={key}
          role="radio"
          aria-checked={key === chosen}
          label={colorNames[key] ?? `自定义颜色 ${value}`}
          style={styles.item}
          onPress={() => history.commitDraftChange({ paintColorKey: key })}
        >
          <View style={[styles.swatch, key === chosen && styles.chosen, { backgroundColor: value }]}>
            {key === chosen && <Text style={[styles.tick, isDark(value) && styles.lightTick]}>✓</Text>}
          </View>
        </PressArea>
      ))}
    </SideScroller>
  );
}

/**
 * With its padding, a swatch of 32 can be pressed over 50 by 60 design units. The row's negative
 * margins take the same 9 and 14 off again, so the outer discs still line up with the panel.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    // The gaps and some room above and below belong to the items: the discs are smaller than a finger.
    row: { flexGrow: 0, marginHorizontal: -s(9), marginVertical: -s(14) },
    item: { justifyContent: 'center', paddingHorizontal: s(9), paddingVertical: s(14) },
    rainbow: { width: s(40), height: s(40), borderRadius: s(20) },
    swatch: {
      width: s(32),
      height: s(32),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(16),
      borderWidth: 1,
      borderColor: EDITOR_COLORS.divider,
    },
    chosen: {
      borderWidth: s(4),
      borderColor: EDITOR_COLORS.white,
      boxShadow: `0px ${s(2)}px ${s(10)}px rgba(15, 14, 17, 0.32)`,
    },
    tick: { fontSize: s(18), lineHeight: s(22), fontWeight: '700', color: EDITOR_COLORS.black },
    lightTick: { color: EDITOR_COLORS.white },
  });
