/*
 * Connects the record screen and the created outfits screen to the app's state. Each scene reads
 * the cells it needs, so it follows their changes, and hands the screen's presses to the flows
 * that store outfits or open the canvas. The screens themselves get only plain values and
 * callbacks.
 */
import { useCallback } from 'react';
import { CommunityCreatedOutfitsScreen } from '../../features/outfits/created/CommunityCreatedOutfitsScreen';
import { CommunityOutfitRecordScreen } from '../../features/outfits/record/CommunityOutfitRecordScreen';
import { localToday } from '../../services/dates/days';
import type { ClothesFilterDraft } from '../../widgets/garment-filter/filterOption';
import { useCells } from '../coordinator/cells';
import { useFlow } from '../coordinator/useFlow';
import { buildGarmentFilter } from '../garments/garmentQuery';
import { useBottomTabs } from '../navigation/useBottomTabs';
import { useGoBack } from '../navigation/useGoBack';
import { buildFilterStateFromDraft } from '../wardrobe/filterOptions';
import * as outfitRecord from './outfitRecord';
import { recordFilterOptions } from './recordFilterOptions';
import * as saveOutfit from './saveOutfit';
import { useDictionaries } from './useDictionaries';

export function OutfitRecordScene() {
  useDictionaries();
  const recordDate = useCells((state) => state.recordDate);
  // Set by `copyOutfitToDay` while a copy runs, and undefined again when it ends.
  const copyingOutfitId = useCells((state) => state.copyingOutfitId);
  // Built-in lists fill in for those that haven't come.
  const filterOptions = useCells(recordFilterOptions);
  const tags = useCells(({ statusTags, occasionTags, seasonTags }) => ({
    statusTags,
    occasionTags,
    seasonTags,
  }));
  // The draft becomes a filter state first, and the tags then help to turn that into the garment
  // query. The callback stays the same until the tags change.
  const resolveFilter = useCallback(
    (draft: ClothesFilterDraft) => buildGarmentFilter(buildFilterStateFromDraft(draft), tags),
    [tags],
  );
  // These flows take the app as their first argument; the screen supplies only the rest.
  const { openRecordCanvas, copyOutfitToDay } = useFlow(outfitRecord);
  return (
    <CommunityOutfitRecordScreen
      {...useBottomTabs()}
      initialDate={recordDate || localToday()}
      filterOptions={filterOptions}
      resolveFilter={resolveFilter}
      copyingOutfitId={copyingOutfitId}
      onBackPress={useGoBack()}
      onNextPress={openRecordCanvas}
      onOutfitSelect={copyOutfitToDay}
    />
  );
}

export function CreatedOutfitsScene() {
  // Kept in the app's state, so the saving flow can change it without knowing the screen.
  const saving = useCells((state) => state.createdOutfitSaving);
  const { confirmOutfitForDate } = useFlow(saveOutfit);
  return (
    <CommunityCreatedOutfitsScreen
      saving={saving}
      onBackPress={useGoBack()}
      onConfirmPress={confirmOutfitForDate}
    />
  );
}
