/*
 * Drives the garment upload from picking a picture to the confirmed garment, with a mocked photo
 * library and a local test service behind the real app code. Each test gets a freshly signed-in
 * app from beforeEach, while the service connection is shared. Answers are bent per path and phone
 * through fault, and bodyOf reads back what was really sent. The tests then look at the app's
 * cells, since screen, form, toast and garment list all live there.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { photoPicker } from '../../platform/photo-picker/photoPicker';
import { connectTestService } from '../../services/localService.testing';
import { signedInApp } from '../app.testing';
import type { App } from '../coordinator/app';
import { garments, selectedGarment } from '../garments/garments';
import { signOut } from '../session/signOut';
import { deleteCurrentCloset, openClosetAddForm } from '../wardrobe/closetActions';
import { submitClosetForm } from '../wardrobe/closetForm';
import { DEFAULT_CLOTHES_FILTER_STATE } from '../wardrobe/filterState';
import { loadWardrobe } from '../wardrobe/wardrobeData';
import { endUploadIfLeft, leaveEmptyUpload, leaveUploadScreen } from './back';
import { finishGarmentUpload, startGarmentUpload } from './garmentUpload';
import {
  confirmGarmentUpload,
  confirmUploadCategory,
  editUploadName,
  openUploadFieldSheet,
} from './garmentUploadForm';

// Vitest hoists this above the imports, so the upload code already gets the mocked library when it
// loads.
vi.mock('../../platform/photo-picker/photoPicker', () => ({ photoPicker: { openLibrary: vi.fn() } }));
const openLibrary = vi.mocked(photoPicker.openLibrary);

const IMPORT = '/wardrobe_new/imports/addGarments';
const CONFIRM = `${IMPORT}/confirm`;
const recognised = { id: 900_001, uploadType: 2, name: '米色衬衫', primaryColor: '白色', purchasePrice: 0 };

const service = await connectTestService();

let app: App;
let phone: string;
// Restores what a test may have changed: a later mockResolvedValue replaces this picture for good,
// and the starting screen decides where an upload returns to.
beforeEach(async () => {
  ({ app, phone } = await signedInApp(service));
  await loadWardrobe(app);
  app.navigate('clothesHome');
  openLibrary.mockResolvedValue({
    assets: [{ uri: 'data:image/png;base64,iVBORw0KGgo=', fileName: 'a.png', type: 'image/png' }],
  });
});

/**
 * The phone limits the fault to the person signed in for this test, as the service outlives the
 * single test.
 */
const fault = (path: string, answer: object) =>
  service.control('POST', '/faults', { path, phone, ...answer });
/**
 * Takes the latest request to the path, and gives undefined when none was sent, which the
 * unsettled closet test relies on.
 */
const bodyOf = async (path: string) => {
  const requests: { path: string; body: unknown }[] = await service.control(
    'GET',
    `/requests?phone=${phone}`,
  );
  return requests.findLast((request) => request.path === path)?.body;
};

/**
 * Leaves the app in the form with the recognised garment imported. Faults for the confirm path
 * have to be set after or beside this, as it only arranges the import.
 */
async function uploadToForm() {
  await fault(IMPORT, { data: recognised });
  await startGarmentUpload(app, 'album');
  expect(app.cells.get()).toMatchObject({ currentScreen: 'clothesUpload', uploadMode: 'form' });
}

it('a confirmed garment leads its closet with the fields of the form and what else was recognised', async () => {
  await uploadToForm();
  const { categoryTags, currentClosetId } = app.cells.get();
  const [category] = categoryTags;
  const child = category?.children?.[1];
  if (!category || !child) throw new Error('no category to choose');
  openUploadFieldSheet(app, 'category');
  confirmUploadCategory(app, category, child);
  editUploadName(app, ' 新衬衫 ');
  await fault(CONFIRM, { data: null });
  await confirmGarmentUpload(app);

  // The typed name arrives trimmed. The recognised price of 0 is missing because
  // buildConfirmedGarment turns falsy extras into undefined, which JSON leaves out.
  const confirmed = {
    id: recognised.id,
    uploadType: 2,
    closetId: currentClosetId,
    name: '新衬衫',
    categoryL1TagId: category.id,
    categoryL2TagId: child.id,
    primaryColor: '白色',
  };
  // toEqual also fails on surplus keys, so this pins the whole body that is sent, not just the
  // fields listed.
  expect(await bodyOf(CONFIRM)).toEqual(confirmed);
  expect(app.cells.get()).toMatchObject({ uploadMode: 'form', successOverlayVisible: true });
  expect(garments(app.cells.get())[0]).toMatchObject(confirmed);
  expect(selectedGarment(app.cells.get())?.id).toBe(recognised.id);

  finishGarmentUpload(app);
  expect(app.cells.get()).toMatchObject({ currentScreen: 'clothesHome', importedGarment: null });
});

