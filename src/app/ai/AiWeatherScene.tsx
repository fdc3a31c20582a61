/*
 * Shows the weather summary kept in the cells, or the default one, and stops showing its
 * temperature and wind once the day has changed.
 */
import { useState } from 'react';
import { AiWeatherDetailScreen } from '../../features/ai/weather/AiWeatherDetailScreen';
import { DEFAULT_WEATHER_SUMMARY } from '../../features/ai/weather/weatherSummary';
import { useChinaToday } from '../../services/dates/useToday';
import { useCells } from '../coordinator/cells';
import { useGoBack } from '../navigation/useGoBack';

export function AiWeatherScene() {
  const { adviceText, ...summary } = useCells((state) => state.aiWeatherSummary ?? DEFAULT_WEATHER_SUMMARY);
  const today = useChinaToday();
  // The state keeps the day of the first render while today moves on. A page opened on Monday and
  // still open on Tuesday shows default temperature and wind, with Monday's advice.
  const [openedOn] = useState(today);
  // The home's weather was that of the day it was opened on.
  const { temperatureText, windText } = today === openedOn ? summary : DEFAULT_WEATHER_SUMMARY;
  return (
    <AiWeatherDetailScreen
      {...summary}
      temperatureText={temperatureText}
      windText={windText}
      suggestionText={adviceText}
      onBackPress={useGoBack()}
    />
  );
}
