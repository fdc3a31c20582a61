import type { FieldCommitPayload, FieldKey } from '../../features/garment-detail/fields/fieldRules';
import type { GarmentFields } from '../../services/api/wardrobe';
import type { WardrobeTag } from '../../services/api/wardrobeTags';
import type { DictionaryCells } from '../dictionaries/state';

interface FieldCommit {
  /** What the toasts call it. */
  name: string;
  /** What is sent for a row's text; nothing when the service has no word for it. */
  read: (payload: FieldCommitPayload, dictionaries: DictionaryCells) => GarmentFields | undefined;
  /** The toast for that case, and whether the row shows the text all the same. */
  unreadable?: string;
  keepsDraft?: true;
}

/** Names come first: the size "38" is not the entry with the id 38. */
function resolveTagOptionByDisplayValue(tags: readonly WardrobeTag[], text: string) {
  if (!text) return undefined;
  return (
    tags.find(({ name }) => name === text) ??
    tags.find(({ code }) => code === text) ??
    tags.find(({ id }) => String(id) === text)
  );
}

const tagOf =
  (dictionary: keyof DictionaryCells, field: keyof GarmentFields & `${string}TagId`): FieldCommit['read'] =>
  ({ value }, dictionaries) => {
    const tag = resolveTagOptionByDisplayValue(dictionaries[dictionary], value);
    return tag && { [field]: tag.id };
  };

/** Signs and separators don't count: "¥1,299" is 1299. Only an emptied field means 0. */
function readPrice({ value }: FieldCommitPayload) {
  const purchasePrice = Number(value.replace(/[^\d.]/g, ''));
  return Number.isFinite(purchasePrice) && (value === '' || /\d/.test(value)) ? { purchasePrice } : undefined;
}

const occasion: FieldCommit = {
  name: '场合',
  read: tagOf('occasionTags', 'occasionTagId'),
  unreadable: '场合已更新当前显示',
  keepsDraft: true,
};

const fromDictionary = (name: string, read: FieldCommit['read']): FieldCommit => ({
  name,
  read,
  unreadable: `未匹配到${name}字典，已先更新当前显示`,
  keepsDraft: true,
});

export const FIELD_COMMITS: Record<FieldKey, FieldCommit> = {
  name: { name: '名称', read: ({ value }) => ({ name: value }) },
  color: { name: '颜色', read: ({ value }) => ({ primaryColor: value }) },
  channel: { name: '购买渠道', read: ({ value }) => ({ purchaseChannel: value }) },
  date: { name: '购买日期', read: ({ value }) => ({ purchaseDate: value }) },
  price: { name: '价格', read: readPrice, unreadable: '请输入正确的价格' },
  category: {
    name: '分类',
    read: ({ categoryL1TagId, categoryL2TagId }) =>
      categoryL1TagId && categoryL2TagId ? { categoryL1TagId, categoryL2TagId } : undefined,
    unreadable: '分类数据不完整，已先更新当前显示',
    keepsDraft: true,
  },
  season: {
    name: '季节',
    read({ value, seasonTagIds }, { seasonDict }) {
      if (seasonTagIds?.length) return { seasonTagIds };
      const season = resolveTagOptionByDisplayValue(seasonDict, value);
      return season && { seasonTagIds: [season.id] };
    },
    unreadable: '季节已更新当前显示',
    keepsDraft: true,
  },
  scene: occasion,
  occasion,
  style: fromDictionary('风格', tagOf('styleTags', 'styleTagId')),
  material: fromDictionary('材质', tagOf('materialTags', 'materialTagId')),
  size: fromDictionary('尺码', tagOf('sizeTags', 'sizeTagId')),
};
