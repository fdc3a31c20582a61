import type { Sharp } from 'sharp';
import { fromPixels, type Pixels } from '../../core/pictures';
import { categories, tagId } from '../wardrobe/dictionaries';
import type { GarmentFields } from '../wardrobe/garments';

/** How cloth of each colour looks. The names are those of the colour dictionary. */
const shades = {
  炭黑: '#3a3a3f #4a4b55 #5f5a58',
  中灰: '#8d8f94',
  米白: '#efe6d8 #e6ddd2',
  橘橙: '#d9782d #cf8254',
  卡其: '#d4c4a9 #d8c3a0',
  烟粉: '#d8afa7 #dfa59b',
  咖棕: '#6f4e37 #86614c #4f3528 #8e7c6c',
  酒红: '#9b2d30 #7a2230',
  雾蓝: '#8fa9c4 #bcd0e6 #6f93b8',
  军绿: '#556b2f #7c8460 #3f4a30',
  姜黄: '#e1ad01 #c9962b',
  灰紫: '#b2a9be #8d83a0',
  黑色: '#1f1f1f #0d0d0f #2d2b30',
  白色: '#ffffff #f4f1ec #e4e3e6',
  灰色: '#bdbdbd #cdced2 #a8a9ac',
  红色: '#e25353 #c9252b',
  粉色: '#f5a0b8 #f3c6d0',
  橙色: '#f2994a #ee7b1d',
  黄色: '#f2c94c #f5e08a',
  绿色: '#4caf50 #2f7a4a #93a98f #a9cfa4',
  蓝色: '#4f6ff0 #2b3756 #2f4a8a #4d6c9e #64728c',
  紫色: '#9b51e0 #5f3b8c #b58fe0',
  棕色: '#a26942 #b5794b',
  卡其色: '#c6a97c #b89868',
  米色: '#e8dcc8',
  杏色: '#e8d4bf #eed9bd',
};

const samples = Object.entries(shades).flatMap(([name, colors]) =>
  colors.split(' ').map((color) => ({ name, look: lookOf([...Buffer.from(color.slice(1), 'hex')]) })),
);

/** Light, and two differences of colour that count double. */
function lookOf([red = 0, green = 0, blue = 0]: number[]): number[] {
  const light = 0.3 * red + 0.59 * green + 0.11 * blue;
  return [light, 2 * (red - light), 2 * (blue - light)];
}

/** What a cut-out tells of its garment. */
export async function recognize(cutout: Pixels): Promise<GarmentFields> {
  const picture = fromPixels(cutout);
  const [primaryColor, shape] = await Promise.all([nameColor(picture), measure(picture)]);
  const [category = '上装', noun = '上衣'] = kinds.find(([, , fits]) => fits(shape)) ?? [];
  return {
    name: `${primaryColor.replace(/色$/, '')}色${noun}`,
    categoryL1TagId: tagId(categories, category),
    primaryColor,
  };
}

async function nameColor(picture: Sharp): Promise<string> {
  const pixels = await picture.clone().resize(96, 96, { fit: 'inside' }).raw().toBuffer();
  const opaque: Buffer[] = [];
  for (let start = 0; start < pixels.length; start += 4) {
    const pixel = pixels.subarray(start, start + 4);
    if (pixel.readUInt8(3) > 200) opaque.push(pixel);
  }
  // Folds and shadows only darken cloth, so its own colour lies above the middle.
  const usual = [0, 1, 2].map((channel) => {
    const values = opaque.map((pixel) => pixel.readUInt8(channel)).sort((a, b) => a - b);
    return values[Math.floor(values.length * 0.7)] ?? 0;
  });
  return nearest(samples, lookOf(usual)).name;
}

/** A garment's outline in numbers. Widths are parts of the whole width, `tall` is the height in widths. */
interface Shape {
  tall: number;
  top: number;
  upper: number;
  middle: number;
  lower: number;
  bottom: number;
  /** Open in the middle: at the neck, and between two legs. */
  neck: boolean;
  legs: boolean;
  /** How much of the box around it is covered, and how much of that has no counterpart on the other side. */
  cover: number;
  skew: number;
}

