import { afterEach, expect, test, vi } from 'vitest';
import { communityAssets } from '../../../assets/figma/community/communityAssets';
import type { CalendarDay } from '../../../services/api/calendar';
import { mapCalendarWeekResponsesToHomeCalendar, weeksAround } from '../home/homeContent';
import { addMonths, mapCalendarMonthResponsesToDays } from './month/monthDays';
import { resolveWeatherBackground } from './weatherLook';
import { buildCurrentWeekFallbackDays, mapCalendarDayResponsesToWeekLogDays } from './week/weekDays';

const day = (date: string, fields: Partial<CalendarDay> = {}): CalendarDay => ({
  date,
  outfits: [],
  ...fields,
});

afterEach(() => vi.unstubAllEnvs());

test.each(['Asia/Shanghai', 'America/New_York'])('the days are the same in %s', (zone) => {
  vi.stubEnv('TZ', zone);
  // New York's clocks go forward on the 9th.
  const { days } = mapCalendarMonthResponsesToDays(undefined, {
    year: 2025,
    month: 3,
    todayIso: '2025-03-09',
  });
  expect(days).toHaveLength(42);
  expect(days.findIndex(({ key }) => key === '2025-03-01')).toBe(6);
  expect(days.filter(({ variant }) => variant === 'selected')).toMatchObject([
    { key: '2025-03-09', date: '9' },
  ]);
  expect(addMonths('2025-01-01', -1)).toBe('2024-12-01');

  const week = buildCurrentWeekFallbackDays('2025-03-09');
  expect(week[0]).toMatchObject({ date: '2025-03-03', weekdayLabel: '周一', dateLabel: '03' });
  expect(week[6]).toMatchObject({ date: '2025-03-09', weekdayLabel: '周日', weatherLabel: '今日：--/--' });
});

test("a month shows each day's first occasion, and the weather of today only", () => {
  const replies = [
    day('2026-02-03', {
      lunar: '十六',
      weather: { tempMin: 0, iconDay: '305' },
      outfits: [{}, { occasionIconUrl: 'b.svg' }],
    }),
  ];
  const map = (todayIso: string) =>
    mapCalendarMonthResponsesToDays(replies, { year: 2026, month: 2, todayIso });
  expect(map('2026-02-03')).toMatchObject({ weatherLabel: '今日：0℃/--', weatherCode: '305' });
  expect(map('2026-03-03')).toMatchObject({ weatherLabel: '今日：--/--', weatherCode: undefined });
  expect(map('2026-03-03').days[2]).toMatchObject({ date: '3', lunar: '十六', occasionIconUrl: 'b.svg' });
});

test('a week begins on Monday, and days without a weekday come last', () => {
  const days = mapCalendarDayResponsesToWeekLogDays([
    day('2025-03-06'),
    day('2025-03-09', { dayOfWeek: 'SUNDAY' }),
    day('tomorrow', { dayOfWeek: 'TUESDAY' }),
    day('2025-03-05', { dayOfWeek: 'MIDWEEK' }),
    day('2025-03-03', { dayOfWeek: 'MONDAY' }),
  ]);
  expect(days.map((one) => one.weekdayLabel + one.dateLabel)).toEqual([
    '周一03',
    '周日09',
    '未知05',
    '未知06',
  ]);
});

test('an empty cover address does not hide the outfit', () => {
  const recorded = day('2025-03-05', {
    coverImageUrl: '',
    outfits: [{ coverImageUrl: '', imageUrl: 'a.jpg' }],
  });
  expect(mapCalendarDayResponsesToWeekLogDays([recorded])).toMatchObject([
    { hasOutfits: true, coverImageUrl: 'a.jpg' },
  ]);
  expect(mapCalendarWeekResponsesToHomeCalendar([recorded], '2025-03-05').days[2]?.coverImageUrl).toBe(
    'a.jpg',
  );
});

test.each([
  [' 305 ', communityAssets.communityLogCardBg4],
  ['313', communityAssets.communityLogCardBg7],
  ['505', communityAssets.communityLogCardBg1],
  [undefined, communityAssets.communityLogCardBg1],
])('the sky of weather %j', (code, sky) => {
  expect(resolveWeatherBackground(code)).toBe(sky);
});

test.each([
  ['2025-03-04', ['2025-03-04', '2025-03-02']],
  ['2025-03-05', ['2025-03-05']],
  ['2025-03-07', ['2025-03-07']],
  ['2025-03-08', ['2025-03-08', '2025-03-10']],
])('the five days around %s lie in the weeks of %j', (today, weeks) => {
  expect(weeksAround(today)).toEqual(weeks);
});

test("the home page names its five days, and fills only a gap in the weather with an outfit's", () => {
  const replies = [
    day('2025-03-31', { weather: { tempMin: 0 }, outfits: [{ tempMax: 26 }] }),
    day('2025-04-02'),
  ];
  const { days, temperatureLabel } = mapCalendarWeekResponsesToHomeCalendar(replies, '2025-03-31');
  expect(days.map(({ label }) => label)).toEqual(['周六', '昨天', '今天', '明天', '--']);
  expect(temperatureLabel).toBe('0℃/26℃');

  const withoutWeather = [day('2025-03-31', { outfits: [{ tempMin: 18, tempMax: 26 }] })];
  expect(mapCalendarWeekResponsesToHomeCalendar(withoutWeather, '2025-03-31').temperatureLabel).toBe('--/--');
});
