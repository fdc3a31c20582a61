import type { DnaProfile } from '../../services/api/account';
import type { AdministrativeArea } from '../../services/api/calendar';
import type { UploadFile } from '../../services/device/uploadFile';
import type { RegionSelection } from '../../services/place/regionSelection';
import { slice } from '../coordinator/slice';

/** The personal data as the editor's pages show them. */
export interface ProfileDraft {
  profileEditNicknameValue: string;
  /** Undisclosed, male, female. */
  profileEditGenderValue: '0' | '1' | '2';
  profileEditBirthdayValue: string;
  profileEditHeightValue: string;
  profileEditWeightValue: string;
  selectedStyleIds: number[];
  regionSelection: RegionSelection;
}

export type ProfileEdits = Partial<ProfileDraft> & {
  /** Only these of the stored styles go: the others may not have been on show when the choice was made. */
  untickedStyleIds?: number[];
};

interface ProfileCells {
  profileLoading: boolean;
  /** Raise it by one, and the profile pages load again. */
  profileReloadKey: number;
  profileErrorText: string | null;
  dnaProfile: DnaProfile | null;
  /** Only what the person has changed. It lies over the stored values, so no load can overwrite it. */
  profileEdits: ProfileEdits;
  profileEditAvatarFile: UploadFile | null;
  profileEditSubmitting: boolean;
  profileEditNicknameErrorText: string | null;
  profileEditBirthdayErrorText: string | null;
  profileEditAvatarErrorText: string | null;
  /** By the code of their parent; the provinces under the empty text. */
  areaLists: Record<string, AdministrativeArea[]>;
  profileEditVisible: boolean;
  wardrobeAddVisible: boolean;
  deactivating: boolean;
}

export const profileSlice = slice<ProfileCells>(() => ({
  profileLoading: false,
  profileReloadKey: 0,
  profileErrorText: null,
  dnaProfile: null,
  profileEdits: {},
  profileEditAvatarFile: null,
  profileEditSubmitting: false,
  profileEditNicknameErrorText: null,
  profileEditBirthdayErrorText: null,
  profileEditAvatarErrorText: null,
  areaLists: {},
  profileEditVisible: false,
  wardrobeAddVisible: false,
  deactivating: false,
}));
