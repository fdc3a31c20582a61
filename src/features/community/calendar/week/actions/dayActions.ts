import { createStore } from 'zustand/vanilla';
import {
  type CalendarDay,
  type CalendarOutfit,
  deleteCalendarOutfit,
  getCalendarOutfitDetail,
  pickOutfitFormFields,
  updateCalendarOutfit,
} from '../../../../../services/api/calendar';
import { isNotFoundError, unlessGone } from '../../../../../services/http/errors';
import { copyOutfit, storeCopyOnce } from '../../../../../services/outfits/copyOutfit';
import { DEFAULT_WEATHER_LOCATION_ID } from '../../../../../services/place/defaultPlace';
import type { DayOutfit, WeekLogDay } from '../weekDays';

export type DayAction = 'share' | 'favorite' | 'delete' | 'replace';

interface DayActionState {
  /** What is open, with the day as it was then: whatever is selected or reloaded later, it acts on that outfit. */
  opened?: { layer: 'menu' | Exclude<DayAction, 'favorite'>; day: WeekLogDay };
  deleting: boolean;
  replacing: boolean;
}

interface WeekAccess {
  changeDays: (change: (days: CalendarDay[]) => CalendarDay[]) => void;
  onDeleted: () => void;
}

/** What can be done to a day's outfit. A write that fails leaves everything as it was, to be tried again. */
export function createDayActions({ changeDays, onDeleted }: WeekAccess) {
  const store = createStore<DayActionState>(() => ({ deleting: false, replacing: false }));
  const favoritesUnderWay = new Set<number>();
  const unansweredCopies = new Set<string>();

  const openMenu = (day: WeekLogDay) => store.setState({ opened: { layer: 'menu', day } });

  function close() {
    if (!store.getState().replacing) store.setState({ opened: undefined });
  }

  function closeMenu() {
    if (store.getState().opened?.layer === 'menu') close();
  }

  /** The menu names no day, so it may only stand over the card of its own outfit. */
  function closeMenuUnlessOver(shown: WeekLogDay | undefined) {
    const day = store.getState().opened?.day;
    if (day?.date !== shown?.date || day?.outfit?.id !== shown?.outfit?.id) closeMenu();
  }

  async function handleDayAction(action: DayAction, day: WeekLogDay) {
    store.setState({ opened: action === 'favorite' ? undefined : { layer: action, day } });
    if (action === 'favorite') await toggleFavorite(day);
  }

  async function toggleFavorite({ outfit, date, coverImageUrl }: WeekLogDay) {
    const id = outfit?.id;
    if (!id || favoritesUnderWay.has(id)) return;
    const show = (fields: Partial<DayOutfit>) => changeDays((days) => changeOutfit(days, id, fields));
    const favoriteStatus = outfit.favoriteStatus === 1 ? 0 : 1;
    favoritesUnderWay.add(id);
    show({ favoriteStatus });
    try {
      // The week may be older than what another device has saved since, or emptied. An empty reply tells neither.
      const answer = await getCalendarOutfitDetail(id);
      const stored = answer.outfitDate ? answer : { ...outfit, ...answer };
      await updateCalendarOutfit(id, {
        ...pickOutfitFormFields(stored),
        outfitDate: stored.outfitDate ?? date,
        locationId: stored.locationId || DEFAULT_WEATHER_LOCATION_ID,
        sourceType: stored.sourceType ?? '1',
        imageUrl: stored.imageUrl || stored.coverImageUrl || coverImageUrl,
        status: stored.status ?? 1,
        favoriteStatus,
        likeStatus: stored.likeStatus ?? 0,
      });
    } catch (error) {
      if (isNotFoundError(error)) changeDays((days) => removeOutfit(days, id));
      else show({ favoriteStatus: outfit.favoriteStatus });
    }
    favoritesUnderWay.delete(id);
  }

  /** Also what the outfit's form saves late: a favourite that was set on the former outfit would undo it. */
  const showSaved = (saved: CalendarOutfit) => changeDays((days) => changeOutfit(days, saved.id, saved));

  async function confirmDelete() {
    const { opened, deleting } = store.getState();
    if (opened?.layer !== 'delete' || deleting) return;
    const id = opened.day.outfit?.id;
    if (!id) return close();
    store.setState({ deleting: true });
    const gone = await unlessGone(deleteCalendarOutfit(id)).then(
      () => true,
      () => false,
    );
    store.setState({ deleting: false });
    if (!gone) return;
    changeDays((days) => removeOutfit(days, id));
    // Something may have been opened for another day meanwhile.
    if (store.getState().opened?.day.outfit?.id === id) close();
    onDeleted();
  }

  /** Adds a copy of `chosen` to the day, in front of its other outfits. */
  async function confirmReplace(chosen: CalendarOutfit, cityName: string | undefined) {
    const { opened, replacing } = store.getState();
    if (opened?.layer !== 'replace' || replacing) return;
    const { date, city, outfit: worn } = opened.day;
    const copy = copyOutfit(chosen, date, {
      locationId: worn?.locationId || DEFAULT_WEATHER_LOCATION_ID,
      cityName: city ?? cityName,
      sourceType: worn?.sourceType ?? '1',
      status: worn?.status ?? 1,
      dayWeatherType: worn?.dayWeatherType,
      nigitWeatherType: worn?.nigitWeatherType,
      tempMax: worn?.tempMax,
      tempMin: worn?.tempMin,
    });
    store.setState({ replacing: true });
    const saved = await storeCopyOnce(copy, date, unansweredCopies).catch(() => undefined);
    store.setState({ replacing: false });
    if (!saved) return;
    changeDays((days) =>
      days.map((day) =>
        day.date === date
          ? withOutfits(day, [saved, ...day.outfits.filter(({ id }) => !id || id !== saved.id)])
          : day,
      ),
    );
    close();
  }

  return {
    store,
    openMenu,
    closeMenu,
    closeMenuUnlessOver,
    close,
    handleDayAction,
    showSaved,
    confirmDelete,
    confirmReplace,
  };
}

const holds = (day: CalendarDay, id: number) => day.outfits.some((outfit) => outfit.id === id);

const changeOutfit = (days: CalendarDay[], id: number, fields: Partial<DayOutfit>) =>
  days.map((day) =>
    holds(day, id)
      ? {
          ...day,
          outfits: day.outfits.map((outfit) => (outfit.id === id ? { ...outfit, ...fields } : outfit)),
        }
      : day,
  );

const removeOutfit = (days: CalendarDay[], id: number) =>
  days.map((day) =>
    holds(day, id)
      ? withOutfits(
          day,
          day.outfits.filter((outfit) => outfit.id !== id),
        )
      : day,
  );

/** The day's own cover was that of its former first outfit. */
const withOutfits = (day: CalendarDay, outfits: DayOutfit[]): CalendarDay => ({
  ...day,
  outfits,
  hasOutfits: outfits.length > 0,
  outfitCount: outfits.length,
  coverImageUrl: undefined,
});
