import Svg, { G, Path, Rect } from 'react-native-svg';
import type { Drawing } from '../../../assets/imageSource';
import { appPalette } from '../../../design/palette';

/** A card that smiles, and the star that it is waiting for. */
export const EmptyFavoriteIllustration: Drawing = (svg) => (
  <Svg viewBox="0 0 200 200" {...svg}>
    <G fill="none" stroke={appPalette.inkPlum} strokeWidth={5} strokeLinecap="round" strokeLinejoin="round">
      <G transform="rotate(7 100 112)">
        <Rect x={50} y={50} width={100} height={124} rx={22} fill="#B7A5FF" stroke="none" />
        <Path d="M83 98v12M117 98v12M84 128q16 16 32 0" />
      </G>
      <Path d="M34 88q-12 20-6 42M18 96q-7 14-4 28" />
      <Path
        d="M156 16l7.5 15.3 16.9 2.5-12.2 11.9 2.9 16.8-15.1-8-15.1 8 2.9-16.8-12.2-11.9 16.9-2.5z"
        fill="#FFF3D6"
      />
    </G>
  </Svg>
);
