import { Image } from 'react-native';
import type * as types from './types';

/** Left to itself, Android decodes a remote picture at its full size, however small its box is. */
export const Picture: types.Picture = ({ source, style, resizeMode, onError }) => (
  <Image
    source={source}
    style={style}
    resizeMode={resizeMode}
    onError={onError}
    resizeMethod={typeof source === 'number' ? 'auto' : 'resize'}
  />
);
