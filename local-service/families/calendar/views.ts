import type { FastifyInstance } from 'fastify';
import { Solar } from 'lunar-typescript';
import type { Account } from '../../core/accounts';
import { caller } from '../../core/api';
import { addDays, dayInChina } from '../../core/days';
import { day, need, number, read, text } from '../../core/fields';
import type { Service } from '../../core/service';
import { findOutfits } from './outfits';
import { areaOf, shortName } from './places';
import { weatherOn } from './weather';

const weekdays = ['SUNDAY', 'MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY'];
const weekdayOf = (date: string) => new Date(date).getUTCDay();

/** Weeks and months with each day's weather and outfits. */
export function addViewCalls(api: FastifyInstance, { db }: Service) {
  function viewDays(account: Account, dates: string[], query: unknown) {
    const { locationId, cityName } = read(query, { locationId: text, cityName: text });
    const area = areaOf(locationId);
    const outfits = findOutfits(db, account, dates[0], dates.at(-1));
    return dates.map((date) => {
      const ofDay = outfits.filter(({ outfitDate }) => outfitDate === date);
      return {
        date,
        dayOfWeek: weekdays[weekdayOf(date)],
        weather: area && { ...weatherOn(area.code, date), city: cityName ?? shortName(area) },
        lunar: lunarDay(date),
        hasOutfits: ofDay.length > 0,
        outfitCount: ofDay.length,
        coverImageUrl: ofDay[0]?.coverImageUrl ?? ofDay[0]?.imageUrl,
        outfits: ofDay,
      };
    });
  }

  api.get('/views/week', async (request) => {
    const { startDate = dayInChina() } = read(request.query, { startDate: day('日期') });
    const monday = addDays(startDate, -((weekdayOf(startDate) + 6) % 7));
    const dates = Array.from({ length: 7 }, (_, index) => addDays(monday, index));
    return viewDays(caller(request), dates, request.query);
  });

  api.get('/views/month', async (request) => {
    const [thisYear, thisMonth] = dayInChina().split('-').map(Number);
    const { year = thisYear, month = thisMonth } = read(request.query, { year: number, month: number });
    const { first } = need({ first: `${year}-${String(month).padStart(2, '0')}-01` }, { first: day('日期') });
    const dates = Array.from({ length: 31 }, (_, index) => addDays(first, index));
    return viewDays(
      caller(request),
      dates.filter((date) => date.startsWith(first.slice(0, 7))),
      request.query,
    );
  });
}

/** The lunar day or, as a record with both, what is celebrated on it. */
function lunarDay(date: string) {
  const [year = 0, month = 0, dayOfMonth = 0] = date.split('-').map(Number);
  const lunar = Solar.fromYmd(year, month, dayOfMonth).getLunar();
  const name = lunar.getDayInChinese();
  const festival = lunar.getFestivals()[0] || lunar.getJieQi();
  return festival ? { day: festival, date: `${lunar.getMonthInChinese()}月${name}` } : name;
}
