/*
 * Checks the upload limit with a fake picture whose file length depends on quality alone, through
 * the three ways it can end: untouched, re-encoded or refused. Each file saved is noted by size
 * and quality in a shared list.
 */
import { expect, test, vi } from 'vitest';
import type { LoadedImage } from '../../platform/images/types';
import { ensureImageUploadUnder10MB } from './uploadGuard';

const { load } = vi.hoisted(() => ({ load: vi.fn() }));
// Without `shrinksUploads` each file would count as ready, whatever its length.
vi.mock('../../platform/images/imageTools', () => ({ imageTools: { shrinksUploads: true, load } }));

const saved: string[] = [];

/** A picture of any size, whose files are as long as `lengthAt` says. */
const openPicture = (
  width: number,
  height: number,
  lengthAt: (quality: number) => number,
): Partial<LoadedImage> => ({
  width,
  height,
  // The copy keeps `lengthAt`, so scaling down never shortens a file here.
  copy: async (...size) => openPicture(...size, lengthAt) as LoadedImage,
  encodedLength: async (quality) => lengthAt(quality),
  saveJpeg: async (quality) => {
    saved.push(`${width}x${height} q${quality}`);
    return { uri: 'file:///cache/1.jpg', size: lengthAt(quality) };
  },
  dispose: () => {},
});

const photo = { uri: '/a.jpg?x=1', name: '.jpg', type: 'image/jpeg' };

test('a small picture stays as it is', async () => {
  const small = { ...photo, fileSize: 9_000_000 };
  expect(await ensureImageUploadUnder10MB(small, 'editor')).toEqual({ ...small, uri: 'file:///a.jpg' });
  expect(load).not.toHaveBeenCalled();
});

test('a large one becomes the largest that fits', async () => {
  load.mockResolvedValue(openPicture(5000, 3000, () => 2_000_000));
  const large = await ensureImageUploadUnder10MB({ ...photo, fileSize: 12_000_000 }, 'editor');
  // The longer side sets the scale: 2400 / 5000 = 0.48, and 3000 * 0.48 = 1440. The first quality
  // already fits, so nothing smaller is tried.
  expect(saved).toEqual(['2400x1440 q88']);
  expect(large).toMatchObject({ uri: 'file:///cache/1.jpg', type: 'image/jpeg', fileSize: 2_000_000 });
  expect(large.name).toMatch(/^editor-\d+\.jpg$/);
});

// Even the lowest quality, 40, gives 4,000,000 bytes, above the bound of 3,145,728, at each of the
// six sizes. The bound divided by 1,048,576 gives the 3 in the message.
test('one that never fits is refused', async () => {
  load.mockResolvedValue(openPicture(5000, 3000, (quality) => quality * 100_000));
  const never = ensureImageUploadUnder10MB({ ...photo, fileSize: 12_000_000 }, 'editor', 3_145_728);
  await expect(never).rejects.toThrow('照片处理后仍超过3M，请重新拍摄或裁剪后再试');
});
