import type { ImageSource } from '../../../assets/imageSource';

/** A closet in the list of closets. */
export interface WardrobeListItem {
  /** The closet's id. */
  key: string;
  label: string;
  /** How many garments it holds. */
  count?: number | string;
  coverUrl?: string;
  /** Shown side by side as long as there is no `coverUrl`. */
  coverImages?: ImageSource[];
}
