import {
  type CurrentUser,
  type DnaProfile,
  type GarmentQuota,
  getCurrentUserDnaProfile,
  getGarmentQuota,
} from '../../services/api/account';
import { bootstrapCurrentUser, hydrateAuthSession } from '../../services/session';
import type { App } from '../coordinator/app';

/** The profile pages always show the service's latest word. */
export async function loadProfile({ cells }: App, signal: AbortSignal) {
  if (signal.aborted) return;
  cells.set({ profileLoading: true, profileErrorText: null });
  let user: CurrentUser | null = null;
  let profileErrorText: string | null = null;
  try {
    if (await hydrateAuthSession()) user = await bootstrapCurrentUser();
    else profileErrorText = '当前未登录，请先登录后查看个人信息';
  } catch {
    profileErrorText = '个人信息加载失败，请稍后重试';
  }
  if (signal.aborted) return;
  cells.set({ currentUser: user, profileLoading: false, profileErrorText });
  if (!user) return;

  cells.set({ accountSecurityErrorText: null, profileEditNicknameValue: user.nickname ?? '' });
  const [profile, quota] = await Promise.all([
    getCurrentUserDnaProfile().catch(() => null),
    getGarmentQuota().catch(() => null),
  ]);
  if (signal.aborted) return;
  cells.set({ ...profileDraft(user, profile), suggestionText: describeProfile(profile, quota) });
}

const genderValue = (gender: number | undefined) => (gender === 1 ? '1' : gender === 2 ? '2' : '0');
const asText = (value: number | undefined) => String(value ?? '');

function profileDraft(user: CurrentUser, profile: DnaProfile | null) {
  return {
    dnaProfile: profile,
    profileEditGenderValue: genderValue(profile?.gender ?? user.gender),
    profileEditBirthdayValue: profile?.birthday || user.birthday || '',
    profileEditHeightValue: asText(profile?.height ?? user.height),
    profileEditWeightValue: asText(profile?.weight ?? user.weight),
    selectedStyleIds: profile?.stylePreferenceTagIds ?? [],
    regionSelection: {
      provinceCode: profile?.provinceCode ?? '',
      provinceName: profile?.provinceName ?? '',
      cityCode: profile?.cityCode ?? '',
      cityName: profile?.cityName ?? '',
      districtCode: profile?.districtCode ?? '',
      districtName: profile?.districtName ?? '',
    },
  } as const;
}

/** What matters most: a nearly full wardrobe, then how full it is, then the level of the body profile. */
function describeProfile(profile: DnaProfile | null, quota: GarmentQuota | null): string {
  if (quota?.warningMessage) return quota.warningMessage;
  if (quota) {
    return `当前已使用 ${quota.currentCount}/${quota.maxCount}，占比 ${Math.round(quota.usagePercentage)}%`;
  }
  if (!profile) return '个人资料已同步，可继续完善更多信息';
  return `DNA等级 Lv.${profile.agentLevel ?? 0} · 反馈 ${profile.feedbackCount ?? 0} 次`;
}
