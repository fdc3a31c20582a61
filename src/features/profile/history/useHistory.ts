/*
 * Decides which of the history's lists is read and which is shown. Tab and favorites type together
 * give one key, `shown`; the hooks of all three lists run on each render, as hooks must, but those
 * not being read are paused. `historyList` then turns the shown list's state into cards and a
 * foot. The two select functions move the choice and ask again for a list that failed.
 */
import { useContext, useState } from 'react';
import { SceneVisible } from '../../../design/frame/SceneVisible';
import { getFavoriteWardrobeGarments, type WardrobeGarment } from '../../../services/api/wardrobe';
import { resolveGarmentImageSource } from '../../../services/garments/garmentFields';
import { usePagedList } from '../../../services/loads/usePagedList';
import { resolveOutfitImageSource } from '../../../services/outfits/outfitFields';
import { useSavedOutfits } from '../../../services/outfits/useSavedOutfits';
import { resolveTaskPreviewUrl } from '../../../services/try-on/taskPictures';
import { historyList } from './historyList';
import { useTryonRecords } from './useTryonRecords';

export type HistoryTab = 'works' | 'tryon' | 'favorite';
export type FavoritesType = 'single' | 'outfit';
export type History = ReturnType<typeof useHistory>;

/** The history card's tabs and lists. A list is first read when its tab or chip is chosen. */
export function useHistory(onMenuPress: (key: string) => void) {
  const [tab, setTab] = useState<HistoryTab>('works');
  const [favoritesType, setFavoritesType] = useState<FavoritesType>('single');
  // On the tab 'favorite' with the type 'outfit' this is 'outfit'; on 'tryon' it is 'tryon',
  // whatever the type. It is also the key into `lists` below.
  const shown = tab === 'favorite' ? favoritesType : tab;
  // While the scene is out of sight this is undefined and pauses all three lists. `shown` stays as
  // it was, so the page keeps drawing the same list.
  const reading = useContext(SceneVisible) ? shown : undefined;

  const records = useTryonRecords(reading !== 'tryon');
  const outfits = useSavedOutfits({ favoritesOnly: true, paused: reading !== 'outfit' });
  const garments = usePagedList('favorites', {
    pageSize: 10,
    read: ({ page, pageSize }) => getFavoriteWardrobeGarments({ pageNo: page, pageSize }),
    idOf: (garment: WardrobeGarment) => garment.id,
    follows: 'garments',
    paused: reading !== 'single',
  });

  // Garments are asked for again only after a failure, outfits also when they had loaded. Both
  // statuses are those of the render this function was made in, before the new type takes effect.
  function selectFavoritesType(type: FavoritesType) {
    setFavoritesType(type);
    if (type === 'single' && garments.status === 'failed') void garments.reload();
    if (type === 'outfit' && (outfits.status === 'failed' || outfits.status === 'loaded'))
      void outfits.reload();
  }

  // Leaving 'tryon' ends manage mode, so no selection outlasts the tab. Choosing 'favorite' starts
  // at 'single' even if 'outfit' was chosen before, and goes through `selectFavoritesType` so that
  // failed garments are read again.
  function selectTab(next: HistoryTab) {
    setTab(next);
    if (next !== 'tryon') records.stopManaging();
    else if (records.tasks.status === 'failed') void records.tasks.reload();
    if (next === 'favorite') selectFavoritesType('single');
  }

  // These are functions so that a render builds the cards of the shown list alone.
  const lists = {
    // The service has no list of works.
    works: () => undefined,
    tryon: () =>
      historyList(
        'tryon',
        records.tasks,
        (task, index) => ({
          key: task.taskId,
          label: `试穿记录 ${index + 1}`,
          uri: resolveTaskPreviewUrl(task),
          selected: records.managing ? records.selectedIds.includes(task.taskId) : undefined,
          // In manage mode a press chooses or drops the record; otherwise it opens the menu entry.
          onPress: () => (records.managing ? records.toggle(task.taskId) : onMenuPress('dna-tryon-history')),
        }),
        records.deleteErrorText,
      ),
    single: () =>
      historyList('single', garments, (garment) => ({
        key: garment.id,
        label: `收藏单品 ${garment.name ?? ''}`,
        uri: resolveGarmentImageSource(garment)?.uri,
        onPress: () => onMenuPress('favorite-garment'),
      })),
    outfit: () =>
      historyList('outfit', outfits, (outfit) => ({
        key: outfit.id,
        label: `收藏穿搭 ${outfit.outfitDate ?? ''}`,
        uri: resolveOutfitImageSource(outfit)?.uri,
        onPress: () => onMenuPress('favorite-outfit'),
      })),
  };

  return { tab, favoritesType, list: lists[shown](), records, selectTab, selectFavoritesType };
}
