import type { WeatherSummary } from '../../features/ai/weather/weatherSummary';
import type { App } from '../coordinator/app';
import { openAiConversation } from './openAiConversation';

export function askFromHome(app: App, question?: string) {
  // The home stays until the chat has been loaded. A second press, on a box now empty, would drop the question.
  if (app.cells.get().aiView === 'chat') openAiConversation(app, question);
}

export function openWeatherDetail({ cells, navigate }: App, aiWeatherSummary: WeatherSummary) {
  cells.set({ aiWeatherSummary });
  navigate('aiWeatherDetail');
}
