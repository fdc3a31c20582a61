import { BackHandler, Platform } from 'react-native';
import type { ListenToSystemBack } from './types';

export const listenToSystemBack: ListenToSystemBack = (onPress) => {
  if (Platform.OS === 'android') BackHandler.addEventListener('hardwareBackPress', onPress);
};
