// The weather, and each occasion twice: as a chip with its name, and as a mark for a calendar day.
import { light, mix } from '../kit/core.mjs';
import { strokes } from '../kit/icons.mjs';
import { weatherIcons } from './weatherIcons.mjs';

const weather = {
  sunny: '晴',
  cloudyDay: '多云',
  cloudy: '阴',
  rain: '雨',
  snow: '雪',
  thunder: '雷阵雨',
  night: '夜间多云',
};

const occasions = [
  ['party', '聚会', '#5147d9', 'party-popper'],
  ['daily', '日常', '#0f63a8', 'coffee'],
  ['date', '约会', '#b0123f', 'heart'],
  ['shopping', '逛街', '#bb30a8', 'shopping-bag'],
  ['outdoor', '户外', '#0a9d60', 'trees'],
  ['indoor', '室内', '#b97f2c', 'sofa'],
  ['business', '商务', '#2f7392', 'briefcase-business'],
  ['work', '上班', '#3095e2', 'building-2'],
  ['commute', '通勤', '#7a6a8f', 'train-front'],
];

const icon = (name, color, move) =>
  `<path d="${strokes(name)}" transform="${move}" fill="none" stroke="${color}" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"/>`;
const drawing = (title, [width, height], content, more = '') =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}"${more}><title>${title}</title>${content}</svg>\n`;

/** The text of each file. */
export const icons = new Map([
  ...Object.entries(weather).map(([name, title]) => {
    // Several icons stand in one page, where the names of their gradients must not meet.
    const content = weatherIcons[name].replaceAll(/(?<=id="|url\(#)/g, `${name}-`);
    return [`weather/${name}.svg`, drawing(title, [96, 96], content, ' fill="none"')];
  }),
  ...occasions.flatMap(([code, name, color, picture]) => {
    const ground = `fill="${light(color, 0.88)}"`;
    const chip = `<rect width="124" height="52" rx="26" ${ground}/>${icon(picture, color, 'translate(18 13) scale(1.08)')}<text x="78" y="34.5" font-size="24" font-weight="500" text-anchor="middle" fill="${mix(color, '#1f1a26', 0.36)}">${name}</text>`;
    const mark = `<circle cx="24" cy="24" r="24" ${ground}/>${icon(picture, color, 'translate(9.6 9.6) scale(1.2)')}`;
    return [
      [`occasions/${code}.svg`, drawing(name, [124, 52], chip)],
      [`occasions/${code}-mark.svg`, drawing(name, [48, 48], mark)],
    ];
  }),
]);
