/*
 * Holds the editor's icons as ready drawings, each with its path data on its own grid. The filled
 * ones share a helper with the even-odd rule, so a contour inside another cuts a hole and one
 * inside that hole is filled again.
 */
import { Circle, G, Path } from 'react-native-svg';
import { drawing, lineDrawing } from '../../../assets/drawing';
import { EDITOR_COLORS } from './editorColors';

/** A shape in the current colour, with a thin white outline. */
const solid = (grid: string, d: string, outline: number) =>
  drawing(
    grid,
    <G fill="currentColor" stroke={EDITOR_COLORS.white} strokeWidth={outline}>
      <Path d={d} fillRule="evenodd" />
    </G>,
  );

/**
 * A circle as two half arcs from its leftmost point: disc(25, 26, 5) starts at (20, 26), goes 10
 * to the right and back.
 */
const disc = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`;

/**
 * The disc of radius 2.8 is a hole in the one of radius 7, which leaves a ring at each corner.
 */
const cornerRings = [8, 46].flatMap((x) => [8, 46].map((y) => disc(x, y, 7) + disc(x, y, 2.8))).join('');

export const FreeCropGlyph = solid(
  '54 54',
  `${cornerRings}M15 5.9h24v4.2H15ZM15 43.9h24v4.2H15ZM5.9 15h4.2v24H5.9ZM43.9 15h4.2v24h-4.2Z`,
  1,
);

/**
 * The second contour lies 3.5 inside the first and leaves a frame; the shapes within it are filled
 * again.
 */
export const OriginCropGlyph = solid(
  '70 70',
  `M18 11h34a9 9 0 0 1 9 9v30a9 9 0 0 1-9 9H18a9 9 0 0 1-9-9V20a9 9 0 0 1 9-9Z
   M18 14.5a5.5 5.5 0 0 0-5.5 5.5v30a5.5 5.5 0 0 0 5.5 5.5h34a5.5 5.5 0 0 0 5.5-5.5V20a5.5 5.5 0 0 0-5.5-5.5Z
   M17 50.5l10.5-13 6.5 7.5 9-13 10.5 18.5Z${disc(25, 26, 5)}`,
  0.4,
);

export const RotateLeftGlyph = solid(
  '54 54',
  `M8 22h26a6 6 0 0 1 6 6v17a6 6 0 0 1-6 6H8a6 6 0 0 1-6-6V28a6 6 0 0 1 6-6Z
   M8 25.8A2.2 2.2 0 0 0 5.8 28v17A2.2 2.2 0 0 0 8 47.2h26a2.2 2.2 0 0 0 2.2-2.2V28a2.2 2.2 0 0 0-2.2-2.2Z
   M21 9.5L31 2v5.6C43 7.6 52 16 52 28a1.9 1.9 0 0 1-3.8 0C48.2 18.2 41 11.4 31 11.4V17Z`,
  0.6,
);

/**
 * The small last triangle hollows out the right half, while the left stays solid.
 */
export const FlipGlyph = solid(
  '70 70',
  `M33.3 11.7a1.7 1.7 0 0 1 3.4 0v46.6a1.7 1.7 0 0 1-3.4 0Z
   M28 16v37H7Z M42 16l21 37H42Z M45.4 29v20.6h11.7Z`,
  0.4,
);

const historyArrow = (d: string) => lineDrawing(d, { grid: '54 54', width: 4.2, color: '#45403C' });

export const HistoryUndoGlyph = historyArrow('M19 9 9 19l10 10M9 19h23a13 13 0 0 1 0 26H16');
/**
 * The undo arrow mirrored: an x there is 54 - x here, so 19 becomes 35.
 */
export const HistoryRedoGlyph = historyArrow('M35 9l10 10-10 10M45 19H22a13 13 0 0 0 0 26h16');

export const PaintAddSwatchIcon = lineDrawing('M16 7v18M7 16h18', { grid: '32 32', width: 2.6 });

export const PaintHueHandle = drawing(
  '30 30',
  <Circle
    cx={15}
    cy={15}
    r={10.8}
    fill={EDITOR_COLORS.knob}
    stroke={EDITOR_COLORS.knobBorder}
    strokeWidth={1.8}
  />,
);
