/*
 * Checks when an upload is tried again, how long the pauses are and which errors end it at once.
 * The request is mocked and the timers are fake, so the pauses cost no real time.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { uploadWardrobeGarment } from '../../services/api/wardrobe';
import { HttpError } from '../../services/http/errors';
import { shouldRetryWardrobeUpload, uploadWardrobeGarmentWithRetry } from './garmentImport';

// Vitest moves this call above the imports, so garmentImport already receives the mock.
vi.mock('../../services/api/wardrobe', () => ({ uploadWardrobeGarment: vi.fn() }));
const send = vi.mocked(uploadWardrobeGarment);

const photo = { uri: 'file:///photo.jpg', name: 'photo.jpg', type: 'image/jpeg' };
const garment = { id: 7 };

beforeEach(() => {
  vi.useFakeTimers();
  send.mockReset();
});
afterEach(() => vi.useRealTimers());

it('gives a photo four attempts, each after a longer pause', async () => {
  const times: number[] = [];
  const start = Date.now();
  send.mockImplementation(async () => {
    times.push(Date.now() - start);
    // The message alone makes this worth retrying: the pattern ignores case, and a plain Error has
    // no status to go by.
    if (times.length < 4) throw new Error('Network Request Failed');
    return garment;
  });
  const upload = uploadWardrobeGarmentWithRetry(photo, 'camera');
  await vi.runAllTimersAsync();
  expect(await upload).toBe(garment);
  // The first pause is 240, the later ones 320 × (attempt + 1), which gives 640, 960 and 1280. As
  // sums from the start, the attempts fall at 240, 880, 1840 and 3120.
  expect(times).toEqual([240, 240 + 640, 240 + 640 + 960, 240 + 640 + 960 + 1280]);
});

// A 502 uses up all four attempts, while a 413 matches neither the pattern nor the status rule.
// The album's error would be worth a retry, but only camera pictures get one.
it.each([
  ['camera', new HttpError('服务开小差了', { statusCode: 502 }), 4],
  ['camera', new HttpError('图片过大', { statusCode: 413 }), 1],
  ['album', new HttpError('网络请求失败'), 1],
])('from the %s, %s ends after %i attempts', async (source, error, attempts) => {
  send.mockRejectedValue(error);
  // The expectation is attached before the timers run, so the rejection finds a handler when it
  // comes.
  const upload = expect(uploadWardrobeGarmentWithRetry(photo, source)).rejects.toBe(error);
  await vi.runAllTimersAsync();
  await upload;
  expect(send).toHaveBeenCalledTimes(attempts);
});

// An error without a status counts as passing trouble. The 400 does so only because its message
// contains "file", which the pattern accepts before the status is looked at.
it.each([
  [new HttpError('网络请求失败'), true],
  [new HttpError('No such file', { statusCode: 400 }), true],
  [new HttpError('请求失败', { statusCode: 500 }), true],
  [new HttpError('请求失败', { statusCode: 422 }), false],
  [new Error('unexpected'), false],
  ['no error at all', false],
])('%s is worth another attempt: %s', (error, worth) => {
  expect(shouldRetryWardrobeUpload(error)).toBe(worth);
});