async function measure(picture: Sharp): Promise<Shape> {
  const size = 96;
  const pixels = await picture
    .clone()
    .resize(size, size, { fit: 'contain', background: '#0000', kernel: 'nearest' })
    .extractChannel(3)
    .raw()
    .toBuffer();
  /** The covered columns of each row. */
  const rows = Array.from({ length: size }, (_, y) => {
    const row = [...pixels.subarray(y * size, (y + 1) * size)];
    return row.flatMap((alpha, x) => (alpha > 127 ? [x] : []));
  }).filter((row) => row.length);
  const covered = rows.flat();
  const left = Math.min(...covered);
  const right = Math.max(...covered);
  const width = right - left + 1;

  const rowAt = (part: number) => rows[Math.floor(part * rows.length)] ?? [];
  const spanAt = (part: number) => (Math.max(...rowAt(part)) - Math.min(...rowAt(part)) + 1) / width;
  const isOpen = (part: number) => !rowAt(part).includes(Math.round((left + right) / 2));
  const unmatched = rows.flatMap((row) => row.filter((x) => !row.includes(left + right - x)));
  return {
    tall: rows.length / width,
    top: spanAt(0.06),
    upper: spanAt(0.25),
    middle: spanAt(0.5),
    lower: spanAt(0.75),
    bottom: spanAt(0.94),
    neck: isOpen(0.06),
    legs: isOpen(0.75) && isOpen(0.94),
    cover: covered.length / (width * rows.length),
    skew: unmatched.length / covered.length,
  };
}

/** Category, short name, and what tells such garments. The first that fits counts. What fits none is a top. */
const kinds: [category: string, noun: string, fits: (shape: Shape) => boolean][] = [
  ['首饰', '首饰', ({ cover, tall, upper, middle }) => cover < 0.3 || (tall > 2 && middle > 2 * upper)],
  ['下装', '裤子', ({ legs, neck }) => legs && !neck],
  ['连体/全身', '连体裤', ({ legs, tall }) => legs && tall > 1],
  ['墨镜', '墨镜', ({ tall, upper }) => tall < 0.6 && upper > 0.8],
  [
    '鞋',
    '鞋',
    // A cap is lopsided, too, but round where a shoe is long or has its shaft.
    ({ tall, skew, upper, middle }) => tall < 0.9 && skew > 0.08 && (middle > 0.85 || upper < 0.6),
  ],
  [
    '包',
    '包',
    ({ tall, top, upper, middle, cover }) =>
      tall < 1.5 && middle > 0.85 && (upper < 0.6 || top > 0.9 || cover < 0.6),
  ],
  [
    '连体/全身',
    '连衣裙',
    ({ tall, upper, middle, bottom }) =>
      tall > 1.3 && bottom > 0.6 && middle < 0.75 * Math.max(upper, bottom),
  ],
  [
    '下装',
    '半身裙',
    // A cap widens like a skirt, but to one side.
    ({ tall, skew, upper, lower, bottom }) =>
      tall < 1.5 && skew < 0.15 && upper < 0.65 && lower > upper && bottom > 0.8,
  ],
  ['帽子', '帽子', ({ tall, upper, lower, bottom }) => tall < 0.8 && upper < 0.8 && bottom < 1.2 * lower],
  ['围巾', '围巾', ({ tall, bottom }) => tall > 2.3 || (tall > 1.35 && bottom < 0.5)],
  // Long, or with sleeves that end above the hem.
  ['外套', '外套', ({ tall, upper, lower, bottom }) => upper > 0.8 && (tall > 1.35 || bottom < 0.7 * lower)],
];

function nearest<Known extends { look: number[] }>(known: Known[], look: number[]): Known {
  const distance = (other: Known) =>
    Math.hypot(...other.look.map((value, index) => value - (look[index] ?? 0)));
  return known.reduce((best, other) => (distance(other) < distance(best) ? other : best));
}
