import { AppState } from 'react-native';
import type { WatchAppState } from './types';

export const watchAppState: WatchAppState = (listener) => {
  const subscription = AppState.addEventListener('change', (state) => listener(state === 'active'));
  return () => subscription.remove();
};
