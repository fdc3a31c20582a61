// The first steps after registration.
import { welcome, welcomeHero } from '../auth/pages.mjs';
import { portrait } from '../avatar/photos.mjs';
import { inset, place, line as stroke, svg } from '../kit/core.mjs';
import { emblem as emblemShapes } from '../kit/emblems.mjs';
import { appIcon } from '../kit/logo.mjs';
import { outfits } from '../kit/outfits.mjs';
import { sparkle } from '../kit/scenes.mjs';
import { branches } from '../kit/studio.mjs';
import { chevron, disc, emblem, line, panel, png, shot, spare, spark } from '../pictures.mjs';

/**
 * `png` gets a function, so the outfit is looked up and the portrait drawn only when that function
 * is called. A misspelt outfit name therefore shows up at drawing time, not when the module loads.
 */
const face = (outfit, size, tone) => png(() => portrait(outfits[outfit], tone), { size, opaque: true });
const tip = (name, hue) => png(emblem(name, { size: 80, hue }));
/**
 * The pair serves as both the box of the drawing and the size of the picture, so the marks are not
 * stretched. There are 41 marks for 40 gaps, because both ends carry one.
 */
const ruler = ([w, h]) =>
  png(
    () =>
      svg(
        [0, 0, w, h],
        Array.from({ length: 41 }, (_, i) => {
          // Marks run from x 8 to w - 8, which keeps the outer ones clear of the edge. For a width
          // of 666 they stand 16.25 apart, for 600 they stand 14.6 apart. Every fifth one, counted
          // from 0, has a remainder of 0 and takes the long share.
          const [x, length] = [8 + (i * (w - 16)) / 40, i % 5 ? 0.42 : 0.78];
          // The share of the height gives the lower end, not the length: at height 48 a long mark
          // runs from 3 to 37.44, a short one to 20.16. `stroke` is the `line` of the core kit,
          // renamed because `line` here comes from the pictures module.
          return stroke(`M${x} 3V${h * length}`, i % 5 ? '#dccfc1' : '#b39c86', 3);
        }).join(''),
      ),
    { size: [w, h] },
  );

/** A check in a burst of confetti. */
const success = () => {
  // Six colours with two bits each give twelve. The offset of 6 puts the second bit of a colour
  // straight across the ring from the first.
  const bits = ['#f0a047', '#8872f0', '#f07f70', '#58b38d', '#57a3d6', '#f4bd7e'].flatMap((color, i) =>
    [0, 6].map((k) => {
      // `i + k` takes each value from 0 to 11 once, so the bits stand 30 degrees apart, from 8 to
      // 338.
      const turn = (i + k) * 30 + 8;
      // The direction as a vector of length 1. As y grows downwards in SVG, the angles run
      // clockwise from the right.
      const [x, y] = [Math.cos((turn * Math.PI) / 180), Math.sin((turn * Math.PI) / 180)];
      // Since `k` is 0 or 6, the parity of `i` is that of the place in the ring, so neighbours
      // alternate between near and far. The far centres reach 146.5 of 157, which leaves 10.5 for
      // the bit itself.
      const far = i % 2 ? 68 : 61;
      // Places 0, 3, 6 and 9 get a sparkle, the other eight a strip. The strip is centred on 0,0
      // so that it turns about its own middle.
      const bit =
        (i + k) % 3
          ? `<rect x="-2.6" y="-5" width="5.2" height="10" rx="2" fill="${color}"/>`
          : sparkle(7, color);
      return place(bit, 78.5 + x * far, 78.5 + y * far, 1, turn + 60);
    }),
  );
  // The seal has its own box of 48 units and is set in at 92: 32.5 + 92 + 32.5 = 157, so it sits
  // in the middle. It is painted after the pale circle and before the confetti, which therefore
  // lies on top.
  const seal = svg([0, 0, 48, 48], emblemShapes('check', { hue: 'green', radius: 24 }));
  return svg(
    [0, 0, 157, 157],
    `<circle cx="78.5" cy="78.5" r="58" fill="#58b38d" opacity=".14"/>${inset(seal, 32.5, 32.5, 92, 92)}${bits.join('')}`,
  );
};

export const table = 'onboardingAssets';
/**
 * Entries are grouped one level deeper than in a flat table, so a picture is reached by group and
 * key. `success`, `welcome`, `welcomeHero` and `appIcon` are handed to `png` uncalled. The size of
 * 157 for `success` repeats the box that the function draws.
 */
export const pictures = {
  welcome: {
    background: png(welcome, { size: [750, 1624], opaque: true }),
    hero: png(welcomeHero, { size: [420, 916] }),
  },
  shared: {
    back: png(chevron('left', { size: [20, 36] })),
    titleStar: png(spark({ size: 40 })),
    buttonNext: spare(png(disc('arrow-right', { size: 96 }))),
    footerNextArrow: png(line('arrow-right', { size: 40, color: '#ffffff', width: 2 })),
  },
  basic: {
    female: face('blossom', 120, 'rose'),
    male: face('shirt', 120, 'sky'),
    femaleArrow: png(disc('arrow-right', { size: 40, color: '#d9564f', ground: '#ffe4dc', width: 2.2 })),
    maleArrow: png(disc('arrow-right', { size: 40, color: '#2f86b8', ground: '#dcebfb', width: 2.2 })),
    birthdayArrow: line('chevron-right', { size: 32 }),
  },
  metrics: {
    scaleTrack: ruler([666, 48]),
    heightScale: ruler([600, 60]),
    weightScale: ruler([600, 48]),
    indicator: png(panel({ size: [20, 58], radius: 10, fill: '#f4bd7e', to: '#e28e2f', edge: '#ffffff' })),
  },
  photo: {
    sideRight: shot('pleats', { size: [422, 422], tone: 'mint', view: [210, -60, 560] }),
    sideLeft: shot('weekend', { size: [424, 424], tone: 'sky', view: [210, -60, 560] }),
    // The portrait made of it covers the lower middle.
    main: shot('lilacSuit', {
      size: [429, 429],
      view: [208, -66, 590],
      beside: branches(452, { height: 520 }),
    }),
    avatar: face('lilacSuit', 212, 'amber'),
    camera: png(line('camera', { size: 48 })),
    gallery: png(line('image', { size: 48 })),
  },
  notification: {
    logo: png(appIcon, { size: 98 }),
    daily: tip('weather', 'amber'),
    wardrobe: tip('wardrobe', 'violet'),
    style: tip('trend', 'coral'),
    bell: png(emblem('bell', { size: 120, radius: 24 })),
  },
  ready: {
    success: png(success, { size: 157 }),
    buttonIcon: png(line('arrow-right', { size: 40, color: '#ffffff', width: 2 })),
  },
};
