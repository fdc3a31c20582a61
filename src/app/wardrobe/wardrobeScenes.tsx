import { useEffect, useMemo } from 'react';
import { ClothesWardrobeAddScreen } from '../../features/wardrobe/closet-form/ClothesWardrobeAddScreen';
import { ClothesFavoriteAllScreen } from '../../features/wardrobe/favourites/ClothesFavoriteAllScreen';
import { ClothesSearchScreen } from '../../features/wardrobe/search/ClothesSearchScreen';
import { closet } from '../closets/closets';
import { useCells } from '../coordinator/cells';
import { useFlow } from '../coordinator/useFlow';
import { useFollowedList } from '../coordinator/useFollowedList';
import * as garmentDetail from '../garment-detail/openGarmentDetail';
import { favoriteGarments } from '../garments/garments';
import { loadAllFavoriteGarments } from '../garments/loadFavorites';
import { useGoBack } from '../navigation/useGoBack';
import { favoriteCard } from './cards';
import * as closetForm from './closetForm';
import * as garmentSearch from './garmentSearch';
import * as garmentSelection from './garmentSelection';

export function ClothesSearchScene() {
  const shown = useCells((state) => ({ searchValue: state.searchValue, historyItems: state.historyItems }));
  const steps = useFlow(garmentSearch);
  const goBack = useGoBack();
  useEffect(() => steps.loadSearchHistory(), [steps]);
  return (
    <ClothesSearchScreen
      {...shown}
      suggestionItems={garmentSearch.SEARCH_SUGGESTION_ITEMS}
      onChangeText={steps.changeSearchText}
      onSubmitEditing={steps.submitSearchKeyword}
      onHistoryItemPress={steps.submitSearchKeyword}
      onSuggestionItemPress={steps.submitSearchKeyword}
      onClearHistoryPress={steps.clearGarmentSearchHistory}
      onCancelPress={goBack}
      onBackPress={goBack}
    />
  );
}

const FAVORITES_FOOT = {
  idle: '加载中...',
  loading: '加载中...',
  loaded: '没有更多了...',
  failed: '加载失败，请稍后重试',
};

export function ClothesFavoriteAllScene() {
  const progress = useCells((state) => state.allFavoritesStatus);
  const favorites = useCells(favoriteGarments);
  const { openGarmentDetail } = useFlow(garmentDetail);
  const { removeFavorites } = useFlow(garmentSelection);
  useFollowedList(loadAllFavoriteGarments);
  const items = useMemo(
    () =>
      favorites.map((garment) => ({
        ...favoriteCard(garment),
        onPress: () => openGarmentDetail(garment.id),
      })),
    [favorites, openGarmentDetail],
  );
  return (
    <ClothesFavoriteAllScreen
      title="所有单品"
      items={items}
      noMoreLabel={FAVORITES_FOOT[progress]}
      onBackPress={useGoBack()}
      onEditPress={removeFavorites}
    />
  );
}

/** Adds a closet to the wardrobe, or changes the current one. */
export function ClosetFormScene() {
  const { editing, name, coverUrl, file, refusedName } = useCells((state) => ({
    editing: state.closetFormEditing,
    name: closet(state)?.name,
    coverUrl: closet(state)?.coverUrl,
    file: state.closetCoverFile,
    refusedName: state.refusedClosetName,
  }));
  const { pickClosetCover, submitClosetForm } = useFlow(closetForm);
  return (
    <ClothesWardrobeAddScreen
      title={editing ? '修改衣橱' : undefined}
      defaultName={refusedName || (editing ? name : undefined)}
      defaultCover={file?.uri ?? (editing ? coverUrl : undefined)}
      onBackPress={useGoBack()}
      onCoverPress={pickClosetCover}
      onDonePress={submitClosetForm}
    />
  );
}

/** The same form outside the wardrobe. */
export function SeparateClosetFormScene() {
  const file = useCells((state) => state.closetCoverFile);
  const { pickClosetCover, submitSeparateClosetForm } = useFlow(closetForm);
  return (
    <ClothesWardrobeAddScreen
      defaultCover={file?.uri}
      onBackPress={useGoBack()}
      onCoverPress={pickClosetCover}
      onDonePress={submitSeparateClosetForm}
    />
  );
}
