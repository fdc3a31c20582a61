import { useMemo } from 'react';
import { ClothesHomeScreen } from '../../features/wardrobe/home/ClothesHomeScreen';
import type {
  ClosetProps,
  DeletionProps,
  FavoriteProps,
  FilterProps,
  MoveProps,
  SelectionProps,
  TabProps,
  UploadProps,
} from '../../features/wardrobe/home/homeProps';
import type { AppState } from '../appState';
import { closetSwitcherItems, moveTargetOptions } from '../closets/closets';
import { useCells } from '../coordinator/cells';
import type { LoadStatus } from '../coordinator/slice';
import { useFlow } from '../coordinator/useFlow';
import { favoriteGarments, garmentListStatus, garments, isFavoriteGarment } from '../garments/garments';
import { useBottomTabs } from '../navigation/useBottomTabs';
import { favoriteCard, garmentCard, outfitCard } from './cards';
import * as closets from './closetActions';
import { filterOptions, isFilterStateApplied } from './filterOptions';
import * as garmentFilter from './garmentFilter';
import * as garmentSearch from './garmentSearch';
import * as garmentSelection from './garmentSelection';
import { useWardrobeData } from './useWardrobeData';
import * as wardrobeData from './wardrobeData';
import * as wardrobeHome from './wardrobeHome';

export function ClothesHomeScene() {
  useWardrobeData();
  return (
    <ClothesHomeScreen
      closets={useClosets()}
      tabs={useTabs()}
      selection={useSelection()}
      filter={useFilter()}
      move={useMove()}
      deletion={useDeletion()}
      upload={useUpload()}
      favorites={useFavorites()}
      bottomTabs={useBottomTabs()}
    />
  );
}

function useClosets(): ClosetProps {
  const shown = useCells((state) => ({
    wardrobeItems: closetSwitcherItems(state),
    activeWardrobeKey: String(state.currentClosetId ?? ''),
    isCreatingWardrobe: state.isCreatingWardrobe,
  }));
  const steps = useFlow(closets);
  const { selectWardrobeKind } = useFlow(wardrobeHome);
  return {
    ...shown,
    wardrobeKind: 'cloud',
    onWardrobeKindChange: selectWardrobeKind,
    onSearchPress: useFlow(garmentSearch).openGarmentSearch,
    onTitlePress: steps.openWardrobeHome,
    onWardrobeChange: steps.switchCloset,
    onAddPress: steps.openClosetAddForm,
    onWardrobeReorder: steps.saveClosetOrder,
    onWardrobeEditPress: steps.openClosetEditForm,
    onWardrobeDeletePress: steps.deleteCurrentCloset,
  };
}

type ListStatus = 'loading' | 'failed' | 'empty';

const reload = {
  emptyDescription: '请检查网络后重试',
  emptyActionLabel: '重新加载',
  emptyActionPlain: true,
};

/** What the closet says without garments. */
const noGarments = {
  loading: { emptyTitle: '衣物加载中...', emptyDescription: '正在同步当前衣橱的单品列表。' },
  failed: { emptyTitle: '衣物加载失败', ...reload },
  empty: { emptyTitle: '你的衣橱还是空的～', emptyDescription: '上传你的衣服，开启搭配之旅吧～' },
};

const noOutfits = {
  loading: { emptyTitle: '穿搭加载中...', emptyDescription: '正在同步当前账号下的穿搭列表。' },
  failed: { emptyTitle: '穿搭加载失败', ...reload },
  empty: {
    emptyTitle: '还没有自由搭配作品',
    emptyDescription: '先从衣物详情里的自由搭配开始，保存后会展示在这里。',
  },
};

const findStatus = (status: LoadStatus): ListStatus =>
  status === 'loading' || status === 'failed' ? status : 'empty';

const findGarmentStatus = (state: AppState) => findStatus(garmentListStatus(state));

const findOutfitStatus = (state: AppState) => findStatus(state.outfitsStatus);

/** The button in place of the list then tries again. */
function canReload(state: AppState): boolean {
  if (state.activePrimaryTabKey === 'outfit') {
    return findOutfitStatus(state) === 'failed' && state.calendarOutfits.length === 0;
  }
  return (
    state.activePrimaryTabKey === 'single' &&
    findGarmentStatus(state) === 'failed' &&
    garments(state).length === 0
  );
}

function useTabs(): TabProps {
  const { list, outfits, garmentStatus, outfitStatus, ...shown } = useCells((state) => ({
    list: garments(state),
    outfits: state.calendarOutfits,
    garmentStatus: findGarmentStatus(state),
    outfitStatus: findOutfitStatus(state),
    activePrimaryTabKey: state.activePrimaryTabKey,
    // Only what has arrived can be without a match.
    appliedSearchKeyword: findGarmentStatus(state) === 'empty' ? state.appliedSearchKeyword : '',
  }));
  const { openGarmentDetail, openSavedOutfit, selectPrimaryTab, selectOutfitList, createOutfit } =
    useFlow(wardrobeHome);

  const primaryTabs = useMemo(() => {
    const garmentItems = list.map((garment) => ({
      ...garmentCard(garment),
      onPress: () => openGarmentDetail(garment.id),
    }));
    return [
      {
        key: 'single',
        label: '单品',
        items: garmentItems,
        emptyActionLabel: '立即上传',
        ...noGarments[garmentStatus],
      },
      {
        key: 'outfit',
        label: '搭配',
        items: outfits.map((outfit) => ({
          ...outfitCard(outfit),
          onPress: () => openSavedOutfit(outfit.id),
        })),
        emptyActionLabel: '立即上传',
        ...noOutfits[outfitStatus],
      },
      {
        key: 'favorite',
        label: '收藏',
        items: garmentItems.filter((_, index) => list[index] && isFavoriteGarment(list[index])),
        emptyTitle: '还没有收藏衣物',
        emptyDescription: '在衣物详情点击收藏后，会展示在这里。',
        emptyActionLabel: '立即上传',
      },
    ];
  }, [list, outfits, garmentStatus, outfitStatus, openGarmentDetail, openSavedOutfit]);

  return {
    ...shown,
    primaryTabs,
    onPrimaryTabPress: selectPrimaryTab,
    onSecondaryTabPress: selectOutfitList,
    onOutfitCreatePress: createOutfit,
  };
}

