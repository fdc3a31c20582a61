/*
 * Tests the export of an outfit picture against a simulated slow connection. Image tools and fetch
 * are replaced, and fake timers let the simulated seconds pass at once. openSlowLine must run
 * before exportOutfit, since it installs the fetch that the export uses.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { LoadedImage } from '../../../platform/images/types';
import { exportOutfitCanvasToFile } from './exportOutfitCanvasToFile';

/**
 * Hoisted because vi.mock is moved above the imports and its factory needs this object. It has no
 * rotate: the test items have rotation 0, for which the export skips that call.
 */
const { picture } = vi.hoisted(() => ({
  picture: {
    width: 10,
    height: 10,
    resize: async () => {},
    draw: async () => {},
    saveJpeg: async () => ({ uri: 'file:///outfit.jpg', size: 1 }),
    dispose() {},
  } as unknown as LoadedImage,
}));
vi.mock('../../../platform/images/imageTools', () => ({
  imageTools: { create: async () => picture, load: async () => picture },
}));

/** A line that brings one picture in five seconds, and several at once more slowly. */
function openSlowLine(missing?: string) {
  const loading = new Map<string, number>();
  const asked: string[] = [];
  const fetchPicture = async (uri: string, { signal }: RequestInit) => {
    asked.push(uri);
    loading.set(uri, 0);
    try {
      while ((loading.get(uri) ?? 0) < 5) {
        await new Promise((resolve) => setTimeout(resolve, 100));
        signal?.throwIfAborted();
        // The pictures share the line: one alone needs about 5 seconds, two together about 10, all
        // ten at once about 50.
        loading.set(uri, (loading.get(uri) ?? 0) + 0.1 / loading.size);
      }
    } finally {
      // Also runs after an abort, so a dropped picture no longer takes a share of the line.
      loading.delete(uri);
    }
    return new Response(null, { status: uri === missing ? 404 : 200 });
  };
  vi.stubGlobal('fetch', fetchPicture);
  return asked;
}

const addresses = Array.from({ length: 10 }, (_, index) => `https://example.com/${index}.png`);

async function exportOutfit() {
  const exported = exportOutfitCanvasToFile({
    width: 100,
    height: 100,
    backgroundColor: '#FFFFFF',
    items: addresses.map((uri) => ({ image: { uri }, left: 0, top: 0, width: 10, height: 10, rotation: 0 })),
    fallbackName: 'a.jpg',
  });
  // Both handlers are attached before the clock moves. A failure during the advance would
  // otherwise count as an unhandled rejection.
  const outcome = exported.then(
    ({ uri }) => uri,
    ({ message }) => message,
  );
  // Five pairs of 10 seconds each need about 50, well within these 100.
  await vi.advanceTimersByTimeAsync(100_000);
  return outcome;
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('ten garments are composed on a slow line too', async () => {
  openSlowLine();
  expect(await exportOutfit()).toBe('file:///outfit.jpg');
});

test('after a picture that cannot be read no further one is asked for', async () => {
  const asked = openSlowLine(addresses[2]);
  expect(await exportOutfit()).toBe('穿搭图生成失败：存在无法读取的单品图片');
  // The third picture fails while the fourth is already loading beside it, so four were asked for
  // and the fifth never is.
  expect(asked).toEqual(addresses.slice(0, 4));
});
