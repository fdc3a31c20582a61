/*
 * Keeps the choice and the open state beside a list whose load is paused until the first toggle.
 */
import { useState } from 'react';
import { getWardrobeOccasions, type WardrobeTag } from '../../../services/api/wardrobeTags';
import { useLatestLoad } from '../../../services/loads/useLatestLoad';

/** The occasion that the header names, and the panel that chooses it. The list is read when that opens. */
export function useOccasions() {
  // It has no id yet, so the panel finds its entry by name once the list is there.
  const [chosen, setChosen] = useState<{ id?: number; name: string }>({ name: '通勤' });
  const [isOpen, setOpen] = useState(false);
  const { value = [], status, reload } = useLatestLoad('occasions', getWardrobeOccasions, { paused: true });

  return {
    name: chosen.name,
    isOpen,
    toggle() {
      setOpen(!isOpen);
      // An empty list counts as unread, so a toggle after a failure asks again, but never while a
      // load is running.
      if (value.length === 0 && status !== 'loading') void reload();
    },
    panel: {
      occasions: value,
      status,
      selectedId: chosen.id ?? value.find(({ name }) => name === chosen.name)?.id,
      onOccasionPress(occasion: WardrobeTag) {
        setChosen(occasion);
        setOpen(false);
      },
      onRetryPress: reload,
      onClose: () => setOpen(false),
    },
  };
}
