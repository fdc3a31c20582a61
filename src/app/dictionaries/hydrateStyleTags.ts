import { getWardrobeStyles } from '../../services/api/wardrobeTags';
import { resolveErrorText } from '../../services/errorText';
import type { App } from '../coordinator/app';

/** The style words alone, for pages that need no other dictionary. Asks again until the service has given some. */
export async function hydrateStyleTags({ cells, begin, load, forget, showToast }: App, fallback: string) {
  const alive = begin('style tags');
  try {
    const styleTags = await load(['styleTags'], getWardrobeStyles);
    if (!alive()) return;
    if (styleTags.length === 0) forget(['styleTags']);
    cells.set({ styleTags });
  } catch (error) {
    if (alive()) showToast(resolveErrorText(error, fallback));
  }
}
