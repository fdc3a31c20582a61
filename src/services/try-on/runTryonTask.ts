import { screenReader } from '../../platform/screen-reader/screenReader';
import {
  type AiTryonSubmitRequest,
  type AiTryonTask,
  isAiTryonTaskSuccessful,
  pollAiTryonTask,
  submitAiTryonTask,
} from '../api/tryon';

export const NO_RESULT_PICTURE = '试穿任务已完成，但暂未返回结果图';

interface TryonRun {
  timeoutMs: number;
  signal: AbortSignal;
  onSubmitted: (task: AiTryonTask) => void;
  onPoll: (task: AiTryonTask) => void;
}

/** Starts a try-on and ends with the finished task, whether it succeeded or failed. Once aborted it tells nothing. */
export async function runTryonTask(
  body: AiTryonSubmitRequest,
  { timeoutMs, signal, onSubmitted, onPoll }: TryonRun,
): Promise<AiTryonTask> {
  const { taskId, status } = await submitAiTryonTask(body);
  if (signal.aborted) throw new Error('轮询已取消');
  onSubmitted({ taskId, status: status || 'PENDING', statusText: '试穿任务已提交' });
  const task = await pollAiTryonTask(taskId, {
    timeoutMs,
    signal,
    onPoll: (task) => {
      if (!signal.aborted) onPoll(task);
    },
  });
  // Why one has failed stands on the screen, but the picture of one that succeeded says nothing.
  if (!signal.aborted && isAiTryonTaskSuccessful(task.status)) screenReader.announce('试穿已完成');
  return task;
}

/** Why a finished task failed; nothing if it didn't. */
export const resolveTaskFailure = ({ status, errorMessage, statusText }: AiTryonTask, fallback: string) =>
  isAiTryonTaskSuccessful(status) ? undefined : errorMessage || statusText || fallback;
