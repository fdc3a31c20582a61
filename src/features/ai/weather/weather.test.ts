import { afterEach, expect, test, vi } from 'vitest';
import { aiAssets } from '../../../assets/figma/ai/aiAssets';
import { describeNow, mapHourlyItems } from './hourlySlots';
import { fetchRemoteSvg } from './remoteSvg';

afterEach(() => vi.unstubAllGlobals());

const { weatherSunny, weatherRain, weatherCloud, weatherSunCloud } = aiAssets;

test.each([
  [{ text: '雨夹雪', icon: '404' }, weatherRain, undefined],
  [{ text: '小雪' }, weatherCloud, undefined],
  [{ text: '雾' }, weatherCloud, undefined],
  [{ text: '中度霾' }, weatherCloud, undefined],
  [{}, weatherSunny, undefined],
  [{ text: '阴', iconUrl: '//a.example/104.SVG?v=1' }, weatherCloud, 'https://a.example/104.SVG?v=1'],
  [
    { iconUrl: '100', icon: 'HTTP://a.example/1.png?as=.svg' },
    { uri: 'HTTP://a.example/1.png?as=.svg' },
    undefined,
  ],
])('the icon of %j', (item, icon, svgUrl) => {
  expect(mapHourlyItems([item])).toMatchObject([{ icon, svgUrl }]);
});

const day = { temperatureText: '26℃', windText: '多云转晴' };

test.each([
  [
    [{ temp: '9' }, { temp: '0℃', text: '晴', isNow: true }],
    day,
    '0°C',
    weatherSunny,
    { temp: '0', text: '晴天' },
  ],
  [[{ temp: '-3°C', text: '阴天' }], day, '-3°C', weatherCloud, { temp: '-3', text: '阴天' }],
  [[{ text: '小雨' }], day, '26°C', weatherRain, { temp: '26', text: '小雨天' }],
  [[{ text: '小雨' }], { ...day, temperatureText: '--' }, '--°C', weatherRain, undefined],
  [[], day, '26°C', weatherCloud, undefined],
  [[], { temperatureText: '--', windText: '微风' }, '--°C', weatherSunCloud, undefined],
])('the headline of %j on a day of %j', (items, texts, temperature, icon, adviceQuestion) => {
  expect(describeNow(mapHourlyItems(items), texts)).toEqual({ temperature, icon, adviceQuestion });
});

test.each([
  ['<?xml version="1.0"?><svg><path/></svg>', 200, true],
  ['<svg><path/></svg>', 404, false],
  ['<html><body><svg></svg></body></html>', 200, false],
  ['<svg><g></svg>', 200, false],
  ['<svg><path d="M0 0L5"/></svg>', 200, false],
])('%s with status %i is drawn: %s', async (body, status, isDrawn) => {
  vi.stubGlobal('fetch', async () => new Response(body, { status }));
  expect(await fetchRemoteSvg('https://a.example/1.svg')).toEqual(
    isDrawn ? expect.stringContaining('<path') : undefined,
  );
});
