import sharp, { type OverlayOptions } from 'sharp';
import type { Files } from '../../core/files';
import { fromPixels, type Pixels } from '../../core/pictures';
import { demoPicture, pictures } from '../../seeds/pictures';
import { cutOut } from '../imports/cutOut';
import { categories } from '../wardrobe/dictionaries';
import type { GarmentFields } from '../wardrobe/garments';

export type Figure = (typeof pictures.avatars)[number];
/** What a figure needs to know of a garment to put it on. */
export type Wearable = Pick<GarmentFields, 'categoryL1TagId' | 'cutoutImageUrl' | 'imageUrl'>;
type Layer = OverlayOptions & { layer: number };

/** The size of every figure's picture. */
const [WIDTH, HEIGHT] = [1000, 1828];
/** A figure in a scene is smaller, with room around it. */
const IN_SCENE = { width: 824, left: 88, top: 265 };

/** The middle of a cut-out's upper edge on a figure's picture, its width, and how long it may get. */
interface Place {
  x: number;
  y: number;
  width: number;
  longest: number;
  layer: number;
}

const onTorso: Place = { x: 500, y: 345, width: 424, longest: 500, layer: 1 };
const places: Record<string, Place> = {
  shoes: { x: 535, y: 1670, width: 290, longest: 130, layer: 0 },
  top: onTorso,
  bottom: { x: 510, y: 660, width: 304, longest: 1025, layer: 2 },
  'full-body': { x: 502, y: 345, width: 430, longest: 1325, layer: 3 },
  jewelry: { x: 500, y: 345, width: 110, longest: 150, layer: 4 },
  outerwear: { x: 500, y: 340, width: 454, longest: 1050, layer: 5 },
  bag: { x: 350, y: 900, width: 200, longest: 275, layer: 6 },
  scarf: { x: 500, y: 315, width: 210, longest: 475, layer: 7 },
  sunglasses: { x: 507, y: 145, width: 120, longest: 50, layer: 8 },
  hat: { x: 507, y: 40, width: 230, longest: 150, layer: 9 },
};
/** The figures are leaner than the people that clothes are cut for. */
const LEAN = 1.3;
/** How wide the picture of a man's sleeves gets on a woman. */
const TAKEN_IN = 880;

/** The picture that stands for the figure as an avatar. */
export const avatarPicture = ({ body }: Figure) => demoPicture(body);

export const figureIn = (address: string): Figure | undefined =>
  pictures.avatars.find((figure) => avatarPicture(figure) === address);

/**
 * A picture of the figure in these garments, before plain white or in a scene. There is none when no garment can be
 * made out.
 */
export async function dress(
  files: Files,
  figure: Figure,
  garments: Wearable[],
  scene?: Pixels,
): Promise<Buffer | undefined> {
  // One after the other, which leaves room for other calls in between.
  const layers: (Layer | undefined)[] = [];
  for (const garment of garments) layers.push(await fit(files, figure, garment));
  const worn = layers.filter((layer) => layer !== undefined).sort((a, b) => a.layer - b.layer);
  if (!worn.length) return undefined;
  const body = sharp(await files.read(avatarPicture(figure)));
  if (!scene) return body.flatten({ background: '#ffffff' }).composite(worn).jpeg({ quality: 90 }).toBuffer();

  const person = await body.composite(worn).png().toBuffer();
  return fromPixels(scene)
    .resize(WIDTH, HEIGHT)
    .composite([{ input: await sharp(person).resize(IN_SCENE.width).toBuffer(), ...IN_SCENE }])
    .jpeg({ quality: 90 })
    .toBuffer();
}

async function fit(files: Files, { sex }: Figure, garment: Wearable): Promise<Layer | undefined> {
  const address = garment.cutoutImageUrl || garment.imageUrl || '';
  // Demonstration garments are drawn as worn, too. Women's are too narrow for the men.
  const drawn = pictures.garments.find(
    ({ cutout, photo, ...drawing }) =>
      [cutout, photo].some((name) => demoPicture(name) === address) &&
      (drawing.sex === 'male' || sex === 'female'),
  );
  if (drawn) {
    const worn = await files.read(demoPicture(drawn.worn));
    const hasWideSleeves = drawn.sex !== sex && ['上装', '外套'].includes(drawn.category);
    if (!hasWideSleeves) return { input: worn, layer: drawn.layer };
    const input = await sharp(worn).resize(TAKEN_IN, HEIGHT, { fit: 'fill' }).toBuffer();
    return { input, left: (WIDTH - TAKEN_IN) / 2, top: 0, layer: drawn.layer };
  }
  const picture = await files.read(address);
  const category = categories.find(({ id }) => id === garment.categoryL1TagId)?.code ?? '';
  const pixels = picture && (await cutOut(picture));
  return pixels && hang(pixels, places[category] ?? onTorso);
}

async function hang(garment: Pixels, { x, y, width, longest, layer }: Place): Promise<Layer> {
  const { data, info } = await fromPixels(garment).png().trim().toBuffer({ resolveWithObject: true });
  const height = Math.min(longest, Math.ceil(((width * info.height) / info.width) * LEAN));
  const input = await sharp(data).resize(width, height, { fit: 'fill' }).toBuffer();
  return { input, left: x - width / 2, top: y, layer };
}
