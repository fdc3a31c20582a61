import type { FilePart } from '../../platform/http/types';
import { buildQuery } from '../http/query';
import { requestPage } from './pages';
import { isStatusIn, pollTask, type TaskPollOptions } from './pollTask';
import { list, number, type Read, type Reader, record, text, words } from './readers';
import { readStoredAddress, requestOptional, requestRecord } from './replies';
import { isAiTryonTaskTerminal } from './tryon';

export const AVATAR_TERMINAL_STATUSES: ReadonlySet<string> = new Set(['READY', 'FAILED']);
export const AVATAR_READY_STATUSES: ReadonlySet<string> = new Set(['READY']);

const readProfile = record({
  id: words,
  taskId: words,
  /** PENDING, READY or FAILED. */
  status: words,
  /** The photo that the avatar was made from. */
  sourceImageUrl: words,
  modelImageUrls: list(words),
  errorMessage: text,
  createdAt: text,
  updatedAt: text,
});
export type AvatarProfile = Read<typeof readProfile>;

/** "No avatar" may also come as a record with nothing in it. */
const readExistingProfile: Reader<AvatarProfile> = (reply) => {
  const profile = readProfile(reply);
  const { id, taskId, status, sourceImageUrl, modelImageUrls } = profile ?? {};
  return id || taskId || status || sourceImageUrl || modelImageUrls?.length ? profile : undefined;
};

export interface AvatarCreateRequest {
  faceImageUrl: string;
  gender?: '男' | '女';
  heightCm?: number;
  weightKg?: number;
  userPrompt?: string;
}

const readTask = record({
  taskId: words,
  /** In the words of the try-on tasks. */
  status: text,
  statusText: text,
  /** A fraction up to 1, above that a percentage. */
  progress: number,
  errorMessage: text,
  errorCode: text,
  elapsedSeconds: number,
  /** Tasks ahead of this one. */
  queuePosition: number,
});
export type AvatarTask = Read<typeof readTask>;

export const createAvatarProfile = async (body: AvatarCreateRequest): Promise<AvatarProfile> =>
  (await requestOptional(readProfile, { path: '/ai/avatars', method: 'POST', body })) ?? {};

/** Ends with the stored photo's address. */
export const uploadAvatarPhoto = (photo: FilePart) =>
  requestRecord(
    readStoredAddress,
    { path: '/ai/avatars/photos', method: 'POST', contentType: 'multipart', body: { photo } },
    '上传成功，但未返回可用图片地址',
  );

/** Null when the user has no avatar. */
export const getLatestAvatarProfile = () =>
  requestOptional(readExistingProfile, { path: '/ai/avatars/latest' });

export const listAvatarTasks = (query: { status?: string; page?: number; pageSize?: number } = {}) =>
  requestPage(readTask, { path: `/ai/avatars/tasks${buildQuery(query)}` }, query);

export const getAvatarTask = async (taskId: string): Promise<AvatarTask> => ({
  taskId,
  ...(await requestOptional(readTask, { path: `/ai/avatars/tasks/${encodeURIComponent(taskId)}` })),
});

/** Ends with the finished task, whether it succeeded or failed. */
export const pollAvatarTask = (taskId: string, options?: TaskPollOptions<AvatarTask>) =>
  pollTask(
    {
      read: () => getAvatarTask(taskId),
      isFinished: (task) => isAiTryonTaskTerminal(task.status),
      timeoutMs: 60_000,
      timeoutMessage: '数字形象进度轮询超时',
    },
    options,
  );

/** Ends with the finished avatar, or at once when there is none to wait for. */
export const pollLatestAvatarProfile = (options?: TaskPollOptions<AvatarProfile | null>) =>
  pollTask(
    {
      read: getLatestAvatarProfile,
      isFinished: (profile) => !profile?.status || isAvatarProfileTerminal(profile.status),
      timeoutMs: 60_000,
      timeoutMessage: '数字形象轮询超时',
    },
    options,
  );

export const isAvatarProfileTerminal = (status: string | null | undefined): boolean =>
  isStatusIn(AVATAR_TERMINAL_STATUSES, status);

export const isAvatarProfileReady = (status: string | null | undefined): boolean =>
  isStatusIn(AVATAR_READY_STATUSES, status);

export const resolveLatestAvatarImage = (profile: AvatarProfile | null | undefined): string | null =>
  profile?.modelImageUrls?.[0] || profile?.sourceImageUrl || null;
