// Ready-made people for looks, feeds and guides. Copy one and change its colours for more.
import { hairs, skins } from './people.mjs';
import { check, floral, stripes } from './textures.mjs';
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
  avatarFemale: { style: 'bun', wear: [underlayer()] },
  avatarMale: { sex: 'male', wear: [underlayer()] },
};
