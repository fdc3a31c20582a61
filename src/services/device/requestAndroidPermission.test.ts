import { beforeEach, expect, test, vi } from 'vitest';
import { getDeviceLocation } from './deviceLocation';
import { pickAvatarImage, pickSingleImageFromCamera, pickSingleImageFromLibrary } from './imagePicker';
import { hidePermissionBanner, permissionBanner, showPermissionBanner } from './permissionBanner';

const { isGranted, request, locateDevice, openLibrary, openCamera } = vi.hoisted(() => ({
  isGranted: vi.fn(),
  request: vi.fn(),
  locateDevice: vi.fn(),
  openLibrary: vi.fn(),
  openCamera: vi.fn(),
}));
vi.mock('../../platform/permissions/permissions', () => ({ permissions: { isGranted, request } }));
vi.mock('../../platform/position/locateDevice', () => ({ locateDevice }));
vi.mock('../../platform/photo-picker/photoPicker', () => ({ photoPicker: { openLibrary, openCamera } }));

beforeEach(() => {
  vi.useFakeTimers({ now: 1_700_000_000_000 });
  vi.resetAllMocks();
  isGranted.mockResolvedValue(true);
});

/** Lets every wait pass. */
async function outcome(run: Promise<unknown>) {
  const settled = run.catch((error: Error) => error.message);
  await vi.runAllTimersAsync();
  return settled;
}

test('the banner settles before the system asks and leaves when it has answered', async () => {
  isGranted.mockResolvedValue(false);
  let answer = (_: boolean) => {};
  request.mockReturnValue(new Promise<boolean>((resolve) => (answer = resolve)));

  const photo = pickSingleImageFromCamera().catch((error: Error) => error.message);
  await vi.advanceTimersByTimeAsync(349);
  expect(permissionBanner.getSnapshot()).toMatchObject({ isLeaving: false });
  expect(request).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  expect(request).toHaveBeenCalledWith('camera');

  answer(false);
  expect(await photo).toBe('未获得相机权限，请在系统设置中开启后重试');
  expect(openCamera).not.toHaveBeenCalled();
  expect(permissionBanner.getSnapshot()).toMatchObject({ isLeaving: true });
  await vi.advanceTimersByTimeAsync(250);
  expect(permissionBanner.getSnapshot()).toBeNull();
});

test('the banner leaves when the system cannot even ask', async () => {
  isGranted.mockResolvedValue(false);
  request.mockRejectedValue(new Error('no activity'));
  expect(await outcome(pickSingleImageFromLibrary())).toBe('no activity');
  expect(permissionBanner.getSnapshot()).toBeNull();
});

test('a message that leaves takes no newer one with it', async () => {
  void showPermissionBanner({ message: 'first' });
  hidePermissionBanner();
  await vi.advanceTimersByTimeAsync(100);
  void showPermissionBanner({ message: 'second' });
  await vi.advanceTimersByTimeAsync(1000);
  expect(permissionBanner.getSnapshot()).toEqual({ message: 'second', isLeaving: false });
});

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

const REFUSED = '定位权限被拒绝，请在系统设置中开启位置权限后重试';
const here = { longitude: 121.4737004, latitude: 31.2304 };

test.each([
  { answers: [here], expected: { longitude: 121.4737, latitude: 31.2304, coordinates: '121.4737,31.2304' } },
  { answers: [{ code: 3 }, here], expected: expect.objectContaining({ coordinates: '121.4737,31.2304' }) },
  { answers: [{ code: 2 }, { code: 3 }], expected: '获取定位超时，请确认系统定位服务正常后重试' },
  {
    answers: [{ code: 3 }, { code: 9, message: '' }],
    expected: '定位失败，请确认已开启位置权限和系统定位服务',
  },
  { answers: [{ code: 1 }], expected: REFUSED },
])('the position after $answers', async ({ answers, expected }) => {
  for (const answer of answers) locateDevice.mockResolvedValueOnce(answer);
  expect(await outcome(getDeviceLocation())).toEqual(expected);
  expect(locateDevice).toHaveBeenCalledTimes(answers.length);
});

test('no position is asked for against the person’s will', async () => {
  isGranted.mockResolvedValue(false);
  request.mockResolvedValue(false);
  expect(await outcome(getDeviceLocation())).toBe(REFUSED);
  expect(locateDevice).not.toHaveBeenCalled();
});
