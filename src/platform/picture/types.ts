import type { ComponentType } from 'react';
import type { ImageResizeMode, ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';

export interface PictureProps {
  /** Nothing is drawn without one. */
  source: ImageSourcePropType | undefined;
  style?: StyleProp<ImageStyle>;
  resizeMode?: ImageResizeMode;
  onLoad?: () => void;
  onError?: () => void;
}

/**
 * Draws a bitmap. `SteadyPicture` keeps the last one until the next can be drawn; its style has to place it
 * absolutely.
 */
export type Picture = ComponentType<PictureProps>;

/** Fetches a picture from its address, so that it can be drawn at once. Fails when it can't be had. */
export type Prefetch = (address: string) => Promise<void>;

/** The size in pixels of the picture at an address. Fails when it can't be had. */
export type MeasurePicture = (address: string) => Promise<{ width: number; height: number }>;
