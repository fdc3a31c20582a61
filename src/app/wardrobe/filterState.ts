import { slice } from '../coordinator/slice';

/** Keys are tag ids as text, or names where a dictionary has no ids. */
export interface ClothesFilterState {
  /** "upload" is the only order there is. */
  sortKey: string;
  seasonKeys: string[];
  /** Colours by name. */
  colorKeys: string[];
  categoryKeys: string[];
  statusKeys: string[];
  occasionKeys: string[];
}

export const DEFAULT_CLOTHES_FILTER_STATE: ClothesFilterState = {
  sortKey: 'upload',
  seasonKeys: [],
  colorKeys: [],
  categoryKeys: [],
  statusKeys: [],
  occasionKeys: [],
};

interface GarmentFilterCells {
  filterSheetVisible: boolean;
  /** What is chosen in the open sheet. */
  filterDraft: ClothesFilterState;
  appliedFilter: ClothesFilterState;
  /** The text in the search field, and the keyword in force. */
  searchValue: string;
  appliedSearchKeyword: string;
  /** Newest first. */
  historyItems: string[];
}

export const garmentFilterSlice = slice<GarmentFilterCells>(() => ({
  filterSheetVisible: false,
  filterDraft: DEFAULT_CLOTHES_FILTER_STATE,
  appliedFilter: DEFAULT_CLOTHES_FILTER_STATE,
  searchValue: '',
  appliedSearchKeyword: '',
  historyItems: [],
}));
