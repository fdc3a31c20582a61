// One figure, 420 x 940, about eight heads tall; outfits are lists of clothes from wear.mjs.
import { armSkin, body, legSkin, neckSkin, torsoSkin } from './body.mjs';
import { mix, place, svg } from './core.mjs';
import { face, hairBack, hairFront } from './head.mjs';
import { tones } from './scenes.mjs';

export const skins = { fair: '#f8d9c4', light: '#f3cbae', tan: '#dfa981', deep: '#a9714f', dark: '#7b4d37' };
export const hairs = {
  black: '#2a2024',
  brown: '#4b3028',
  chestnut: '#7a4a30',
  honey: '#b57f47',
  grey: '#9a9296',
};

export function person({
  sex = 'female',
  pose = 'stand',
  skin = skins.light,
  hair = hairs.brown,
  style = sex === 'male' ? 'short' : 'long',
  wear = [],
  smile = false,
  shadow = true,
}) {
  const b = body({ sex, pose, skin });
  const worn = wear.map((w) => w(b));
  const all = (name) => worn.map((w) => w[name] ?? '').join('');
  const [hx, hy, tilt, turn] = b.pose.head;
  const head = (s) => place(s, hx, hy, 0.95, tilt);
  const outer = worn.some((w) => w.panel) ? worn.filter((w) => w.panel) : worn; // a coat hides the sleeves under it
  const arm = (s) => armSkin(b, s) + outer.map((w) => w.sleeve?.[s] ?? '').join('');
  const ground = shadow
    ? `<ellipse cx="${b.pose.hip[0] + 4}" cy="862" rx="104" ry="10" fill="#3a2340" opacity=".2" filter="url(#b5)"/>`
    : '';
  return (
    ground +
    all('behind') +
    head(hairBack(style, hair)) +
    legSkin(b, !worn.some((w) => w.closed)) +
    all('shoes') +
    torsoSkin(b) +
    neckSkin(b) +
    all('tucked') +
    all('low') +
    all('top') +
    all('throat') +
    all('panel') +
    all('hand') +
    arm(-1) +
    arm(1) +
    all('over') +
    head(face({ sex, skin, hair, turn, smile }) + hairFront(style, hair) + all('hat'))
  );
}

/** Full figure, or a crop: 'bust' for avatars, 'half' for cards. */
const crops = { full: [0, -16, 420, 916], half: [50, -10, 320, 430], bust: [107, -8, 206, 206] };
export const picture = (options, { crop = 'full', background = '' } = {}) =>
  svg(crops[crop], background + person(options));

/** A figure in front of a studio wall: the stock picture for looks, feeds and guides. Keeps room for cropping. */
export function look(options, { size = [600, 800], tone = 'warm', zoom = 0.94 } = {}) {
  const [w, h] = size,
    [top, bottom, a, b] = tones[tone],
    k = (h / 1000) * zoom,
    floor = h * 0.86;
  const y = zoom > 1 ? h * 0.1 - 20 * k : h * 0.95 - 882 * k; // close-ups keep the face in view
  const wall = `<linearGradient id="wall" x2=".4" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${mix(top, a, 0.55)}"/></linearGradient><linearGradient id="arch" x2=".5" y2="1"><stop stop-color="${bottom}"/><stop offset="1" stop-color="${mix(bottom, b, 0.6)}"/></linearGradient>`;
  const r = w * 0.34;
  return svg(
    [0, 0, w, h],
    `<defs>${wall}</defs><rect width="${w}" height="${h}" fill="url(#wall)"/><path d="M${w / 2 - r} ${floor}V${h * 0.12 + r}A${r} ${r} 0 0 1 ${w / 2 + r} ${h * 0.12 + r}V${floor}Z" fill="url(#arch)"/>` +
      `<path d="M${w * 0.62} 0L${w * 1.1} 0L${w * 0.5} ${h}L${w * 0.1} ${h}Z" fill="#fff" opacity=".16" filter="url(#b16)"/><rect y="${floor}" width="${w}" height="${h - floor}" fill="${mix(top, a, 0.35)}"/><rect y="${floor}" width="${w}" height="3" fill="#fff" opacity=".5"/>` +
      place(person(options), w / 2 - 208 * k, y, +k.toFixed(3)),
  );
}
