import type { ImageSource } from '../../../assets/imageSource';
import type { BottomTabItem, BottomTabKey } from '../../../design/tab-bar/tabs';
import type { ClothesFilterDraft, FilterOption } from '../../../widgets/garment-filter/filterOption';
import type { ClothesImportOption } from '../../../widgets/import-entry/importOptions';
import type { WardrobeKind } from '../../../widgets/segment/WardrobeSegment';
import type { WardrobeListItem } from '../closets/wardrobeListItem';
import type { ClothesMoveOption } from '../dialogs/ClothesMoveModal';
import type { StripItem } from './CollectionSection';

/**
 * What the wardrobe home shows and reports, in groups. Each part of the screen reads few of them and redraws only
 * when one of their values changes, so values and callbacks should stay the same between drawings; the groups
 * themselves may be new each time.
 */
export interface ClothesHomeScreenProps {
  closets: ClosetProps;
  tabs: TabProps;
  selection?: SelectionProps;
  filter: FilterProps;
  move?: MoveProps;
  deletion?: DeletionProps;
  upload?: UploadProps;
  favorites?: FavoriteProps;
  bottomTabs?: BottomTabProps;
}

export interface ClosetProps {
  wardrobeItems: WardrobeListItem[];
  activeWardrobeKey?: string;
  isCreatingWardrobe?: boolean;
  wardrobeKind?: WardrobeKind;
  onWardrobeKindChange?: (kind: WardrobeKind) => void;
  onSearchPress?: () => void;
  /** The closet's name was pressed, which opens the list of closets. */
  onTitlePress?: () => void;
  onWardrobeChange?: (key: string) => void;
  /** Add a closet. */
  onAddPress?: () => void;
  /** With every closet in its new order. */
  onWardrobeReorder?: (items: WardrobeListItem[]) => void;
  onWardrobeEditPress?: () => void;
  /** Already confirmed. */
  onWardrobeDeletePress?: () => void;
}

export interface GridItem {
  /** Unique within its tab. */
  key: string;
  image?: ImageSource;
  /** What it shows, for screen readers. */
  label?: string;
  selectionDisabled?: boolean;
  onPress?: () => void;
  onLongPress?: () => void;
}

export interface PrimaryTab {
  /** The tabs "outfit" and "favorite" have a look of their own. */
  key: string;
  label: string;
  items?: GridItem[];
  emptyTitle?: string;
  emptyDescription?: string;
  emptyActionLabel?: string;
  /** The action is something else than an upload, whose picture it then goes without. */
  emptyActionPlain?: boolean;
  secondaryTabs?: { key: string; label: string }[];
  activeSecondaryTabKey?: string;
}

export interface TabProps {
  primaryTabs: PrimaryTab[];
  activePrimaryTabKey?: string;
  /** What the garments were searched for. */
  appliedSearchKeyword?: string;
  /** For tabs without texts of their own. */
  emptyTitle?: string;
  emptyDescription?: string;
  emptyActionLabel?: string;
  searchEmptyTitle?: string;
  searchEmptyDescription?: string;
  onPrimaryTabPress?: (key: string) => void;
  onSecondaryTabPress?: (primaryKey: string, secondaryKey: string) => void;
  onOutfitCreatePress?: () => void;
}

export interface SelectionProps {
  multiSelectEnabled?: boolean;
  /** Without mode and keys the screen keeps its own. */
  multiSelectMode?: boolean;
  multiSelectSelectedKeys?: string[];
  multiSelectUndoLabel?: string;
  multiSelectMoveLabel?: string;
  multiSelectDeleteLabel?: string;
  multiSelectMoveDisabled?: boolean;
  multiSelectDeleteDisabled?: boolean;
  onMultiSelectModeChange?: (selecting: boolean) => void;
  onMultiSelectSelectedKeysChange?: (keys: string[]) => void;
  onMultiSelectItemLongPress?: (key: string) => void;
  onMultiSelectUndoPress?: () => void;
  onMultiSelectMovePress?: (keys: string[]) => void;
  onMultiSelectDeletePress?: (keys: string[]) => void;
}

/** The options of the filter sheet, as `ClothesFilterSheet` draws them. */
export interface FilterProps {
  showFilterButton?: boolean;
  filterApplied?: boolean;
  filterSheetVisible?: boolean;
  filterSortOptions: FilterOption[];
  filterSeasonOptions: FilterOption[];
  filterColorOptions: FilterOption[];
  filterCategoryOptions: FilterOption[];
  filterStatusOptions: FilterOption[];
  filterOccasionOptions: FilterOption[];
  onFilterPress?: () => void;
  onFilterClose?: () => void;
  onFilterDraftChange?: (draft: ClothesFilterDraft) => void;
  onFilterResetPress?: (draft: ClothesFilterDraft) => void;
  onFilterConfirmPress?: (draft: ClothesFilterDraft) => void;
}

/** Moving the selected garments to another closet. */
export interface MoveProps {
  moveModalVisible?: boolean;
  moveModalTitle?: string;
  moveModalMessage?: string;
  moveModalOptions?: ClothesMoveOption[];
  moveModalSelectedKey?: string;
  moveModalCancelLabel?: string;
  moveModalConfirmLabel?: string;
  moveModalConfirmBusyLabel?: string;
  moveModalConfirmDisabled?: boolean;
  moveModalSubmitting?: boolean;
  onMoveModalSelect?: (key: string) => void;
  onMoveModalCancelPress?: () => void;
  onMoveModalConfirmPress?: () => void;
  /** Without it the backdrop cancels. */
  onMoveModalBackdropPress?: () => void;
}

/** Deleting what is selected. */
export interface DeletionProps {
  batchDeleteModalVisible?: boolean;
  batchDeleteModalTitle?: string;
  batchDeleteModalMessage?: string;
  batchDeleteModalCancelLabel?: string;
  batchDeleteModalConfirmLabel?: string;
  onBatchDeleteModalCancelPress?: () => void;
  onBatchDeleteModalConfirmPress?: () => void;
  /** Without it the backdrop cancels. */
  onBatchDeleteModalBackdropPress?: () => void;
}

export interface UploadProps {
  uploadLabel?: string;
  showUploadFab?: boolean;
  importModalVisible?: boolean;
  importActiveKey?: string;
  importOptions?: ClothesImportOption[];
  onUploadPress?: () => void;
  /** "album", "camera", or "physical:" followed by one of them. */
  onImportOptionPress?: (key: string) => void;
  onImportClose?: () => void;
}

export interface FavoriteProps {
  favoriteSingleItems?: StripItem[];
  favoriteOutfitItems?: StripItem[];
  favoriteEmptySingleText?: string;
  favoriteEmptyOutfitText?: string;
  favoriteViewAllLabel?: string;
  favoriteNoMoreText?: string;
  onFavoriteSingleExpand?: () => void;
  onFavoriteOutfitExpand?: () => void;
}

export interface BottomTabProps {
  activeBottomTab?: BottomTabKey;
  tabItems?: BottomTabItem[];
  showBottomTabBar?: boolean;
  onTabPress?: (key: BottomTabKey) => void;
}
