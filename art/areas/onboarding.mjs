// The first steps after registration.
import { svg } from '../kit/core.mjs';
import { appIcon } from '../kit/logo.mjs';
import {
  avatar,
  backdrop,
  chevron,
  disc,
  line,
  look,
  panel,
  person,
  png,
  spare,
  spark,
} from '../pictures.mjs';

const tip = (name, ground) => png(disc(name, { size: 88, ground, radius: 14 }));
const ruler = ([w, h]) =>
  png(
    () =>
      svg(
        [0, 0, w, h],
        Array.from({ length: 41 }, (_, i) => {
          const [x, length] = [8 + (i * (w - 16)) / 40, i % 5 ? 0.4 : 0.8];
          return `<path d="M${x} 0V${h * length}" stroke="#b5aea7" stroke-width="3" stroke-linecap="round"/>`;
        }).join(''),
      ),
    { size: [w, h] },
  );

export const table = 'onboardingAssets';
export const pictures = {
  welcome: {
    background: backdrop('warm'),
    hero: person('camelCoat', { size: [420, 916] }),
  },
  shared: {
    back: png(chevron('left', { size: [20, 36] })),
    titleStar: png(spark({ size: 40 })),
    buttonNext: spare(png(disc('arrow-right', { size: 96 }))),
    footerNextArrow: png(line('arrow-right', { size: 40, color: '#ffffff', width: 2 })),
  },
  basic: {
    female: avatar('blossom', { size: 240, tone: 'rose' }),
    male: avatar('shirt', { size: 240, tone: 'sky' }),
    femaleArrow: png(chevron('down', { size: [32, 18], color: '#f2807a' })),
    maleArrow: png(chevron('down', { size: [32, 18], color: '#52a9d8' })),
    birthdayArrow: line('chevron-right', { size: 32 }),
  },
  metrics: {
    scaleTrack: ruler([666, 48]),
    heightScale: ruler([600, 60]),
    weightScale: ruler([600, 48]),
    indicator: png(panel({ size: [20, 58], radius: 10, fill: '#f4bd7e', to: '#e28e2f', edge: '#ffffff' })),
  },
  photo: {
    sideRight: look('pleats', { size: [260, 360], tone: 'mint' }),
    sideLeft: look('weekend', { size: [260, 360], tone: 'sky' }),
    main: look('camelCoat', { size: [360, 480], tone: 'warm' }),
    avatar: avatar('blossom', { size: 160 }),
    camera: png(line('camera', { size: 48 })),
    gallery: png(line('image', { size: 48 })),
  },
  notification: {
    logo: png(appIcon, { size: 160 }),
    daily: tip('sun', '#f4a94e'),
    wardrobe: tip('wardrobe', '#8b74f4'),
    style: tip('sparkles', '#f2807a'),
    bell: png(disc('bell', { size: 120, ground: '#f4a94e' })),
  },
  ready: {
    success: png(disc('check', { size: 240, ground: '#58b58c' })),
    buttonIcon: png(line('arrow-right', { size: 40, color: '#ffffff', width: 2 })),
  },
};
