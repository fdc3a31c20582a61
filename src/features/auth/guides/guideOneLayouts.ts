/*
 * Holds a start and an end position for five looks and five icons: first scattered and slightly
 * turned, then lined up in columns with each rotation at zero. Both sets use the same keys, so a
 * caller can pair the two boxes of one picture by key. The numbers in the names don't match across
 * the list: look4 comes first, then look3, look1, look2 and look5, while the icons run from 1 to
 * 5, so icon1 lies beside look4.
 */
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import type { BoxLayout } from './MovingBox';

export type LookKey = `look${1 | 2 | 3 | 4 | 5}`;
export type IconKey = `icon${1 | 2 | 3 | 4 | 5}`;

type Scale = ScreenScale['s'];
/** left, top, width, height, degrees, corner radius; lengths in design units. */
type Row = [number, number, number, number, number, number];

/**
 * Scales five of the six numbers and passes the degrees through, since an angle doesn't grow with
 * the screen: for look1, -9 stays -9 while 24, 74, 228, 278 and 40 go through `s`.
 */
const layout = (s: Scale, [left, top, width, height, rotate, borderRadius]: Row): BoxLayout => ({
  left: s(left),
  top: s(top),
  width: s(width),
  height: s(height),
  rotate,
  borderRadius: s(borderRadius),
});

/** The looks as a loose collage. */
export const getInitialCardLayouts = (s: Scale): Record<LookKey, BoxLayout> => ({
  look1: layout(s, [24, 74, 228, 278, -9, 40]),
  look2: layout(s, [420, 58, 224, 268, 8, 40]),
  look3: layout(s, [206, 212, 282, 388, 1.5, 48]),
  look4: layout(s, [430, 458, 224, 270, 8, 40]),
  look5: layout(s, [26, 476, 222, 262, -8, 40]),
});

/** The looks as a list. */
export const getTargetCardLayouts = (s: Scale): Record<LookKey, BoxLayout> => ({
  look4: layout(s, [26, 58, 352, 194, 0, 30]),
  look3: layout(s, [26, 238, 352, 188, 0, 30]),
  look1: layout(s, [26, 418, 352, 166, 0, 28]),
  look2: layout(s, [26, 584, 352, 160, 0, 28]),
  look5: layout(s, [26, 742, 352, 166, 0, 28]),
});

export const getInitialIconLayouts = (s: Scale): Record<IconKey, BoxLayout> => ({
  icon1: layout(s, [56, 14, 98, 98, -6, 30]),
  icon2: layout(s, [556, 300, 98, 98, 6, 30]),
  icon3: layout(s, [0, 492, 98, 98, -7, 30]),
  icon4: layout(s, [560, 584, 98, 98, 5, 30]),
  icon5: layout(s, [530, 774, 98, 98, 4, 30]),
});

/** Each icon beside its look. */
export const getTargetIconLayouts = (s: Scale): Record<IconKey, BoxLayout> => ({
  icon1: layout(s, [422, 132, 92, 92, 0, 28]),
  icon2: layout(s, [422, 272, 92, 92, 0, 28]),
  icon3: layout(s, [422, 432, 92, 92, 0, 28]),
  icon4: layout(s, [422, 594, 92, 92, 0, 28]),
  icon5: layout(s, [422, 758, 92, 92, 0, 28]),
});
