import type { CurrentUser, DnaProfile } from '../../services/api/account';
import { toRegionSelection } from '../../services/place/regionSelection';
import type { AppState } from '../appState';
import { resolveStyleTagIds } from '../dictionaries/styles';
import type { ProfileDraft } from './state';

export type DraftSources = Pick<AppState, 'currentUser' | 'dnaProfile' | 'styleTags' | 'profileEdits'>;

/** The person's changes over the body profile, and that over the user. A stored 0 says nothing. */
export function profileDraft({
  currentUser: user,
  dnaProfile: body,
  styleTags,
  profileEdits,
}: DraftSources): ProfileDraft {
  const { selectedStyleIds: ticked = [], untickedStyleIds: unticked = [], ...edits } = profileEdits;
  const storedStyleIds = body
    ? (body.stylePreferenceTagIds ?? [])
    : resolveStyleTagIds(styleTags, user?.styles ?? []);
  const gender = body?.gender || user?.gender;
  return {
    profileEditNicknameValue: user?.nickname ?? '',
    profileEditGenderValue: gender === 1 ? '1' : gender === 2 ? '2' : '0',
    profileEditBirthdayValue: body?.birthday || user?.birthday || '',
    profileEditHeightValue: String(body?.height || user?.height || ''),
    profileEditWeightValue: String(body?.weight || user?.weight || ''),
    selectedStyleIds: [...new Set([...storedStyleIds.filter((id) => !unticked.includes(id)), ...ticked])],
    regionSelection: toRegionSelection(body),
    ...edits,
  };
}

/** The words of onboarding stand in only until there is a body profile, or a new choice. */
export function styleNames(sources: DraftSources): string[] {
  const { currentUser, dnaProfile, styleTags, profileEdits } = sources;
  if (!dnaProfile && !profileEdits.selectedStyleIds) return currentUser?.styles ?? [];
  return profileDraft(sources).selectedStyleIds.flatMap(
    (id) => styleTags.find((tag) => tag.id === id)?.name ?? [],
  );
}

export function checkProfileDraft({ profileEditNicknameValue, profileEditBirthdayValue }: ProfileDraft) {
  return {
    profileEditNicknameErrorText: profileEditNicknameValue.trim() ? null : '请输入昵称',
    profileEditBirthdayErrorText: /^(\d{4}-\d{2}-\d{2})?$/.test(profileEditBirthdayValue)
      ? null
      : '生日格式需为 yyyy-MM-dd',
  };
}

/** What a save sends for the user and for the body profile. Null while height or weight is missing. */
export function profileBodies(draft: ProfileDraft, stored: DnaProfile | null) {
  const shared = {
    gender: Number(draft.profileEditGenderValue),
    ...(draft.profileEditBirthdayValue && { birthday: draft.profileEditBirthdayValue }),
    height: Number(draft.profileEditHeightValue),
    weight: Number(draft.profileEditWeightValue),
  };
  if (!(shared.height > 0 && shared.weight > 0)) return null;
  const { shoulderWidth, chest, waist, hip } = stored ?? {};
  return {
    user: { nickname: draft.profileEditNicknameValue.trim(), ...shared },
    body: {
      ...shared,
      // The service takes a measurement that is left out as deleted.
      ...{ shoulderWidth, chest, waist, hip },
      // Empty fields go too, or the former city would stay under the new province.
      ...(Object.values(draft.regionSelection).some(Boolean) && draft.regionSelection),
      stylePreferenceTagIds: draft.selectedStyleIds,
    },
  };
}

export const displayName = (user: CurrentUser | null) => user?.nickname || '未设置昵称';

export const storedAvatar = (user: CurrentUser | null) =>
  user?.avatarUrl ? { uri: user.avatarUrl } : undefined;
