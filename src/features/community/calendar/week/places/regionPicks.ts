import { createStore } from 'zustand/vanilla';
import {
  type AdministrativeArea,
  type CalendarOutfitLocation,
  getCalendarWeatherLocationId,
  saveCalendarOutfitLocation,
} from '../../../../../services/api/calendar';
import { currentSession, ensureSession } from '../../../../../services/http/tokenStore';
import { areaChildren } from '../../../../../services/place/areaChildren';
import { DEFAULT_WEATHER_LOCATION_ID } from '../../../../../services/place/defaultPlace';
import { BUILT_IN_PROVINCES, nameRegion, resolveMunicipalityCityArea } from './areas';
import type { PlaceNotice } from './LocationNotice';

interface RegionPicks {
  provinces: AdministrativeArea[];
  province?: AdministrativeArea;
  /** Missing while they load, and empty when that failed. */
  cities?: AdministrativeArea[];
  city?: AdministrativeArea;
  districts?: AdministrativeArea[];
  district?: AdministrativeArea;
  saving: boolean;
}

/** How a confirm ended: with a location, with something to tell, or with neither when nothing was picked. */
type Outcome = { saved?: CalendarOutfitLocation; notice?: PlaceNotice };

/** What is picked in the region picker, and the lists that follow from it. */
export function createRegionPicks() {
  const store = createStore<RegionPicks>(() => ({ provinces: BUILT_IN_PROVINCES, saving: false }));
  /** Counts the picks, so that a list which answers an earlier one is dropped. */
  let picks = 0;

  async function loadProvinces() {
    const provinces = await areaChildren().catch(() => []);
    if (provinces.length > 0) store.setState({ provinces });
  }

  async function pickProvince(province: AdministrativeArea) {
    const pick = ++picks;
    store.setState({
      province,
      cities: undefined,
      city: undefined,
      districts: undefined,
      district: undefined,
    });
    const cities = await areaChildren(province.code).catch(() => []);
    if (pick !== picks) return;
    store.setState({ cities });
    const city = resolveMunicipalityCityArea(province, cities);
    if (city) await pickCity(city);
  }

  async function pickCity(city: AdministrativeArea) {
    const pick = ++picks;
    store.setState({ city, districts: undefined, district: undefined });
    const districts = await areaChildren(city.code).catch(() => undefined);
    if (pick !== picks) return;
    // A city without districts stands in as its own district.
    store.setState({ districts: districts ?? [], district: districts?.length === 0 ? city : undefined });
  }

  const pickDistrict = (district: AdministrativeArea) => store.setState({ district });

  /** A second press while the first is being saved has no outcome. */
  async function confirmRegion(): Promise<Outcome | undefined> {
    const { province, city, district, saving } = store.getState();
    if (saving) return undefined;
    if (!province) return {};
    if (!city) return { notice: 'cityMissing' };
    if (!district) return { notice: 'districtMissing' };
    store.setState({ saving: true });
    const saved = await saveRegion(nameRegion(province, city, district)).catch(() => undefined);
    store.setState({ saving: false });
    return saved ? { saved } : { notice: 'notSaved' };
  }

  return { store, loadProvinces, pickProvince, pickCity, pickDistrict, confirmRegion };
}

/** Ends with nothing when the weather service can't say where the region lies. */
async function saveRegion(names: ReturnType<typeof nameRegion>) {
  const session = currentSession();
  const found = await getCalendarWeatherLocationId({ location: names.district, adm: names.city });
  ensureSession(session);
  if (found?.longitude === undefined || found.latitude === undefined) return undefined;
  return saveCalendarOutfitLocation({
    weatherLocationId: found.locationId || DEFAULT_WEATHER_LOCATION_ID,
    longitude: found.longitude,
    latitude: found.latitude,
    country: '中国',
    ...names,
    isCurrentLocation: 0,
  });
}
