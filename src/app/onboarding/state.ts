import type { UploadFile } from '../../services/device/uploadFile';
import { slice } from '../coordinator/slice';

export type OnboardingGender = 'male' | 'female';

interface OnboardingCells {
  onboardingGender: OnboardingGender | null;
  onboardingBirthday: string;
  onboardingStyles: string[];
  /** Centimetres and kilograms, as text. */
  onboardingHeight: string;
  onboardingWeight: string;
  onboardingPhoto: UploadFile | null;
  onboardingSubmitting: boolean;
  onboardingBirthdayErrorText: string | null;
  onboardingHeightErrorText: string | null;
  onboardingWeightErrorText: string | null;
  onboardingPhotoErrorText: string | null;
}

export const onboardingSlice = slice<OnboardingCells>(() => ({
  onboardingGender: null,
  onboardingBirthday: '',
  onboardingStyles: [],
  onboardingHeight: '170',
  onboardingWeight: '45',
  onboardingPhoto: null,
  onboardingSubmitting: false,
  onboardingBirthdayErrorText: null,
  onboardingHeightErrorText: null,
  onboardingWeightErrorText: null,
  onboardingPhotoErrorText: null,
}));
