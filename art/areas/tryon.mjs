// Try-on. All but the first are SVG texts in the table itself, with colours that no tint changes.

import { standIn } from '../avatar/photos.mjs';
import { inset, svg } from '../kit/core.mjs';
import { sparkle } from '../kit/scenes.mjs';
import { png } from '../pictures.mjs';

/**
 * Builds an entry by hand instead of through `png`. Size and view box use the same numbers, so one
 * unit of `content` is one unit of the picture. The content is put together when the module loads;
 * only the wrapping waits for `draw`.
 */
const inline = (width, height, content) => ({
  kind: 'inline',
  size: [width, height],
  // The namespace lets the text be read as an SVG document on its own.
  draw: () =>
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`,
});
/**
 * Without `fill="none"` SVG would fill open paths with black. Round caps reach half the stroke
 * width beyond the ends.
 */
const stroke = (d, color, width) =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
/**
 * `toFixed` gives text; the plus turns it back into a number and drops a trailing zero, so 12.0
 * becomes 12.
 */
const round = (value) => +value.toFixed(1);

/** Two arrows that circle a middle. */
function chase(middle, radius, head, color, width) {
  // A point at `turn` degrees around a centre, clockwise from the right. Both defaults describe
  // the main circle; the arrowhead passes its own radius and centre.
  const at = (turn, r = radius, [x, y] = [middle, middle]) => {
    const angle = (turn * Math.PI) / 180;
    return [round(x + Math.cos(angle) * r), round(y + Math.sin(angle) * r)];
  };
  // Each arrow covers 125 degrees. Starting at 25 and 205 they end at 150 and 330, which leaves
  // two gaps of 55.
  const arrow = (start) => {
    // Rounded once and then reused, so that arc and head meet in exactly the same point.
    const tip = at(start + 125);
    // At the tip the way back along the circle is 90 degrees less than its angle. The barbs spread
    // 38 to either side of it: for a tip at 150 they point to 22 and 98.
    const [left, right] = [-38, 38].map((spread) => at(start + 125 - 90 + spread, head, tip));
    // The arc flags 0 and 1 mean the shorter way, clockwise, and hold only while the sweep stays
    // below 180 degrees. With middle 36, radius 17 and start 25 the arc goes from 51.4 43.2 to
    // 21.3 44.5.
    return `M${at(start).join(' ')}A${radius} ${radius} 0 0 1 ${tip.join(' ')}M${left.join(' ')}L${tip.join(' ')}L${right.join(' ')}`;
  };
  // Each arrow begins with its own M, so the two texts can be joined into one path.
  return stroke(arrow(205) + arrow(25), color, width);
}

/**
 * Multiplies every number in the path. Numbers must be kept apart by a space, letter or sign, and
 * arc commands do not fit, since their flags would be scaled too.
 */
const scaled = (d, k) => d.replace(/[\d.]+/g, (value) => round(value * k));
/**
 * Drawn on a grid of 24, so `k` is the box divided by 24: 4/3 for a box of 32. The stroke width is
 * not scaled and comes separately. With 4/3 the lens lies at 16, 17.3 with a radius of 4.5.
 */
const camera = (k, width) =>
  stroke(
    scaled('M3 9Q3 7 5 7H7.2L9 4.6H15L16.8 7H19Q21 7 21 9V17.4Q21 19.4 19 19.4H5Q3 19.4 3 17.4Z', k),
    '#FFFFFF',
    width,
  ) +
  `<circle cx="${12 * k}" cy="${round(13 * k)}" r="${round(3.4 * k)}" fill="none" stroke="#FFFFFF" stroke-width="${width}"/>`;
/**
 * Works on the same grid of 24 as `camera`, but takes a colour, which also fills the sun. Frame
 * and hills are one path; the Z closes only the frame.
 */
const photo = (k, color, width) =>
  `${stroke(
    scaled(
      'M3.5 7Q3.5 4.5 6 4.5H18Q20.5 4.5 20.5 7V17Q20.5 19.5 18 19.5H6Q3.5 19.5 3.5 17ZM4 16.8L9 11.6L13 15.6L15.4 13.4L20 17.4',
      k,
    ),
    color,
    width,
  )}<circle cx="${round(15.4 * k)}" cy="${round(8.8 * k)}" r="${round(1.4 * k)}" fill="${color}"/>`;

/**
 * Drawn for a box of 72 and mirrored about x 36. Both favourite states use it, so the heart keeps
 * its place when it changes; the active one grows by 1 all round through its stroke.
 */
const heart =
  'M36 52C30 47 16.5 37.5 16.5 26.6C16.5 20.4 21 16 26.6 16C30.6 16 34 18.2 36 21.6C38 18.2 41.4 16 45.4 16C51 16 55.5 20.4 55.5 26.6C55.5 37.5 42 47 36 52Z';

export const table = 'tryonAssets';
/**
 * The box of `dnaPreview` starts at -40, -16, so its white ground has to start there too. The
 * figure is 420 wide with 40 free on each side, which makes 500. At 916 it is 2 taller than the
 * box, and that last strip is cut off. `sparkle` is drawn around 0,0 and needs the shift of 18 to
 * reach the middle of its box of 36.
 */
export const pictures = {
  // Before plain white and as large as an avatar, which takes its place a moment later.
  dnaPreview: png(
    () =>
      svg(
        [-40, -16, 500, 914],
        `<rect x="-40" y="-16" width="500" height="914" fill="#ffffff"/>${inset(standIn(), 0, -16, 420, 916)}`,
      ),
    { size: [624, 1140], opaque: true },
  ),
  backLight: inline(20, 34, stroke('M17 3L3 17L17 31', '#FFFFFF', 3.2)),
  backCircle: inline(
    54,
    54,
    `<circle cx="27" cy="27" r="27" fill="#000000" fill-opacity="0.2"/>${stroke('M31 17L21 27L31 37', '#FFFFFF', 2.8)}`,
  ),
  switchChevron: inline(24, 24, stroke('M6 9L12 15L18 9', '#3B3632', 2.2)),
  favorite: inline(72, 72, `<path d="${heart}" fill="#FFFFFF"/>`),
  favoriteActive: inline(
    72,
    72,
    `<path d="${heart}" fill="#FF646A" stroke="#FF646A" stroke-width="2" stroke-linejoin="round"/>`,
  ),
  share: inline(72, 72, chase(36, 17, 9, '#FFFFFF', 3.2)),
  download: inline(72, 72, stroke('M36 17V45M25 34.5L36 45.5L47 34.5M20 55H52', '#FFFFFF', 3.2)),
  add: inline(
    96,
    96,
    `<rect x="1" y="1" width="94" height="94" rx="26" fill="#FFF8F0" stroke="#E8D7C2" stroke-width="2" stroke-dasharray="8 8"/>${stroke('M48 30V66M30 48H66', '#B87222', 4)}`,
  ),
  addCardPlus: inline(55, 55, stroke('M27.5 12.5V42.5M12.5 27.5H42.5', '#FFFFFF', 3.4)),
  camera: inline(24, 24, camera(1, 1.8)),
  cameraLight: inline(32, 32, camera(4 / 3, 2.2)),
  album: inline(24, 24, photo(1, '#3B3632', 1.8)),
  albumOutline: inline(32, 32, photo(4 / 3, '#0F0E11', 2.2)),
  trash: inline(
    24,
    24,
    stroke(
      'M4 7H20M9 7V5Q9 4 10 4H14Q15 4 15 5V7M6 7L6.8 18.4Q6.9 20 8.5 20H15.5Q17.1 20 17.2 18.4L18 7M10 11V16M14 11V16',
      '#FFFFFF',
      1.8,
    ),
  ),
  sparkle: inline(36, 36, `<g transform="translate(18 18)">${sparkle(16, '#F4B364')}</g>`),
  avatarSwitch: inline(
    32,
    32,
    `<circle cx="16" cy="16" r="16" fill="#6C6C6C"/>${chase(16, 7.5, 4, '#FFFFFF', 1.8)}`,
  ),
  panel: inline(
    50,
    50,
    `<circle cx="25" cy="25" r="25" fill="#000000" fill-opacity="0.32"/><rect x="14" y="14" width="22" height="22" rx="7" fill="none" stroke="#FFFFFF" stroke-width="2"/>${stroke('M22 14V36', '#FFFFFF', 2)}`,
  ),
  close: inline(45, 45, stroke('M12 12L33 33M33 12L12 33', '#0F0E11', 2.4)),
  guideOkBadge: inline(
    36,
    28,
    `<rect width="36" height="28" rx="8" fill="#63D788"/>${stroke('M11.5 14.4L16.2 19L25 9.6', '#FFFFFF', 2.6)}`,
  ),
  guideBadBadge: inline(
    30,
    24,
    `<rect width="30" height="24" rx="7" fill="#FF3B30"/>${stroke('M11 8L19 16M19 8L11 16', '#FFFFFF', 2.4)}`,
  ),
  addModel: inline(
    40,
    40,
    `<circle cx="20" cy="20" r="20" fill="#0F0E11"/>${stroke('M20 12V28M12 20H28', '#FFFFFF', 2.8)}`,
  ),
  cardCornerAction: inline(
    24,
    24,
    `<circle cx="12" cy="12" r="12" fill="#000000" fill-opacity="0.36"/>${stroke('M8.5 15.5L15.5 8.5M9.5 8.5H15.5V14.5', '#FFFFFF', 1.8)}`,
  ),
};
