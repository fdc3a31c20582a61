import { buildQuery } from '../http/query';
import { request } from '../http/request';
import { readPage } from './pages';
import { isStatusIn, pollTask, type TaskPollOptions } from './pollTask';
import { fieldsOf, flag, list, number, type Read, type Reader, record, text, words } from './readers';
import { requestOptional, requestRecord } from './replies';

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

const readGarmentRef = record({
  garmentId: words,
  id: words,
  imageUrl: text,
  cutoutImageUrl: text,
  iconImageUrl: text,
  iconUrl: text,
  coverImageUrl: text,
  coverUrl: text,
  url: text,
  images: list(record({ url: text, isPrimary: flag })),
});
/** A garment of a task. Which of the pictures are there depends on where the garment came from. */
export type GarmentRef = Read<typeof readGarmentRef>;

/** An address, or a record that holds it. */
const readResultImage: Reader<string> = (image) =>
  words(image) ?? words(fieldsOf(image).url) ?? words(fieldsOf(image).imageUrl);

const taskFields = {
  taskId: words,
  taskType: text,
  status: text,
  statusText: text,
  /** 0 to 100. */
  progress: number,
  errorMessage: text,
  prompt: text,
  /** The person who was dressed. */
  mainImageUrl: text,
  /** The first garment's picture. */
  refImageUrl: text,
  garmentRefs: list(readGarmentRef),
  /** The result's address stands in one of the next eight fields. */
  outputUrls: list(words),
  outputImageUrls: list(words),
  resultImageUrls: list(words),
  outputUrl: text,
  outputImageUrl: text,
  resultImageUrl: text,
  images: list(readResultImage),
  imageUrl: text,
  /** Times have a "T" or a blank between date and time. */
  createdAt: text,
  createdAtIso: text,
  updatedAt: text,
  updatedAtIso: text,
};
const readTask = record(taskFields, 'taskId');
export type AiTryonTask = Read<typeof readTask>;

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

export const submitAiTryonTask = (body: AiTryonSubmitRequest) =>
  requestRecord(
    readTask,
    { path: '/ai/tryon/tasks', method: 'POST', body },
    '试穿任务提交失败，未返回任务 ID',
  );

/** A reply without any data is a failure, which each screen tells in its own words. One without `items` is empty. */
export function listAiTryonTasks(query: TryonTaskQuery = {}) {
  const { taskType = 'TRYON', status, page, pageSize } = query;
  const path = `/ai/tasks${buildQuery({ taskType, status, page, pageSize })}`;
  return requestRecord((reply) => (reply ? readPage(readTask, reply, query) : undefined), { path }, '');
}

/** A reply that says nothing leaves a task without a status, which has not finished. */
const requestTask = async (taskId: string, path: string): Promise<AiTryonTask> => ({
  taskId,
  ...(await requestOptional(record(taskFields), { path })),
});

/** The whole task, with its garments and results. */
export const getAiTryonTask = (taskId: string) =>
  requestTask(taskId, `/ai/tasks/${encodeURIComponent(taskId)}`);

export const getAiTryonTaskStatus = (taskId: string) => requestTask(taskId, tryonTaskPath(taskId));

export const deleteAiTryonTask = (taskId: string) =>
  request<void>({ path: tryonTaskPath(taskId), method: 'DELETE' });

/** Ends with the finished task, whether it succeeded or failed. */
export const pollAiTryonTask = (taskId: string, options?: TaskPollOptions<AiTryonTask>) =>
  pollTask(
    {
      read: () => getAiTryonTaskStatus(taskId),
      isFinished: (task) => isAiTryonTaskTerminal(task.status),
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
    task?.images?.[0],
    task?.imageUrl,
  ];
  return candidates.find(Boolean) ?? null;
}

const tryonTaskPath = (taskId: string) => `/ai/tryon/tasks/${encodeURIComponent(taskId)}`;
