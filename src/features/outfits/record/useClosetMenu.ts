import { useState } from 'react';
import { getWardrobeClosets, type WardrobeCloset } from '../../../services/api/wardrobe';
import { useLatestLoad } from '../../../services/loads/useLatestLoad';

/** The closets are asked for when the pill is pressed, as long as none are known. */
export function useClosetMenu() {
  const [open, setOpen] = useState(false);
  const [chosen, setChosen] = useState<WardrobeCloset>();
  const {
    value: closets = [],
    status,
    reload,
  } = useLatestLoad('closets', () => getWardrobeClosets(), { paused: true });
  return {
    open,
    closets,
    chosen,
    toggle() {
      setOpen(!open);
      if (closets.length === 0 && status !== 'loading') void reload();
    },
    choose(closet: WardrobeCloset | undefined) {
      setChosen(closet);
      setOpen(false);
    },
  };
}
