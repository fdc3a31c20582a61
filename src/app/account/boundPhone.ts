import { maskPhoneNumber, normalizePhoneDigits } from '../../services/phoneNumber';
import type { AppState } from '../appState';
import type { App } from '../coordinator/app';

/** The user's number as the service takes it; empty while none is known. */
export const boundPhone = ({ currentUser }: AppState) => normalizePhoneDigits(currentUser?.phone ?? '');

export const maskedBoundPhone = ({ currentUser }: AppState) => maskPhoneNumber(currentUser?.phone);

export const boundPhoneLabel = (state: AppState) => maskedBoundPhone(state) || '未绑定手机号';

/** For a step that can't go on without the number: says so when there is none. */
export function requireBoundPhone({ cells, showToast }: App): string {
  const phone = boundPhone(cells.get());
  if (!phone) showToast('当前未获取到手机号，请稍后重试', 'error');
  return phone;
}
