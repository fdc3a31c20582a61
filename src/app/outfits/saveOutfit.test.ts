import { readFileSync } from 'node:fs';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import {
  createCalendarOutfit,
  getCalendarOutfitsByDate,
  pickOutfitFormFields,
  updateCalendarOutfit,
} from '../../services/api/calendar';
import { getDeviceLocation } from '../../services/device/deviceLocation';
import { ensureImageUploadUnder10MB } from '../../services/device/uploadGuard';
import { connectTestService } from '../../services/localService.testing';
import { pause } from '../../services/pause';
import { DEFAULT_PLACE } from '../../services/place/defaultPlace';
import { signedInApp } from '../app.testing';
import { openOutfitRecord } from '../community/openOutfitCalendar';
import type { App } from '../coordinator/app';
import { handleHardwareBack } from '../navigation/back';
import { openSavedOutfit } from '../wardrobe/wardrobeHome';
import { loadOutfits } from './loadOutfits';
import { openOutfitCanvas } from './openOutfitCanvas';
import { leaveOutfitCanvas, submitOutfitCanvas } from './outfitCanvas';
import { outfitDay, resetOutfitDateToToday, toggleOutfitOccasion } from './outfitForm';
import { openRecordCanvas } from './outfitRecord';
import { confirmOutfitForDate, saveOutfitEntry } from './saveOutfit';
import type { OutfitCanvasCells } from './state';

// The position is refused unless a test says otherwise, so entries fall back to the default place.
vi.mock('../../services/device/deviceLocation', () => ({
  getDeviceLocation: vi.fn(() => Promise.reject(new Error('refused'))),
}));
// Spied modules keep their real behaviour; single calls are replaced where a test needs it.
vi.mock('../../services/pause', { spy: true });
vi.mock('../../services/device/uploadGuard', { spy: true });

const OUTFITS = '/calendar_new/outfits';
const DAY = '2031-05-20';
const picture = readFileSync('local-service/pictures/covers/1.jpg').toString('base64');

const service = await connectTestService();

let app: App;
let phone: string;
beforeEach(async () => {
  ({ app, phone } = await signedInApp(service, 'empty'));
});

/**
 * The path is added to that of the outfits, so an empty one means the list itself.
 */
const fault = (method: string, path: string, answer: object) =>
  service.control('POST', '/faults', { method, path: OUTFITS + path, phone, ...answer });

/**
 * Does what the canvas does once its picture is made. Passing fewer garments than the cells hold
 * imitates one that arrived after the picture.
 */
function exportCanvas(shown = app.cells.get().canvasGarmentIds) {
  const file = { uri: `data:image/jpeg;base64,${picture}`, name: 'a.jpg', type: 'image/jpeg' };
  submitOutfitCanvas(app, file, shown.map(String));
}

/**
 * Goes all the way to the form, because `submitOutfitCanvas` drops the file on any screen but the
 * canvas.
 */
function openForm(visit: Partial<OutfitCanvasCells> = {}) {
  openOutfitCanvas(app, { canvasGarmentIds: [4, 2], outfitDate: DAY, outfitNote: '看展', ...visit });
  exportCanvas();
}

test('two presses store one entry, and the week opens on its day', async () => {
  openForm({ outfitOccasionTagId: '48' });
  // The second call starts before the first has ended, as a quick double press does.
  await Promise.all([saveOutfitEntry(app), saveOutfitEntry(app)]);
  expect(await getCalendarOutfitsByDate(DAY)).toMatchObject([
    {
      garmentIds: '4,2',
      note: '看展',
      occasionTagId: 48,
      sourceType: '4',
      imageUrl: expect.stringContaining('/files/'),
    },
  ]);
  expect(app.cells.get()).toMatchObject({
    currentScreen: 'communityOutfitCalendarWeek',
    weekInitialDateValue: DAY,
    toastMessage: '穿搭保存成功',
    canvasGarmentIds: [],
    outfitSaving: false,
  });
});

// A failed request gives the defaults throughout. In the second row the missing night text repeats
// the day's, the null maximum becomes 26, and the minimum of 0 is kept as a real temperature.
test.each([
  [{ status: 500 }, { dayWeatherType: '多云', nigitWeatherType: '晴', tempMax: 26, tempMin: 18 }],
  [
    { data: { textDay: '雨', tempMax: null, tempMin: 0 } },
    { nigitWeatherType: '雨', tempMax: 26, tempMin: 0 },
  ],
])(
  'without a place, and with the weather answering %j, it is saved all the same',
  async (answer, weather) => {
    await fault('GET', '/weather/location-id', { status: 500 });
    await fault('GET', '/weather', answer);
    openForm();
    await saveOutfitEntry(app);
    expect(await getCalendarOutfitsByDate(DAY)).toMatchObject([{ ...DEFAULT_PLACE, ...weather }]);
  },
);

