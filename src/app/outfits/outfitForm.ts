/*
 * Moves an outfit between its stored shape and the cells that the form edits, and holds the form's
 * actions. A stored outfit is turned into plain text and id cells, and on saving these become
 * request fields again, with empty ones left undefined. The chosen occasion is kept as a string
 * key, and both the chips and the saved fields read it through the same check. The actions only
 * write cells; nothing here calls the service.
 */
import type { OccasionOption } from '../../features/outfits/edit/OccasionChips';
import type { CalendarOutfit, OutfitFormFields } from '../../services/api/calendar';
import { localToday } from '../../services/dates/days';
import { parseIdList } from '../../services/outfits/outfitFields';
import type { AppState } from '../appState';
import type { App } from '../coordinator/app';
import { derived } from '../coordinator/derived';
import type { OutfitFormCells } from './state';

/**
 * Missing fields become empty strings, and an occasion of 48 becomes '48', the form in which the
 * chips' keys are compared.
 */
export const formFromOutfit = (outfit: CalendarOutfit): OutfitFormCells => ({
  canvasGarmentIds: parseIdList(outfit.garmentIds),
  outfitNote: outfit.note ?? '',
  outfitOccasionTagId: String(outfit.occasionTagId ?? ''),
  outfitDate: outfit.outfitDate ?? '',
});

/**
 * Garments 4 and 2 are joined to '4,2', while an empty list joins to '' and so becomes undefined.
 * The `satisfies` check stops compiling when a form field is added without being handled here.
 */
export const outfitFromForm = (form: AppState) =>
  ({
    garmentIds: form.canvasGarmentIds.join() || undefined,
    note: form.outfitNote || undefined,
    occasionTagId: chosenOccasionId(form),
  }) satisfies Record<keyof OutfitFormFields, unknown>;

/** The day that the form shows, and that its outfit is saved for: midnight doesn't change it. */
export const outfitDay = ({ outfitDate, formOpenedOn }: AppState) =>
  outfitDate || formOpenedOn || localToday();

/** Stand in as long as the service's occasions haven't come. */
const BUILT_IN_OCCASIONS = ['聚会', '日常', '约会', '逛街', '户外', '室内', '商务', '上班'].map(
  (name, index) => ({
    id: 46 + index,
    name,
  }),
);

/** None when the service's occasions have come and don't hold the chosen one. */
function chosenOccasionId({ outfitOccasionTagId: key, occasionTags }: AppState): number | undefined {
  // An empty key gives 0 and an unreadable one NaN; both end as undefined.
  const id = Number(key) || undefined;
  return occasionTags.length === 0 || occasionTags.some((tag) => tag.id === id) ? id : undefined;
}

/**
 * While no occasions have come, the built-in ones carry the ids 46 to 53, so the key '48' selects
 * the third.
 */
export const outfitOccasionOptions = derived(
  (state) => [state.occasionTags, chosenOccasionId(state)] as const,
  ([tags, chosenId]): OccasionOption[] =>
    (tags.length > 0 ? tags : BUILT_IN_OCCASIONS).map(({ id, name }) => ({
      key: String(id),
      label: name,
      selected: id === chosenId,
    })),
);

/**
 * Pressing the selected chip clears the choice, so at most one is held.
 */
export const toggleOutfitOccasion = ({ cells }: App, key: string) =>
  cells.set(({ outfitOccasionTagId }) => ({ outfitOccasionTagId: key === outfitOccasionTagId ? '' : key }));

export const editOutfitNote = ({ cells }: App, outfitNote: string) => cells.set({ outfitNote });

/**
 * The draft starts from the day shown, even if that is only a fallback and `outfitDate` is still
 * empty.
 */
export const openOutfitDatePicker = ({ cells }: App) =>
  cells.set((state) => ({ dateDraftValue: outfitDay(state), datePickerVisible: true }));

/** The week view follows, so that the way back ends on that day. */
export const selectOutfitDate = ({ cells }: App, day: string) =>
  cells.set({ outfitDate: day, weekInitialDateValue: day, dateDraftValue: day, datePickerVisible: false });

/** An outfit is never without a day. */
export const resetOutfitDateToToday = (app: App) => selectOutfitDate(app, localToday());

export const cancelOutfitDatePicker = ({ cells }: App) => cells.set({ datePickerVisible: false });

export const editAddedScene = ({ cells }: App, addSceneValue: string) => cells.set({ addSceneValue });

export const cancelAddScene = ({ cells }: App) => cells.set({ addSceneVisible: false, addSceneValue: '' });

export function confirmAddScene(app: App) {
  const { addSceneValue, occasionTags } = app.cells.get();
  const name = addSceneValue.trim();
  // A blank name changes nothing, so the input stays open.
  if (!name) return;
  // The leading 0 covers an empty list, whose first id is then 1; after 46 and 48 comes 49.
  const id = Math.max(0, ...occasionTags.map((tag) => tag.id)) + 1;
  app.cells.set({ occasionTags: [...occasionTags, { id, code: name, name }] });
  cancelAddScene(app);
}
