import { type ImageResizeMode, type ImageStyle, StyleSheet, View, type ViewStyle } from 'react-native';
import { StyleSheet as WebStyleSheet } from 'react-native-web';
import type * as types from './types';

/**
 * One plain element for each picture. The `Image` of react-native-web makes three and a loader of its own, which
 * long lists feel.
 */
export const Picture: types.Picture = ({ source, style, resizeMode = 'cover', onLoad, onError }) => {
  const box = StyleSheet.flatten(style) ?? {};
  const uri = typeof source === 'object' && 'uri' in source ? source.uri : undefined;
  if (!uri || box.tintColor) {
    const silhouette = uri ? { backgroundColor: box.tintColor, ...mask(uri, resizeMode) } : undefined;
    return <View pointerEvents="none" style={[style as ViewStyle, silhouette]} />;
  }
  const [className, inline] = WebStyleSheet.resolve([
    styles.picture,
    fits[resizeMode],
    style,
    betweenEdges(box),
  ]);
  return (
    <img
      alt=""
      className={className}
      decoding="async"
      draggable={false}
      src={uri}
      style={inline ?? undefined}
      onLoad={onLoad}
      onError={onError}
    />
  );
};

/** A box placed by two opposite edges fills the room between them; an `<img>` has to be told. */
function betweenEdges({ position, width, height, top, right, bottom, left }: ImageStyle) {
  if (position !== 'absolute') return undefined;
  const between = (start: unknown, end: unknown) => `calc(100% - ${cssLength(start)} - ${cssLength(end)})`;
  return {
    ...(width === undefined && left !== undefined && right !== undefined && { width: between(left, right) }),
    ...(height === undefined &&
      top !== undefined &&
      bottom !== undefined && { height: between(top, bottom) }),
  } as ImageStyle;
}

const cssLength = (length: unknown) => (typeof length === 'number' ? `${length}px` : length);

const fits = StyleSheet.create<Record<ImageResizeMode, ImageStyle>>({
  cover: { objectFit: 'cover' },
  contain: { objectFit: 'contain' },
  stretch: { objectFit: 'fill' },
  center: { objectFit: 'scale-down' },
  repeat: { objectFit: 'none' },
  none: { objectFit: 'none' },
});

const maskSizes: Partial<Record<ImageResizeMode, string>> = { contain: 'contain', cover: 'cover' };

/** A tinted bitmap is a box of that colour, cut out by the picture. */
const mask = (uri: string, resizeMode: ImageResizeMode) => ({
  maskImage: `url(${JSON.stringify(uri)})`,
  maskPosition: 'center',
  maskRepeat: 'no-repeat',
  maskSize: maskSizes[resizeMode] ?? '100% 100%',
});

const styles = StyleSheet.create({
  // Presses, drags and long presses belong to the view around the picture.
  picture: {
    position: 'relative',
    boxSizing: 'border-box',
    flexShrink: 0,
    minWidth: 0,
    minHeight: 0,
    borderStyle: 'solid',
    borderWidth: 0,
    pointerEvents: 'none',
  },
});