test('who refuses the position is asked when the form opens, and not again at the save', async () => {
  // Forgets the calls of earlier tests, so that the counts below belong to this one.
  vi.mocked(getDeviceLocation).mockClear();
  openForm();
  expect(getDeviceLocation).toHaveBeenCalledTimes(1);
  // A search that still ran would be shared in any case.
  await pause(0);
  await saveOutfitEntry(app);
  expect(getDeviceLocation).toHaveBeenCalledTimes(1);
});

test('the position is looked for once, and one that is not found keeps the save for two seconds', async () => {
  // Keeps the search open for the whole test; it is rejected only at the end, so that no promise
  // is left pending.
  let giveUp = () => {};
  vi.mocked(getDeviceLocation)
    .mockClear()
    .mockReturnValueOnce(
      new Promise((_resolve, reject) => {
        giveUp = () => reject(new Error('not found'));
      }),
    );
  onTestFinished(giveUp);
  // The first wait ends at once, so the test doesn't take two seconds, and the requested length
  // can still be checked.
  vi.mocked(pause).mockResolvedValueOnce();
  openForm();
  // Back on the canvas and on to the form again: the second opening must share the first search.
  handleHardwareBack(app);
  exportCanvas();
  await saveOutfitEntry(app);
  expect(getDeviceLocation).toHaveBeenCalledTimes(1);
  expect(pause).toHaveBeenCalledWith(2000);
  const { coordinates } = DEFAULT_PLACE;
  expect(await getCalendarOutfitsByDate(DAY)).toMatchObject([{ coordinates }]);
});

test.each([
  ['a refused picture', '/upload', { status: 413, message: '图片过大' }, '图片过大'],
  ['a refused entry', '', { status: 400, message: '备注不合规' }, '备注不合规'],
  ['an answer that is lost', '', { cut: true }, '网络请求失败'],
])(
  'after %s the form stays, and the next press leaves one entry',
  async (_what, path, answer, toastMessage) => {
    await fault('POST', path, answer);
    openForm();
    await saveOutfitEntry(app);
    expect(app.cells.get()).toMatchObject({
      currentScreen: 'communityOutfitEdit',
      outfitNote: '看展',
      toastMessage,
    });

    // After a cut answer the first press may have been stored. The changed note shows that the
    // next press brings that entry up to date instead of adding another.
    app.cells.set({ outfitNote: '改过' });
    await saveOutfitEntry(app);
    expect(await getCalendarOutfitsByDate(DAY)).toMatchObject([{ note: '改过' }]);
    expect(app.cells.get().currentScreen).toBe('communityOutfitCalendarWeek');
  },
);

test('a changed outfit stays the same entry, and the wardrobe opens', async () => {
  const { id = 0 } = await createCalendarOutfit({ outfitDate: '2031-05-01', note: '旧' });
  // An editing id makes the save an update, which here also moves the entry from the first of May
  // to the tested day.
  openForm({ editingOutfitId: id });
  await saveOutfitEntry(app);
  expect(await getCalendarOutfitsByDate(DAY)).toMatchObject([{ id, note: '看展' }]);
  expect(app.cells.get()).toMatchObject({ currentScreen: 'clothesHome', activeBottomTab: 'wardrobe' });
});

test('a garment that has come onto the canvas while its picture was made is not stored with it', async () => {
  openOutfitCanvas(app, { canvasGarmentIds: [4, 2], outfitDate: DAY });
  exportCanvas([4]);
  await saveOutfitEntry(app);
  expect(await getCalendarOutfitsByDate(DAY)).toMatchObject([{ garmentIds: '4' }]);
});

