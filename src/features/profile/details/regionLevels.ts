import { type RegionSelection, toRegionSelection } from '../../../services/place/regionSelection';

export type RegionLevel = 'province' | 'city' | 'district';

export interface AreaOption {
  code: string;
  name: string;
}

/** The levels that have a tab. The sheet opens at the last. */
export function openLevels({ provinceCode, cityCode }: RegionSelection): RegionLevel[] {
  if (!provinceCode) return ['province'];
  return cityCode ? ['province', 'city', 'district'] : ['province', 'city'];
}

/** A pick empties the levels below it. */
export function pickArea(
  region: RegionSelection,
  level: RegionLevel,
  { code, name }: AreaOption,
): RegionSelection {
  switch (level) {
    case 'province':
      return toRegionSelection({ provinceCode: code, provinceName: name });
    case 'city':
      return { ...region, cityCode: code, cityName: name, districtCode: '', districtName: '' };
    case 'district':
      return { ...region, districtCode: code, districtName: name };
  }
}

const FIRST_CHARACTERS = {
  A: '安澳',
  B: '北宝',
  C: '重长崇',
  F: '福奉',
  G: '甘广贵',
  H: '海河黑湖黄虹杭',
  J: '吉江静嘉金',
  L: '辽',
  M: '闵',
  N: '内宁南',
  P: '浦',
  Q: '青',
  S: '山上陕四松深',
  T: '天台',
  W: '武',
  X: '西香新徐',
  Y: '云杨',
  Z: '浙',
};

/** The letter beside an area. A character that the table lacks stands for itself. */
export function getAreaInitial(name: string): string {
  const first = name.charAt(0);
  if (!first) return '';
  return (
    Object.entries(FIRST_CHARACTERS).find(([, characters]) => characters.includes(first))?.[0] ??
    first.toUpperCase()
  );
}
