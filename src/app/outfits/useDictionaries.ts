import { useEffect } from 'react';
import { useCells } from '../coordinator/cells';
import { useApp } from '../coordinator/useFlow';
import { hydrateWardrobeDicts } from '../dictionaries/dictionaries';

/** Categories, occasions and the filter's words: the way here needn't have led through the wardrobe. */
export function useDictionaries() {
  const app = useApp();
  const signedIn = useCells((state) => state.storedSession === 'stored');
  useEffect(() => {
    if (signedIn) void hydrateWardrobeDicts(app);
  }, [app, signedIn]);
}
