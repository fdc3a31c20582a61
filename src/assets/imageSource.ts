import type { ComponentType } from 'react';
import { type ImageSourcePropType, Platform } from 'react-native';
import type { SvgProps } from 'react-native-svg';

/** A vector picture built into the app. It draws in `color` wherever it uses the current colour. */
export type Drawing = ComponentType<SvgProps>;

/** A picture file built into the app. */
export type Bitmap = number | { uri: string; width: number; height: number };

/** Whatever an image view can draw: a built-in drawing, SVG text, the address of an SVG file, or a bitmap. */
export type ImageSource = Drawing | { xml: string } | { svgUri: string } | Bitmap | ImageSourcePropType;

/**
 * A built-in bitmap from its imported file. Metro imports a picture as a number, Vite as its address; the
 * picture tools need the size, so the address never travels alone.
 */
export function bitmap(file: unknown, width: number, height: number): Bitmap {
  return Platform.OS === 'web' ? { uri: file as string, width, height } : (file as number);
}
