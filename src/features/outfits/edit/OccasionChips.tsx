/*
 * Shows the occasions as a row of coloured chips that scrolls sideways. A press reports the key of
 * the chip, and the mark moves when the caller passes options with new selected flags.
 */
import { StyleSheet, Text } from 'react-native';
import { FigmaImage } from '../../../design/image/FigmaImage';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { SideScroller } from '../../../design/scroll/SideScroller';
import { PressArea } from '../../../design/touch/PressArea';
import { resolveOccasionPalette } from '../../../widgets/garment-filter/occasionPalette';

export interface OccasionOption {
  /**
   * Must be unique among the options: it identifies the chip for React and in the press handler.
   */
  key: string;
  label: string;
  /**
   * Decided by the caller. The chips don't clear one another's marks.
   */
  selected: boolean;
}

interface OccasionChipsProps {
  options: readonly OccasionOption[];
  onPress: (key: string) => void;
}

export function OccasionChips({ options, onPress }: OccasionChipsProps) {
  const styles = useStyles(createStyles);
  return (
    <SideScroller keyboardShouldPersistTaps="handled" contentContainerStyle={styles.row}>
      {options.map(({ key, label, selected }, index) => {
        // The lookup gets the position as well as the label, so the order of the options is part
        // of its input.
        const { background, color, icon } = resolveOccasionPalette(label, index);
        // The border is always there and merely turns transparent when the chip isn't selected.
        // Adding it on selection would change the chip's width and shift its neighbours.
        return (
          <PressArea
            key={key}
            role="radio"
            aria-checked={selected}
            style={[
              styles.chip,
              { backgroundColor: background, borderColor: selected ? color : 'transparent' },
            ]}
            onPress={() => onPress(key)}
          >
            <FigmaImage source={icon} resizeMode="contain" style={styles.icon} />
            <Text style={[styles.label, { color }]}>{label}</Text>
          </PressArea>
        );
      })}
    </SideScroller>
  );
}

/**
 * The radius s(29) is half the height s(58), which gives the chip round ends.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: { gap: s(12) },
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: s(8),
      height: s(58),
      paddingHorizontal: s(20),
      borderWidth: 1,
      borderRadius: s(29),
    },
    icon: { width: s(32), height: s(32) },
    label: { fontSize: s(24), lineHeight: s(34), fontWeight: '500' },
  });
