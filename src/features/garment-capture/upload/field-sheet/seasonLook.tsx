import { Circle, Ellipse, G, Path } from 'react-native-svg';
import { drawing, lineDrawing } from '../../../../assets/drawing';
import type { Drawing } from '../../../../assets/imageSource';

interface SeasonLook {
  picture: Drawing;
  tint: string;
}

const spokes = (count: number) => Array.from({ length: count }, (_, index) => (index * 360) / count);

// Drawn, because not every system has the emoji for them.
const blossom = drawing(
  '32 32',
  <>
    <G fill="#FF9CC8">
      {spokes(5).map((turn) => (
        <Ellipse key={turn} cx="16" cy="8.6" rx="5" ry="6.4" transform={`rotate(${turn} 16 16)`} />
      ))}
    </G>
    <Circle cx="16" cy="16" r="3.4" fill="#FFD45E" />
  </>,
);
const sun = drawing(
  '32 32',
  <>
    <Circle cx="16" cy="16" r="7" fill="#FFC53D" />
    <G stroke="#FFC53D" strokeWidth="2.6" strokeLinecap="round">
      {spokes(8).map((turn) => (
        <Path key={turn} d="M16 2.6V5.6" transform={`rotate(${turn} 16 16)`} />
      ))}
    </G>
  </>,
);
const fallenLeaf = drawing(
  '32 32',
  <>
    <Path d="M27 4C16 4 6 8 6 18c0 4.4 3.4 8 8 8C24 26 28 15 27 4Z" fill="#F08A3C" />
    <Path d="M4 29C8 21 13 16 20 11" fill="none" stroke="#B85C1E" strokeWidth="2.2" strokeLinecap="round" />
  </>,
);
const snowflake = lineDrawing(
  'M12 2v20M3.3 7l17.4 10M20.7 7L3.3 17M9.5 3.5L12 6l2.5-2.5M9.5 20.5L12 18l2.5 2.5M3 10.5l3.4-1L5.5 6M21 13.5l-3.4 1 .9 3.5M3 13.5l3.4 1-.9 3.5M21 10.5l-3.4-1 .9-3.5',
  { color: '#5AA9F0', width: 1.9 },
);

const spring: SeasonLook = { picture: blossom, tint: '#FFEDFA' };
const summer: SeasonLook = { picture: sun, tint: '#EFFFF8' };
const autumn: SeasonLook = { picture: fallenLeaf, tint: '#FFF7EF' };
const winter: SeasonLook = { picture: snowflake, tint: '#EBF5FF' };
const looks = [spring, summer, autumn, winter];

const looksByName = new Map([
  ['春', spring],
  ['春季', spring],
  ['spring', spring],
  ['夏', summer],
  ['夏季', summer],
  ['summer', summer],
  ['秋', autumn],
  ['秋季', autumn],
  ['autumn', autumn],
  ['fall', autumn],
  ['冬', winter],
  ['冬季', winter],
  ['winter', winter],
]);

/** A season of another name looks like the one that is usually at its place. */
export const resolveSeasonMeta = (label: string, index: number): SeasonLook =>
  looksByName.get(label.trim().toLowerCase()) ?? looks[index % looks.length] ?? spring;
