import type { IsAppInFront, WatchAppState } from './types';

export const isAppInFront: IsAppInFront = () => !document.hidden;

export const watchAppState: WatchAppState = (listener) => {
  const report = () => listener(isAppInFront());
  document.addEventListener('visibilitychange', report);
  return () => document.removeEventListener('visibilitychange', report);
};
