/*
 * Tests how a position is found, retried and refused, with the permission and the locating
 * replaced by mocks. Each case queues the answers of `locateDevice` and compares either the
 * position or the failure's message.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { getDeviceLocation } from './deviceLocation';

const { isGranted, request, locateDevice } = vi.hoisted(() => ({
  isGranted: vi.fn(),
  request: vi.fn(),
  locateDevice: vi.fn(),
}));
vi.mock('../../platform/permissions/permissions', () => ({ permissions: { isGranted, request } }));
vi.mock('../../platform/position/locateDevice', () => ({ locateDevice }));

// The reset also drops queued answers that a test left unused, so none leaks into the next one.
beforeEach(() => {
  vi.resetAllMocks();
  isGranted.mockResolvedValue(true);
});

const locate = () => getDeviceLocation().catch((error: Error) => error.message);

const REFUSED = '定位权限被拒绝，请在系统设置中开启位置权限后重试';
/**
 * The seventh decimal shows that coordinates are rounded to six.
 */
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
  expect(await locate()).toEqual(expected);
  // One call per answer proves that a refusal (code 1) ends the search, while other failures get
  // exactly one second try.
  expect(locateDevice).toHaveBeenCalledTimes(answers.length);
});

test('no position is asked for against the person’s will', async () => {
  isGranted.mockResolvedValue(false);
  request.mockResolvedValue(false);
  expect(await locate()).toBe(REFUSED);
  expect(locateDevice).not.toHaveBeenCalled();
});
