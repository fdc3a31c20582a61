import type { FastifyInstance } from 'fastify';
import { day, need, type Reader, read, text } from '../core/fields';
import { refuse } from '../core/refusal';
import type { Family } from '../core/service';
import { seedOutfits } from './calendar/demo';
import { addLocationCalls, locationTables } from './calendar/locations';
import { addOutfitCalls, outfitTables } from './calendar/outfits';
import { areaOf, findPlace } from './calendar/places';
import { addViewCalls } from './calendar/views';
import { weatherByHour, weatherOn } from './calendar/weather';

const MOST_HOURS = 168;

/** Outfits by day, with the weather. */
export const calendar: Family = {
  name: 'calendar',
  prefix: '/calendar_new/outfits',
  migrations: [...outfitTables, ...locationTables],
  routes(api, service) {
    addOutfitCalls(api, service);
    addViewCalls(api, service);
    addWeatherCalls(api);
    addLocationCalls(api, service);
  },
  seedDemo: (account, { db }) => seedOutfits(db, account),
};

const hourCount: Reader<number> = (value) => {
  const hours = Number(text(value)?.match(/^(\d+)h?$/)?.[1]);
  return hours <= MOST_HOURS ? hours : undefined;
};

/** A location id that isn't ours has no weather, which is no failure. */
function addWeatherCalls(api: FastifyInstance) {
  api.get('/weather/location-id', async ({ query }) => {
    const { location, adm } = read(query, { location: text, adm: text });
    return findPlace(location, adm) ?? refuse(404, '未找到该地区，请重新选择');
  });

  api.get('/weather', async ({ query }) => {
    const { date } = need(query, { date: day('日期') });
    const area = areaOf(read(query, { locationId: text }).locationId);
    return area ? weatherOn(area.code, date) : {};
  });

  api.get('/weather/hourly', async ({ query }) => {
    const { locationId, hours = 24 } = read(query, { locationId: text, hours: hourCount });
    const area = areaOf(locationId);
    const items = area ? weatherByHour(area.code, hours) : [];
    return { locationId, enabled: items.length > 0, source: 'local', hours: `${hours}h`, items };
  });
}
