import type { FilePart } from '../../platform/http/types';
import { request } from '../http/request';
import type { TokenFields } from '../http/tokenStore';
import { requestRecord } from './replies';

export const AUTH_LOGIN_TYPE = { code: 'sms', password: 'password' } as const;

export const SMS_PURPOSE = {
  register: 'register',
  login: 'login',
  resetPassword: 'reset_password',
  bindPhone: 'bind_phone',
} as const;

export type SmsPurpose = (typeof SMS_PURPOSE)[keyof typeof SMS_PURPOSE];

export interface LoginResult extends TokenFields {
  userId: number;
  phone?: string;
  phoneTail4?: string;
  nickname?: string;
  avatarUrl?: string;
}

/** Right after a sign-in only the first four fields are known. */
export interface CurrentUser {
  userId: number;
  phone?: string;
  nickname?: string;
  avatarUrl?: string;
  /** 0 undisclosed, 1 male, 2 female. */
  gender?: number;
  genderDesc?: string;
  /** "YYYY-MM-DD". */
  birthday?: string | null;
  /** Centimetres. */
  height?: number | null;
  /** Kilograms. */
  weight?: number | null;
  styles?: string[];
  onboardingCompleted?: boolean;
  hasPassword?: boolean;
}

export type CurrentUserChanges = Partial<Omit<CurrentUser, 'userId' | 'genderDesc' | 'hasPassword'>>;

export interface GarmentQuota {
  currentCount: number;
  maxCount: number;
  /** 0 to 100, not rounded. */
  usagePercentage: number;
  warningMessage: string;
}

/** Lengths in centimetres, weight in kilograms. */
export interface DnaProfile {
  gender?: number;
  birthday?: string;
  height?: number;
  weight?: number;
  shoulderWidth?: number | null;
  chest?: number | null;
  waist?: number | null;
  hip?: number | null;
  provinceCode?: string;
  provinceName?: string;
  cityCode?: string;
  cityName?: string;
  districtCode?: string;
  districtName?: string;
  stylePreferenceTagIds?: number[];
  /** Only in replies. */
  agentLevel?: number;
  /** Only in replies. */
  feedbackCount?: number;
}

export type DnaProfileChanges = Omit<DnaProfile, 'agentLevel' | 'feedbackCount'>;

export type LoginBody =
  | { phone: string; loginType: typeof AUTH_LOGIN_TYPE.code; code: string }
  | { phone: string; loginType: typeof AUTH_LOGIN_TYPE.password; password: string };

export const register = (body: { phone: string; code: string; password: string }) =>
  request<LoginResult>({ path: '/users', method: 'POST', body, auth: 'none' });

export const login = (body: LoginBody) =>
  request<LoginResult>({ path: '/sessions', method: 'POST', body, auth: 'none' });

/** An expired session needs no refresh only to be ended. */
export const logout = () =>
  request<void>({ path: '/sessions/current', method: 'DELETE', authRefresh: false, retryOnAuth: false });

export const cancelCurrentUser = (body: { userId: number; confirmDelete: true }) =>
  request<void>({ path: '/users/cancel', method: 'DELETE', body });

/** Carries the old header itself, so that a refusal ends the refresh instead of starting another one. */
export const refreshToken = (body: { refreshToken: string }, authorization: string) =>
  request<TokenFields>({
    path: '/tokens/refresh',
    method: 'POST',
    body,
    headers: authorization ? { Authorization: authorization } : {},
    auth: 'none',
  });

export const getCurrentUser = () => requestRecord<CurrentUser>('userId', { path: '/users/me' });

export const updateCurrentUser = (body: CurrentUserChanges) =>
  request<CurrentUser>({ path: '/users/me', method: 'PUT', body });

/** Ends with the stored picture's address. */
export const uploadCurrentUserAvatar = (file: FilePart) =>
  request<string>({ path: '/users/me/avatar', method: 'POST', contentType: 'multipart', body: { file } });

/** Null until a profile was saved. */
export const getCurrentUserDnaProfile = () => request<DnaProfile | null>({ path: '/users/me/dna-profile' });

export const updateCurrentUserDnaProfile = (body: DnaProfileChanges) =>
  request<DnaProfile>({ path: '/users/me/dna-profile', method: 'PUT', body });

export const getGarmentQuota = () => request<GarmentQuota>({ path: '/garments/quota' });

export const resetPassword = (body: { phone: string; code: string; newPassword: string }) =>
  request<void>({ path: '/password-resets', method: 'POST', body, auth: 'none' });

export const setPassword = (password: string) =>
  request<void>({ path: '/users/me/password', method: 'PATCH', body: { password } });

export const bindPhoneAfterOAuth = (body: { bindToken: string; phone: string; code: string }) =>
  request<LoginResult>({ path: '/oauth/phone-bindings', method: 'POST', body, auth: 'none' });

export const sendSmsVerification = (body: { phone: string; purpose: SmsPurpose }) =>
  request<void>({ path: '/sms/verifications', method: 'POST', body, auth: smsAuth(body.purpose) });

export const verifySmsCode = (body: { phone: string; code: string; purpose: SmsPurpose }) =>
  request<void>({ path: '/sms/verifications/verify', method: 'POST', body, auth: smsAuth(body.purpose) });

/** A new phone is bound to the signed-in user; all other codes serve people who aren't signed in. */
const smsAuth = (purpose: SmsPurpose) => (purpose === SMS_PURPOSE.bindPhone ? 'required' : 'none');
