import type { DnaProfile } from '../../services/api/account';
import { slice } from '../coordinator/slice';

export interface RegionSelection {
  provinceCode: string;
  provinceName: string;
  cityCode: string;
  cityName: string;
  districtCode: string;
  districtName: string;
}

const emptyRegion: RegionSelection = {
  provinceCode: '',
  provinceName: '',
  cityCode: '',
  cityName: '',
  districtCode: '',
  districtName: '',
};

interface ProfileCells {
  profileLoading: boolean;
  /** One more makes the profile pages ask again. */
  profileReloadKey: number;
  profileErrorText: string | null;
  suggestionText: string | null;
  dnaProfile: DnaProfile | null;
  profileEditNicknameValue: string;
  profileEditGenderValue: '0' | '1' | '2';
  profileEditBirthdayValue: string;
  profileEditHeightValue: string;
  profileEditWeightValue: string;
  selectedStyleIds: number[];
  regionSelection: RegionSelection;
}

export const profileSlice = slice<ProfileCells>(() => ({
  profileLoading: false,
  profileReloadKey: 0,
  profileErrorText: null,
  suggestionText: null,
  dnaProfile: null,
  profileEditNicknameValue: '',
  profileEditGenderValue: '0',
  profileEditBirthdayValue: '',
  profileEditHeightValue: '',
  profileEditWeightValue: '',
  selectedStyleIds: [],
  regionSelection: emptyRegion,
}));
