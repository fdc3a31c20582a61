// What a good photo for the body avatar looks like, and what a bad one does.
import { corners } from '../auth/marks.mjs';
import { cloth, curve, inset, light, line, mix, place, pts, svg } from '../kit/core.mjs';
import { outfits } from '../kit/outfits.mjs';
import { hairs, person, skins } from '../kit/people.mjs';
import { sparkle, tones } from '../kit/scenes.mjs';
import { branches, mirror, studio } from '../kit/studio.mjs';
import { coat, top, trousers } from '../kit/wear.mjs';

const { avatarFemale, avatarMale } = outfits;
const tee = top({ color: '#f4ede4' });

/** A photo with something laid over it, in the photo's own units. */
const over = (photo, [w, h], content) => svg([0, 0, w, h], inset(photo, 0, 0, w, h) + content);

/** Only an outline of the figure, `width` wide. */
function contour(who, width, color) {
  return `<defs><filter id="ring" x="-.1" y="-.1" width="1.2" height="1.2"><feMorphology in="SourceAlpha" operator="dilate" radius="${width}" result="grown"/><feComposite in="grown" in2="SourceAlpha" operator="out" result="edge"/><feFlood flood-color="${color}"/><feComposite in2="edge" operator="in"/></filter></defs><g filter="url(#ring)">${person({ ...who, shadow: false })}</g>`;
}

/** All of a person between the corners of a finder. */
export const wholeBody = (size = [260, 260]) => {
  const [w, h] = size;
  const photo = studio(avatarFemale, {
    size,
    tone: 'sand',
    view: [212, -42, 960],
    beside: branches(560),
    behind: mirror(-190),
  });
  return over(
    photo,
    size,
    place(
      corners([w * 0.42, h * 0.92], { color: '#ffffff', width: 4, radius: 12, arm: 28 }),
      w * 0.29,
      h * 0.04,
    ),
  );
};

/** A person whose outline stands out. */
export const clearOutline = (size = [260, 260]) =>
  studio(avatarMale, {
    size,
    tone: 'sage',
    view: [212, -42, 960],
    beside: contour(avatarMale, 7, '#ffffff'),
  });

/** Half of the person in the dark. */
export const unevenLight = (size = [151, 151]) => {
  const [w, h] = size;
  return over(
    studio(avatarFemale, { size, tone: 'sand', view: [212, -42, 960] }),
    size,
    `<defs><linearGradient id="dusk"><stop stop-color="#1c1426" stop-opacity=".86"/><stop offset=".44" stop-color="#1c1426" stop-opacity=".7"/><stop offset=".54" stop-color="#fff6dc" stop-opacity=".1"/><stop offset=".8" stop-color="#fffbee" stop-opacity=".8"/></linearGradient></defs><rect width="${w}" height="${h}" fill="url(#dusk)"/>`,
  );
};

/** Too near for a body. */
export const closeUp = (size = [151, 151]) =>
  studio({ ...avatarFemale, wear: [tee] }, { size, tone: 'sand', view: [222, 18, 150] });

/** Hair from behind covers the face. */
const turnedAway = (color) => () => ({
  hat:
    cloth(
      curve(pts('0,-110 36,-96 48,-50 50,10 46,56 22,66 0,62 -22,66 -46,56 -50,10 -48,-50 -36,-96')),
      color,
      {
        edge: 12,
      },
    ) +
    line(
      'M-4 -104C-30 -70 -34 -10 -28 50M6 -104C32 -70 34 -10 30 50M0 -104C-6 -60 -6 0 -2 54',
      light(color, 0.35),
      2.4,
      'opacity=".4" filter="url(#b1)"',
    ),
});

export const fromBehind = (size = [151, 151]) =>
  studio(
    { hair: hairs.brown, wear: [...avatarFemale.wear, turnedAway(hairs.brown)] },
    { size, tone: 'sand', view: [212, -42, 960] },
  );

/** Clothes that hide the body. */
export const looseClothes = (size = [151, 151]) =>
  studio(
    {
      style: 'bun',
      wear: [
        trousers({ color: '#6b6474', cut: 'wide' }),
        tee,
        coat({ color: '#8b7f93', length: 300, ease: 46, open: 4, lapel: false }),
      ],
    },
    { size, tone: 'sand', view: [212, -42, 960] },
  );

