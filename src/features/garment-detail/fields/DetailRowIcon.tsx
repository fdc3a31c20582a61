/*
 * Maps a field's key to its icon and draws it in one of two colours, paler when the field has no
 * value. Some icons are built here from path strings and the others come from the shared assets.
 * They are created once when the module loads, so drawing a row only looks one up.
 */
import { StyleSheet, View } from 'react-native';
import { lineDrawing } from '../../../assets/drawing';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { detailColors } from '../detailColors';
import type { FieldKey } from './fieldRules';

/**
 * Fixes the grid at 28 by 28, the same as the icon's size in design units, and leaves the stroke
 * width adjustable. Paths passed in must use that coordinate range.
 */
const fieldIcon = (path: string, width = 1.8) => lineDrawing(path, { width, grid: '28 28' });

/**
 * A rounded square with sides of 9: corner 2.5, edge 4, corner 2.5. It starts with an absolute
 * move and closes itself, so several can be joined into one path. At x = 3 and x = 16 the squares
 * span 3 to 12 and 16 to 25, leaving a gap of 4 and margins of 3.
 */
const square = (x: number, y: number) =>
  `M${x + 2.5} ${y}h4a2.5 2.5 0 0 1 2.5 2.5v4a2.5 2.5 0 0 1-2.5 2.5h-4a2.5 2.5 0 0 1-2.5-2.5v-4a2.5 2.5 0 0 1 2.5-2.5z`;

const NameFieldIcon = fieldIcon(
  'M6 4.5h16a4 4 0 0 1 4 4v11a4 4 0 0 1-4 4H6a4 4 0 0 1-4-4v-11a4 4 0 0 1 4-4zM6.5 18.5l3.5-9 3.5 9M7.8 15.7h4.4M17.5 10h4M17.5 14h4M17.5 18h4',
);
const StyleFieldIcon = fieldIcon(square(3, 3) + square(16, 3) + square(3, 16) + square(16, 16), 1.7);
const MaterialFieldIcon = fieldIcon('M14 2l10.4 6v12L14 26 3.6 20V8zM14 8.5l5 3-5 3-5-3zM14 14.5V20');
const SizeFieldIcon = fieldIcon('M19 2.5 25.5 9 9 25.5 2.5 19zM8.5 13l3 3M13.5 8l3 3');
const PriceFieldIcon = fieldIcon(
  'M5 3h8.2a2 2 0 0 1 1.4.6l10 10a2 2 0 0 1 0 2.8l-8.2 8.2a2 2 0 0 1-2.8 0l-10-10a2 2 0 0 1-.6-1.4V5a2 2 0 0 1 2-2zM8.2 9a.8.8 0 1 0 1.6 0a.8.8 0 1 0-1.6 0z',
);
const DateFieldIcon = fieldIcon(
  'M7 5h14a4 4 0 0 1 4 4v12a4 4 0 0 1-4 4H7a4 4 0 0 1-4-4V9a4 4 0 0 1 4-4zM3 12h22M9 2.5v5M19 2.5v5M9 17h1.6v1.6H9z',
);
/**
 * Drawn on a grid of 32, so it calls `lineDrawing` directly; `fieldIcon` would impose its grid of
 * 28.
 */
const SeasonFieldIcon = lineDrawing('M8 24C3 13 12 5 28 4c0 16-8 24-20 20zM4 28 20 12', {
  width: 1.9,
  grid: '32 32',
});

const { filterIconCardCategory, filterIconOccasion, filterIconColor, channelTitleIcon } =
  wardrobeClothesAssets;

/**
 * The record type demands an entry for every `FieldKey`, so a new field without an icon fails to
 * compile. `scene` and `occasion` deliberately resolve to the same picture.
 */
const ICONS: Record<FieldKey, ImageSource> = {
  category: filterIconCardCategory,
  style: StyleFieldIcon,
  season: SeasonFieldIcon,
  scene: filterIconOccasion,
  occasion: filterIconOccasion,
  name: NameFieldIcon,
  color: filterIconColor,
  material: MaterialFieldIcon,
  channel: channelTitleIcon,
  size: SizeFieldIcon,
  price: PriceFieldIcon,
  date: DateFieldIcon,
};

/**
 * The row decides what counts as muted and passes false while it is being edited, even if the
 * field is still empty.
 */
export function DetailRowIcon({ itemKey, muted }: { itemKey: FieldKey; muted: boolean }) {
  const styles = useStyles(createStyles);
  const color = muted ? detailColors.muted : detailColors.rowIcon;
  return (
    <View style={styles.box}>
      <FigmaImage source={ICONS[itemKey]} style={[styles.icon, { color }]} />
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    box: { width: s(40), height: s(40), alignItems: 'center', justifyContent: 'center' },
    icon: { width: s(28), height: s(28) },
  });
