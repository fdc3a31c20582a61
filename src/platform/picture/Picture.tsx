import { Image } from 'react-native';
import type * as types from './types';

/**
 * Left to itself, Android decodes a remote picture at its full size, however small its box is, and a built-in JPEG
 * of more than 2,048 pixels at half its size.
 */
export const Picture: types.Picture = ({ source, style, resizeMode, onError }) => (
  <Image
    source={source}
    style={style}
    resizeMode={resizeMode}
    onError={onError}
    resizeMethod={typeof source === 'number' ? 'none' : 'resize'}
  />
);
