/*
 * Draws a filter's colours as pills, five to a row, each with a round swatch and a name. It keeps
 * no state: what is chosen comes in with the options, and a press goes through `OptionArea` back
 * to the caller, which has to pass in a changed list before a pill looks different.
 */
import { StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets as pictures } from '../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { FigmaImage } from '../../design/image/FigmaImage';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import type { FilterOption } from './filterOption';
import { isLightColor } from './lightColor';
import { OptionArea } from './OptionArea';

interface ColorOptionsProps {
  /**
   * All of these are drawn, in this order. Shortening the list is left to the caller, as
   * `ColorSection` does.
   */
  options: FilterOption[];
  onOptionPress: (option: FilterOption) => void;
}

export function ColorOptions({ options, onOptionPress }: ColorOptionsProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.row}>
      {options.map((option) => {
        const { color = '', selected } = option;
        // Decides two things at once, so that swatch and tick both stay visible. A light colour
        // such as `#FFF` gets a thin border and a dark tick, while `#282828` gets no border and a
        // white tick.
        const isLight = isLightColor(color);
        return (
          <View key={option.key} style={styles.cell}>
            <OptionArea
              option={option}
              style={[styles.pill, selected && styles.selectedPill]}
              onOptionPress={onOptionPress}
            >
              <View style={[styles.swatch, { backgroundColor: color }, isLight && styles.lightSwatch]}>
                {selected && (
                  <FigmaImage
                    source={pictures.selectCheck}
                    style={[styles.tick, { tintColor: isLight ? '#6F675F' : appPalette.white }]}
                  />
                )}
              </View>
              <Text numberOfLines={1} style={[styles.label, selected && styles.selectedLabel]}>
                {option.label || color}
              </Text>
            </OptionArea>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The row's margin of -6 cancels the outer padding of the cells, so the pills reach the section's
 * edges and stand 12 apart. An unchosen pill has a border too, in its own background colour, so
 * choosing it moves nothing.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: s(16), marginHorizontal: s(-6) },
    cell: { width: '20%', paddingHorizontal: s(6) },
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: s(52),
      gap: s(6),
      paddingHorizontal: s(6),
      borderWidth: s(1),
      borderColor: appPalette.fill,
      borderRadius: s(14),
      backgroundColor: appPalette.fill,
    },
    selectedPill: { borderColor: appPalette.ink, backgroundColor: appPalette.white },
    swatch: {
      width: s(34),
      height: s(34),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(17),
    },
    lightSwatch: { borderWidth: s(1), borderColor: '#D7D2CC' },
    tick: { width: s(22), height: s(22) },
    label: { flexShrink: 1, fontSize: s(24), lineHeight: s(34), color: appPalette.ink },
    selectedLabel: { fontWeight: '500' },
  });
