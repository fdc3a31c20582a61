import type { FilePart } from '../../platform/http/types';
import { buildQuery } from '../http/query';
import { request } from '../http/request';
import { isStatusIn, pollTask, type TaskPollOptions } from './pollTask';
import { isAiTryonTaskTerminal } from './tryon';

export const AVATAR_TERMINAL_STATUSES: ReadonlySet<string> = new Set(['READY', 'FAILED']);
export const AVATAR_READY_STATUSES: ReadonlySet<string> = new Set(['READY']);

export interface AvatarProfile {
  id?: number | string;
  taskId?: string;
  /** PENDING, READY or FAILED. */
  status?: string;
  /** The photo that the avatar was made from. */
  sourceImageUrl?: string;
  modelImageUrls?: string[];
  errorMessage?: string;
  createdAt?: string;
  updatedAt?: string;
}

export interface AvatarCreateRequest {
  faceImageUrl: string;
  gender?: '男' | '女';
  heightCm?: number;
  weightKg?: number;
  userPrompt?: string;
}

export interface AvatarTask {
  taskId?: string;
  /** In the words of the try-on tasks. */
  status?: string;
  statusText?: string;
  /** A fraction up to 1, above that a percentage. */
  progress?: number;
  errorMessage?: string;
  errorCode?: string | number;
  elapsedSeconds?: number;
  /** Tasks ahead of this one. */
  queuePosition?: number;
}

export const createAvatarProfile = (body: AvatarCreateRequest) =>
  request<AvatarProfile>({ path: '/ai/avatars', method: 'POST', body });

/** Ends with the stored photo's address, or with a record that holds it. */
export const uploadAvatarPhoto = (photo: FilePart) =>
  request<unknown>({
    path: '/ai/avatars/photos',
    method: 'POST',
    contentType: 'multipart',
    body: { photo },
  });

/** Nothing when the user has no avatar. */
export const getLatestAvatarProfile = () => request<AvatarProfile | null>({ path: '/ai/avatars/latest' });

export const listAvatarTasks = (query: { status?: string; page?: number; pageSize?: number } = {}) =>
  request<unknown>({ path: `/ai/avatars/tasks${buildQuery(query)}` });

export const getAvatarTask = (taskId: string) =>
  request<AvatarTask>({ path: `/ai/avatars/tasks/${encodeURIComponent(taskId)}` });

/** Ends with the finished task, whether it succeeded or failed. */
export const pollAvatarTask = (taskId: string, options?: TaskPollOptions<AvatarTask>) =>
  pollTask(
    {
      read: () => getAvatarTask(taskId),
      isFinished: (task) => isAiTryonTaskTerminal(task?.status),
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
