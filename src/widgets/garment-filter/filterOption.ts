import type { ImageSource } from '../../assets/imageSource';

/** One choice of a filter's section. */
export interface FilterOption {
  /** Its identity within the section. */
  key: string;
  label: string;
  selected?: boolean;
  /** Whether it is chosen after a reset. */
  defaultSelected?: boolean;
  disabled?: boolean;
  /** Drawn by categories. */
  icon?: ImageSource;
  /** Of a colour: `#RGB` or `#RRGGBB`. */
  color?: string;
  /** Runs after a press changed the draft. */
  onPress?: () => void;
}

/** What is chosen in the open sheet. */
export interface ClothesFilterDraft {
  sortOptions: FilterOption[];
  seasonOptions: FilterOption[];
  colorOptions: FilterOption[];
  categoryOptions: FilterOption[];
  statusOptions: FilterOption[];
  occasionOptions: FilterOption[];
}
