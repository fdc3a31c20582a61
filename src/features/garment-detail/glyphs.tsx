/*
 * Defines the small vector drawings of this feature's menus, calendar, empty state and tabs, built
 * once at module load. Parts drawn in `currentColor` follow the colour given where the glyph is
 * used, while parts with a fixed fill keep theirs.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { drawing, lineDrawing } from '../../assets/drawing';
import { appPalette } from '../../design/palette';
import { detailColors } from './detailColors';

export const DeleteMenuGlyph = lineDrawing(
  'M3 5.5h18M8.5 5.5v-1a2 2 0 0 1 2-2h3a2 2 0 0 1 2 2v1M5 8.5v10a3 3 0 0 0 3 3h8a3 3 0 0 0 3-3v-10M9 10.5v7M12 10.5v7M15 10.5v7',
  { color: detailColors.danger, width: 1.8 },
);

export const StatusChevronGlyph = lineDrawing('M2.5 5.5 8 11l5.5-5.5', {
  color: detailColors.chevron,
  width: 2.4,
  grid: '16 16',
});

export const StatusSelectedGlyph = lineDrawing('M1 4.6 4.8 8.1 12.5 1', { width: 2, grid: '13.5 9.12144' });

/**
 * The small block is painted first and the outline over it. The outline's `fill="none"` matters:
 * SVG fills a path by default, which would hide the block.
 */
export const CalendarGlyph = drawing(
  '28 28',
  <>
    <Rect x="9" y="14" width="10" height="7" rx="2" fill="#DCDCDC" />
    <Path
      d="M10 3h8a9 9 0 0 1 9 9v6a9 9 0 0 1-9 9h-8a9 9 0 0 1-9-9v-6a9 9 0 0 1 9-9zM2 10h24M9 1v5M19 1v5"
      fill="none"
      stroke="currentColor"
      strokeWidth="2"
      strokeLinecap="round"
    />
  </>,
  appPalette.hintLight,
);

export const RecommendEmptyGlyph = drawing(
  '40 26',
  <>
    <Path d="M1 9 28 17M1 17 28 9" stroke="currentColor" strokeWidth="2" strokeLinecap="round" />
    <Circle cx="34" cy="13" r="4.6" fill="none" stroke="currentColor" strokeWidth="2" />
  </>,
  detailColors.muted,
);

/**
 * Serves both states of its tab, which differ in colour alone.
 */
const pageGlyph = lineDrawing(
  'M10 5h12a3 3 0 0 1 3 3v16a3 3 0 0 1-3 3H10a3 3 0 0 1-3-3V8a3 3 0 0 1 3-3zM12 17l4 4 4-4',
  { width: 2.2, grid: '32 32' },
);

/**
 * Three diamonds follow the current colour and the right-hand one takes `accent`. Passing
 * 'currentColor' makes all four alike, as in the inactive tab; the active tab gives the fourth a
 * violet that ignores the label's colour.
 */
const diamondsGlyph = (accent: string) =>
  drawing(
    '32 32',
    <>
      <Path
        d="M16 3l5.6 5.6-5.6 5.6-5.6-5.6zM16 17.8l5.6 5.6L16 29l-5.6-5.6zM7 11.8l4.2 4.2L7 20.2 2.8 16z"
        fill="currentColor"
      />
      <Path d="M25 11.8l4.2 4.2-4.2 4.2-4.2-4.2z" fill={accent} />
    </>,
  );

/** By tab. They draw in the colour of the tab's label. */
export const DetailTabGlyph = {
  detail: { active: pageGlyph, inactive: pageGlyph },
  recommend: { active: diamondsGlyph(appPalette.violet), inactive: diamondsGlyph('currentColor') },
};
