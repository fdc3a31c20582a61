import type { WatchAppState } from './types';

export const watchAppState: WatchAppState = (listener) => {
  const report = () => listener(!document.hidden);
  document.addEventListener('visibilitychange', report);
  return () => document.removeEventListener('visibilitychange', report);
};
