import type { IsAppInFront, WatchAppState } from './types';

export const isAppInFront: IsAppInFront = () => !document.hidden;

export const watchAppState: WatchAppState = (listener) => {
  if (typeof document === 'undefined') return () => {};
  const report = () => listener(isAppInFront());
  document.addEventListener('visibilitychange', report);
  return () => document.removeEventListener('visibilitychange', report);
};
