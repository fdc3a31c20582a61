/*
 * Turns a task's progress and the state of the avatar into short texts for the stage, or undefined
 * where there is nothing to say.
 */
import { clamp } from '../../../design/geometry/clamp';
import type { AvatarProfile } from '../../../services/api/avatar';
import type { AiTryonTask } from '../../../services/api/tryon';
import type { LoadStatus } from '../../../services/loads/loadStatus';

export function formatProgress(task: AiTryonTask | null): string | undefined {
  if (task?.progress === undefined) return undefined;
  return `生成进度：${clamp(Math.round(task.progress), 0, 100)}%`;
}

const avatarTexts = new Map([
  ['PENDING', '数字形象生成中'],
  ['FAILED', '数字形象生成失败'],
]);

/**
 * The load goes before the avatar's own status, so a failed load is told even beside a READY
 * avatar.
 */
export function describeAvatar(status: LoadStatus, avatar: AvatarProfile | null | undefined) {
  if (status === 'loading') return '数字形象同步中';
  if (status === 'failed') return '数字形象获取失败';
  return avatarTexts.get(avatar?.status?.toUpperCase() ?? '');
}
