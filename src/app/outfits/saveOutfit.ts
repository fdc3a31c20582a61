import {
  type CalendarOutfit,
  createCalendarOutfit,
  getCalendarOutfitsByDate,
  updateCalendarOutfit,
  uploadCalendarOutfitImage,
} from '../../services/api/calendar';
import { localToday } from '../../services/dates/days';
import type { UploadFile } from '../../services/device/uploadFile';
import { ensureImageUploadUnder10MB } from '../../services/device/uploadGuard';
import { resolveErrorText } from '../../services/errorText';
import { currentSession, ensureSession } from '../../services/http/tokenStore';
import { copyOutfit } from '../../services/outfits/copyOutfit';
import {
  DEFAULT_DAY_WEATHER_TEXT,
  DEFAULT_NIGHT_WEATHER_TEXT,
  DEFAULT_OUTFIT_MOOD_TAG_ID,
  DEFAULT_TEMP_MAX,
  DEFAULT_TEMP_MIN,
} from '../../services/outfits/outfitDefaults';
import { DEFAULT_PLACE } from '../../services/place/defaultPlace';
import { showSavedOutfitDay } from '../community/openOutfitCalendar';
import type { App } from '../coordinator/app';
import { submitForm } from '../coordinator/submitForm';
import type { RouteId } from '../navigation/routeIds';
import { CANVAS_VISIT_RUN, resetOutfitCanvas } from './openOutfitCanvas';
import { outfitDay, outfitFromForm } from './outfitForm';
import { findOutfitSetting } from './outfitSetting';
import type { OutfitCanvasCells } from './state';

const COMPOSING_SCREENS: RouteId[] = ['clothesOutfitCanvas', 'communityOutfitEdit'];

/**
 * Stores what the form held at the press. What the service refuses stays in the form. Not a `submitForm`, which would
 * keep the next outfit from being saved meanwhile.
 */
export async function saveOutfitEntry(app: App) {
  const { cells, begin, showToast } = app;
  const form = cells.get();
  const { renderedFile, editingOutfitId } = form;
  if (form.outfitSaving) return;
  if (!renderedFile) return showToast('请先从自由搭配画布点击下一步生成组合图', 'error');
  const outfitDate = outfitDay(form);

  // A later save of the same stored outfit ends this one.
  const alive = begin(editingOutfitId === null ? undefined : `outfit save ${editingOutfitId}`);
  // Once the canvas was left, its cells belong to the next outfit.
  const isSameVisit = begin(CANVAS_VISIT_RUN);
  // A form that is opened again has a new picture.
  const isFormShown = () =>
    cells.get().currentScreen === 'communityOutfitEdit' && cells.get().renderedFile === renderedFile;
  // On the canvas or in another form, "saved" alone would be taken to mean what is seen there.
  const isComposingAgain = () => !isFormShown() && COMPOSING_SCREENS.includes(cells.get().currentScreen);

  const changes = { ...outfitFromForm(form), outfitDate };
  const noteBeingSaved = (fields?: Partial<CalendarOutfit>) => {
    if (editingOutfitId === null) return;
    cells.set(({ outfitsBeingSaved }) => ({
      outfitsBeingSaved: { ...outfitsBeingSaved, [editingOutfitId]: fields },
    }));
  };

  noteBeingSaved(changes);
  cells.set({ outfitSaving: true, openedForm: null });
  try {
    const [imageUrl, setting, storedId] = await Promise.all([
      uploadOutfitCompositeImage(renderedFile),
      findOutfitSetting(app, outfitDate),
      editingOutfitId ?? findSentOutfit(form.lastSentOutfit),
    ]);
    if (!alive()) return;

    const entry = {
      ...changes,
      ...setting,
      moodTagId: DEFAULT_OUTFIT_MOOD_TAG_ID,
      sourceType: '4',
      imageUrl,
      status: 1,
    };
    if (isSameVisit()) cells.set({ lastSentOutfit: { id: storedId, outfitDate, imageUrl } });
    await (storedId === undefined ? createCalendarOutfit(entry) : updateCalendarOutfit(storedId, entry));
    if (!alive()) return;

    showToast(isComposingAgain() ? '先前提交的穿搭已保存' : '穿搭保存成功', 'success');
    if (!isFormShown()) return;
    if (editingOutfitId === null) showSavedOutfitDay(app, outfitDate);
    else app.navigate('clothesHome');
    resetOutfitCanvas(app);
  } catch (error) {
    if (!alive()) return;
    if (isComposingAgain())
      showToast(`先前提交的穿搭未保存：${resolveErrorText(error, '请稍后重试')}`, 'error');
    else showToast(resolveErrorText(error, '穿搭保存失败，请稍后重试'), 'error');
  } finally {
    if (isSameVisit()) cells.set({ outfitSaving: false });
    if (alive()) noteBeingSaved();
  }
}

/**
 * The id under which this canvas was already stored, if it was: saving again then changes that outfit. One whose
 * answer was lost is found by its picture, as each upload has an address of its own.
 */
async function findSentOutfit(sent: OutfitCanvasCells['lastSentOutfit']) {
  if (!sent || sent.id) return sent?.id;
  const outfits = await getCalendarOutfitsByDate(sent.outfitDate);
  return outfits.find(({ imageUrl }) => imageUrl === sent.imageUrl)?.id;
}

async function uploadOutfitCompositeImage(file: UploadFile) {
  const session = currentSession();
  const { uri, name, type } = await ensureImageUploadUnder10MB(file, 'outfit-canvas');
  ensureSession(session);
  return uploadCalendarOutfitImage({ uri, name, type });
}

const REPLACEMENT_FALLBACKS = {
  ...DEFAULT_PLACE,
  moodTagId: DEFAULT_OUTFIT_MOOD_TAG_ID,
  dayWeatherType: DEFAULT_DAY_WEATHER_TEXT,
  nigitWeatherType: DEFAULT_NIGHT_WEATHER_TEXT,
  tempMax: DEFAULT_TEMP_MAX,
  tempMin: DEFAULT_TEMP_MIN,
};

/** Puts a saved outfit on the day that is being recorded, in the place of that day's first one. */
export const confirmOutfitForDate = (app: App, outfit: CalendarOutfit) =>
  submitForm(app, 'createdOutfitSaving', '穿搭更新失败，请稍后重试', async (alive) => {
    const day = app.cells.get().outfitDate || localToday();
    const [first] = await getCalendarOutfitsByDate(day);
    if (!alive()) return;
    const entry = copyOutfit(outfit, day, REPLACEMENT_FALLBACKS);
    await (first ? updateCalendarOutfit(first.id, entry) : createCalendarOutfit(entry));
    if (!alive()) return;
    app.showToast('穿搭更新成功', 'success');
    if (app.cells.get().currentScreen === 'communityCreatedOutfits') showSavedOutfitDay(app, day);
  });
