/*
 * Lays out filter options as a wrapping grid of round frames with a label under each. A frame
 * shows the picture found for its option, or the start of the label when there is none. Selection
 * is read from each option and not kept here, so a press shows only once the caller passes options
 * with a changed `selected`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets as pictures } from '../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { FigmaImage } from '../../design/image/FigmaImage';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { resolveCategorySource } from './categoryPictures';
import type { FilterOption } from './filterOption';
import { OptionArea } from './OptionArea';

interface CategoryOptionsProps {
  options: FilterOption[];
  /**
   * Handed to the area of each option. It takes the whole option, not just its key.
   */
  onOptionPress: (option: FilterOption) => void;
}

export function CategoryOptions({ options, onOptionPress }: CategoryOptionsProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.row}>
      {options.map((option) => {
        // May come back empty. The frame then shows up to four characters of the label, and the
        // full label still stands below it.
        const picture = resolveCategorySource(option);
        // The keys have to be unique within `options`. The badge lies over the frame by absolute
        // position, so its coming and going doesn't move the picture.
        return (
          <OptionArea key={option.key} option={option} style={styles.cell} onOptionPress={onOptionPress}>
            <View style={[styles.frame, option.selected && styles.selectedFrame]}>
              {picture ? (
                <FigmaImage source={picture} resizeMode="cover" style={styles.picture} />
              ) : (
                <Text style={styles.frameLabel}>{option.label.slice(0, 4)}</Text>
              )}
              {option.selected && (
                <View style={styles.badge}>
                  <FigmaImage source={pictures.selectCheck} style={styles.tick} />
                </View>
              )}
            </View>
            <Text numberOfLines={2} style={[styles.label, option.selected && styles.selectedLabel]}>
              {option.label}
            </Text>
          </OptionArea>
        );
      })}
    </View>
  );
}

/**
 * Cells of 20% put five options in a row. The frame has its border even when unselected, only
 * transparent, so selecting doesn't shift the content. The picture just fits the circle of radius
 * 56: with its side of 88 and corners of 16, it reaches 28 × √2 + 16, about 55.6, from the centre.
 * A larger picture or sharper corners would stick out.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: s(24) },
    cell: { width: '20%', alignItems: 'center' },
    frame: {
      width: s(112),
      height: s(112),
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: s(2),
      borderColor: 'transparent',
      borderRadius: s(56),
      backgroundColor: appPalette.fill,
    },
    selectedFrame: {
      borderColor: '#E9B06A',
      backgroundColor: appPalette.white,
      boxShadow: `0px 0px ${s(16)}px rgba(233,176,106,0.4)`,
    },
    picture: {
      width: s(88),
      height: s(88),
      borderWidth: 1,
      borderColor: appPalette.hairline,
      borderRadius: s(16),
    },
    frameLabel: { fontSize: s(22), lineHeight: s(30), color: '#6F675F' },
    badge: {
      position: 'absolute',
      right: s(4),
      bottom: s(2),
      width: s(28),
      height: s(28),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(14),
      backgroundColor: '#E9B06A',
    },
    tick: { width: s(18), height: s(18) },
    label: {
      marginTop: s(10),
      paddingHorizontal: s(4),
      fontSize: s(24),
      lineHeight: s(32),
      textAlign: 'center',
      color: appPalette.ink,
    },
    selectedLabel: { fontWeight: '500' },
  });
