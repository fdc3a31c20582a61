import { AppState } from 'react-native';
import type { IsAppInFront, WatchAppState } from './types';

export const isAppInFront: IsAppInFront = () => AppState.currentState !== 'background';

export const watchAppState: WatchAppState = (listener) => {
  const subscription = AppState.addEventListener('change', (state) => listener(state === 'active'));
  return () => subscription.remove();
};
