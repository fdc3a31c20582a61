import { useRef, useState } from 'react';
import { useNotice } from '../../../../../design/notice/useNotice';
import { useStableCallback } from '../../../../../design/touch/useStableCallback';
import { type CalendarOutfitLocation, getCalendarOutfitLocation } from '../../../../../services/api/calendar';
import { useLatestLoad } from '../../../../../services/loads/useLatestLoad';
import type { PlaceNotice } from './LocationNotice';

/** The saved locations, and whether their menu or the picker for a new one is shown. */
export function usePlaces(onChoose: (location?: CalendarOutfitLocation) => void) {
  const saved = useLatestLoad('locations', getCalendarOutfitLocation);
  const [shown, setShown] = useState<'menu' | 'picker'>();
  const { notice, showNotice } = useNotice<PlaceNotice>();
  /** Nothing else was chosen since the picker opened. */
  const isWanted = useRef(false);
  const closeMenu = () => setShown((now) => (now === 'menu' ? undefined : now));

  return {
    locations: saved.value ?? [],
    shown,
    notice,
    showNotice,
    closeMenu,
    toggleMenu() {
      if (!shown) void saved.reload();
      setShown(shown ? undefined : 'menu');
    },
    /** Without a location it is where the device is. */
    choose(location: CalendarOutfitLocation | undefined) {
      closeMenu();
      isWanted.current = false;
      onChoose(location);
    },
    openPicker() {
      isWanted.current = true;
      setShown('picker');
    },
    closePicker: useStableCallback(() => setShown(undefined)),
    addSaved: useStableCallback((location: CalendarOutfitLocation) => {
      saved.update((known = []) => [location, ...known.filter(({ id }) => !id || id !== location.id)]);
      void saved.reload();
      showNotice('added');
      if (!isWanted.current) return;
      onChoose(location);
      setShown('menu');
    }),
  };
}
