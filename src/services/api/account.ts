import type { FilePart } from '../../platform/http/types';
import { request } from '../http/request';
import { flag, id, list, number, or, type Read, record, text, words } from './readers';
import { readStoredAddress, requestOptional, requestRecord, requestSaved } from './replies';

export const AUTH_LOGIN_TYPE = { code: 'sms', password: 'password' } as const;

export const SMS_PURPOSE = {
  register: 'register',
  login: 'login',
  resetPassword: 'reset_password',
  bindPhone: 'bind_phone',
} as const;

export type SmsPurpose = (typeof SMS_PURPOSE)[keyof typeof SMS_PURPOSE];

const tokenFields = { accessToken: words, refreshToken: text, tokenType: text, expiresIn: number };
const identityFields = { userId: id, phone: text, nickname: text, avatarUrl: text };
const bodyFields = {
  /** 0 undisclosed, 1 male, 2 female. */
  gender: number,
  /** "YYYY-MM-DD". */
  birthday: text,
  /** Centimetres, as all lengths. */
  height: number,
  /** Kilograms. */
  weight: number,
};
const userFields = {
  ...identityFields,
  ...bodyFields,
  genderDesc: text,
  styles: list(words),
  onboardingCompleted: flag,
  hasPassword: flag,
};

const readLogin = record({ ...tokenFields, ...identityFields, phoneTail4: text }, 'accessToken');
export type LoginResult = Read<typeof readLogin>;

export const readCurrentUser = record(userFields, 'userId');
/** Right after a sign-in only id, phone, nickname and picture are known. */
export type CurrentUser = Read<typeof readCurrentUser>;

/** Null empties a field. */
type Changes<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

export type CurrentUserChanges = Changes<Omit<CurrentUser, 'userId' | 'genderDesc' | 'hasPassword'>>;

const readQuota = record(
  {
    currentCount: number,
    maxCount: number,
    /** 0 to 100, not rounded. */
    usagePercentage: number,
    warningMessage: or(text, ''),
  },
  'currentCount',
  'maxCount',
);
export type GarmentQuota = Required<Read<typeof readQuota>>;

const readDnaProfile = record({
  ...bodyFields,
  shoulderWidth: number,
  chest: number,
  waist: number,
  hip: number,
  provinceCode: text,
  provinceName: text,
  cityCode: text,
  cityName: text,
  districtCode: text,
  districtName: text,
  stylePreferenceTagIds: list(number),
  agentLevel: number,
  feedbackCount: number,
});
export type DnaProfile = Read<typeof readDnaProfile>;

export type DnaProfileChanges = Changes<Omit<DnaProfile, 'agentLevel' | 'feedbackCount'>>;

export type LoginBody =
  | { phone: string; loginType: typeof AUTH_LOGIN_TYPE.code; code: string }
  | { phone: string; loginType: typeof AUTH_LOGIN_TYPE.password; password: string };

/** A reply without a token fails without words, so that the user reads what the caller says about it. */
const requestLogin = (path: string, body: object) =>
  requestRecord(readLogin, { path, method: 'POST', body, auth: 'none' }, '');

export const register = (body: { phone: string; code: string; password: string }) =>
  requestLogin('/users', body);

export const login = (body: LoginBody) => requestLogin('/sessions', body);

/** An expired session needs no refresh only to be ended. */
export const logout = () =>
  request<void>({ path: '/sessions/current', method: 'DELETE', authRefresh: false, retryOnAuth: false });

export const cancelCurrentUser = (body: { userId: number; confirmDelete: true }) =>
  request<void>({ path: '/users/cancel', method: 'DELETE', body });

/**
 * Null when the reply has no token. Carries the old header itself, so that a refusal ends the refresh instead of
 * starting another one.
 */
export const refreshToken = (body: { refreshToken: string }, authorization: string) =>
  requestOptional(record(tokenFields, 'accessToken'), {
    path: '/tokens/refresh',
    method: 'POST',
    body,
    headers: authorization ? { Authorization: authorization } : {},
    auth: 'none',
  });

export const getCurrentUser = () => requestRecord(readCurrentUser, { path: '/users/me' });

export const updateCurrentUser = (body: CurrentUserChanges) =>
  requestSaved(record(userFields), { path: '/users/me', method: 'PUT', body });

/** Ends with the stored picture's address. */
export const uploadCurrentUserAvatar = (file: FilePart) =>
  requestRecord(
    readStoredAddress,
    { path: '/users/me/avatar', method: 'POST', contentType: 'multipart', body: { file } },
    '',
  );

/** Null until a profile was saved. */
export const getCurrentUserDnaProfile = () =>
  requestOptional(readDnaProfile, { path: '/users/me/dna-profile' });

export const updateCurrentUserDnaProfile = (body: DnaProfileChanges) =>
  requestSaved(readDnaProfile, { path: '/users/me/dna-profile', method: 'PUT', body });

export async function getGarmentQuota(): Promise<GarmentQuota> {
  const quota = await requestRecord(readQuota, { path: '/garments/quota' });
  return { usagePercentage: quota.maxCount && (100 * quota.currentCount) / quota.maxCount, ...quota };
}

export const resetPassword = (body: { phone: string; code: string; newPassword: string }) =>
  request<void>({ path: '/password-resets', method: 'POST', body, auth: 'none' });

export const setPassword = (password: string) =>
  request<void>({ path: '/users/me/password', method: 'PATCH', body: { password } });

export const bindPhoneAfterOAuth = (body: { bindToken: string; phone: string; code: string }) =>
  requestLogin('/oauth/phone-bindings', body);

export const sendSmsVerification = (body: { phone: string; purpose: SmsPurpose }) =>
  request<void>({ path: '/sms/verifications', method: 'POST', body, auth: smsAuth(body.purpose) });

export const verifySmsCode = (body: { phone: string; code: string; purpose: SmsPurpose }) =>
  request<void>({ path: '/sms/verifications/verify', method: 'POST', body, auth: smsAuth(body.purpose) });

/** A new phone is bound to the signed-in user; all other codes serve people who aren't signed in. */
const smsAuth = (purpose: SmsPurpose) => (purpose === SMS_PURPOSE.bindPhone ? 'required' : 'none');
