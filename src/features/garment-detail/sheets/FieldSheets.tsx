/*
 * Turns the open row of the garment's details into the sheet that edits it, and the choice made
 * there into a `FieldCommitPayload`. All seven sheets are rendered throughout, with `visible` true
 * for at most the one whose key equals `item.key`. Confirming calls just `onConfirm`; a press on
 * the backdrop calls `onClose`.
 */
import type { WardrobeTag } from '../../../services/api/wardrobeTags';
import { WardrobeCategoryPickerSheet } from '../../../widgets/category-picker/WardrobeCategoryPickerSheet';
import type { DetailFieldItem, FieldCommitPayload, SheetKey } from '../fields/fieldRules';
import { type ChipOption, ClothesStyleSheet } from './ClothesStyleSheet';

export type FieldDictionaries = Record<SheetKey, readonly WardrobeTag[]>;

interface FieldSheetsProps {
  /** The row that is open, if any. */
  item: DetailFieldItem | undefined;
  dictionaries: FieldDictionaries;
  /**
   * Marks the current choice in the category sheet; the chip sheets go by the row's text instead.
   */
  categoryId: number | undefined;
  onConfirm: (payload: FieldCommitPayload) => void;
  onClose: () => void;
}

/** `fallback` is offered while the dictionary isn't there. */
const CHIP_SHEETS = [
  {
    key: 'style',
    title: '选择风格',
    fallback: ['休闲风', '简约风', '通勤风', '运动风', '甜美风', '复古风', '性感风', '街头风'],
  },
  { key: 'season', title: '选择季节', fallback: ['春', '夏', '秋', '冬'] },
  { key: 'scene', title: '选择场合', fallback: ['日常', '工作', '聚会', '约会', '旅行'] },
  {
    key: 'color',
    title: '选择颜色',
    fallback: ['黑色', '白色', '灰色', '红色', '蓝色', '绿色', '黄色', '棕色', '粉色'],
  },
  { key: 'material', title: '选择材质', fallback: ['棉', '麻', '丝', '毛', '涤纶', '牛仔', '皮革', '羽绒'] },
  { key: 'size', title: '选择尺码', fallback: ['XS', 'S', 'M', 'L', 'XL', 'XXL'] },
] as const;

/**
 * Dictionary chips are keyed by id, fallback chips by their label and without an `id`. An empty
 * dictionary counts as absent: for season it gives 春, 夏, 秋, 冬.
 */
const toChips = (tags: readonly WardrobeTag[], fallback: readonly string[]): ChipOption[] =>
  tags.length > 0
    ? tags.map(({ id, name }) => ({ key: String(id), label: name, id }))
    : fallback.map((label) => ({ key: label, label }));

/** The sheets in which rows are chosen. */
export function FieldSheets({ item, dictionaries, categoryId, onConfirm, onClose }: FieldSheetsProps) {
  // The colour row names the accent colour behind the one that its sheet changes.
  const current = item?.key === 'color' ? item.value.split(' / ')[0] : item?.value;
  return (
    <>
      <WardrobeCategoryPickerSheet
        visible={item?.key === 'category'}
        categories={dictionaries.category}
        selectedId={categoryId}
        onConfirm={(category, child) =>
          onConfirm({
            key: 'category',
            value: `${category.name}-${child.name}`,
            categoryL1TagId: category.id,
            categoryL2TagId: child.id,
          })
        }
        onBackdropPress={onClose}
        onEditPress={undefined}
      />
      {CHIP_SHEETS.map(({ key, title, fallback }) => {
        // The row holds its value as text, so the selected key is found by label. A text that no
        // option carries leaves the sheet with nothing chosen.
        const options = toChips(dictionaries[key], fallback);
        // Just the season sheet sends `seasonTagIds`, and only for a chip with an id: a dictionary
        // tag with id 7 sends [7], the fallback chip 春 sends undefined.
        return (
          <ClothesStyleSheet
            key={key}
            visible={item?.key === key}
            title={title}
            options={options}
            selectedKey={options.find(({ label }) => label === current)?.key}
            onConfirm={({ label, id }) =>
              onConfirm({ key, value: label, seasonTagIds: key === 'season' && id ? [id] : undefined })
            }
            onBackdropPress={onClose}
          />
        );
      })}
    </>
  );
}
