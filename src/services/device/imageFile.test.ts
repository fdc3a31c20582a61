/*
 * Tests how picture addresses are tidied and how upload files get their names and types. The
 * tables cover paths, addresses with a scheme, and pictures held in memory, whose addresses must
 * stay as they are.
 */
import { expect, test, vi } from 'vitest';
import { buildJpegFileName, normalizeCapturedFile, normalizeFileUri } from './imageFile';

// Stops the clock, so that names built from the time can be compared in full.
vi.setSystemTime(1_700_000_000_000);

// "?x" is empty once its query is cut off, so the text comes back as given.
test.each([
  ['/storage/emulated/0/DCIM/a.jpg?x=1#frag', 'file:///storage/emulated/0/DCIM/a.jpg'],
  ['content://media/external/images/1?x', 'content://media/external/images/1'],
  [' FILE:///a.jpg ', 'FILE:///a.jpg'],
  ['blob:http://localhost/1-2', 'blob:http://localhost/1-2'],
  ['data:image/svg+xml,<a href="#b?"/>', 'data:image/svg+xml,<a href="#b?"/>'],
  ['?x', '?x'],
])('the address %s becomes %s', (given, address) => {
  expect(normalizeFileUri(given)).toBe(address);
});

test.each([
  ['IMG_0001.HEIC', 'IMG_0001.jpg'],
  ['a.b.c', 'a.b.jpg'],
  [' 连衣裙 ', '连衣裙.jpg'],
  ['.jpg', 'editor-1700000000000.jpg'],
  [undefined, 'editor-1700000000000.jpg'],
])('the JPEG file of %s is called %s', (given, name) => {
  expect(buildJpegFileName(given, 'editor')).toBe(name);
});

// An unknown ending becomes jpg. "constructor" is among them because a lookup in a plain object
// would find an inherited member of that name.
test.each([
  ['/data/tmp/IMG_1.JPG?x=1#y', 'file:///data/tmp/IMG_1.JPG', 'IMG_1.jpg', 'image/jpeg'],
  ['file:///tmp/shot.png', 'file:///tmp/shot.png', 'shot.png', 'image/png'],
  ['/tmp/shot.HEIC', 'file:///tmp/shot.HEIC', 'shot.heic', 'image/heic'],
  ['/tmp/shot.tmp', 'file:///tmp/shot.tmp', 'shot.jpg', 'image/jpeg'],
  ['/tmp/shot.constructor', 'file:///tmp/shot.constructor', 'shot.jpg', 'image/jpeg'],
  ['/tmp/.jpg', 'file:///tmp/.jpg', 'dna-1700000000000.jpg', 'image/jpeg'],
  ['/tmp/', 'file:///tmp/', 'dna-1700000000000.jpg', 'image/jpeg'],
  ['blob:http://localhost/1-2', 'blob:http://localhost/1-2', 'dna-1700000000000.jpg', 'image/jpeg'],
])('a photo saved as %s', (path, uri, name, type) => {
  expect(normalizeCapturedFile(path, 5, 'dna')).toEqual({ uri, name, type, fileSize: 5 });
});
