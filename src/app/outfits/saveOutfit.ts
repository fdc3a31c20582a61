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
import { OUTFIT_FORM_RUN } from './back';
import { CANVAS_VISIT_RUN, resetOutfitCanvas } from './openOutfitCanvas';
import { chosenOccasionId } from './outfitForm';
import { findOutfitSetting } from './outfitSetting';
import type { OutfitCanvasCells } from './state';

/** Stores what the form held at the press. What the service refuses stays in the form. */
export const saveOutfitEntry = (app: App) =>
  submitForm(app, 'outfitSaving', '穿搭保存失败，请稍后重试', async (alive) => {
    const form = app.cells.get();
    if (!form.renderedFile) return app.showToast('请先从自由搭配画布点击下一步生成组合图', 'error');
    const sameCanvas = app.begin(CANVAS_VISIT_RUN);
    const shown = app.begin(OUTFIT_FORM_RUN);
    const outfitDate = form.outfitDate || localToday();
    const [imageUrl, setting, storedId] = await Promise.all([
      uploadOutfitCompositeImage(form.renderedFile),
      findOutfitSetting(outfitDate),
      form.editingOutfitId ?? findSentOutfit(form.lastSentOutfit),
    ]);
    if (!alive()) return;

    const entry = {
      occasionTagId: chosenOccasionId(form),
      moodTagId: DEFAULT_OUTFIT_MOOD_TAG_ID,
      note: form.outfitNote || undefined,
      garmentIds: form.canvasGarmentIds.join() || undefined,
      sourceType: '4',
      imageUrl,
      ...setting,
      outfitDate,
      status: 1,
    };
    if (sameCanvas()) app.cells.set({ lastSentOutfit: { id: storedId, outfitDate, imageUrl } });
    await (storedId === undefined ? createCalendarOutfit(entry) : updateCalendarOutfit(storedId, entry));
    if (!alive()) return;

    app.showToast('穿搭保存成功', 'success');
    if (!shown() || app.cells.get().currentScreen !== 'communityOutfitEdit') return;
    if (form.editingOutfitId === null) showSavedOutfitDay(app, outfitDate);
    else app.navigate('clothesHome', { tab: 'wardrobe' });
    resetOutfitCanvas(app);
  });

/** Saving again must not store it twice. Without an id it is known by its picture, whose address is its own. */
async function findSentOutfit(sent: OutfitCanvasCells['lastSentOutfit']) {
  if (!sent || sent.id) return sent?.id;
  const outfits = await getCalendarOutfitsByDate(sent.outfitDate);
  return outfits.find(({ imageUrl }) => imageUrl === sent.imageUrl)?.id;
}

async function uploadOutfitCompositeImage(file: UploadFile) {
  const { uri, name, type } = await ensureImageUploadUnder10MB(file, 'outfit-canvas');
  return uploadCalendarOutfitImage({ uri, name, type });
}

const COPY_FALLBACKS = {
  ...DEFAULT_PLACE,
  moodTagId: DEFAULT_OUTFIT_MOOD_TAG_ID,
  dayWeatherType: DEFAULT_DAY_WEATHER_TEXT,
  nigitWeatherType: DEFAULT_NIGHT_WEATHER_TEXT,
  tempMax: DEFAULT_TEMP_MAX,
  tempMin: DEFAULT_TEMP_MIN,
};

/** Puts a saved outfit on the day that is being recorded, in the place of that day's first one. */
export const confirmOutfitForDate = (app: App, outfit: CalendarOutfit) =>
  submitForm(app, 'outfitSaving', '穿搭更新失败，请稍后重试', async (alive) => {
    const day = app.cells.get().outfitDate || localToday();
    const [first] = await getCalendarOutfitsByDate(day);
    if (!alive()) return;
    const entry = copyOutfit(outfit, day, COPY_FALLBACKS);
    await (first ? updateCalendarOutfit(first.id, entry) : createCalendarOutfit(entry));
    if (!alive()) return;
    app.showToast('穿搭更新成功', 'success');
    if (app.cells.get().currentScreen === 'communityCreatedOutfits') showSavedOutfitDay(app, day);
  });
