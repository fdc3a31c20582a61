import { useEffect, useState } from 'react';
import { getCalendarHourlyWeather } from '../../../services/api/calendar';
import { currentHour, useHour } from '../../../services/dates/useToday';
import { useAppReturn } from '../../../services/device/useAppReturn';
import { useLatestLoad } from '../../../services/loads/useLatestLoad';
import { type HourlyWeatherSlot, mapHourlyItems } from './hourlySlots';
import { fetchRemoteSvg } from './remoteSvg';

const loadHourlyWeather = async (locationId: string) => ({
  askedIn: currentHour(),
  slots: mapHourlyItems((await getCalendarHourlyWeather({ locationId, hours: '24h' }))?.items ?? []),
});

/** The coming hours of a place, and none that have passed. Each shows a built-in icon until its own drawing is there. */
export function useHourlyWeather(locationId: string) {
  const hour = useHour();
  const { value, status, reload } = useLatestLoad(locationId, () => loadHourlyWeather(locationId), {
    day: String(hour),
  });
  useAppReturn(() => {
    if (status === 'failed') void reload();
  });
  // Until the next ones are there, those of the last hour may stay, but not a morning's in the evening.
  const isRecent = value !== undefined && hour - value.askedIn <= 1;
  const [svgXmlByUrl, setSvgXmlByUrl] = useState<Record<string, string>>({});

  useEffect(() => {
    for (const address of new Set(value?.slots.flatMap(({ svgUrl }) => svgUrl ?? []))) {
      void fetchRemoteSvg(address).then((xml) => {
        if (xml) setSvgXmlByUrl((known) => ({ ...known, [address]: xml }));
      });
    }
  }, [value]);

  const shown = isRecent ? value.slots : [];
  const slots = shown.map((slot): HourlyWeatherSlot => {
    const xml = slot.svgUrl && svgXmlByUrl[slot.svgUrl];
    return xml ? { ...slot, icon: { xml } } : slot;
  });
  const loading = status === 'loading' || (status === 'loaded' && !isRecent);
  return { slots, loading, failed: !loading && (status === 'failed' || slots.length === 0), reload };
}
