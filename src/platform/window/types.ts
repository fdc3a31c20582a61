import type { ComponentType, ReactNode } from 'react';

export interface WindowSize {
  width: number;
  height: number;
}

/** What the system's bars and the screen's notch take from each edge of the window. */
export interface Insets {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

/** Goes once around the whole app: both hooks work inside it only. */
export type WindowProvider = ComponentType<{ children: ReactNode }>;
export type UseWindowSize = () => WindowSize;
export type UseInsets = () => Insets;

/** Whether a window of this size is a narrow page of a browser, which scales by its width alone. */
export type IsNarrowPage = (size: WindowSize) => boolean;
