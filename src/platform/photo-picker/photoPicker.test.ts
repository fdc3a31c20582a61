/*
 * Runs the phone's `photoPicker` against a fake picker library and checks which name and type come
 * out.
 */
import { expect, test, vi } from 'vitest';
import type { PhotoPicker } from './types';

/**
 * Hoisted because `vi.mock` moves above the imports, and its factory needs `pick` by then. One
 * fake plays both the library and the camera.
 */
const { pick } = vi.hoisted(() => ({ pick: vi.fn() }));
vi.mock('react-native-image-picker', () => ({ launchImageLibrary: pick, launchCamera: pick }));

// The phone's half: a plain import would find the browser's.
const { photoPicker } = await vi.importActual<{ photoPicker: PhotoPicker }>('./photoPicker.ts');

const jpeg = (fileName?: string) => ({ fileName, type: 'image/jpeg' });

// Each case pairs the picker's asset with the expected name and type. Only the last ending is
// replaced, so `coat.v2.webp` becomes `coat.v2.jpg`, and a name without an ending gains one.
test.each([
  [{ fileName: 'IMG_1.HEIC', type: 'image/heic', width: 600 }, jpeg('IMG_1.jpg')],
  [{ fileName: 'coat.v2.webp', type: 'image/webp', width: 600 }, jpeg('coat.v2.jpg')],
  [{ fileName: '1000001234', type: 'image/heif', width: 600 }, jpeg('1000001234.jpg')],
  [{ type: 'image/gif', width: 600 }, jpeg()],
  [{ fileName: 'a.jpeg', type: 'image/jpeg', width: 600 }, jpeg('a.jpg')],
  [
    { fileName: 'a.png', type: 'image/png', width: 600 },
    { fileName: 'a.png', type: 'image/png' },
  ],
  // Undecodable on this phone, and so handed over as it was.
  [
    { fileName: 'a.avif', type: 'image/avif', width: -1 },
    { fileName: 'a.avif', type: 'image/avif' },
  ],
])('names the photo %j for what it holds', async (asset, expected) => {
  pick.mockResolvedValue({ assets: [{ uri: 'file:///a', ...asset }] });
  // Compares the name and type only, as the address and width are passed along too.
  expect((await photoPicker.openLibrary()).assets).toEqual([expect.objectContaining(expected)]);
});

test('hands on a cancelled pick', async () => {
  // This reply has no `assets`, so the renaming must cope with a missing list.
  pick.mockResolvedValue({ didCancel: true });
  expect(await photoPicker.openCamera()).toMatchObject({ didCancel: true });
});
