/*
 * Shows a short list of values as radio rows above a sheet, with a backdrop behind it that closes
 * it. `RATIOS` and `DURATIONS` supply the label, values and width to spread into the menu, while
 * the caller adds the position, the current value and the callbacks. The menu keeps no choice of
 * its own: a press goes out through `onChoose`, and the mark follows `value`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { aiAssets } from '../../../../assets/figma/ai/aiAssets';
import { FigmaImage } from '../../../../design/image/FigmaImage';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { Backdrop } from '../../../../design/touch/Backdrop';
import { PressArea } from '../../../../design/touch/PressArea';
import { useLayerFocus } from '../../../../design/touch/useLayerFocus';
import { useChatScale, useChatStyles } from '../useChatStyles';

/** Width and height of the box drawn beside each ratio, in design units. */
const ratioShapes: Partial<Record<string, [number, number]>> = {
  '9:16': [15, 28],
  '2:3': [18, 27],
  '3:4': [20, 27],
  '1:1': [26, 26],
  '4:3': [27, 20],
  '3:2': [28, 18],
  '16:9': [30, 17],
};

/**
 * The rows follow the order of the keys in `ratioShapes`, from '9:16' down to '16:9'. An entry
 * added there becomes a row here as well.
 */
export const RATIOS = { label: '比例', values: Object.keys(ratioShapes), width: 286 };
export const DURATIONS = { label: '时长', values: ['5s', '10s', '15s'], width: 185 };

interface OptionMenuProps {
  label: string;
  values: readonly string[];
  value: string;
  /** In design units. */
  width: number;
  /**
   * Distance from the left edge of the parent, in design units; callers set it to suit the button
   * that opens the menu.
   */
  left: number;
  onChoose: (value: string) => void;
  onClose: () => void;
}

/** A list that floats above a sheet's options. A choice closes it, and so does a press beside it. */
export function OptionMenu({ label, values, value, width, left, onChoose, onClose }: OptionMenuProps) {
  const { s } = useChatScale();
  const styles = useChatStyles(createStyles);
  const first = useLayerFocus();
  // Pressing the value that is already chosen reports it again and closes the menu too.
  function choose(option: string) {
    onChoose(option);
    onClose();
  }
  return (
    <>
      <Backdrop label="收起选项" onPress={onClose} />
      <View role="radiogroup" aria-label={label} style={[styles.menu, { width: s(width), left: s(left) }]}>
        {values.map((option, index) => {
          // Undefined for values that aren't ratios, such as '10s', whose rows then show text
          // alone.
          const shape = ratioShapes[option];
          return (
            <PressArea
              key={option}
              ref={index === 0 ? first : undefined}
              role="radio"
              aria-checked={option === value}
              style={styles.row}
              onPress={() => choose(option)}
            >
              {shape && (
                <View style={styles.shapePlace}>
                  <View style={[styles.shape, { width: s(shape[0]), height: s(shape[1]) }]} />
                </View>
              )}
              <Text style={styles.label}>{option}</Text>
              {option === value && <FigmaImage source={aiAssets.chatRatioSelected} style={styles.mark} />}
            </PressArea>
          );
        })}
      </View>
    </>
  );
}

/**
 * The menu is anchored at its bottom edge, so more rows make it grow upwards and the options below
 * stay uncovered. Seven ratios take 7 × 66 + 2 × 8 = 478 units, three durations 214. `shapePlace`
 * is 32 wide, more than the widest box at 30, so the boxes are centred in one column and the
 * labels start at the same place.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    menu: {
      position: 'absolute',
      bottom: s(202) + insets.bottom,
      paddingVertical: s(8),
      borderRadius: s(24),
      backgroundColor: appPalette.white,
      boxShadow: `0px ${s(8)}px ${s(36)}px rgba(32, 18, 92, 0.2)`,
    },
    row: { flexDirection: 'row', alignItems: 'center', height: s(66), gap: s(16), paddingHorizontal: s(24) },
    shapePlace: { width: s(32), alignItems: 'center' },
    shape: { borderWidth: s(2), borderColor: appPalette.charcoal, borderRadius: s(3) },
    label: { flex: 1, fontSize: s(26), lineHeight: s(38), color: appPalette.charcoal },
    mark: { width: s(40), height: s(40) },
  });