it('a refused confirm keeps the form as it was typed', async () => {
  await uploadToForm();
  // Taken after the import, so it shows that neither the refused confirm nor its error handling
  // touches the list.
  const before = garments(app.cells.get());
  editUploadName(app, '外婆的毛衣');
  await fault(CONFIRM, { status: 409, message: '衣橱已满' });
  await confirmGarmentUpload(app);
  expect(app.cells.get()).toMatchObject({
    uploadMode: 'form',
    uploadForm: { name: '外婆的毛衣' },
    successOverlayVisible: false,
    toastMessage: '衣橱已满',
  });
  expect(garments(app.cells.get())).toEqual(before);
});

// The arrangements are functions because this table is built before beforeEach has assigned app
// and phone.
it.each([
  [
    'the service refuses the picture',
    () => fault(IMPORT, { status: 422, message: '没有找到衣物' }),
    '没有找到衣物',
  ],
  ['the connection breaks', () => fault(IMPORT, { cut: true }), '网络请求失败'],
  ['nothing is picked', () => openLibrary.mockResolvedValue({ didCancel: true }), null],
  ['the album fails', () => openLibrary.mockResolvedValue({ errorMessage: '相册打不开' }), '相册打不开'],
])('when %s, the upload ends where it began', async (_, arrange, toastMessage) => {
  await arrange();
  // The canvas differs from the default return screen 'clothesHome', so ending here proves that
  // the starting screen was remembered.
  app.navigate('clothesOutfitCanvas');
  await startGarmentUpload(app, 'album');
  // The upload's screen goes a moment later.
  leaveEmptyUpload(app);
  expect(app.cells.get()).toMatchObject({
    currentScreen: 'clothesOutfitCanvas',
    uploadMode: null,
    toastMessage,
  });
});

it.each([
  [
    'left',
    async () => {
      app.navigate('profile');
      endUploadIfLeft(app);
    },
    'profile',
  ],
  ['signed out', () => signOut(app), 'authQuickLogin'],
])('a reply that comes after the person has %s changes nothing', async (_, leave, currentScreen) => {
  // The reply is held until service.release(), so the person leaves while the import is still
  // unanswered.
  await fault(IMPORT, { data: recognised, held: true });
  const upload = startGarmentUpload(app, 'album');
  // processGarmentUpload sets this cell before its first await, so a value means that the album
  // has closed and processing has begun.
  await expect.poll(() => app.cells.get().uploadSourceFile).not.toBeNull();
  // Going back is refused while processing, so leaving takes a different route, such as another
  // screen or signing out.
  expect(leaveUploadScreen(app)).toBe('stay');
  await leave();
  await service.release();
  await upload;
  expect(app.cells.get()).toMatchObject({
    currentScreen,
    uploadMode: null,
    importedGarment: null,
    toastMessage: null,
  });
});

it.each([
  { change: () => submitClosetForm(app, '旅行'), toast: '衣橱还在创建中，请稍候重试' },
  { change: () => deleteCurrentCloset(app), toast: '衣橱正在删除，请稍候重试' },
])('a garment stays in its form until its closet is settled: $toast', async ({ change, toast }) => {
  await uploadToForm();
  openClosetAddForm(app);
  // Not awaited on purpose: the confirm below must meet the closet while it is still being created
  // or deleted.
  const changing = change();
  await confirmGarmentUpload(app);
  expect(app.cells.get()).toMatchObject({ toastMessage: toast, uploadMode: 'form' });
  await changing;
  // The refusal happens before anything is sent, so the service has seen no confirm at all.
  expect(await bodyOf(CONFIRM)).toBeUndefined();

  // The same form goes through once the closet has settled, and it names the closet that is
  // current by then.
  await confirmGarmentUpload(app);
  expect(await bodyOf(CONFIRM)).toMatchObject({ closetId: app.cells.get().currentClosetId });
});

it.each([
  { appliedSearchKeyword: '西装' },
  { appliedFilter: { ...DEFAULT_CLOTHES_FILTER_STATE, colorKeys: ['黑色'] } },
])('a new garment does not lead a list that asks for something else: %j', async (question) => {
  app.cells.set(question);
  await loadWardrobe(app);
  // The list as the search or filter left it. The new garment must not be put in front of it,
  // although the confirm itself succeeds.
  const found = garments(app.cells.get());
  await uploadToForm();
  await fault(CONFIRM, { data: null });
  await confirmGarmentUpload(app);
  expect(app.cells.get().successOverlayVisible).toBe(true);
  expect(garments(app.cells.get())).toEqual(found);
});
