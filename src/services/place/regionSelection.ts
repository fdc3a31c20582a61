/** Where a person lives. What isn't chosen is the empty text. */
export interface RegionSelection {
  provinceCode: string;
  provinceName: string;
  cityCode: string;
  cityName: string;
  districtCode: string;
  districtName: string;
}

/** The six fields of a record that holds some of them. */
export const toRegionSelection = (fields: Partial<RegionSelection> | null): RegionSelection => ({
  provinceCode: fields?.provinceCode ?? '',
  provinceName: fields?.provinceName ?? '',
  cityCode: fields?.cityCode ?? '',
  cityName: fields?.cityName ?? '',
  districtCode: fields?.districtCode ?? '',
  districtName: fields?.districtName ?? '',
});
