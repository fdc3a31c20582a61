/*
 * Draws a list of options as wrapping text pills for sorting, seasons and states. `look` sets
 * their size and their role, while the choice itself is made by the caller.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import type { FilterOption } from './filterOption';
import { OptionArea } from './OptionArea';

interface OptionPillsProps {
  /**
   * Also the name of an entry in `createStyles`, read through `styles[look]`, so a new look needs
   * a style of that name. Only "sort" announces radio buttons, which fits the "single" rule that
   * `FilterForm` uses for it.
   */
  look: 'sort' | 'season' | 'status';
  options: FilterOption[];
  style?: StyleProp<ViewStyle>;
  onOptionPress: (option: FilterOption) => void;
}

/** Options that are nothing but a word. */
export function OptionPills({ look, options, style, onOptionPress }: OptionPillsProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={[styles.row, style]}>
      {options.map((option) => (
        <OptionArea
          key={option.key}
          role={look === 'sort' ? 'radio' : 'checkbox'}
          option={option}
          style={[styles.pill, styles[look], option.selected && styles.selected]}
          onOptionPress={onOptionPress}
        >
          <Text style={[styles.label, option.selected && styles.selectedLabel]}>{option.label}</Text>
        </OptionArea>
      ))}
    </View>
  );
}

/**
 * Season and status pills grow to fill their row, so a shorter last row has wider pills; sort
 * pills do not grow. `selected` is applied last and colours the border that is already there,
 * which keeps the size the same.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: { flexDirection: 'row', flexWrap: 'wrap', gap: s(16) },
    pill: {
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: s(12),
      borderWidth: s(1),
      borderColor: 'transparent',
      borderRadius: s(14),
    },
    sort: { minWidth: s(132), minHeight: s(44) },
    season: { flexGrow: 1, minWidth: s(155), minHeight: s(52) },
    status: { flexGrow: 1, minWidth: s(156), minHeight: s(52) },
    selected: { borderColor: '#D7D2CC', backgroundColor: appPalette.fill },
    label: { fontSize: s(26), lineHeight: s(36), color: appPalette.ink },
    selectedLabel: { fontWeight: '500' },
  });
