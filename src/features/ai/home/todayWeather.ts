import { createStore } from 'zustand/vanilla';
import {
  type DayWeather,
  getCalendarWeather,
  saveCalendarOutfitLocation,
  type WeatherLocation,
} from '../../../services/api/calendar';
import { getChinaToday } from '../../../services/dates/days';
import { type DeviceLocation, isPositionRefused } from '../../../services/device/deviceLocation';
import { openAppSettings, tryAppSettings } from '../../../services/device/openAppSettings';
import { resolveErrorText } from '../../../services/errorText';
import { DEFAULT_PLACE, type Place } from '../../../services/place/defaultPlace';
import { findPlace } from '../../../services/place/findPlace';
import { readLocationDenyCount, writeLocationDenyCount } from '../../../services/storage/locationDenyCount';
import { DEFAULT_WEATHER_SUMMARY, type WeatherSummary } from '../weather/weatherSummary';
import {
  formatDateText,
  formatTemperatureText,
  formatWeatherAdviceText,
  formatWeatherSummaryText,
  isWeatherAvailable,
} from './weatherTexts';

/** After so many attempts without a position, the system no longer asks: only its settings help. */
const DENIALS_BEFORE_SETTINGS = 2;

const LOCATION_FAILED = '定位失败';

export interface TodayWeather {
  /** "unlocated": there is no position, or no weather for it. "failed": the service didn't answer. */
  status: 'locating' | 'shown' | 'unlocated' | 'failed';
  /** The last place found, and its own weather: they change together. */
  place: Place;
  weather: DayWeather | undefined;
  /** China's day, which the weather is of. */
  day: string;
  promptVisible: boolean;
}

const statusTexts = { locating: '获取定位中', unlocated: LOCATION_FAILED, failed: '点击重试' };

export function describeTodayWeather({ status, place, weather }: TodayWeather) {
  const current = status === 'shown' ? weather : undefined;
  const summary: WeatherSummary = {
    ...DEFAULT_WEATHER_SUMMARY,
    locationId: place.locationId,
    cityText: place.cityName || '当前位置',
    temperatureText: formatTemperatureText(current),
    windText: formatWeatherSummaryText(weather),
  };
  return {
    summary,
    cityText: status === 'shown' ? summary.cityText : statusTexts[status],
    dateText: formatDateText(current),
    adviceText: formatWeatherAdviceText(weather),
  };
}

/** Finds the person's place and its weather. Of several attempts, only the latest changes anything. */
export function createTodayWeather(showNotice: (text: string) => void) {
  const store = createStore<TodayWeather>(() => ({
    status: 'locating',
    place: DEFAULT_PLACE,
    weather: undefined,
    day: getChinaToday(),
    promptVisible: false,
  }));
  let latest = 0;
  let searching = false;
  let refused = false;

  async function attempt(byHand: boolean) {
    const run = ++latest;
    const alive = () => run === latest;
    const tell = (text: string) => byHand && showNotice(text);
    // After a failure it tries again by itself, which nobody needs to hear of.
    const isRepeat = !byHand && hasFailed(store.getState());

    store.setState({ status: 'locating' });
    searching = true;
    const { place, position, location, error } = await findPlace({ fresh: byHand });
    const denials = position ? 0 : (await readLocationDenyCount()) + (isRepeat ? 0 : 1);
    if (!alive()) return;
    searching = false;
    refused = !position && isPositionRefused(error);
    void writeLocationDenyCount(denials);

    if (!position) {
      store.setState({ status: 'unlocated', promptVisible: true });
      tell(LOCATION_FAILED);
      if (byHand && denials > DENIALS_BEFORE_SETTINGS) await openAppSettings();
      return;
    }
    store.setState({ promptVisible: false });
    try {
      if (error) throw error;
      if (location?.locationId) saveCurrentLocation(location, position);
      const found = await loadWeatherForLocation(place);
      if (!alive()) return;
      store.setState({ ...found, status: found.weather ? 'shown' : 'unlocated' });
      tell(found.weather ? '已授权定位' : LOCATION_FAILED);
    } catch (failure) {
      if (!alive()) return;
      store.setState({ status: 'failed', place, weather: undefined });
      if (!isRepeat) showNotice(resolveErrorText(failure, '天气获取失败，请稍后重试'));
    }
  }

  async function retry() {
    const isRefused = (await readLocationDenyCount()) >= DENIALS_BEFORE_SETTINGS;
    // A browser has no settings to lead to, and may have been given the permission meanwhile.
    if (!isRefused || !(await tryAppSettings())) return attempt(true);
    // Who comes back from there may have allowed it.
    refused = false;
  }

  return {
    store,
    retry,
    loadTodayWeather() {
      void writeLocationDenyCount(0);
      return attempt(false);
    },
    retryFromCityRow() {
      store.setState({ promptVisible: false });
      return retry();
    },
    /** Android's own question pauses and resumes the app too: that is no return from the settings. */
    noteAppReturn() {
      if (!searching) void writeLocationDenyCount(0);
    },
    /** Yesterday's weather is not today's, and a gap in the network passes. */
    followDay() {
      const day = getChinaToday();
      if (day === store.getState().day && !hasFailed(store.getState())) return;
      store.setState({ day, weather: undefined });
      // A search that still runs goes on to the new day's weather. Who refused the position isn't asked again unbidden.
      if (!searching && !refused) void attempt(false);
    },
    stop() {
      latest += 1;
    },
  };
}

const hasFailed = ({ status }: TodayWeather) => status === 'unlocated' || status === 'failed';

/** A place without weather gives way to the default one, under that one's name. */
async function loadWeatherForLocation(place: Place): Promise<Pick<TodayWeather, 'place' | 'weather'>> {
  const weather = await getCalendarWeather({ date: getChinaToday(), locationId: place.locationId });
  if (isWeatherAvailable(weather)) return { place, weather };
  if (place.locationId === DEFAULT_PLACE.locationId) return { place, weather: undefined };
  return loadWeatherForLocation(DEFAULT_PLACE);
}

/** For the calendar. The weather neither waits for it nor fails with it. */
function saveCurrentLocation(location: WeatherLocation, position: DeviceLocation) {
  const country = location.country?.trim() || '中国';
  const province = location.adm1?.trim() || country;
  const city = location.adm2?.trim() || province;
  saveCalendarOutfitLocation({
    weatherLocationId: location.locationId,
    longitude: location.longitude ?? position.longitude,
    latitude: location.latitude ?? position.latitude,
    country,
    province,
    city,
    district: location.name?.trim() || city,
    isCurrentLocation: 1,
  }).catch(() => undefined);
}
