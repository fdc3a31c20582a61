import { Image } from 'react-native';
import type * as types from './types';

export const Picture: types.Picture = ({ source, style, resizeMode }) => (
  <Image source={source} style={style} resizeMode={resizeMode} />
);
