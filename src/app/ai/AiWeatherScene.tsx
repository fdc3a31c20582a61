import { AiWeatherDetailScreen } from '../../features/ai/weather/AiWeatherDetailScreen';
import { DEFAULT_WEATHER_SUMMARY } from '../../features/ai/weather/weatherSummary';
import { useCells } from '../coordinator/cells';
import { useGoBack } from '../navigation/useGoBack';

export function AiWeatherScene() {
  const { adviceText, ...summary } = useCells((state) => state.aiWeatherSummary ?? DEFAULT_WEATHER_SUMMARY);
  return <AiWeatherDetailScreen {...summary} suggestionText={adviceText} onBackPress={useGoBack()} />;
}
