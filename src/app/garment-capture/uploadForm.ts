/*
 * Translates between the recognised garment, the editable form and the garment that is sent, and
 * derives what the upload screen shows. buildUploadFormPrefill turns tag ids into text keys and
 * names, and buildConfirmedGarment turns the keys back into ids and adds recognised values that
 * the form doesn't offer. Dates are tidied while typing by formatDateInput and judged only on
 * confirming by readTypedDay. Apart from the derived sheet, these are plain functions of their
 * arguments.
 */
import type { UploadFieldSheet } from '../../features/garment-capture/upload/field-sheet/fieldSheet';
import type { WardrobeGarment } from '../../services/api/wardrobe';
import { stripExtension } from '../../services/device/imageFile';
import type { UploadFile } from '../../services/device/uploadFile';
import { resolveGarmentImageSource } from '../../services/garments/garmentFields';
import type { AppState } from '../appState';
import { derived } from '../coordinator/derived';
import { resolveWardrobeCategorySelection } from '../dictionaries/wardrobeTags';
import type { UploadForm } from './state';

type Tags = Pick<AppState, 'categoryTags' | 'seasonTags'>;

export const RECEIPT_CHANNEL = '已上传购买截图/小票';
const UNNAMED_GARMENT = '新衣物';

/** What the service recognised, for the person to look over. */
export function buildUploadFormPrefill(
  { categoryTags, seasonTags }: Tags,
  garment: WardrobeGarment,
  file: UploadFile,
): UploadForm {
  const { categoryL1TagId, categoryL2TagId, seasonTagIds, seasonTagId } = garment;
  // The finer category is looked up if there is one, otherwise the top one.
  const category = resolveWardrobeCategorySelection(categoryTags, categoryL2TagId ?? categoryL1TagId);
  // The form holds one season, so the first of the list is taken. A missing or empty list falls
  // back to seasonTagId.
  const season = seasonTags.find(({ id }) => id === (seasonTagIds?.[0] ?? seasonTagId));
  return {
    name: garment.name?.trim() || stripExtension(file.name) || UNNAMED_GARMENT,
    categoryKey: category.key,
    category: category.label,
    seasonKey: season ? String(season.id) : '',
    season: season?.name ?? '',
    channel: garment.purchaseChannel ?? '',
    date: garment.purchaseDate ?? '',
  };
}

/** The garment as the form has it, with what was recognised beyond the form. It is sent and kept like this. */
export function buildConfirmedGarment(
  { categoryTags }: Tags,
  garment: WardrobeGarment,
  form: UploadForm,
  closetId: WardrobeGarment['closetId'],
) {
  // Key '11' is looked up as 11 and gives both levels. With no key, the recognised ids are passed
  // on untouched, even if the form had no name for them.
  const { categoryL1TagId, categoryL2TagId } = form.categoryKey
    ? resolveWardrobeCategorySelection(categoryTags, Number(form.categoryKey))
    : garment;
  // Empty texts, null and 0 become undefined, so JSON leaves those keys out. Only uploadType uses
  // ??, which keeps a 0 and puts 1 for a missing value.
  return {
    id: garment.id,
    uploadType: garment.uploadType ?? 1,
    closetId,
    name: form.name.trim() || UNNAMED_GARMENT,
    categoryL1TagId,
    categoryL2TagId,
    seasonTagIds: form.seasonKey ? [Number(form.seasonKey)] : undefined,
    purchaseChannel: form.channel || undefined,
    purchaseDate: form.date || undefined,
    primaryColor: garment.primaryColor || undefined,
    accentColor: garment.accentColor || undefined,
    occasionTagId: garment.occasionTagId || undefined,
    statusTagId: garment.statusTagId || undefined,
    styleTagId: garment.styleTagId || undefined,
    materialTagId: garment.materialTagId || undefined,
    sizeTagId: garment.sizeTagId || undefined,
    purchasePrice: garment.purchasePrice || undefined,
    wearCount: garment.wearCount || undefined,
    lastWornAt: garment.lastWornAt || undefined,
    description: garment.description || undefined,
  };
}

/** Typed dates come in many forms: "2024/01/24" becomes "2024-01-24". */
export const formatDateInput = (text: string): string =>
  text
    .replace(/[./]/g, '-')
    .replace(/[^\d-]/g, '')
    .replace(/-{2,}/g, '-')
    .slice(0, 10);

/** The day that was typed: "2024-1-5" and "20240105" are "2024-01-05". No text is no day, any other undefined. */
export function readTypedDay(text: string): string | undefined {
  // An empty field is a valid answer, kept apart from the undefined that marks a mistake.
  if (!text) return '';
  // Accepts dashes with one or two digits, or eight digits in a row. "2024-01" fits neither,
  // leaves the parts empty and ends up as "-00-00", which is no day.
  const [, year, month = '', day = ''] =
    /^(\d{4})-(\d{1,2})-(\d{1,2})$/.exec(text) ?? /^(\d{4})(\d{2})(\d{2})$/.exec(text) ?? [];
  const typed = [year, month.padStart(2, '0'), day.padStart(2, '0')].join('-');
  const date = new Date(typed);
  // The finite check comes first because toISOString throws on an invalid date. The comparison
  // catches engines that roll "2023-02-29" over to 1 March. A date without a time is read as UTC
  // and written as UTC, so the time zone can't shift the day.
  return Number.isFinite(date.getTime()) && date.toISOString().startsWith(typed) ? typed : undefined;
}

/** The address of the picture that the upload screen shows. */
export function uploadPreviewUri(state: AppState): string | undefined {
  const { uploadMode, adjustFile, importedGarment, uploadSourceFile } = state;
  // The adjust view comes first, since a receipt can be adjusted while a recognised garment is
  // already there.
  if (uploadMode === 'adjust') return adjustFile?.uri;
  // The recognised garment's picture replaces the local photo as soon as it has an address. Until
  // then the photo being uploaded is shown.
  return (importedGarment && resolveGarmentImageSource(importedGarment)?.uri) ?? uploadSourceFile?.uri;
}

/** What the form's open sheet shows. The category has a sheet of its own. */
export const fieldSheet = derived(
  (state) =>
    [
      state.uploadFieldSheet,
      state.uploadFieldDraft,
      state.seasonTags,
      state.purchaseEvidenceFile !== null,
    ] as const,
  ([field, value, seasonTags, hasReceipt]): UploadFieldSheet | undefined => {
    switch (field) {
      case 'season':
        // Option keys are ids as text, to match the draft in selectedKey.
        return {
          type: 'picker',
          presentation: 'season',
          title: '请选择季节',
          helperText: '请选择适合穿着的季节',
          selectedKey: value,
          options: seasonTags.map(({ id, name }) => ({ key: String(id), label: name })),
        };
      case 'channel':
        return {
          type: 'channel',
          title: '购物渠道',
          value,
          actionLabel: '上传购买截图/小票',
          actionHint: '用于临时记录购买信息，不做文本手填。',
          uploadedHint: hasReceipt ? '已上传一张凭证，再次点击可重新采集。' : undefined,
        };
      case 'date':
        return {
          type: 'date',
          title: '填写购物日期',
          helperText: '请输入日期，格式示例：2024-01-24',
          value,
        };
      // Covers 'none' as well as 'category', so undefined doesn't by itself mean that every sheet
      // is closed.
      default:
        return undefined;
    }
  },
);
