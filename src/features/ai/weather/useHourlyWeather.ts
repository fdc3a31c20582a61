import { useEffect, useState } from 'react';
import { getCalendarHourlyWeather } from '../../../services/api/calendar';
import { useHour } from '../../../services/dates/useToday';
import { useLatestLoad } from '../../../services/loads/useLatestLoad';
import { type HourlyWeatherSlot, mapHourlyItems } from './hourlySlots';
import { fetchRemoteSvg } from './remoteSvg';

const loadHourlyWeather = async (locationId: string) =>
  mapHourlyItems((await getCalendarHourlyWeather({ locationId, hours: '24h' }))?.items ?? []);

/** The coming hours of a place, and none that have passed. Each shows a built-in icon until its own drawing is there. */
export function useHourlyWeather(locationId: string) {
  const key = `${locationId} ${useHour()}`;
  const { value, status, reload } = useLatestLoad(key, () => loadHourlyWeather(locationId));
  const [svgXmlByUrl, setSvgXmlByUrl] = useState<Record<string, string>>({});

  useEffect(() => {
    for (const address of new Set(value?.flatMap(({ svgUrl }) => svgUrl ?? []))) {
      void fetchRemoteSvg(address).then((xml) => {
        if (xml) setSvgXmlByUrl((known) => ({ ...known, [address]: xml }));
      });
    }
  }, [value]);

  const slots = (value ?? []).map((slot): HourlyWeatherSlot => {
    const xml = slot.svgUrl && svgXmlByUrl[slot.svgUrl];
    return xml ? { ...slot, icon: { xml } } : slot;
  });
  return { slots, loading: status === 'loading', reload };
}
