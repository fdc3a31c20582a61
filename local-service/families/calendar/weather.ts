import { createHash } from 'node:crypto';
import { mediaAddress } from '../../core/addresses';
import { addDays, DAY, HOUR } from '../../core/days';

const YEAR = 365.2425 * DAY;

/** Every kind of weather with its code and its picture. */
const skies = {
  晴: ['100', 'sunny'],
  多云: ['101', 'cloudyDay'],
  少云: ['102', 'cloudyDay'],
  晴间多云: ['103', 'cloudyDay'],
  阴: ['104', 'cloudy'],
  雷阵雨: ['302', 'thunder'],
  强雷阵雨: ['303', 'thunder'],
  小雨: ['305', 'rain'],
  中雨: ['306', 'rain'],
  大雨: ['307', 'rain'],
  小雪: ['400', 'snow'],
  中雪: ['401', 'snow'],
  大雪: ['402', 'snow'],
} as const;
type Sky = keyof typeof skies;

const dry: Sky[] = ['晴', '晴', '晴', '多云', '多云', '少云', '晴间多云', '阴', '阴'];
const rainy: Sky[] = ['小雨', '小雨', '小雨', '中雨', '中雨', '大雨'];
const stormy: Sky[] = ['雷阵雨', '雷阵雨', '强雷阵雨', '小雨', '中雨', '大雨'];
const snowy: Sky[] = ['小雪', '小雪', '小雪', '中雪', '大雪'];

/** Mean temperatures of January and July in each province, by the digits its areas begin with. */
const climates: Record<string, [january: number, july: number]> = {
  11: [-3, 27],
  12: [-3, 27],
  13: [-4, 27],
  14: [-6, 24],
  15: [-13, 22],
  21: [-10, 25],
  22: [-15, 23],
  23: [-19, 22],
  31: [5, 29],
  32: [3, 28],
  33: [5, 29],
  34: [3, 28],
  35: [12, 29],
  36: [6, 29],
  37: [-1, 27],
  41: [1, 27],
  42: [4, 29],
  43: [5, 29],
  44: [14, 29],
  45: [12, 28],
  46: [19, 29],
  50: [8, 29],
  51: [6, 26],
  52: [5, 24],
  53: [9, 20],
  54: [-2, 15],
  61: [0, 27],
  62: [-6, 22],
  63: [-9, 17],
  64: [-7, 24],
  65: [-12, 25],
  71: [16, 29],
  81: [16, 29],
  82: [15, 29],
};

/** Drawn by lot from 0 to 1, but always the same for the same occasion. */
const chance = (...occasion: (string | number)[]) =>
  createHash('md5').update(occasion.join()).digest().readUInt32BE() / 2 ** 32;

const pick = (from: Sky[], draw: number) => from[Math.floor(draw * from.length)] ?? '晴';

/** Warm and cold spells: from -1 to 1, moving on to another value every four days. */
function spell(city: string, day: string) {
  const time = Date.parse(day) / (4 * DAY);
  const part = time % 1;
  return (1 - part) * chance(city, Math.floor(time)) * 2 + part * chance(city, Math.floor(time) + 1) * 2 - 1;
}

function meanTemperature(city: string, day: string) {
  const [january, july] = climates[city.slice(0, 2)] ?? [5, 27];
  // From 0 in the middle of January to 1 in the middle of July. Spring and autumn lean towards summer.
  const summer = ((1 - Math.cos(2 * Math.PI * (Date.parse(day) / YEAR - 0.05))) / 2) ** 0.8;
  return january + (july - january) * summer + (chance(city) - 0.5) * 3 + spell(city, day) * 4;
}

function skyOf(city: string, day: string): Sky {
  const draw = chance(city, day, 'sky');
  if (chance(city, day, 'wet') > 0.3) return pick(dry, draw);
  const mean = meanTemperature(city, day);
  if (mean < 1) return pick(snowy, draw);
  return pick(mean > 25 ? stormy : rainy, draw);
}

/** The weather of any day in the city of an area, plausible for its place and season. */
export function weatherOn(areaCode: string, day: string) {
  const city = areaCode.slice(0, 4);
  const textDay = skyOf(city, day);
  const textNight = chance(city, day, 'night') < 0.5 ? textDay : skyOf(city, addDays(day, 1));
  const mean = meanTemperature(city, day);
  const range = (dry.includes(textDay) ? 8 : 5) + chance(city, day, 'range') * 3;
  const tempMax = Math.round(mean + range / 2);
  const tempMin = Math.round(mean - range / 2);
  return { date: day, textDay, textNight, iconDay: skies[textDay][0], tempMax, tempMin };
}

/** The coming hours, the current one first. */
export const weatherByHour = (areaCode: string, hours: number) =>
  Array.from({ length: hours }, (_, index) => {
    const [date = '', time = ''] = new Date(Date.now() + (8 + index) * HOUR).toISOString().split('T');
    const hour = Number(time.slice(0, 2));
    const { textDay, textNight, tempMax, tempMin } = weatherOn(areaCode, date);
    const isNight = hour < 6 || hour >= 18;
    const text = isNight ? textNight : textDay;
    const [icon, picture] = skies[text];
    const showsMoon = isNight && (picture === 'sunny' || picture === 'cloudyDay');
    return {
      date,
      time: `${time.slice(0, 2)}:00`,
      hourLabel: index ? `${hour}时` : '现在',
      temp: Math.round(tempMin + (tempMax - tempMin) * warmth(hour)),
      text,
      icon,
      iconUrl: mediaAddress(`weather/${showsMoon ? 'night' : picture}.svg`),
      isNow: index === 0,
    };
  });

/** From 0 at five in the morning, the coldest hour, to 1 at two in the afternoon. */
function warmth(hour: number) {
  const rising = hour >= 5 && hour <= 14;
  const part = rising ? (14 - hour) / 9 : ((hour + 10) % 24) / 15;
  return (1 + Math.cos(Math.PI * part)) / 2;
}
