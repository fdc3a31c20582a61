/*
 * Fills the shared lists behind the region and style choices, and tells the person when fetching
 * fails.
 */
import { resolveErrorText } from '../../services/errorText';
import { areaChildren } from '../../services/place/areaChildren';
import type { App } from '../coordinator/app';
import { hydrateStyleTags } from '../dictionaries/hydrateStyleTags';
import { profileDraft } from './profileDraft';

/** Fetches those of the region sheet's three lists that are missing. */
export async function hydrateProfileAreas({ cells, begin, showToast }: App) {
  const alive = begin('profile areas');
  const { provinceCode, cityCode } = profileDraft(cells.get()).regionSelection;
  // An unset code is empty like the key of the provinces, so the set merges them: without a
  // region, one list is requested.
  const missing = [...new Set(['', provinceCode, cityCode])].filter((code) => !cells.get().areaLists[code]);
  const fetchList = async (code: string) => {
    const list = await areaChildren(code);
    if (alive()) cells.set(({ areaLists }) => ({ areaLists: { ...areaLists, [code]: list } }));
  };
  try {
    // Lists are stored as they arrive, so one failure doesn't discard the others.
    await Promise.all(missing.map(fetchList));
  } catch (error) {
    if (alive() && cells.get().currentScreen === 'profileDetails') {
      showToast(resolveErrorText(error, '地区列表获取失败，请稍后重试'));
    }
  }
}

export const hydrateProfileStyles = (app: App) => hydrateStyleTags(app, '穿搭风格列表获取失败，请稍后重试');
