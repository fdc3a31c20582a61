/*
 * Draws the occasions as tinted chips, each with an icon. The colours come from
 * `resolveOccasionPalette`, the state of a chip from its option, and a press goes through
 * `OptionArea` to the caller.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FigmaImage } from '../../design/image/FigmaImage';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import type { FilterOption } from './filterOption';
import { OptionArea } from './OptionArea';
import { resolveOccasionPalette } from './occasionPalette';

interface OccasionOptionsProps {
  options: FilterOption[];
  onOptionPress: (option: FilterOption) => void;
}

/** A chip of one fifth of the row has room for so many characters. A longer name takes two fifths. */
const SHORT_NAME = 3;

/**
 * The length of the label picks the width: `聚会` has two characters and takes 20% of the row, while
 * a name of four takes 40%.
 */
export function OccasionOptions({ options, onOptionPress }: OccasionOptionsProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.row}>
      {options.map((option, index) => {
        // The index matters only for a label without a known keyword. With eight palettes, such a
        // label at index 9 gets the second one, as 9 % 8 is 1, so moving it in the list can change
        // its look.
        const { background, color, icon } = resolveOccasionPalette(option.label, index);
        return (
          <View key={option.key} style={[styles.cell, option.label.length > SHORT_NAME && styles.wideCell]}>
            <OptionArea
              option={option}
              style={[
                styles.chip,
                { backgroundColor: background },
                option.selected && { borderColor: color },
              ]}
              onOptionPress={onOptionPress}
            >
              <FigmaImage source={icon} resizeMode="contain" style={styles.icon} />
              <Text numberOfLines={1} style={[styles.label, { color }]}>
                {option.label}
              </Text>
            </OptionArea>
          </View>
        );
      })}
    </View>
  );
}

/**
 * Every chip has a border, transparent until it is chosen, so a choice does not shift its content.
 * `wideCell` overrides the width and keeps the padding of `cell`.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: s(16), marginHorizontal: s(-6) },
    cell: { width: '20%', paddingHorizontal: s(6) },
    wideCell: { width: '40%' },
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: s(58),
      gap: s(6),
      paddingHorizontal: s(8),
      borderWidth: 1,
      borderColor: 'transparent',
      borderRadius: s(29),
    },
    icon: { flexShrink: 0, width: s(32), height: s(32) },
    label: { flexShrink: 1, fontSize: s(24), lineHeight: s(34), fontWeight: '500' },
  });
