/*
 * Turns an address into an image source; null, undefined and an empty string give the fallback.
 */
import type { ImageSource } from '../../../assets/imageSource';

export const resolveImageSource = (uri: string | null | undefined, fallback: ImageSource): ImageSource =>
  uri ? { uri } : fallback;
