import type { ImageSourcePropType } from 'react-native';
import type { Drawing, ImageSource } from '../../assets/imageSource';

export type VectorSource =
  { kind: 'drawing'; Drawing: Drawing } | { kind: 'xml'; xml: string } | { kind: 'svgUri'; svgUri: string };

/** Tells the kinds of pictures apart. Without a source it is a bitmap, which then draws nothing. */
export function imageSourceKind(
  source: ImageSource | undefined,
): VectorSource | { kind: 'bitmap'; bitmap: ImageSourcePropType | undefined } {
  if (typeof source === 'function') return { kind: 'drawing', Drawing: source };
  if (typeof source === 'object' && 'xml' in source) return { kind: 'xml', xml: source.xml };
  if (typeof source === 'object' && 'svgUri' in source) return { kind: 'svgUri', svgUri: source.svgUri };
  return { kind: 'bitmap', bitmap: source };
}

/** The design tool exports colours as variables; a tinted drawing draws them in the current colour. */
export function tintable(xml: string): string {
  return xml.replace(/var\(--(?:fill|stroke)-[^)]*\)/g, 'currentColor');
}
