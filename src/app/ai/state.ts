import type { AiMessage } from '../../features/ai/chat/aiMessage';
import type { WeatherSummary } from '../../features/ai/weather/weatherSummary';
import { slice } from '../coordinator/slice';

interface ChatCells {
  /** The live conversation: it stays when the person leaves the chat and comes back. */
  chatSessionId: string | null;
  chatMessages: AiMessage[];
  /** A conversation from the history. While one is open, it is shown in place of the live one. */
  historySessionId: string | null;
  historyMessages: AiMessage[];
  inputValue: string;
  /** A question asked on another screen, which the chat sends once when it shows. */
  initialMessage: string | null;
  /** The form of the greeting: "guide" before any question, "simple" after. */
  introVariant: 'guide' | 'simple';
}

export const chatSlice = slice<ChatCells>(() => ({
  chatSessionId: null,
  chatMessages: [],
  historySessionId: null,
  historyMessages: [],
  inputValue: '',
  initialMessage: null,
  introVariant: 'guide',
}));

interface WeatherCells {
  /** What the AI home showed when its weather was pressed. */
  aiWeatherSummary: WeatherSummary | null;
}

export const weatherSlice = slice<WeatherCells>(() => ({ aiWeatherSummary: null }));
