import { Image } from 'react-native';
import type * as types from './types';

export const measurePicture: types.MeasurePicture = (address) => Image.getSize(address);
