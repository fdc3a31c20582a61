// node art/service/film.mjs   Draws the brand film into local-service/public/media/. `npm run art` leaves it out, as it needs
// ffmpeg.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import sharp from 'sharp';
import { garment } from '../kit/garments.mjs';
import { mark } from '../kit/logo.mjs';
import { outfits } from '../kit/outfits.mjs';
import { picture } from '../kit/people.mjs';
import { stripes } from '../kit/textures.mjs';

/**
 * Also the working directory of ffmpeg, which is how brand.webm ends up here. The folder must
 * exist before the encoder starts.
 */
const media = new URL('../../local-service/public/media/', import.meta.url);
/**
 * Both the SVG frames and the encoder's -s option take this size. Both numbers must stay even, as
 * yuv420p halves them for colour.
 */
const [width, height] = [960, 540];
const framesPerSecond = 25;
const seconds = 11;
const ink = '#0f0e11';
const violet = '#6d4bf9';

/** Moves from 0 to 1 between two times, gently. */
function rise(time, from, to) {
  const part = Math.max(0, Math.min(1, (time - from) / (to - from)));
  // An S-curve with no speed at either end: a quarter of the way through the time gives 0.0625 ×
  // 2.5, about 0.16.
  return part * part * (3 - 2 * part);
}

/** A drawing as a picture to place in frames, `tall` pixels high. */
async function layer(text, tall) {
  // Rasterised at one and a half times its placed height, so that it stays sharp. sharp accepts
  // whole pixels only, so `tall` must be even: 210 gives 315.
  const { data, info } = await sharp(Buffer.from(text), { density: 144 })
    .resize({ height: tall * 1.5 })
    .png({ compressionLevel: 1 })
    .toBuffer({ resolveWithObject: true });
  const wide = (info.width / info.height) * tall;
  // The picture travels inside the SVG itself, so a frame needs no other file.
  const address = `data:image/png;base64,${data.toString('base64')}`;
  return {
    wide,
    at: (x, y) => `<image href="${address}" x="${x}" y="${y}" width="${wide}" height="${tall}"/>`,
  };
}

/**
 * At opacity 0 this gives the number 0 and skips the markup. Joined into a frame it is a stray
 * character, which SVG doesn't paint outside a text element. The shift comes before the scale, so
 * x and y are in unscaled units.
 */
const group = (content, { x = 0, y = 0, opacity = 1, scale = 1 }) =>
  opacity && `<g transform="translate(${x} ${y}) scale(${scale})" opacity="${opacity}">${content}</g>`;

const words = (text, { x, y, size, color = ink, weight = 700, anchor = 'start', spacing = 2 }) =>
  `<text x="${x}" y="${y}" font-family="Noto Sans CJK SC" font-size="${size}" font-weight="${weight}" fill="${color}" text-anchor="${anchor}" letter-spacing="${spacing}">${text}</text>`;

/** Two lines that come in from below, one after the other. */
const caption = (time, [first, second], { x, y }) =>
  group(words(first, { x, y, size: 46 }), {
    y: 24 * (1 - rise(time, 0.3, 0.9)),
    opacity: rise(time, 0.3, 0.9),
  }) +
  group(words(second, { x: x + 2, y: y + 48, size: 24, color: '#6f6470', weight: 400 }), {
    y: 24 * (1 - rise(time, 0.5, 1.1)),
    opacity: rise(time, 0.5, 1.1),
  });

/**
 * The gradient's id is its first colour without the #. Two scenes share a frame while one fades
 * into the next, so each scene needs a first colour of its own.
 */
const ground = (from, to) =>
  `<defs><linearGradient id="${from.slice(1)}" x2=".5" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><rect width="${width}" height="${height}" fill="url(#${from.slice(1)})"/>`;

/**
 * Rasterised once, before the frames, which then only repeat the finished images. The long
 * garments get 270 pixels, the others 210.
 */
const hanging = await Promise.all(
  [
    ['shirt', '#dfe8f4'],
    ['sweater', '#e8b07a'],
    ['blazer', '#6a6480'],
    ['dress', '#f0a99b'],
    ['tee', '#f7f3ec', stripes('#33405e', { gap: 14, width: 4 })],
    ['trench', '#c99f6f'],
    ['hoodie', '#8fae9c'],
    ['cami', '#f6e7d8'],
  ].map(([kind, color, pattern]) =>
    layer(garment(kind, { color, pattern }), kind === 'trench' || kind === 'dress' ? 270 : 210),
  ),
);
/**
 * The order counts: stylist shows the first three and calendar the last three.
 */
const people = await Promise.all(
  ['camelCoat', 'pleats', 'breton', 'garden', 'blazer', 'office'].map((name) =>
    layer(picture(outfits[name]), 470),
  ),
);

/** A rail of clothes gliding by. */
function wardrobe(time) {
  const step = 176;
  const rail = `<rect y="170" width="${width}" height="7" rx="3.5" fill="#b98a5a"/><rect y="170" width="${width}" height="2.5" fill="#fff" opacity=".45"/>`;
  const clothes = hanging.map((cloth, i) => {
    // Everything slides left by 70 pixels a second. The sixth garment starts at 970, just beyond
    // the right edge, and is at 732 when the scene ends after 3.4 seconds.
    const x = 90 + i * step - time * 70;
    const hook = `<path d="M${x} 232V186C${x} 178 ${x + 11} 178 ${x + 11} 170" fill="none" stroke="#7c6a5a" stroke-width="3" stroke-linecap="round"/>`;
    return hook + cloth.at(x - cloth.wide / 2, 196);
  });
  // The lead of 1.2 seconds exceeds the 1.1 that the caption needs, so it stands complete from the
  // first frame.
  return (
    ground('#fff0de', '#fbe0c2') +
    rail +
    clothes.join('') +
    caption(time + 1.2, ['整个衣橱，装进手机', '拍一张，自动抠图、识别、归类'], { x: 64, y: 86 })
  );
}

