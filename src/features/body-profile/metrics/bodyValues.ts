import type { DnaProfile, DnaProfileChanges } from '../../../services/api/account';
import { type BodyMetricValues, defaultDnaMetricValues } from './bodyMetrics';

export type Gender = 'female' | 'male';

/** What the pages show and edit of a body profile. */
export interface BodyValues extends BodyMetricValues {
  gender?: Gender;
}

export const resolveGenderFromProfile = (gender: number | undefined): Gender =>
  gender === 1 ? 'male' : 'female';

export const isGenderStated = (gender: number | undefined) => gender === 1 || gender === 2;

const resolveGenderPayloadValue = (gender: Gender | undefined) => (gender === 'male' ? 1 : 2);

/** Only what the rulers show has a default: any other would be saved without having been seen. */
export const resolveMetricsFromDnaProfile = (profile: DnaProfile): BodyMetricValues => ({
  height: profile.height ?? defaultDnaMetricValues.height,
  weight: profile.weight ?? defaultDnaMetricValues.weight,
  shoulder: profile.shoulderWidth,
  chest: profile.chest,
  waist: profile.waist,
  hip: profile.hip,
});

const compactDnaProfilePayload = (body: DnaProfileChanges): DnaProfileChanges =>
  Object.fromEntries(Object.entries(body).filter(([, value]) => (value ?? '') !== ''));

/** The service takes the profile whole, so what isn't edited here goes along as it is stored. */
export const buildDnaProfilePayload = (values: BodyValues, stored: DnaProfile) =>
  compactDnaProfilePayload({
    gender: resolveGenderPayloadValue(values.gender),
    height: values.height,
    weight: values.weight,
    shoulderWidth: values.shoulder,
    chest: values.chest,
    waist: values.waist,
    hip: values.hip,
    birthday: stored.birthday,
    provinceCode: stored.provinceCode,
    provinceName: stored.provinceName,
    cityCode: stored.cityCode,
    cityName: stored.cityName,
    districtCode: stored.districtCode,
    districtName: stored.districtName,
    stylePreferenceTagIds: stored.stylePreferenceTagIds,
  });
