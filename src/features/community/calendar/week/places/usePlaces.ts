import { useState } from 'react';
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
      onChoose(location);
    },
    openPicker: () => setShown('picker'),
    closePicker: useStableCallback(() => setShown(undefined)),
    addSaved: useStableCallback((location: CalendarOutfitLocation) => {
      saved.update((known = []) => [location, ...known.filter(({ id }) => !id || id !== location.id)]);
      void saved.reload();
      onChoose(location);
      showNotice('added');
      setShown('menu');
    }),
  };
}
