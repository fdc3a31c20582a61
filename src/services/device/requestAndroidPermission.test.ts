/*
 * Runs the photo pickers and the permission banner for real against mocked permissions and a
 * mocked system picker, with fake timers in place of the banner's waits. The banner keeps its
 * notice and removal timer in module state that the tests share, so the tests read its snapshot to
 * follow a message from shown through leaving to gone.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { pickAvatarImage, pickSingleImageFromCamera, pickSingleImageFromLibrary } from './imagePicker';
import { hidePermissionBanner, permissionBanner, showPermissionBanner } from './permissionBanner';

const { isGranted, request, openLibrary, openCamera } = vi.hoisted(() => ({
  isGranted: vi.fn(),
  request: vi.fn(),
  openLibrary: vi.fn(),
  openCamera: vi.fn(),
}));
vi.mock('../../platform/permissions/permissions', () => ({ permissions: { isGranted, request } }));
vi.mock('../../platform/photo-picker/photoPicker', () => ({ photoPicker: { openLibrary, openCamera } }));

beforeEach(() => {
  // The fixed clock makes the time in a made-up file name predictable.
  vi.useFakeTimers({ now: 1_700_000_000_000 });
  vi.resetAllMocks();
  // Has to follow the reset, which drops this answer too.
  isGranted.mockResolvedValue(true);
});

/** Lets every wait pass. */
async function outcome(run: Promise<unknown>) {
  // Catching before the timers run keeps a rejection during them from counting as unhandled.
  const settled = run.catch((error: Error) => error.message);
  await vi.runAllTimersAsync();
  return settled;
}

test('the banner settles before the system asks and leaves when it has answered', async () => {
  isGranted.mockResolvedValue(false);
  // Holds the promise's resolve, so the system's question stays open until the test answers it.
  let answer = (_: boolean) => {};
  request.mockReturnValue(new Promise<boolean>((resolve) => (answer = resolve)));

  const photo = pickSingleImageFromCamera().catch((error: Error) => error.message);
  // One millisecond short of the 350 the banner needs to settle; the next single one lets the
  // request out.
  await vi.advanceTimersByTimeAsync(349);
  expect(permissionBanner.getSnapshot()).toMatchObject({ isLeaving: false });
  expect(request).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  expect(request).toHaveBeenCalledWith('camera');

  answer(false);
  expect(await photo).toBe('未获得相机权限，请在系统设置中开启后重试');
  expect(openCamera).not.toHaveBeenCalled();
  // The banner is told to leave as soon as the request settles, before the refusal is thrown, so
  // it is already leaving here and gone 250 ms later.
  expect(permissionBanner.getSnapshot()).toMatchObject({ isLeaving: true });
  await vi.advanceTimersByTimeAsync(250);
  expect(permissionBanner.getSnapshot()).toBeNull();
});

test('the banner leaves when the system cannot even ask', async () => {
  isGranted.mockResolvedValue(false);
  // A rejected request keeps its own message instead of the refusal text, and still hides the
  // banner.
  request.mockRejectedValue(new Error('no activity'));
  expect(await outcome(pickSingleImageFromLibrary())).toBe('no activity');
  expect(permissionBanner.getSnapshot()).toBeNull();
});

test('a message that leaves takes no newer one with it', async () => {
  void showPermissionBanner({ message: 'first' });
  hidePermissionBanner();
  // The first message's removal is due after 250 ms. Showing the second at 100 has to cancel it,
  // or it would clear the newer message.
  await vi.advanceTimersByTimeAsync(100);
  void showPermissionBanner({ message: 'second' });
  await vi.advanceTimersByTimeAsync(1000);
  expect(permissionBanner.getSnapshot()).toEqual({ message: 'second', isLeaving: false });
});

// The rows follow the order of the checks: a cancel wins over an error message, and a missing
// address is found only once there is an asset.
test.each([
  [{ didCancel: true, errorMessage: 'x' }, '你已取消选择图片'],
  [{ errorMessage: 'Activity error' }, 'Activity error'],
  [{ assets: [] }, '未选择图片'],
  [{ assets: [{ fileName: 'a.png' }] }, '未获取到图片地址'],
  [
    { assets: [{ uri: 'file:///a?b' }] },
    { uri: 'file:///a?b', name: 'avatar-1700000000000.jpg', type: 'image/jpeg', fileSize: undefined },
  ],
])('the picker answers %j', async (response, expected) => {
  openLibrary.mockResolvedValue(response);
  expect(await outcome(pickAvatarImage())).toEqual(expected);
});
