import type { ImageSource } from '../../../assets/imageSource';

export const primaryTabLabels = { single: '单品', outfit: '搭配', favorite: '收藏' } as const;

export type PrimaryTabKey = keyof typeof primaryTabLabels;

/** A card of the grid or of a strip. */
export interface GridItem {
  /** Unique within its list. */
  key: string;
  image?: ImageSource;
  /** What it shows, for screen readers. */
  label?: string;
}

/** Why a tab has no items. */
export type EmptyReason = 'loading' | 'failed' | 'noSearchMatch' | 'noFilterMatch' | 'empty';
