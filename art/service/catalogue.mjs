// Every picture of the local service, and what is told of them.
import { carouselLooks } from '../ai/looks.mjs';
import { inset, svg } from '../kit/core.mjs';
import { garment } from '../kit/garments.mjs';
import { sizeOf } from '../kit/hanging.mjs';
import { look } from '../kit/people.mjs';
import { fitted } from '../render.mjs';
import { avatars, canvasSize, layerOf, portrait, standing, worn, wornBy } from './avatars.mjs';
import { closetCover } from './closetCover.mjs';
import { clothes } from './clothes.mjs';
import { composeOutfits, cover } from './covers.mjs';
import { garments, outfits, tryons } from './facts.mjs';
import { scenes } from './scenes.mjs';

/**
 * Each row holds an id, a shown name, a key of tones and the garments to hang. closetCover divides
 * by the number of garments less one, so a row needs at least two.
 */
const closets = [
  ['spring-work', '通勤衣橱', 'violet', ['mauve-blazer', 'poplin-shirt', 'rose-dress', 'camel-coat']],
  ['weekend', '周末衣橱', 'mint', ['breton-top', 'sage-hoodie', 'garden-dress', 'terracotta-sweater']],
  ['winter-store', '冬季收纳', 'sky', ['check-coat', 'camel-turtleneck', 'mist-puffer', 'ivory-cardigan']],
];
/**
 * The keys must be spelt as facts.mjs spells out the seasons, since an outfit's season is looked
 * up here as it stands.
 */
const toneOf = { 春季: 'sage', 夏季: 'mint', 秋季: 'amber', 冬季: 'sky' };
const poses = ['stand', 'hip', 'walk', 'pocket'];

/**
 * The size is bound first, which leaves an encoder that takes only the drawing's text. JPEG has no
 * transparency, so bare canvas is flattened to white first.
 */
const jpeg = (size) => (text) =>
  fitted(text, size, 'cover')
    .flatten({ background: '#ffffff' })
    .jpeg({ quality: 78, mozjpeg: true })
    .toBuffer();
/** As large as fits a square of `side` pixels. Faces need all colours. */
const transparent = (side, colours) => (text) => {
  const [w, h] = sizeOf(text);
  // The longer side becomes `side` and the other keeps the ratio: 500 by 914 at 1828 gives 1000 by
  // 1828, which is canvasSize, so worn garments and figures match pixel for pixel.
  const size = [w, h].map((length) => Math.round((length * side) / Math.max(w, h)));
  // Without a count of colours, palette must be an explicit false, because sharp switches to a
  // palette by itself once quality is set.
  return fitted(text, size)
    .png({ palette: !!colours, colours, quality: 80, effort: 10, dither: 0.5 })
    .toBuffer();
};

/** One for all garments, as their photos stand side by side: white and beige still show on it. */
const PHOTO_GROUND = '#e2dde0';

/** Whole and centred on a plain ground. */
function photo(text) {
  const [w, h] = sizeOf(text);
  // The tighter of the two limits wins: 300 by 500 is scaled by 1.04 to 312 by 520 and lands at
  // 69, 40. Margins are thus at least 30 at the sides and 40 above and below.
  const scale = Math.min(390 / w, 520 / h);
  const shown = inset(text, 225 - (w * scale) / 2, 300 - (h * scale) / 2, w * scale, h * scale);
  return svg([0, 0, 450, 600], `<rect width="450" height="600" fill="${PHOTO_GROUND}"/>${shown}`);
}

/** The picture files by name, as text and encoder, and the catalogue that names them. */
export function readCatalogue() {
  const files = new Map();
  // Registers a picture and hands back its name, so that the catalogue can't name a file that
  // isn't in the map. Nothing is encoded yet. Names must be unique, as a second use would replace
  // the first picture.
  const file = (name, text, encode) => {
    files.set(name, { text, encode });
    return name;
  };
  const onCanvas = jpeg(canvasSize);
  const asOutfit = jpeg([480, 600]);

  const catalogue = {
    garments: garments.map((fact) => {
      const text = garment(...clothes[fact.id].cutout);
      return {
        ...fact,
        cutout: file(`garments/${fact.id}.png`, text, transparent(600, 96)),
        photo: file(`garments/${fact.id}.jpg`, photo(text), jpeg([450, 600])),
        worn: file(`worn/${fact.id}.png`, worn(fact), transparent(canvasSize[1], 64)),
        layer: layerOf(fact),
      };
    }),
    outfits: outfits.map((outfit, i) => {
      const { id, garments: ids, season, sex } = outfit;
      const models = avatars.filter((candidate) => candidate.sex === sex);
      // The index runs over all outfits, not over those of one sex, and relies on two avatars for
      // each sex. Outfit 7, a male one, gets the second male avatar and the pose 'pocket'.
      const avatar = models[i % 2];
      const posed = { ...avatar, pose: poses[i % 4], wear: wornBy(ids) };
      const tone = toneOf[season];
      return {
        ...outfit,
        avatar: avatar.id,
        look: file(`outfits/${id}.jpg`, look(posed, { size: [640, 800], tone }), asOutfit),
        tryon: file(`outfits/${id}-tryon.jpg`, standing(models[0], wornBy(ids)), onCanvas),
      };
    }),
    covers: composeOutfits().map((outfit, i) => ({
      ...outfit,
      picture: file(`covers/${i + 1}.jpg`, cover(outfit.garments), jpeg([480, 480])),
    })),
    tryons: tryons.map((ids, i) => ({
      garments: ids,
      tryon: file(`tryons/${i + 1}.jpg`, standing(avatars[0], wornBy(ids)), onCanvas),
    })),
    carousel: carouselLooks.map(({ id, draw, ...about }) => ({
      ...about,
      picture: file(`carousel/${id}.jpg`, draw(), jpeg([1000, 1524])),
    })),
    avatars: avatars.map((avatar) => ({
      id: avatar.id,
      sex: avatar.sex,
      body: file(`avatars/${avatar.id}.png`, standing(avatar), transparent(canvasSize[1])),
      face: file(`avatars/${avatar.id}-face.jpg`, portrait(avatar), jpeg([400, 400])),
    })),
    user: {
      avatar: file('user/avatar.jpg', portrait(avatars[0], { tone: 'rose' }), jpeg([300, 300])),
      face: file('user/face.jpg', portrait(avatars[0], { tall: true }), jpeg([480, 640])),
    },
    closets: closets.map(([id, name, tone, ids]) => ({
      id,
      name,
      cover: file(`closets/${id}.jpg`, closetCover(ids, tone), jpeg([400, 400])),
    })),
    scenes: scenes.map(({ id, name, draw }) => ({
      id,
      name,
      picture: file(`scenes/${id}.jpg`, draw(), onCanvas),
    })),
  };
  return { catalogue, files };
}
