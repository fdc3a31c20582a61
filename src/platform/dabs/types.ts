import type { ReactNode } from 'react';

/** Capsules one upon the other around one centre. Lengths are in points. */
export interface Dab {
  x: number;
  y: number;
  /** In degrees, clockwise. */
  rotation: number;
  /** The lowest first. */
  capsules: { name: string; width: number; height: number; color: string }[];
}

export interface DabLayerProps<Item> {
  /** The later ones on top. Items come and go at the end only, so each stands for all before it. */
  items: readonly Item[];
  width: number;
  height: number;
  /** A new function has everything drawn again. */
  toDab: (item: Item) => Dab;
}

/** Paint that grows under a finger: only what was added is drawn, however much is there already. */
export type DabLayer = <Item>(props: DabLayerProps<Item>) => ReactNode;
