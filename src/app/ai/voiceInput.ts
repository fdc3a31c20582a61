import { log } from '../../platform/log/log';
import { aigcAudioToText } from '../../services/api/speech';
import { startVoiceRecording, stopVoiceRecording } from '../../services/device/voiceRecording';
import { resolveErrorText } from '../../services/errorText';
import type { AppState } from '../appState';
import type { App } from '../coordinator/app';
import { until } from '../coordinator/cells';
import type { Alive } from '../coordinator/runs';
import { keepQuestion, sendAiMessage } from './chatTurn';
import { chatRuns } from './state';

const RECORDER_STOP_LIMIT_MS = 8000;
const RECOGNITION_LIMIT_MS = 20_000;

export function toggleAiInputMode({ cells }: App) {
  const { voicePressHeld, voiceRecording, voiceRecognizing, isSending, inputMode } = cells.get();
  if (voicePressHeld || voiceRecording || voiceRecognizing || isSending) return;
  cells.set({ inputMode: inputMode === 'text' ? 'voice' : 'text' });
}

/** Records for as long as the button is held, and then asks what was heard. */
export const startAiVoiceInput = (app: App) =>
  app.submit(chatRuns.voice, async (signedIn) => {
    const { cells } = app;
    const before = cells.get();
    if (before.inputMode !== 'voice' || before.isSending) return;
    const question = await listen(app, app.begin(chatRuns.voice));
    if (!signedIn()) return;
    cells.set({ voicePressHeld: false, voiceRecording: false, voiceRecognizing: false });
    if (!question) return;

    const now = cells.get();
    if (now.isSending || shownSessionId(now) !== shownSessionId(before)) return keepQuestion(app, question);
    cells.set({ inputValue: question });
    await sendAiMessage(app, question);
  });

export const releaseAiVoiceInput = ({ cells }: App) => cells.set({ voicePressHeld: false });

/** Discards the recording of a button that is still held. */
export function cancelAiVoiceInput({ cells, stop }: App) {
  if (!cells.get().voicePressHeld) return;
  stop(chatRuns.voice);
  cells.set({ voicePressHeld: false, voiceRecording: false });
}

const shownSessionId = (state: AppState) => state.historySessionId ?? state.chatSessionId;

/** Ends with the recognised words. Without any, the person has been told why, unless they called it off. */
async function listen({ cells, begin, showToast }: App, alive: Alive): Promise<string | undefined> {
  const signedIn = begin();
  let hasStarted = false;
  cells.set({ voicePressHeld: true });
  try {
    await startVoiceRecording();
    log.info('ai-voice', 'recording started');
    hasStarted = true;
    if (alive()) cells.set({ voiceRecording: true });
    await until(cells, (state) => !state.voicePressHeld, alive.signal);
    if (alive()) cells.set({ voiceRecording: false, voiceRecognizing: true });

    // The microphone is switched off however the press ended.
    const recording = await withTimeout(
      stopVoiceRecording(),
      RECORDER_STOP_LIMIT_MS,
      '停止录音超时，请稍后重试',
    );
    if (!alive()) return undefined;
    const words = await withTimeout(
      aigcAudioToText(recording),
      RECOGNITION_LIMIT_MS,
      '语音识别超时，请稍后重试',
    );
    if (alive() && !words) showToast('未识别到有效语音内容');
    return words;
  } catch (error) {
    log.info('ai-voice', 'voice input failed', { error });
    const fallback = hasStarted ? '语音识别失败，请稍后重试' : '录音启动失败，请稍后重试';
    // The system's permission dialog cancels the touch, so a failed start is told even without it.
    if (hasStarted ? alive() : signedIn()) showToast(resolveErrorText(error, fallback), 'error');
  }
}

/** A timer that is later than this was held back while the person was in another app. */
const HELD_BACK_MS = 1000;

/**
 * Only stops waiting: the work goes on, and its late result is dropped. A limit that ran out in the background
 * begins anew, because the result was held back with it.
 */
const withTimeout = <Result>(work: Promise<Result>, milliseconds: number, message: string) =>
  new Promise<Result>((resolve, reject) => {
    const due = Date.now() + milliseconds;
    const timer = setTimeout(() => {
      if (Date.now() - due > HELD_BACK_MS) resolve(withTimeout(work, milliseconds, message));
      else reject(new Error(message));
    }, milliseconds);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
