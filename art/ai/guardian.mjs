// The guardian mode's badge: a violet shield that keeps a seedling.
import { line, place, svg } from '../kit/core.mjs';
import { sparkle } from '../kit/scenes.mjs';

/**
 * The outline mirrors about x = 152, with its sides at 44 and 260, so a change to one half needs
 * its twin on the other.
 */
const outline =
  'M144 33Q152 27 160 33C188 53 218 63 249 66Q260 67 260 79V152C260 218 218 264 159 291Q152 294 145 291C86 264 44 218 44 152V79Q44 67 55 66C86 63 116 53 144 33Z';
/**
 * SVG scales from the origin, so the shape is first moved there by its middle (152, 158), then
 * scaled, then moved back. At size 0.86 the left side lands at 152 - 108 × 0.86, about 59, which
 * is also where the pale half-shield highlight begins. `drop` lowers the result after scaling.
 */
const shield = (fill, size = 1, drop = 0) =>
  `<path d="${outline}" fill="${fill}" transform="translate(152 ${158 + drop}) scale(${size}) translate(-152 -158)"/>`;
const shade = (id, from, to) =>
  `<linearGradient id="${id}" x1="0.1" y1="0" x2="0.8" y2="1"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

/**
 * Later pieces cover earlier ones: the shield lowered by 6 comes first and shows as a darker lower
 * edge, then the rim, then the smaller field, which leaves about 15 units of rim at each side.
 */
export const guardianShield = () =>
  svg(
    [0, 0, 304, 334],
    [
      `<defs>${shade('rim', '#fbf7ff', '#c3aeff')}${shade('field', '#a98bff', '#5f3bf0')}${shade('leaf', '#ffffff', '#e9e0ff')}${shade('sun', '#ffe9b8', '#f4a94e')}`,
      '<radialGradient id="ground"><stop offset="0" stop-color="#6d4bf9" stop-opacity=".3"/><stop offset="1" stop-color="#6d4bf9" stop-opacity="0"/></radialGradient></defs>',
      '<ellipse cx="152" cy="298" rx="96" ry="17" fill="url(#ground)"/>',
      shield('#9a7cf5', 1, 6),
      shield('url(#rim)'),
      shield('url(#field)', 0.86),
      '<path d="M152 48C126 66 98 76 68 79Q59 80 59 90V153C59 209 96 249 152 274Z" fill="#ffffff" fill-opacity=".12"/>',
      '<circle cx="128" cy="104" r="14" fill="url(#sun)"/>',
      '<path d="M151 186C116 190 93 170 91 136C127 132 151 152 151 186Z" fill="url(#leaf)"/>',
      '<path d="M153 168C149 126 175 101 216 103C218 143 194 170 153 168Z" fill="url(#leaf)"/>',
      line('M152 216V184Q152 170 162 159', '#ffffff', 10),
      line('M168 152L192 127M135 171L114 154', '#b9a6ff', 4),
      line('M122 222Q152 208 182 222', '#ffffff', 10),
      place(sparkle(20, '#ffd98f'), 276, 42),
      place(sparkle(11, '#e5d6ff'), 24, 48),
      place(sparkle(10, '#b9a6ff'), 276, 204),
    ].join(''),
  );
