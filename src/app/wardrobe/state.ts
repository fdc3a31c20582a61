/*
 * Declares the wardrobe's cells in the app state and their starting values: the tab, the
 * selection, the requests behind the delete and move dialogs, and the import choice. At the start
 * nothing is selected and no dialog is open.
 */
import type { PrimaryTabKey } from '../../features/wardrobe/home/homeTabs';
import { slice } from '../coordinator/slice';

/** At most one of the lists is filled. */
interface BatchDeleteRequest {
  visible: boolean;
  garmentIds: number[];
  outfitIds: number[];
}

/**
 * Closing the dialog changes visible alone. The ids and the closets stay filled, so they count
 * only while visible is true.
 */
interface MoveRequest {
  visible: boolean;
  garmentIds: number[];
  sourceClosetId: number | null;
  targetClosetId: number | null;
}

interface WardrobeCells {
  activePrimaryTabKey: PrimaryTabKey;
  /**
   * Set together with the keys by changeMultiSelectKeys, and true just when there are some.
   */
  multiSelectMode: boolean;
  multiSelectSelectedKeys: string[];
  batchDeleteRequest: BatchDeleteRequest;
  /** The cards whose deletion is running. */
  deletingKeys: string[];
  moveRequest: MoveRequest;
  /**
   * While this is true, cancelMove does nothing.
   */
  moveModalSubmitting: boolean;
  importModalVisible: boolean;
  /** The import choice that was made last. */
  importActiveKey: 'album' | 'camera';
  physicalPlaceholderOrigin: 'clothesHome' | 'profile';
}

export const wardrobeSlice = slice<WardrobeCells>(() => ({
  activePrimaryTabKey: 'single',
  multiSelectMode: false,
  multiSelectSelectedKeys: [],
  batchDeleteRequest: { visible: false, garmentIds: [], outfitIds: [] },
  deletingKeys: [],
  moveRequest: { visible: false, garmentIds: [], sourceClosetId: null, targetClosetId: null },
  moveModalSubmitting: false,
  importModalVisible: false,
  importActiveKey: 'album',
  physicalPlaceholderOrigin: 'clothesHome',
}));
