import { communityAssets as pictures } from '../../../assets/figma/community/communityAssets';
import type { ImageSource } from '../../../assets/imageSource';

const byCode = (rows: [ImageSource, number[]][]) =>
  new Map(rows.flatMap(([picture, codes]) => codes.map((code) => [String(code), picture] as const)));

const backgrounds = byCode([
  [pictures.communityLogCardBg2, [100, 150]],
  [pictures.communityLogCardBg3, [104]],
  [
    pictures.communityLogCardBg4,
    [300, 301, 305, 306, 307, 308, 309, 310, 311, 312, 314, 315, 316, 317, 318, 350, 351, 399],
  ],
  [pictures.communityLogCardBg5, [302, 303, 304]],
  [pictures.communityLogCardBg6, [400, 401, 402, 403, 407, 408, 409, 410, 457, 499]],
  [pictures.communityLogCardBg7, [313, 404, 405, 406, 456]],
  [pictures.communityLogCardBg8, [500, 501, 502, 509, 510, 511, 512, 513, 514, 515]],
  [pictures.communityLogCardBg9, [503, 504, 507, 508]],
]);

const icons = byCode([
  [pictures.communityMonthDayIconSunny, [100]],
  [pictures.communityMonthDayIconCloudy, [104]],
  [pictures.communityMonthDayIconRain, [305, 306, 307]],
  [pictures.communityMonthDayIconSnow, [400, 401, 402]],
  [pictures.communityMonthDayIconThunderstorm, [302, 303]],
]);

// Any other weather, and none, looks like sun and clouds.
export const resolveWeatherBackground = (code = '') =>
  backgrounds.get(code.trim()) ?? pictures.communityLogCardBg1;

export const resolveWeatherIconSource = (code = '') =>
  icons.get(code) ?? pictures.communityMonthDayIconCloudyDay;
