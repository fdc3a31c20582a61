import {
  getWardrobeChildTags,
  getWardrobeColors,
  getWardrobeLevelOneTags,
  getWardrobeMaterials,
  getWardrobeOccasions,
  getWardrobeSeasons,
  getWardrobeSizes,
  getWardrobeStatuses,
  getWardrobeStyles,
  type WardrobeTag,
} from '../../services/api/wardrobeTags';
import type { App } from '../coordinator/app';
import { orTell } from '../coordinator/orTell';
import type { DictionaryCells } from './state';

/** The request that fills each cell. */
const dictionaries: Record<keyof DictionaryCells, (app: App) => Promise<WardrobeTag[]>> = {
  categoryTags: getCategoriesWithChildren,
  seasonTags: () => getWardrobeLevelOneTags({ domain: 'garment', type: 'season' }),
  seasonDict: getWardrobeSeasons,
  statusTags: getWardrobeStatuses,
  occasionTags: getWardrobeOccasions,
  colorTags: getWardrobeColors,
  styleTags: getWardrobeStyles,
  materialTags: getWardrobeMaterials,
  sizeTags: getWardrobeSizes,
};

/**
 * Once a session. Each list is stored as it arrives, so that none waits for another or is lost with it. After a
 * failure only what is missing is asked for again.
 */
export const hydrateWardrobeDicts = (app: App) =>
  orTell(app, '衣橱筛选字典获取失败，请稍后重试', () =>
    app.load(['dictionaries'], async () => {
      const alive = app.begin();
      const lists = Object.entries(dictionaries).map(async ([cell, ask]) => {
        const tags = await app.load([cell], () => ask(app));
        if (alive()) app.cells.set({ [cell]: tags });
      });
      // Whoever waits for the dictionaries gets all that can be had, also when one fails early.
      await Promise.allSettled(lists);
      await Promise.all(lists);
    }),
  );

/** A category whose children don't come has none until the dictionaries are next asked for. */
async function getCategoriesWithChildren({ load, forget }: App): Promise<WardrobeTag[]> {
  const categories = await load(['categories'], () =>
    getWardrobeLevelOneTags({ domain: 'garment', type: 'category' }),
  );
  return Promise.all(
    categories.map(async (category) => {
      const { id: parentId } = category;
      const ask = () => getWardrobeChildTags({ domain: 'garment', parentId });
      const children = await load(['categoryChildren', parentId], ask).catch(() => {
        forget(['categoryTags'], ['dictionaries']);
        return [];
      });
      return { ...category, children };
    }),
  );
}
