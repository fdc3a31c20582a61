/*
 * Pins the pure helpers behind the upload form with tables of input and result: file naming, typed
 * dates and the prefill. None of them needs an app or a service.
 */
import { expect, it } from 'vitest';
import { normalizeWardrobeUploadFile } from './uploadFile';
import { buildUploadFormPrefill, formatDateInput, readTypedDay } from './uploadForm';

// The first row has only an address, so name, ending and type all come from it. The last shows
// that a known ending and a given type are both kept, even when they disagree.
it.each([
  [
    { uri: '/data/IMG_1.HEIC?x=1', name: '', type: '' },
    'album',
    'file:///data/IMG_1.HEIC',
    'IMG_1.heic',
    'image/heic',
  ],
  [{ uri: 'file:///a/7', name: 'shot', type: 'image/png' }, 'album', 'file:///a/7', 'shot.png', 'image/png'],
  [{ uri: 'file:///a/7', name: 'shot', type: '' }, 'camera', 'file:///a/7', 'shot.jpg', 'image/jpeg'],
  [{ uri: 'file:///a/7', name: 'shot', type: '' }, 'album', 'file:///a/7', 'shot.jpeg', 'image/jpeg'],
  [
    { uri: 'blob:http://localhost/1-2', name: 'a.jpg', type: 'image/png' },
    'album',
    'blob:http://localhost/1-2',
    'a.jpg',
    'image/png',
  ],
])('%o from the %s goes up as %s, %s, %s', (file, source, uri, name, type) => {
  expect(normalizeWardrobeUploadFile(file, source)).toEqual({ uri, name, type });
});

// The second row passes through "2024-1--24" before the doubled dash is joined.
it.each([
  ['2024/01/24', '2024-01-24'],
  ['2024.1..24 号', '2024-1-24'],
  ['2024-01-2456', '2024-01-24'],
])('the date %s reads %s', (typed, date) => {
  expect(formatDateInput(typed)).toBe(date);
});

// 2024 is a leap year and 2023 is not, so only one of the two 29ths of February is a day.
it.each([
  ['2024-1-5', '2024-01-05'],
  ['20240229', '2024-02-29'],
  ['', ''],
  ['2023-02-29', undefined],
  ['2024-13-24', undefined],
  ['2024-01', undefined],
])('the day %s is %s', (typed, day) => {
  expect(readTypedDay(typed)).toBe(day);
});

/**
 * Season 32 and category 99 are left out, so the rows below can name tags that nobody knows.
 */
const tags = {
  categoryTags: [{ id: 1, name: '上装', children: [{ id: 11, name: '衬衫' }] }],
  seasonTags: [{ id: 31, name: '春季' }],
};
const file = { uri: 'file:///a.jpg', name: 'IMG_2.jpg', type: 'image/jpeg' };

// The second row has no name and takes the file's, without its ending. In the third, the unknown
// category leaves key and label empty.
it.each([
  [
    {
      id: 5,
      name: ' 米色衬衫 ',
      categoryL1TagId: 1,
      categoryL2TagId: 11,
      seasonTagIds: [31, 32],
      purchaseDate: '2024-01-24',
    },
    {
      name: '米色衬衫',
      categoryKey: '11',
      category: '上装 / 衬衫',
      seasonKey: '31',
      season: '春季',
      date: '2024-01-24',
    },
  ],
  [
    { id: 5, categoryL1TagId: 1, seasonTagId: 31 },
    { name: 'IMG_2', categoryKey: '1', category: '上装', season: '春季' },
  ],
  [
    { id: 5, categoryL2TagId: 99 },
    { categoryKey: '', category: '', seasonKey: '', season: '', channel: '', date: '' },
  ],
])('the form says of %o: %o', (garment, form) => {
  expect(buildUploadFormPrefill(tags, garment, file)).toMatchObject(form);
});
