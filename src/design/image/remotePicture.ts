import type { ImageSource } from '../../assets/imageSource';

/** What lies at an address: a drawing if its path ends in ".svg", else a bitmap. */
export function remotePicture(uri: string | undefined): ImageSource | undefined {
  if (!uri) return undefined;
  return /\.svg(\?|$)/i.test(uri) ? { svgUri: uri } : { uri };
}
