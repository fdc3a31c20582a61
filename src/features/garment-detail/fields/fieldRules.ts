/** Rows that are chosen in a sheet. All others are typed in place. */
const SHEET_KEYS = ['category', 'style', 'season', 'scene', 'color', 'material', 'size'] as const;

export type SheetKey = (typeof SHEET_KEYS)[number];
export type FieldKey = SheetKey | 'name' | 'price' | 'channel' | 'date' | 'occasion';

export const hasSheet = (key: FieldKey): key is SheetKey => SHEET_KEYS.some((sheetKey) => sheetKey === key);

export interface DetailFieldItem {
  key: FieldKey;
  label: string;
  value: string;
  /** Its latest change is still on its way to the service. */
  committing: boolean;
}

export interface FieldCommitPayload {
  key: FieldKey;
  /** As it was typed or chosen. */
  value: string;
  categoryL1TagId?: number;
  categoryL2TagId?: number;
  seasonTagIds?: number[];
}

const MUTED_VALUES = new Set([
  '',
  '添加场合',
  '添加名称',
  '材质',
  '价格',
  '尺码',
  '未设置',
  '未填写',
  '待填写',
]);

/** Whether a row's text only says that there is no value. */
export const isMutedValue = (value: string) => MUTED_VALUES.has(value.trim());

/** What a row's input starts with. */
export const editableText = (value: string) => (isMutedValue(value) ? '' : value);

/** Blanks typed into a row without a value are no change. */
export const isChange = (value: string, typed: string) =>
  isMutedValue(value) ? typed.trim() !== '' : typed !== value;

const SWATCHES = [
  ['黑', '#1F1F1F'],
  ['白', '#F1ECE4'],
  ['灰', '#C8C8C8'],
  ['蓝', '#8EA6C8'],
  ['绿', '#A3B48C'],
  ['粉', '#E7C6CF'],
  ['棕', '#A78971'],
] as const;

/** The dot of the colour row. */
export const resolveColorValue = (label: string) =>
  SWATCHES.find(([word]) => label.includes(word))?.[1] ?? '#D9C7A6';
