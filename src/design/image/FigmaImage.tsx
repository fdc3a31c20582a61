import {
  type ColorValue,
  type ImageResizeMode,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
} from 'react-native';
import type { ImageSource } from '../../assets/imageSource';
import { BitmapPicture } from './BitmapPicture';
import { imageSourceKind } from './imageSourceKind';
import { VectorPicture } from './VectorPicture';

interface FigmaImageProps {
  source: ImageSource | undefined;
  /** `tintColor`, else `color`, recolours a drawing wherever it draws in the current colour. */
  style?: StyleProp<ImageStyle & { color?: ColorValue }>;
  /** How a bitmap fits its box. */
  resizeMode?: ImageResizeMode;
  /** How a drawing fits its box. */
  svgPreserveAspectRatio?: string;
  /** Keeps the last bitmap until the next can be drawn. The style has to place it absolutely. */
  steady?: boolean;
  /** For pictures that are read from an address. */
  onLoad?: () => void;
  /** The picture can't be loaded, or a drawing's text can't be read. */
  onError?: () => void;
}

/** Draws one picture of any kind in the box of its style. */
export function FigmaImage({
  source,
  style,
  resizeMode,
  svgPreserveAspectRatio = 'xMidYMid meet',
  steady,
  onLoad,
  onError,
}: FigmaImageProps) {
  const picture = imageSourceKind(source);
  if (picture.kind === 'bitmap')
    return (
      <BitmapPicture
        source={picture.bitmap}
        style={style}
        resizeMode={resizeMode}
        steady={steady}
        onLoad={onLoad}
        onError={onError}
      />
    );

  const { tintColor, color, ...box } = StyleSheet.flatten(style) ?? {};
  return (
    <VectorPicture
      picture={picture}
      color={tintColor ?? color}
      style={box}
      preserveAspectRatio={svgPreserveAspectRatio}
      onLoad={onLoad}
      onError={onError}
    />
  );
}
