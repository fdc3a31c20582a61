import { useContext, useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { SceneVisible } from '../../../design/frame/SceneVisible';
import { watchDay } from '../../../services/dates/watchDay';
import { useAppReturn } from '../../../services/device/useAppReturn';
import { createTodayWeather, describeTodayWeather } from './todayWeather';

export function useTodayWeather(showNotice: (text: string) => void) {
  const [today] = useState(() => createTodayWeather(showNotice));
  const state = useStore(today.store);
  useAppReturn(today.noteAppReturn);

  useEffect(() => {
    // The screen is drawn first, then the system may ask its question over it.
    const timer = setTimeout(today.loadTodayWeather);
    return () => {
      clearTimeout(timer);
      today.stop();
    };
  }, [today]);

  const visible = useContext(SceneVisible);
  useEffect(() => {
    if (!visible) return;
    // Midnight may have passed while another tab was shown.
    today.followDay();
    return watchDay(today.followDay);
  }, [today, visible]);

  return {
    ...describeTodayWeather(state),
    promptVisible: state.promptVisible,
    retry: today.retry,
    retryFromCityRow: today.retryFromCityRow,
  };
}
