import type { AiMessage } from '../../features/ai/chat/aiMessage';
import type { AiChatHistoryItem } from '../../features/ai/chat/history/historyGroups';
import type { WeatherSummary } from '../../features/ai/weather/weatherSummary';
import type { LoadStatus } from '../../services/loads/loadStatus';
import { slice } from '../coordinator/slice';

/** A stored conversation, and the list that shows it: the live one, or the one opened from the history. */
export interface ChatTarget {
  sessionId: string;
  messageTarget: 'active' | 'history';
}

/** The keys of the runs that other flows stop. */
export const chatRuns = { turn: 'chat turn', newChat: 'new chat', voice: 'voice input' } as const;

interface ChatCells {
  /** The live conversation: it stays when the person leaves the chat and comes back. */
  chatSessionId: string | null;
  chatMessages: AiMessage[];
  /** A conversation from the history. While one is open, it is shown in place of the live one. */
  historySessionId: string | null;
  historyMessages: AiMessage[];
  /** One from the history that was closed while its answer runs. It is kept here until the answer ends. */
  closedConversation: { sessionId: string; messages: AiMessage[] } | null;
  inputValue: string;
  /** A question asked on another screen, which the chat sends once when it shows. */
  initialMessage: string | null;
  /** The form of the greeting: "guide" before any question, "simple" after. */
  introVariant: 'guide' | 'simple';
  inputMode: 'voice' | 'text';

  sessionCreating: boolean;
  /** From the press on a question until its answer has ended. */
  isSending: boolean;
  /** The answer that is being streamed. */
  chatTurn: { sessionId: string; answerKey: string } | null;
  chatStopping: boolean;
  /**
   * The conversation that is read once more, because a video was still being made. `due` until then. `questions` had
   * asked for one: a further question is worth another look.
   */
  videoPollTarget: (ChatTarget & { due: boolean; questions: number }) | null;

  chatHistory: AiChatHistoryItem[];
  chatHistoryStatus: LoadStatus;

  voicePressHeld: boolean;
  voiceRecording: boolean;
  voiceRecognizing: boolean;
}

export const chatSlice = slice<ChatCells>(() => ({
  chatSessionId: null,
  chatMessages: [],
  historySessionId: null,
  historyMessages: [],
  closedConversation: null,
  inputValue: '',
  initialMessage: null,
  introVariant: 'guide',
  inputMode: 'voice',
  sessionCreating: false,
  isSending: false,
  chatTurn: null,
  chatStopping: false,
  videoPollTarget: null,
  chatHistory: [],
  chatHistoryStatus: 'idle',
  voicePressHeld: false,
  voiceRecording: false,
  voiceRecognizing: false,
}));

interface WeatherCells {
  /** What the AI home showed when its weather was pressed. */
  aiWeatherSummary: WeatherSummary | null;
}

export const weatherSlice = slice<WeatherCells>(() => ({ aiWeatherSummary: null }));