test.each([
  ['the day on which it opened', () => {}, '2021-05-20'],
  ['the day on which "今天" was pressed', resetOutfitDateToToday, '2021-05-21'],
])('an outfit is saved for %s, though midnight has passed since', async (_name, choose, day) => {
  // Only the date is faked, so timers and requests run as usual. Months count from 0, which makes
  // 4 May.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2021, 4, 20, 23, 59) });
  onTestFinished(() => void vi.useRealTimers());
  // Without a chosen day the form keeps the one on which it opened, the 20th.
  openForm({ outfitDate: '' });
  vi.setSystemTime(new Date(2021, 4, 21, 23, 59));
  // Choosing today at 23:59 on the 21st fixes that day, though the save comes on the 22nd.
  choose(app);
  const shown = outfitDay(app.cells.get());
  vi.setSystemTime(new Date(2021, 4, 22, 0, 1));
  await saveOutfitEntry(app);
  expect(shown).toBe(day);
  expect(await getCalendarOutfitsByDate(day)).toMatchObject([{ note: '看展' }]);
});

test('an outfit that is opened again before its list has been read anew keeps its last change', async () => {
  const former = { outfitDate: DAY, note: '旧', garmentIds: '4,2', occasionTagId: 48 };
  const { id = 0 } = await createCalendarOutfit(former);
  await loadOutfits(app);
  openSavedOutfit(app, id);
  exportCanvas();
  // The occasion was already 48, so this press clears it.
  toggleOutfitOccasion(app, '48');
  app.cells.set({ outfitNote: '', canvasGarmentIds: [4] });
  await saveOutfitEntry(app);

  // The list isn't loaded again in between, so the reopened form must get the cleared note and
  // occasion from the last save.
  openSavedOutfit(app, id);
  exportCanvas();
  await saveOutfitEntry(app);
  const [stored] = await getCalendarOutfitsByDate(DAY);
  expect(pickOutfitFormFields(stored)).toEqual({ note: '', garmentIds: '4' });
});

test('a list that was asked for before a save does not bring the former outfit back', async () => {
  const { id = 0 } = await createCalendarOutfit({ outfitDate: DAY, note: '旧' });
  // The answer waits until `release` is called.
  await fault('GET', '', { held: true });
  const loading = loadOutfits(app);
  // The save may start only once the service has received the list request; otherwise the list
  // could be read after it and prove nothing.
  await expect
    .poll(() => service.control('GET', `/requests?phone=${phone}`))
    .toContainEqual(expect.objectContaining({ method: 'GET', path: OUTFITS }));
  app.cells.set({ outfitDate: DAY, currentScreen: 'communityCreatedOutfits' });
  await confirmOutfitForDate(app, { id: 1, note: '新' });
  await service.release();
  await loading;
  expect(app.cells.get().calendarOutfits).toMatchObject([{ id, note: '新' }]);
});

test('back in the middle of a save stays on the canvas, and saving that again changes the same entry', async () => {
  openForm();
  const saving = saveOutfitEntry(app);
  // The canvas must stay open with its garments when the running save ends, instead of giving way
  // to the calendar.
  handleHardwareBack(app);
  await saving;
  expect(app.cells.get()).toMatchObject({ currentScreen: 'clothesOutfitCanvas', canvasGarmentIds: [4, 2] });

  // The outfit began without an id, so this second save has to find the entry that the first one
  // created.
  app.cells.set({ canvasGarmentIds: [4] });
  exportCanvas();
  await saveOutfitEntry(app);
  expect(await getCalendarOutfitsByDate(DAY)).toMatchObject([{ garmentIds: '4' }]);
});

/** Lets the next upload of a picture wait until the returned function is called. */
function holdUpload() {
  // A promise runs its executor at once, so the real function is in place before `release` is
  // returned.
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  // Replaces one call only. With two holds queued, the earlier upload takes the earlier one.
  vi.mocked(ensureImageUploadUnder10MB).mockImplementationOnce((file) => released.then(() => file));
  return release;
}

/**
 * The first step leads from the form to the canvas; the second leaves it without the exit question
 * and resets its cells.
 */
function leaveFormAndCanvas() {
  handleHardwareBack(app);
  leaveOutfitCanvas(app);
}

test.each([
  [{}, '先前提交的穿搭已保存', [{ note: '看展' }]],
  [{ status: 400, message: '备注不合规' }, '先前提交的穿搭未保存：备注不合规', []],
])('a save that ends late with %j is not taken for a newer outfit', async (answer, toastMessage, stored) => {
  await fault('POST', '', answer);
  openForm();
  const saving = saveOutfitEntry(app);
  leaveFormAndCanvas();
  openForm({ outfitNote: '下一套' });
  // The former save is still running, yet the new form's button must be free.
  expect(app.cells.get().outfitSaving).toBe(false);
  await saving;
  expect(await getCalendarOutfitsByDate(DAY)).toMatchObject(stored);
  expect(app.cells.get()).toMatchObject({
    currentScreen: 'communityOutfitEdit',
    outfitNote: '下一套',
    lastSentOutfit: null,
    toastMessage,
  });
});

