import { useState, useSyncExternalStore } from 'react';
import { getChinaToday, localToday } from './days';
import { watchDay } from './watchDay';

/** The device's day. A component is drawn anew only when another one has begun. */
export const useToday = () => useSyncExternalStore(watchDay, localToday);

/** China's day, by which the weather and the week calendar go. */
export const useChinaToday = () => useSyncExternalStore(watchDay, getChinaToday);

export const currentHour = () => Math.floor(Date.now() / 3_600_000);

/** The hour that has begun, counted from a fixed one. */
export const useHour = () => useSyncExternalStore(watchDay, currentHour);

/** A day on show. As long as it is the `current` one it goes along with it; any other was chosen, and stays. */
export function useChosenDay(current: string) {
  const [chosen, choose] = useState(current);
  const [last, setLast] = useState(current);
  if (last !== current) {
    setLast(current);
    if (chosen === last) choose(current);
  }
  return [chosen, choose] as const;
}
