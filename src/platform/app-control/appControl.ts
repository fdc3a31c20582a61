import { BackHandler, Platform } from 'react-native';
import type { AppControl } from './types';

export const appControl: AppControl = {
  platform: Platform.OS === 'ios' ? 'ios' : 'android',
  exit: () => BackHandler.exitApp(),
  reload() {},
};
