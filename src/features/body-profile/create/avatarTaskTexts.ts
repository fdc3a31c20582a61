/*
 * Turns a task as the service reports it into the percentage and two lines of text for the
 * progress display. The status is looked at first, and the other fields only fill in the wording.
 */
import { clamp } from '../../../design/geometry/clamp';
import type { AvatarTask } from '../../../services/api/avatar';
import { isStatusIn } from '../../../services/api/pollTask';

export const GENERATING = '生成中，请稍后';

/**
 * Written in upper case; isStatusIn also matches a status such as "ready".
 */
const DONE = new Set(['READY', 'SUCCESS', 'SUCCEEDED', 'COMPLETED']);
const FAILED = new Set(['FAILED', 'ERROR']);

/** The service tells a fraction up to 1, and a percentage above that. */
export const normalizeAvatarProgress = (progress = 0) =>
  clamp(Math.round(progress <= 1 ? progress * 100 : progress), 0, 100);

function resolveAvatarStatusText({ status, statusText, errorMessage }: AvatarTask) {
  if (isStatusIn(DONE, status)) return statusText || '生成完成';
  if (isStatusIn(FAILED, status)) return errorMessage || statusText || '生成失败，请稍后重试';
  return statusText || GENERATING;
}

/**
 * The first fact that is known wins: elapsed time, then the queue, then progress. The default of
 * -1 means no time was told, so a real 0 still reads "已用0s", while a queue position of 0 is passed
 * over.
 */
function resolveAvatarStatusDetailText({
  status,
  errorCode,
  elapsedSeconds = -1,
  queuePosition = 0,
  progress,
}: AvatarTask) {
  if (isStatusIn(DONE, status)) return '数字形象已生成';
  if (isStatusIn(FAILED, status))
    return errorCode && errorCode !== '0' ? `错误码 ${errorCode}` : '请返回后重新发起生成';
  if (elapsedSeconds >= 0) return `处理中，已用${elapsedSeconds}s`;
  if (queuePosition > 0) return `排队中，前面还有${queuePosition}个任务`;
  return progress === undefined ? '请稍候' : `进度 ${normalizeAvatarProgress(progress)}%`;
}

/** There is no task until the service has taken the request. */
export function describeProgress(task: AvatarTask | undefined, error: string | undefined) {
  return {
    percent: normalizeAvatarProgress(task?.progress),
    title: error ?? (task ? resolveAvatarStatusText(task) : GENERATING),
    detail: error ?? (task ? resolveAvatarStatusDetailText(task) : '处理中，请稍候'),
  };
}
