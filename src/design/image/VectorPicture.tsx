import type { ColorValue, ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { tintable, type VectorSource } from './imageSourceKind';
import { RemoteDrawing } from './remote-drawing/RemoteDrawing';

interface VectorPictureProps {
  picture: VectorSource;
  color?: ColorValue;
  style: ViewStyle;
  preserveAspectRatio: string;
  onLoad?: () => void;
  onError?: (error: Error) => void;
}

/** A drawing fills the view around it unless its style gives it a size. */
export function VectorPicture({ picture, style, onLoad, onError, ...look }: VectorPictureProps) {
  // Browsers would draw an SVG element that has no position below all that have one.
  const svg = { ...look, style: { position: 'relative', width: '100%', height: '100%', ...style } as const };
  const { width, height } = svg.style;
  switch (picture.kind) {
    case 'drawing':
      return <picture.Drawing {...svg} />;
    case 'xml':
      return (
        <SvgXml
          xml={look.color ? tintable(picture.xml) : picture.xml}
          // On a phone the drawing's own size would win over the style.
          override={{ ...svg, width, height }}
          onError={onError}
        />
      );
    case 'svgUri':
      return (
        <RemoteDrawing
          key={picture.svgUri}
          address={picture.svgUri}
          svg={svg}
          onLoad={onLoad}
          onError={onError}
        />
      );
  }
}