/** One person after another before an arch. */
function stylist(time) {
  const arch = `<path d="M560 540V250A150 150 0 0 1 860 250V540Z" fill="#fff" opacity=".6"/>`;
  const shown = people.slice(0, 3).map((person, i) => {
    // The first person is there from the start. Each leaves during the same 0.35 seconds in which
    // the next arrives: at 1.225 the first is at -30 and the second at +30, both half opaque. The
    // third stays.
    const enter = i ? rise(time, i * 1.05, i * 1.05 + 0.35) : 1;
    const leave = i < 2 ? rise(time, (i + 1) * 1.05, (i + 1) * 1.05 + 0.35) : 0;
    return group(person.at(710 - person.wide / 2, 56), {
      x: 60 * (1 - enter) - 60 * leave,
      opacity: enter * (1 - leave),
    });
  });
  return (
    ground('#ece5ff', '#ffe9d3') +
    arch +
    shown.join('') +
    caption(time, ['今天穿什么', '问问你的 AI 搭配师'], { x: 96, y: 262 })
  );
}

/** Three days of the calendar, each with its outfit. */
function calendar(time) {
  const cards = [3, 4, 5].map((index, i) => {
    const x = 400 + i * 178;
    const enter = rise(time, 0.1 + i * 0.18, 0.7 + i * 0.18);
    const person = people[index];
    // The inner svg clips the figure to its card. Its viewBox of 238 by 470 has nearly the ratio
    // of 160 by 316, and starts 119 left of the figure's middle to centre it.
    const card =
      `<rect x="${x}" y="84" width="160" height="372" rx="22" fill="#fff"/>` +
      `<svg x="${x}" y="132" width="160" height="316" viewBox="${person.wide / 2 - 119} 0 238 470">${person.at(0, 0)}</svg>` +
      words(['周五', '周六', '周日'][i], {
        x: x + 80,
        y: 120,
        size: 20,
        anchor: 'middle',
        color: i === 1 ? violet : ink,
      });
    return group(card, { y: 50 * (1 - enter), opacity: enter });
  });
  return (
    ground('#e2f3ea', '#fdf3e2') + cards.join('') + caption(time, ['每一天', '都有好搭配'], { x: 96, y: 262 })
  );
}

/** The mark draws itself, then the name. */
function farewell(time) {
  // A dash of 260 is pushed wholly out of view and then drawn back in, so the line seems to be
  // written. The replacement touches only the first path.
  const drawn = mark('#fffaf2', 9).replace(
    '<path',
    `<path stroke-dasharray="260" stroke-dashoffset="${260 * (1 - rise(time, 0.2, 1.2))}"`,
  );
  const text =
    words('Vombrelle', { x: width / 2, y: 366, size: 56, color: '#fffaf2', anchor: 'middle' }) +
    words('让衣橱，更懂你', {
      x: width / 2,
      y: 416,
      size: 24,
      color: '#fffaf2',
      weight: 400,
      anchor: 'middle',
      spacing: 6,
    });
  return (
    ground('#f4bd7e', '#e48f3a') +
    group(drawn, { x: width / 2 - 78, y: 128, scale: 1.55 }) +
    group(text, { opacity: rise(time, 0.9, 1.6) })
  );
}

const scenes = [
  { from: 0, draw: wardrobe },
  { from: 3, draw: stylist },
  { from: 6.2, draw: calendar },
  { from: 8.6, draw: farewell },
];

/**
 * Each scene lasts 0.4 seconds into the next, which fades in on top while the old one stays
 * opaque, so no bare frame shows between them. At 3.2 both wardrobe and stylist are drawn. The
 * first scene has no fade, or the film would open empty.
 */
const frame = (time) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${scenes
    .filter(({ from }, i) => time >= from && time < (scenes[i + 1]?.from ?? seconds) + 0.4)
    .map(({ from, draw }) => group(draw(time - from), { opacity: from ? rise(time, from, from + 0.4) : 1 }))
    .join('')}</svg>`;

/**
 * Raw video has no header, so size, rate and pixel format must be stated and must match the bytes
 * written below. The command is split at spaces, so no argument may contain one.
 */
const encoder = spawn(
  'ffmpeg',
  `-y -loglevel error -f rawvideo -pix_fmt rgb24 -s ${width}x${height} -r ${framesPerSecond} -i - -c:v libvpx-vp9 -b:v 0 -crf 36 -row-mt 1 -pix_fmt yuv420p brand.webm`.split(
    ' ',
  ),
  { cwd: media, stdio: ['pipe', 'inherit', 'inherit'] },
);
for (let i = 0; i < seconds * framesPerSecond; i++) {
  // Dropping alpha leaves three bytes a pixel, as rgb24 expects: 1,555,200 for each of the 275
  // frames.
  const pixels = await sharp(Buffer.from(frame(i / framesPerSecond)), { unlimited: true })
    .removeAlpha()
    .raw()
    .toBuffer();
  // Waits whenever the pipe is full, or raw frames would pile up in memory faster than ffmpeg
  // encodes them.
  if (!encoder.stdin.write(pixels)) await once(encoder.stdin, 'drain');
}
// The end of the input tells ffmpeg to finish the file, so this must come before the wait for its
// exit.
encoder.stdin.end();
await once(encoder, 'close');
