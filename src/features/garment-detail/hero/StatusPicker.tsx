/*
 * Draws the garment's current status as a pill and, while `open` is true, a menu of the statuses
 * to choose from. It holds no state of its own: the parent owns `open` and `selected`, and hears
 * of presses through `onPillPress` and `onOptionPress`. A press therefore changes nothing on
 * screen until the parent passes new props.
 */
import { StyleSheet, Text } from 'react-native';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { cardShadow } from '../../../design/shadow/cardShadow';
import { PressArea } from '../../../design/touch/PressArea';
import { DropMenu } from '../DropMenu';
import { StatusChevronGlyph, StatusSelectedGlyph } from '../glyphs';

export interface StatusOption {
  key: string;
  label: string;
  selected: boolean;
}

interface StatusPickerProps {
  options: readonly StatusOption[];
  open: boolean;
  onPillPress: () => void;
  onOptionPress: (key: string) => void;
}

/** The status pill in the corner of the picture, and the menu under it. */
export function StatusPicker({ options, open, onPillPress, onOptionPress }: StatusPickerProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  // The first selected option names the pill. With none selected, or an empty list, the pill reads
  // 正常, though no row is marked.
  const status = options.find(({ selected }) => selected)?.label ?? '正常';
  // The spread keeps `key` and `label` for the menu. An unselected row gets `icon: false`, which
  // React draws as nothing.
  const rows = options.map((option) => ({
    ...option,
    color: option.selected ? appPalette.ink : appPalette.mutedWarm,
    icon: option.selected && <FigmaImage source={StatusSelectedGlyph} style={styles.tick} />,
  }));
  return (
    <>
      <PressArea label={`状态：${status}`} aria-expanded={open} style={styles.pill} onPress={onPillPress}>
        <Text style={[styles.label, open && styles.openLabel]}>{status}</Text>
        <FigmaImage source={StatusChevronGlyph} style={[styles.chevron, open && styles.turned]} />
      </PressArea>
      {open && (
        <DropMenu
          label="衣物状态"
          rows={rows}
          rowHeight={s(82)}
          style={styles.menu}
          onRowPress={onOptionPress}
        />
      )}
    </>
  );
}

/**
 * Pill and menu are siblings in a fragment, so `left` and `top` count from the parent's box. The
 * pill ends at 28 + 58 = 86 units and the menu starts at 104, 18 below it; a change to the pill's
 * height needs the same change in the menu's `top`.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    pill: {
      position: 'absolute',
      left: s(30),
      top: s(28),
      minWidth: s(154),
      height: s(58),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: s(12),
      paddingHorizontal: s(26),
      borderRadius: s(29),
      backgroundColor: appPalette.white,
      boxShadow: cardShadow(s, 'middle'),
    },
    label: { fontSize: s(26), lineHeight: s(36), color: appPalette.mutedWarm },
    openLabel: { color: appPalette.ink },
    chevron: { width: s(16), height: s(16) },
    turned: { transform: [{ rotate: '180deg' }] },
    menu: { left: s(28), top: s(104), width: s(328), borderRadius: s(30) },
    tick: { width: s(19), height: s(13) },
  });
