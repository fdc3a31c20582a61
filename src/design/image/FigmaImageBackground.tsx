import type { ReactNode } from 'react';
import { type ImageResizeMode, StyleSheet, View, type ViewProps } from 'react-native';
import type { ImageSource } from '../../assets/imageSource';
import { Picture } from '../../platform/picture/Picture';
import { imageSourceKind } from './imageSourceKind';
import { VectorPicture } from './VectorPicture';

interface FigmaImageBackgroundProps {
  source: ImageSource | undefined;
  style?: ViewProps['style'];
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
  const picture = imageSourceKind(source);
  return (
    <View style={style} pointerEvents={pointerEvents}>
      {picture.kind === 'bitmap' ? (
        <Picture source={picture.bitmap} style={styles.fill} resizeMode={resizeMode} />
      ) : (
        <VectorPicture
          picture={picture}
          style={StyleSheet.absoluteFill}
          preserveAspectRatio={svgPreserveAspectRatio}
        />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // Android draws a built-in bitmap at its own size unless told otherwise.
  fill: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
