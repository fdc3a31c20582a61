/*
 * Keeps whether the closet menu is open and which closet was chosen, and loads the closets through
 * useLatestLoad, which stays paused while the menu is closed.
 */
import { useState } from 'react';
import { getWardrobeClosets, type WardrobeCloset } from '../../../services/api/wardrobe';
import { useLatestLoad } from '../../../services/loads/useLatestLoad';

/** The closets are asked for when the menu opens, unless they are known. */
export function useClosetMenu() {
  const [open, setOpen] = useState(false);
  const [chosen, setChosen] = useState<WardrobeCloset>();
  const {
    value: closets = [],
    status,
    reload,
  } = useLatestLoad('closets', () => getWardrobeClosets(), { follows: 'closets', paused: !open });
  return {
    open,
    closets,
    chosen,
    toggle() {
      setOpen(!open);
      // A load that failed is asked for again by the next press.
      if (status === 'failed') void reload();
    },
    choose(closet: WardrobeCloset | undefined) {
      // Undefined is accepted too, and takes the choice back.
      setChosen(closet);
      setOpen(false);
    },
  };
}
