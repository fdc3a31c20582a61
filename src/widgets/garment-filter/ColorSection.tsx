/*
 * Shows the colours under their heading, with a button that unfolds the list once it is longer
 * than the limit. Whether it is unfolded is the parent's state, so that a reset in `FilterForm`
 * can fold it again. Presses on colours pass straight through.
 */
import { StyleSheet, Text } from 'react-native';
import { wardrobeClothesAssets as pictures } from '../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { FigmaImage } from '../../design/image/FigmaImage';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useScreenScale } from '../../design/scale/useScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { PressArea } from '../../design/touch/PressArea';
import { ColorOptions } from './ColorOptions';
import { FilterSection } from './FilterSection';
import type { FilterOption } from './filterOption';

interface ColorSectionProps {
  options: FilterOption[];
  expanded: boolean;
  /**
   * Gets the wanted state, the opposite of `expanded`. Nothing changes until the owner passes it
   * back in.
   */
  onExpandedChange: (expanded: boolean) => void;
  onOptionPress: (option: FilterOption) => void;
}

/**
 * With five to a row this makes two full rows and two pills in a third. A thirteenth colour brings
 * up the button.
 */
const SHOWN_COLORS = 12;

/** The first colours, and the others on demand. */
export function ColorSection({ options, expanded, onExpandedChange, onOptionPress }: ColorSectionProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  // With 12 colours or fewer this is `false`, which React draws as nothing, so the heading stands
  // alone.
  const toggle = options.length > SHOWN_COLORS && (
    <PressArea
      aria-expanded={expanded}
      margin={s(8)}
      style={styles.toggle}
      pressedStyle={styles.pressed}
      onPress={() => onExpandedChange(!expanded)}
    >
      <Text style={styles.label}>{expanded ? '收起' : '查看全部'}</Text>
      <FigmaImage
        source={pictures.wardrobeDetailExpandIcon}
        style={[styles.chevron, expanded && styles.turned]}
      />
    </PressArea>
  );
  // Folding only cuts what is drawn. A chosen colour past the twelfth stays chosen in the draft
  // while it is out of sight.
  return (
    <FilterSection icon={pictures.filterIconColor} label="颜色" aside={toggle}>
      <ColorOptions
        options={expanded ? options : options.slice(0, SHOWN_COLORS)}
        onOptionPress={onOptionPress}
      />
    </FilterSection>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    toggle: { flexDirection: 'row', alignItems: 'center', gap: s(4) },
    pressed: { opacity: 0.72 },
    label: { fontSize: s(24), lineHeight: s(34), color: appPalette.mutedCool },
    chevron: { width: s(24), height: s(24), tintColor: appPalette.mutedCool },
    turned: { transform: [{ rotate: '180deg' }] },
  });
