// Ready-made people for looks, feeds and guides. Copy one and change its colours for more.
import { bouquet, coffee, earrings, glasses, tote } from './details.mjs';
import { hairs, skins } from './people.mjs';
import { check, floral, knit, stripes } from './textures.mjs';
import { bag, coat, dress, hat, scarf, shoes, skirt, top, trousers, underlayer } from './wear.mjs';

const white = shoes({ color: '#f3efe9' });
const heels = (color) => shoes({ color, kind: 'heel' });
const boots = (color) => shoes({ color, kind: 'boot' });

export const outfits = {
  camelCoat: {
    wear: [
      white,
      trousers({ color: '#5d7aa6', denim: true }),
      top({ color: '#f7f1e8' }),
      coat({ color: '#c99f6f' }),
      bag({ color: '#7c4a34', side: 1 }),
    ],
  },
  pleats: {
    pose: 'hip',
    style: 'bob',
    hair: hairs.black,
    wear: [
      heels('#5a3b32'),
      top({ color: '#8fae9c', tuck: true }),
      skirt({ color: '#f0e2cc' }),
      bag({ color: '#b5654a' }),
    ],
  },
  garden: {
    pose: 'walk',
    style: 'bun',
    hair: hairs.chestnut,
    wear: [heels('#e9a254'), dress({ color: '#f6e7d8', pattern: floral('#e07a66'), belt: '#7c4030' })],
  },
  breton: {
    pose: 'pocket',
    style: 'pony',
    skin: skins.tan,
    wear: [
      white,
      trousers({ color: '#e8dcc8', cut: 'wide' }),
      top({
        color: '#f7f3ec',
        pattern: stripes('#33405e', { gap: 14, width: 4 }),
        sleeves: 'long',
        tuck: true,
      }),
    ],
  },
  autumn: {
    hair: hairs.honey,
    skin: skins.fair,
    wear: [
      boots('#4a3028'),
      skirt({ color: '#8a6a5c', length: 120 }),
      top({ color: '#e8b07a', knit: true, neck: 'high', sleeves: 'long' }),
      hat({ color: '#b5473f' }),
    ],
  },
  winter: {
    pose: 'hip',
    hair: hairs.black,
    wear: [
      boots('#2d2a2e'),
      trousers({ color: '#3b3d49', cut: 'slim' }),
      top({ color: '#f4efe8', neck: 'high' }),
      coat({ color: '#a8b0c4', length: 200 }),
      scarf({ color: '#7d63f2' }),
    ],
  },
  office: {
    pose: 'pocket',
    style: 'bun',
    hair: hairs.black,
    skin: skins.fair,
    wear: [
      heels('#2f2a33'),
      trousers({ color: '#4a4658' }),
      top({ color: '#f3ece4', neck: 'vee' }),
      coat({ color: '#6a6480', length: 34 }),
    ],
  },
  blossom: {
    pose: 'stand',
    style: 'pony',
    hair: hairs.brown,
    wear: [
      white,
      dress({ color: '#f0a99b', neck: 'crew', length: 150 }),
      bag({ color: '#fff2e0', kind: 'shoulder', side: 1 }),
    ],
  },
  shirt: {
    sex: 'male',
    pose: 'pocket',
    wear: [
      white,
      trousers({ color: '#3a3f4d' }),
      top({ color: '#efe9df', collar: true, buttons: true, sleeves: 'long' }),
    ],
  },
  blazer: {
    sex: 'male',
    style: 'curls',
    skin: skins.deep,
    wear: [
      shoes({ color: '#5a3b2c', kind: 'loafer' }),
      trousers({ color: '#cdb592' }),
      top({ color: '#f7f1e8' }),
      coat({ color: '#46557c', length: 30 }),
    ],
  },
  weekend: {
    sex: 'male',
    pose: 'walk',
    hair: hairs.black,
    wear: [
      white,
      trousers({ color: '#6d7f96', denim: true }),
      top({ color: '#d98f5c', knit: true, sleeves: 'long' }),
      hat({ color: '#33405e', kind: 'cap' }),
    ],
  },
  longCoat: {
    sex: 'male',
    pose: 'hip',
    hair: hairs.chestnut,
    skin: skins.fair,
    wear: [
      boots('#2d2a2e'),
      trousers({ color: '#2f3340', cut: 'slim' }),
      top({ color: '#e9e2d8', neck: 'high', sleeves: 'long' }),
      coat({ color: '#8a7460', pattern: check('#5a4838', { gap: 30 }) }),
    ],
  },
  cardigan: {
    pose: 'carry',
    style: 'waves',
    smile: true,
    wear: [
      white,
      trousers({ color: '#f1e6d4', cut: 'wide' }),
      top({ color: '#fbf8f3', tuck: true }),
      coat({ color: '#9dbbdd', length: 14, lapel: false, open: 20, pattern: knit('#9dbbdd', 5) }),
      coffee(),
      earrings(),
    ],
  },
  redTrousers: {
    pose: 'pocket',
    style: 'bob',
    hair: hairs.black,
    smile: true,
    wear: [
      heels('#33293a'),
      trousers({ color: '#b8443f', cut: 'wide' }),
      top({ color: '#f8f4ee', collar: true, buttons: true, sleeves: 'long', tuck: true }),
      glasses({ tinted: true }),
      bouquet(),
    ],
  },
  overshirt: {
    sex: 'male',
    pose: 'carry',
    style: 'curls',
    hair: hairs.black,
    smile: true,
    wear: [
      white,
      trousers({ color: '#7d8ea3', denim: true }),
      top({ color: '#f6f0e6' }),
      coat({ color: '#7f9a82', length: 30, lapel: false, open: 24 }),
      glasses(),
      coffee({ color: '#d98f5c' }),
    ],
  },
  lilacSuit: {
    pose: 'hip',
    style: 'bun',
    hair: hairs.brown,
    wear: [
      heels('#e3c3a4'),
      trousers({ color: '#a79cc4', cut: 'wide' }),
      top({ color: '#fbf4ea', neck: 'vee', tuck: true }),
      coat({ color: '#a79cc4', length: 24 }),
      earrings(),
    ],
  },
  leather: {
    pose: 'walk',
    style: 'waves',
    hair: hairs.chestnut,
    skin: skins.fair,
    wear: [
      white,
      trousers({ color: '#a3a4ab', cut: 'wide' }),
      top({ color: '#eadcc6', neck: 'high', knit: true }),
      coat({ color: '#6b4532', length: 6, open: 24 }),
    ],
  },
  sundress: {
    style: 'waves',
    hair: hairs.honey,
    skin: skins.tan,
    smile: true,
    wear: [
      heels('#c98a5a'),
      dress({ color: '#f0c65e', length: 230, flare: 46 }),
      hat({ color: '#ecd6ac', kind: 'bucket' }),
      tote(),
    ],
  },
  marine: {
    pose: 'carry',
    style: 'pony',
    skin: skins.tan,
    smile: true,
    wear: [
      shoes({ color: '#7a4a38', kind: 'loafer' }),
      trousers({ color: '#e8dcc8', cut: 'wide' }),
      top({
        color: '#f7f3ec',
        pattern: stripes('#33405e', { gap: 14, width: 4 }),
        sleeves: 'long',
        tuck: true,
      }),
      glasses({ tinted: true }),
      coffee(),
      bag({ color: '#b5654a', side: 1 }),
    ],
  },
  avatarFemale: { style: 'bun', wear: [underlayer()] },
  avatarMale: { sex: 'male', wear: [underlayer()] },
};