function useSelection(): SelectionProps {
  const shown = useCells((state) => ({
    multiSelectMode: state.multiSelectMode,
    multiSelectSelectedKeys: state.multiSelectSelectedKeys,
    multiSelectMoveDisabled: state.activePrimaryTabKey === 'outfit' || state.closets.length < 2,
  }));
  const steps = useFlow(garmentSelection);
  return {
    ...shown,
    onMultiSelectModeChange: steps.changeMultiSelectMode,
    onMultiSelectSelectedKeysChange: steps.changeMultiSelectKeys,
    onMultiSelectMovePress: steps.requestMultiSelectMove,
    onMultiSelectDeletePress: steps.requestBatchDelete,
  };
}

function useFilter(): FilterProps {
  const { filterSheetVisible, filterApplied } = useCells((state) => ({
    filterSheetVisible: state.filterSheetVisible,
    filterApplied: isFilterStateApplied(state.appliedFilter),
  }));
  const options = useCells(filterOptions);
  const steps = useFlow(garmentFilter);
  return {
    filterSheetVisible,
    filterApplied,
    filterSortOptions: options.sortOptions,
    filterSeasonOptions: options.seasonOptions,
    filterColorOptions: options.colorOptions,
    filterCategoryOptions: options.categoryOptions,
    filterStatusOptions: options.statusOptions,
    filterOccasionOptions: options.occasionOptions,
    onFilterPress: steps.openFilterSheet,
    onFilterClose: steps.closeFilterSheet,
    onFilterDraftChange: steps.changeFilterDraft,
    onFilterResetPress: steps.resetFilter,
    onFilterConfirmPress: steps.confirmFilter,
  };
}

function useMove(): MoveProps {
  const { request, options, submitting } = useCells((state) => ({
    request: state.moveRequest,
    options: moveTargetOptions(state),
    submitting: state.moveModalSubmitting,
  }));
  const steps = useFlow(garmentSelection);
  const count = request.garmentIds.length;
  return {
    moveModalVisible: request.visible,
    moveModalMessage: count > 1 ? `将这${count}件衣物移动到` : '将此衣物移动到',
    moveModalOptions: options,
    moveModalConfirmDisabled: request.targetClosetId === null,
    moveModalSubmitting: submitting,
    onMoveModalSelect: steps.selectMoveTarget,
    onMoveModalCancelPress: steps.cancelMove,
    onMoveModalConfirmPress: steps.confirmBatchMove,
  };
}

function useDeletion(): DeletionProps {
  const { visible, garmentIds, outfitIds } = useCells((state) => state.batchDeleteRequest);
  const { cancelBatchDelete, confirmBatchDelete } = useFlow(garmentSelection);
  const what = outfitIds.length > 0 ? `${outfitIds.length}个搭配` : `${garmentIds.length}件衣物`;
  return {
    batchDeleteModalVisible: visible,
    batchDeleteModalTitle: `确定要删除这${what}？`,
    batchDeleteModalMessage: '',
    onBatchDeleteModalCancelPress: cancelBatchDelete,
    onBatchDeleteModalConfirmPress: confirmBatchDelete,
  };
}

function useUpload(): UploadProps {
  const { reloads, ...shown } = useCells((state) => ({
    importModalVisible: state.importModalVisible,
    importActiveKey: state.importActiveKey,
    reloads: canReload(state),
  }));
  const { loadWardrobe } = useFlow(wardrobeData);
  const { openImportSheet, chooseImportSource, closeImportSheet } = useFlow(wardrobeHome);
  return {
    ...shown,
    onUploadPress: reloads ? loadWardrobe : openImportSheet,
    onImportOptionPress: chooseImportSource,
    onImportClose: closeImportSheet,
  };
}

const FAVORITES_SHOWN = 10;

function useFavorites(): FavoriteProps {
  const list = useCells(favoriteGarments);
  const failed = useCells((state) => state.favoritesStatus === 'failed');
  const { openGarmentDetail, openAllFavorites } = useFlow(wardrobeHome);
  const favoriteSingleItems = useMemo(
    () =>
      list
        .slice(0, FAVORITES_SHOWN)
        .map((garment) => ({ ...favoriteCard(garment), onPress: () => openGarmentDetail(garment.id) })),
    [list, openGarmentDetail],
  );
  return {
    favoriteSingleItems,
    favoriteEmptySingleText: failed ? '加载失败，请稍后重试' : '暂无收藏单品～',
    favoriteEmptyOutfitText: '暂无收藏搭配～',
    onFavoriteSingleExpand: openAllFavorites,
  };
}