const sunglasses = () => ({
  hat:
    cloth('M-33 -52H-3C-3 -34 -9 -29 -18 -29S-33 -34 -33 -52Z', '#3a3038', { edge: 5 }) +
    cloth('M33 -52H3C3 -34 9 -29 18 -29S33 -34 33 -52Z', '#3a3038', { edge: 5 }) +
    line('M-36 -51H36', '#2a2228', 3),
});

const jeans = trousers({ color: '#5d7aa6', denim: true });

/** A face that shows, and nobody else. */
export const clearFace = (size = [339, 467]) =>
  studio(
    { hair: hairs.brown, wear: [jeans, top({ color: '#f0b9a6', sleeves: 'long', neck: 'boat' })] },
    { size, view: [210, -24, 356] },
  );

/** Dark glasses, and a friend in the picture. */
export const hiddenFace = (size = [308, 411]) =>
  studio(
    {
      style: 'bob',
      hair: hairs.black,
      skin: skins.fair,
      wear: [jeans, top({ color: '#8fa6c4' }), sunglasses],
    },
    {
      size,
      tone: 'sky',
      view: [264, -24, 366],
      beside: place(person({ sex: 'male', wear: [jeans, top({ color: '#d9a871' })] }), 134, -14),
    },
  );

/** For the camera to lay over its picture: the app gives it a colour. */
export const bodyOutline = () =>
  svg([21, 0, 376, 874], contour({ sex: 'female', style: 'short', wear: avatarFemale.wear }, 4, '#ffffff'));

/** The figure that stands in for an avatar, on a lit disc. */
export const standIn = () =>
  svg(
    [0, -16, 420, 916],
    `<defs><radialGradient id="disc"><stop stop-color="#ffffff"/><stop offset=".7" stop-color="#e9e0ff" stop-opacity=".8"/><stop offset="1" stop-color="#c9b8ff" stop-opacity=".1"/></radialGradient></defs><ellipse cx="208" cy="862" rx="190" ry="30" fill="url(#disc)"/><ellipse cx="208" cy="862" rx="176" ry="26" fill="none" stroke="#b9a6ff" stroke-width="2.4" opacity=".8"/>${person(avatarFemale)}`,
  );

/** A face for a round frame. */
export const portrait = (who, tone = 'warm') => {
  const [pale, , strong] = tones[tone];
  return svg(
    [116, 2, 188, 188],
    `<defs><linearGradient id="ground" x2=".4" y2="1"><stop stop-color="${pale}"/><stop offset="1" stop-color="${mix(pale, strong, 0.62)}"/></linearGradient></defs><rect x="100" y="-10" width="220" height="220" fill="url(#ground)"/><circle cx="176" cy="56" r="62" fill="#ffffff" opacity=".5" filter="url(#b16)"/>${person(who)}`,
  );
};

/** Waits for a photo. */
export const emptyPhoto =
  '<rect x="4" y="4" width="292" height="292" rx="48" fill="#f7f1ea"/><circle cx="150" cy="116" r="44" fill="#e6d9ca"/><path d="M62 236C62 190 100 172 150 172S238 190 238 236C238 246 232 252 222 252H78C68 252 62 246 62 236Z" fill="#e6d9ca"/><circle cx="222" cy="216" r="36" fill="#f0a047" stroke="#f7f1ea" stroke-width="8"/><path d="M222 232V202M208 214L222 200L236 214" fill="none" stroke="#ffffff" stroke-width="7" stroke-linecap="round" stroke-linejoin="round"/>';

/** Opens the try-on. */
export const tryOnButton = () =>
  svg(
    [0, 0, 198, 76],
    `<defs><linearGradient id="violet" x2="1" y2=".5"><stop stop-color="#9a80ff"/><stop offset="1" stop-color="#6a48f2"/></linearGradient></defs><rect width="198" height="76" rx="38" fill="url(#violet)"/><rect x="1.5" y="1.5" width="195" height="73" rx="36.5" fill="none" stroke="#ffffff" stroke-opacity=".35" stroke-width="3"/>${place(sparkle(14, '#ffffff'), 42, 40)}${place(sparkle(6, '#ffe0b0'), 58, 24)}<text x="116" y="48" text-anchor="middle" font-family="Noto Sans CJK SC" font-size="28" font-weight="700" fill="#ffffff">AI试穿</text>`,
  );
