/*
 * Puts a picture and the children into one view, the picture first so that the children are
 * painted over it. The picture is placed absolutely and adds nothing to the view's size, which
 * comes from `style` and the children.
 */
import type { ReactNode } from 'react';
import { type ImageResizeMode, View, type ViewProps } from 'react-native';
import type { ImageSource } from '../../assets/imageSource';
import { FigmaImage } from './FigmaImage';
import { pictureFill } from './pictureFill';

interface FigmaImageBackgroundProps {
  source: ImageSource | undefined;
  style?: ViewProps['style'];
  /**
   * Matters to bitmaps only, as `svgPreserveAspectRatio` does to drawings.
   */
  resizeMode?: ImageResizeMode;
  /** A drawing stretches to the view's shape unless this says otherwise. */
  svgPreserveAspectRatio?: string;
  pointerEvents?: ViewProps['pointerEvents'];
  children?: ReactNode;
}

/** Draws a picture behind its children. */
export function FigmaImageBackground({
  source,
  style,
  resizeMode,
  svgPreserveAspectRatio = 'none',
  pointerEvents,
  children,
}: FigmaImageBackgroundProps) {
  return (
    <View style={style} pointerEvents={pointerEvents}>
      <FigmaImage
        source={source}
        resizeMode={resizeMode}
        svgPreserveAspectRatio={svgPreserveAspectRatio}
        style={pictureFill}
      />
      {children}
    </View>
  );
}
