import { Image } from 'react-native';
import type * as types from './types';

export const prefetch: types.Prefetch = async (address) => {
  await Image.prefetch(address);
};
