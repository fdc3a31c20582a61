/*
 * Offers a set of options as chips in a bottom sheet and reports the choice when the confirm
 * button is pressed. The outer component sizes the sheet by the number of chips; `ChipPicker`
 * inside it remembers the tapped chip. A tap only marks a chip, and nothing reaches the parent
 * before `onConfirm`. Leaving by the backdrop calls `onBackdropPress` alone, so the mark isn't
 * reported.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { ScrollGroup } from '../../../design/scroll/ScrollGroup';
import { PressArea } from '../../../design/touch/PressArea';
import { GrabHandle } from '../../../widgets/dialogs/GrabHandle';
import { SlideUpSheet } from '../../../widgets/dialogs/SlideUpSheet';
import { detailColors } from '../detailColors';

export interface ChipOption {
  /**
   * Must be unique among the options: the chosen chip is found by it, and the first match wins.
   */
  key: string;
  label: string;
  /** Of the dictionary's entry. */
  id?: number;
}

interface ChipPickerProps {
  title: string;
  options: readonly ChipOption[];
  /** In force until a chip is tapped. */
  selectedKey: string | undefined;
  /**
   * Gets the whole option, with its `id` if it has one. The sheet stays open until the parent
   * changes `visible`.
   */
  onConfirm: (chip: ChipOption) => void;
}

interface ClothesStyleSheetProps extends ChipPickerProps {
  visible: boolean;
  onBackdropPress: () => void;
}

/**
 * Tied to the chip widths in the styles: 30 % a chip fits three to a row. Changing this number
 * alone would give a wrong sheet height and misplaced margins.
 */
const CHIPS_IN_A_ROW = 3;

/** One choice among chips. Each opening starts from the value in force. */
export function ClothesStyleSheet({ visible, onBackdropPress, ...picker }: ClothesStyleSheetProps) {
  const { s, insets, height: windowHeight } = useScreenScale();
  // A part-filled row counts as a full one: 8 chips give ceil(8 / 3) = 3 rows.
  const rows = Math.ceil(picker.options.length / CHIPS_IN_A_ROW);
  // Three rows ask for 296 + 3 * (64 + 28) = 572 units. The sheet stops growing at 70 % of the
  // window's height, and the chips scroll from there on. The inset is added after the cap, so it
  // doesn't eat into the space for the content.
  const height = Math.min(s(296) + rows * (s(64) + s(28)), 0.7 * windowHeight) + insets.bottom;
  return (
    <SlideUpSheet
      label={picker.title}
      visible={visible}
      distance={height}
      backdropColor={detailColors.backdrop}
      style={{ height }}
      onBackdropPress={onBackdropPress}
    >
      <ChipPicker {...picker} />
    </SlideUpSheet>
  );
}

/**
 * The mark lives here, beneath `SlideUpSheet`, and not in `ClothesStyleSheet`. It is thus dropped
 * when the sheet unmounts its children; moved up, it would outlast a closing and hide the value in
 * force at the next opening.
 */
function ChipPicker({ title, options, selectedKey, onConfirm }: ChipPickerProps) {
  const styles = useStyles(createStyles);
  // Undefined until a chip is tapped, which lets `selectedKey` show through and follow changes of
  // the prop.
  const [markedKey, mark] = useState<string>();
  // Looked up in the current `options`, so a key that is no longer among them chooses nothing and
  // disables the button. If a chip keyed 春 is marked and the options are then replaced by ones
  // keyed by id, the person has to tap again. The chips compare themselves with this very object.
  const chosen = options.find(({ key }) => key === (markedKey ?? selectedKey));
  return (
    <View style={styles.picker}>
      <GrabHandle style={styles.handle} />
      <View style={styles.header}>
        <FigmaImage source={wardrobeClothesAssets.filterIconCardCategory} style={styles.icon} />
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      </View>
      <ScrollGroup role="radiogroup" aria-label={title}>
        <ScrollView contentContainerStyle={styles.chips}>
          {options.map((chip, index) => (
            <PressArea
              key={chip.key}
              role="radio"
              aria-checked={chip === chosen}
              style={[
                styles.chip,
                index % CHIPS_IN_A_ROW === 1 && styles.middle,
                chip === chosen && styles.chosen,
              ]}
              onPress={() => mark(chip.key)}
            >
              <Text numberOfLines={1} style={[styles.chipLabel, chip === chosen && styles.chosenLabel]}>
                {chip.label}
              </Text>
            </PressArea>
          ))}
        </ScrollView>
      </ScrollGroup>
      <PressArea
        disabled={!chosen}
        style={[styles.confirm, !chosen && styles.disabled]}
        pressedStyle={styles.pressed}
        onPress={() => chosen && onConfirm(chosen)}
      >
        <Text style={styles.confirmLabel}>确认</Text>
      </PressArea>
    </View>
  );
}

/**
 * `middle` applies to indexes 1, 4, 7 and so on, and its margins make both gaps of a row. A full
 * row takes 3 * 30 + 2 * 4.95 = 99.9 % of the width. In a last row of two, the chips keep the same
 * columns.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    picker: { flex: 1, paddingHorizontal: s(32), paddingBottom: insets.bottom + s(60) },
    handle: { marginTop: s(28), marginBottom: s(20) },
    header: { flexDirection: 'row', alignItems: 'center', gap: s(12), marginBottom: s(40) },
    icon: { width: s(32), height: s(32) },
    title: { fontSize: s(30), lineHeight: s(42), fontWeight: '600', color: appPalette.ink },
    chips: { flexDirection: 'row', flexWrap: 'wrap', rowGap: s(28) },
    chip: {
      width: '30%',
      height: s(64),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(12),
      backgroundColor: appPalette.pageGrey,
    },
    // Just under 5 %, so that rounding never wraps the third chip.
    middle: { marginHorizontal: '4.95%' },
    chosen: { backgroundColor: appPalette.ink },
    chipLabel: { fontSize: s(24), lineHeight: s(34), color: appPalette.ink },
    chosenLabel: { color: appPalette.white },
    confirm: {
      height: s(76),
      alignItems: 'center',
      justifyContent: 'center',
      marginTop: s(40),
      borderRadius: s(16),
      backgroundColor: appPalette.ink,
    },
    disabled: { backgroundColor: detailColors.muted },
    pressed: { opacity: 0.85 },
    confirmLabel: { fontSize: s(26), lineHeight: s(36), fontWeight: '500', color: appPalette.white },
  });
