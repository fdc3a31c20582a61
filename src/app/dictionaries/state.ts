/*
 * Declares the cells for the service's word lists, each empty until its list is stored. They are
 * filled one by one, so some may be there while others are still empty.
 */
import type { WardrobeTag } from '../../services/api/wardrobeTags';
import { slice } from '../coordinator/slice';

/** What the service calls things, the same for everyone. */
export interface DictionaryCells {
  /** Level-1 categories with their children. */
  categoryTags: WardrobeTag[];
  /**
   * Holds the level-1 tags of type 'season', while seasonDict comes from a request of its own.
   */
  seasonTags: WardrobeTag[];
  seasonDict: WardrobeTag[];
  statusTags: WardrobeTag[];
  occasionTags: WardrobeTag[];
  colorTags: WardrobeTag[];
  styleTags: WardrobeTag[];
  materialTags: WardrobeTag[];
  sizeTags: WardrobeTag[];
}

/**
 * With 'all', the lists stay in the cells when a session ends.
 */
export const dictionariesSlice = slice<DictionaryCells>(
  () => ({
    categoryTags: [],
    seasonTags: [],
    seasonDict: [],
    statusTags: [],
    occasionTags: [],
    colorTags: [],
    styleTags: [],
    materialTags: [],
    sizeTags: [],
  }),
  'all',
);
