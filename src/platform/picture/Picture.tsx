import { Image } from 'react-native';
import type * as types from './types';

/**
 * Left to itself, Android decodes a remote picture at its full size, however small its box is, and a built-in JPEG
 * of more than 2,048 pixels at half its size.
 */
export const Picture: types.Picture = ({ source, style, resizeMode, onLoad, onError }) => (
  <Image
    source={source}
    style={style}
    resizeMode={resizeMode}
    onLoad={onLoad}
    onError={onError}
    resizeMethod={typeof source === 'number' ? 'none' : 'resize'}
    // Android begins to fade a remote picture in when it has loaded. Who waits for that shows it at once.
    fadeDuration={onLoad && 0}
  />
);
