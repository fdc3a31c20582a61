import { buildQuery } from '../http/query';
import { request } from '../http/request';
import { isStatusIn, pollTask, type TaskPollOptions } from './pollTask';
import { firstList } from './replies';

export const TRYON_SUCCESS_STATUSES: ReadonlySet<string> = new Set([
  'SUCCEEDED',
  'SUCCEED',
  'SUCCESS',
  'COMPLETED',
  'COMPLETE',
  'READY',
  'FINISHED',
  'FINISH',
  'DONE',
]);

export const TRYON_FAILURE_STATUSES: ReadonlySet<string> = new Set([
  'FAILED',
  'FAIL',
  'FAILURE',
  'ERROR',
  'CANCELLED',
  'CANCELED',
]);

/** A garment of a task. Which of the pictures are there depends on where the garment came from. */
export interface GarmentRef {
  garmentId?: number | string;
  id?: number | string;
  imageUrl?: string;
  cutoutImageUrl?: string;
  iconImageUrl?: string;
  iconUrl?: string;
  coverImageUrl?: string;
  coverUrl?: string;
  url?: string;
  images?: { url?: string; isPrimary?: boolean }[];
}

export interface AiTryonTask {
  taskId: string;
  taskType?: string;
  status?: string;
  statusText?: string;
  /** 0 to 100. */
  progress?: number;
  errorMessage?: string;
  prompt?: string;
  /** The person who was dressed. */
  mainImageUrl?: string;
  /** The first garment's picture. */
  refImageUrl?: string;
  garmentRefs?: GarmentRef[];
  /** The result's address stands in one of the next eight fields. */
  outputUrls?: string[];
  outputImageUrls?: string[];
  resultImageUrls?: string[];
  outputUrl?: string;
  outputImageUrl?: string;
  resultImageUrl?: string;
  images?: (string | { url?: string; imageUrl?: string })[];
  imageUrl?: string;
  /** Times have a "T" or a blank between date and time. */
  createdAt?: string;
  createdAtIso?: string;
  updatedAt?: string;
  updatedAtIso?: string;
}

export interface AiTryonSubmitRequest {
  /** The avatar's picture. */
  faceImageUrl: string;
  garmentIds?: (number | string)[];
  /** For a single garment. */
  garmentImageUrl?: string;
  garmentImageUrls?: string[];
}

interface TryonTaskQuery {
  taskType?: string;
  status?: string;
  page?: number;
  pageSize?: number;
}

export async function submitAiTryonTask(
  body: AiTryonSubmitRequest,
): Promise<{ taskId: string; status?: string }> {
  const task = await request<{ taskId: string; status?: string } | null>({
    path: '/ai/tryon/tasks',
    method: 'POST',
    body,
  });
  if (!task?.taskId) throw new Error('试穿任务提交失败，未返回任务 ID');
  return task;
}

export async function listAiTryonTasks(query: TryonTaskQuery = {}): Promise<{ items: AiTryonTask[] }> {
  const { taskType = 'TRYON', status, page, pageSize } = query;
  const reply = await request({ path: `/ai/tasks${buildQuery({ taskType, status, page, pageSize })}` });
  return { items: firstList(reply, ['items']) };
}

/** The whole task, with its garments and results. */
export const getAiTryonTask = (taskId: string) =>
  request<AiTryonTask>({ path: `/ai/tasks/${encodeURIComponent(taskId)}` });

export const getAiTryonTaskStatus = (taskId: string) => request<AiTryonTask>({ path: tryonTaskPath(taskId) });

export const deleteAiTryonTask = (taskId: string) =>
  request<void>({ path: tryonTaskPath(taskId), method: 'DELETE' });

/** Ends with the finished task, whether it succeeded or failed. */
export const pollAiTryonTask = (taskId: string, options?: TaskPollOptions<AiTryonTask>) =>
  pollTask(
    {
      read: () => getAiTryonTaskStatus(taskId),
      isFinished: (task) => isAiTryonTaskTerminal(task?.status),
      timeoutMs: 120_000,
      timeoutMessage: '试穿任务轮询超时',
    },
    options,
  );

export const isAiTryonTaskSuccessful = (status: string | null | undefined): boolean =>
  isStatusIn(TRYON_SUCCESS_STATUSES, status);

export const isAiTryonTaskTerminal = (status: string | null | undefined): boolean =>
  isAiTryonTaskSuccessful(status) || isStatusIn(TRYON_FAILURE_STATUSES, status);

export function resolveAiTryonResultImage(task: AiTryonTask | null | undefined): string | null {
  const candidates = [
    task?.outputUrls?.[0],
    task?.outputImageUrls?.[0],
    task?.resultImageUrls?.[0],
    task?.outputUrl,
    task?.outputImageUrl,
    task?.resultImageUrl,
    ...(task?.images ?? []).map((image) =>
      typeof image === 'string' ? image.trim() && image : image.url || image.imageUrl,
    ),
    task?.imageUrl,
  ];
  return candidates.find(Boolean) ?? null;
}

const tryonTaskPath = (taskId: string) => `/ai/tryon/tasks/${encodeURIComponent(taskId)}`;
