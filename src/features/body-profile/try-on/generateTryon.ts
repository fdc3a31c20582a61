import {
  type AiTryonSubmitRequest,
  type AiTryonTask,
  getAiTryonTask,
  resolveAiTryonResultImage,
} from '../../../services/api/tryon';
import { resolveErrorText } from '../../../services/errorText';
import { NO_RESULT_PICTURE, resolveTaskFailure, runTryonTask } from '../../../services/try-on/runTryonTask';

const FAILED = '试穿生成失败，请稍后重试';

/** Follows a try-on to its end, and tells each state of the task. Ends with why there is no result, or with nothing. */
export async function generateTryon(
  body: AiTryonSubmitRequest,
  signal: AbortSignal,
  onTask: (task: AiTryonTask) => void,
): Promise<string | undefined> {
  try {
    const finished = await runTryonTask(body, {
      timeoutMs: 180_000,
      signal,
      onSubmitted: (task) => onTask({ ...task, progress: 0 }),
      onPoll: (task) => onTask({ ...task, statusText: task.statusText || '试穿生成中' }),
    });
    const failure = resolveTaskFailure(finished, FAILED);
    if (failure || signal.aborted) return failure;

    // The whole record adds garments and time. Without it the try-on has succeeded all the same.
    const whole = await getAiTryonTask(finished.taskId).catch(() => undefined);
    const task = whole && resolveAiTryonResultImage(whole) ? whole : { ...whole, ...finished };
    onTask(task);
    return resolveAiTryonResultImage(task) ? undefined : task.errorMessage || NO_RESULT_PICTURE;
  } catch (error) {
    return resolveErrorText(error, FAILED);
  }
}