test('a newer outfit is saved beside the former, whose end does not free its button', async () => {
  const releaseFormer = holdUpload();
  openForm();
  const former = saveOutfitEntry(app);
  leaveFormAndCanvas();
  const releaseNewer = holdUpload();
  openForm({ outfitNote: '下一套' });
  const newer = saveOutfitEntry(app);
  // The former save ends while the newer is still held, so the flag must stay set for the newer
  // one.
  releaseFormer();
  await former;
  expect(app.cells.get().outfitSaving).toBe(true);
  releaseNewer();
  await newer;
  expect(await getCalendarOutfitsByDate(DAY)).toMatchObject([{ note: '下一套' }, { note: '看展' }]);
  expect(app.cells.get().toastMessage).toBe('穿搭保存成功');
});

test('an outfit that is opened again while its change is being saved keeps that change', async () => {
  const { id = 0 } = await createCalendarOutfit({ outfitDate: DAY, note: '旧' });
  await loadOutfits(app);
  const release = holdUpload();
  openSavedOutfit(app, id);
  exportCanvas();
  app.cells.set({ outfitNote: '改过' });
  const slow = saveOutfitEntry(app);
  leaveFormAndCanvas();
  // The service still has the old note here, as the upload is held. The form must show the change
  // that is on its way, or the next save would undo it.
  openSavedOutfit(app, id);
  exportCanvas();
  release();
  await slow;
  toggleOutfitOccasion(app, '48');
  await saveOutfitEntry(app);
  expect(await getCalendarOutfitsByDate(DAY)).toMatchObject([{ id, note: '改过', occasionTagId: 48 }]);

  // A later stored change must win over the one that was kept for reopening.
  await updateCalendarOutfit(id, { outfitDate: DAY, note: '后来' });
  openSavedOutfit(app, id);
  expect(app.cells.get().outfitNote).toBe('后来');
});

test('a slow save of an outfit does not undo a later one of the same', async () => {
  const { id = 0 } = await createCalendarOutfit({ outfitDate: DAY, note: '旧' });
  const release = holdUpload();
  openForm({ editingOutfitId: id });
  const slow = saveOutfitEntry(app);
  leaveFormAndCanvas();
  openForm({ editingOutfitId: id, outfitNote: '改过' });
  // This save overtakes the held one. When the slow one goes on, its older note must not replace
  // the newer.
  await saveOutfitEntry(app);
  release();
  await slow;
  expect(await getCalendarOutfitsByDate(DAY)).toMatchObject([{ id, note: '改过' }]);
});

test("a created outfit goes to the recorded day, also after that day's canvas was left", async () => {
  openOutfitRecord(app, 'communityOutfitCalendarMonth', DAY);
  openRecordCanvas(app, [{ id: 4 }], DAY);
  // Leaving resets the canvas but keeps the recorded day, which the confirmation then uses.
  leaveOutfitCanvas(app);
  app.navigate('communityCreatedOutfits');
  await confirmOutfitForDate(app, { id: 1, note: '新' });
  expect(await getCalendarOutfitsByDate(DAY)).toMatchObject([{ note: '新' }]);
});

test("a created outfit replaces only the day's first entry", async () => {
  await createCalendarOutfit({ outfitDate: DAY, note: '甲' });
  await createCalendarOutfit({ outfitDate: DAY, note: '乙' });
  // The order is taken from the service, so the test doesn't assume which of the two comes first.
  const [first, second] = await getCalendarOutfitsByDate(DAY);
  app.cells.set({ outfitDate: DAY, currentScreen: 'communityCreatedOutfits' });
  // A minimum of 0 is carried over as it is, while the absent maximum becomes 26.
  await confirmOutfitForDate(app, {
    id: 1,
    note: '新',
    tempMin: 0,
    coverImageUrl: 'https://example.com/a.jpg',
  });
  expect(await getCalendarOutfitsByDate(DAY)).toMatchObject([
    {
      id: first?.id,
      note: '新',
      tempMin: 0,
      tempMax: 26,
      moodTagId: 1002,
      imageUrl: 'https://example.com/a.jpg',
    },
    second,
  ]);
  expect(app.cells.get().currentScreen).toBe('communityOutfitCalendarWeek');
});
