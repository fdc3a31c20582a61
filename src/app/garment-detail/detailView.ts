/*
 * Derives what the garment detail page displays from the app state. Pending changes are laid over
 * the stored garment first, and the labels, rows and status choices are then worked out from that
 * result and the dictionaries. Drafts, texts that could not be sent, replace a row's label last.
 * Nothing here writes to the state, so a change that leaves unsavedChanges disappears from the
 * page by itself.
 */
import type { DetailFieldItem, FieldKey } from '../../features/garment-detail/fields/fieldRules';
import type { WardrobeGarment } from '../../services/api/wardrobe';
import type { WardrobeTag } from '../../services/api/wardrobeTags';
import { derived } from '../coordinator/derived';
import {
  normalizeWardrobeStatusLabel,
  resolveIndexedDictLabel,
  resolveWardrobeTagPathLabel,
} from '../dictionaries/wardrobeTags';
import { selectedGarment } from '../garments/garments';

const UNSET = '未设置';
const UNCATEGORISED = '未分类';

/**
 * The filter keeps the order in which changes were added. That matters to the merge below: of two
 * pending names, the later one is assigned last and shows.
 */
const changesOfOpenGarment = derived(
  (state) => [state.unsavedChanges, state.selectedGarmentId] as const,
  ([changes, id]) => changes.filter(({ garmentId }) => garmentId === id),
);

/** The open garment as it will be once the changes on their way are accepted. */
export const shownGarment = derived(
  (state) => [selectedGarment(state), changesOfOpenGarment(state)] as const,
  ([garment, changes]): WardrobeGarment | null =>
    garment && Object.assign({}, garment, ...changes.map(({ fields }) => fields)),
);

/**
 * Renames the state's lists to the keys of the rows; occasionTags becomes scene.
 */
export const detailDictionaries = derived(
  (state) =>
    [
      state.categoryTags,
      state.styleTags,
      state.seasonDict,
      state.occasionTags,
      state.colorTags,
      state.materialTags,
      state.sizeTags,
    ] as const,
  ([category, style, season, scene, color, material, size]) => ({
    category,
    style,
    season,
    scene,
    color,
    material,
    size,
  }),
);

/**
 * Blank text counts as missing: for "  " and "棉" the result is "棉". It is undefined when no text
 * is left, so callers add their own placeholder with ??.
 */
const firstText = (...texts: (string | undefined)[]) => texts.map((text) => text?.trim()).find(Boolean);

/** Some garments carry their tags' names. Without its dictionary a tag is neither unset nor a bare number. */
function tagLabel(tags: readonly WardrobeTag[], id: number | undefined, ...ownNames: (string | undefined)[]) {
  // An id of 0 counts as no tag. Once the dictionary has entries, the garment's own names are no
  // longer consulted for a tag with an id.
  if (id && tags.length > 0) return resolveIndexedDictLabel(tags, id) ?? UNSET;
  return firstText(...ownNames) ?? (id ? '…' : UNSET);
}

/**
 * The Set drops an accent equal to the primary colour: 红 and 红 read "红", 红 and 白 read "红 / 白".
 */
const resolveWardrobeColorLabel = ({ primaryColor, accentColor }: Partial<WardrobeGarment>) =>
  [...new Set([primaryColor?.trim(), accentColor?.trim()])].filter(Boolean).join(' / ');

/**
 * Whole prices stay short, 1299 as ¥1299, and others get two decimals, 12.5 as ¥12.50.
 */
const formatWardrobePriceLabel = (price: number) => `¥${Number.isInteger(price) ? price : price.toFixed(2)}`;

function resolveLabels(
  garment: Partial<WardrobeGarment>,
  tags: ReturnType<typeof detailDictionaries>,
  seasonTags: readonly WardrobeTag[],
) {
  const { styleName, styleTagName, styleLabel, purchasePrice } = garment;
  // A garment may have several seasons; the label follows the first, and the single id serves when
  // the list is absent or empty.
  const seasonId = garment.seasonTagIds?.[0] ?? garment.seasonTagId;
  const category =
    firstText(
      resolveWardrobeTagPathLabel(tags.category, garment.categoryL2TagId),
      resolveWardrobeTagPathLabel(tags.category, garment.categoryL1TagId),
      garment.category,
    ) ?? UNCATEGORISED;
  // The name borrows the category when it is blank, which is why category is resolved beforehand.
  return {
    category,
    style: tagLabel(tags.style, garment.styleTagId, garment.style, styleName, styleTagName, styleLabel),
    season:
      resolveWardrobeTagPathLabel(seasonTags, seasonId) || tagLabel(tags.season, seasonId, garment.season),
    scene: tagLabel(tags.scene, garment.occasionTagId, garment.occasionLabel),
    name: firstText(garment.name) ?? (category === UNCATEGORISED ? '未命名衣物' : category),
    color: resolveWardrobeColorLabel(garment) || UNSET,
    material: tagLabel(
      tags.material,
      garment.materialTagId,
      garment.material,
      garment.materialName,
      garment.materialLabel,
    ),
    size: tagLabel(tags.size, garment.sizeTagId, garment.size, garment.sizeLabel, garment.sizeName),
    price: purchasePrice === undefined ? '未填写' : formatWardrobePriceLabel(purchasePrice),
  };
}

/** The title and the rows of the two cards. */
export const detailTexts = derived(
  (state) =>
    [
      shownGarment(state),
      detailDictionaries(state),
      state.seasonTags,
      state.labelDrafts,
      changesOfOpenGarment(state),
    ] as const,
  ([garment, dictionaries, seasonTags, drafts, changes]) => {
    // Without an open garment the empty object yields the placeholders, so the page still has all
    // its rows.
    const labels = resolveLabels(garment ?? {}, dictionaries, seasonTags);
    // A draft wins over the label, but the title is taken from the labels alone. A row counts as
    // committing while a change with its own key is pending.
    const row = (key: FieldKey & keyof typeof labels, label: string): DetailFieldItem => ({
      key,
      label,
      value: drafts[key] ?? labels[key],
      committing: changes.some((change) => change.key === key),
    });
    return {
      title: labels.name,
      tagItems: [row('category', '分类'), row('style', '风格'), row('season', '季节'), row('scene', '场合')],
      attributeItems: [
        row('name', '名称'),
        row('color', '颜色'),
        row('material', '材质'),
        row('size', '尺码'),
        row('price', '价格'),
      ],
    };
  },
);

const FALLBACK_STATUSES: Pick<WardrobeTag, 'id' | 'name' | 'code'>[] = [
  { id: 1, name: '正常' },
  { id: 2, name: '闲置' },
  { id: 3, name: '计划丢弃' },
];

export const statusOptions = derived(
  (state) => [state.statusTags, shownGarment(state)?.statusTagId] as const,
  ([tags, statusTagId]) => {
    // Stands in until the status dictionary has entries, so the list is not empty and statuses[0]
    // exists.
    const statuses = tags.length > 0 ? tags : FALLBACK_STATUSES;
    // An unknown or absent status id selects the first entry. Comparing the entry itself below,
    // not its id, marks one option even if two share an id.
    const inForce = statuses.find(({ id }) => id === statusTagId) ?? statuses[0];
    return statuses.map((status) => ({
      key: String(status.id),
      label: normalizeWardrobeStatusLabel(status.name, status.code),
      selected: status === inForce,
    }));
  },
);
