import { expect, it } from 'vitest';
import { resolveGarmentImageSource } from '../../services/garments/garmentFields';
import {
  buildEditorSavedGarmentImagePatch,
  mergeGarmentPreferredImage,
  resolveEditableGarmentImageTarget,
} from './garmentPictures';

const OLD = 'https://pictures.test/old.jpg';
const NEW = 'https://pictures.test/new.jpg';

it.each([
  [{ cutoutImagePath: 'FILE:///cut.png', cutoutImageUrl: OLD }, 'FILE:///cut.png', 'cutout'],
  [{ cutoutImagePath: 'stored/cut.png', cutoutImageUrl: OLD, imagePath: '/a.jpg' }, OLD, 'cutout'],
  [{ cutoutImagePath: 'stored/cut.png', imagePath: '/a.jpg', imageUrl: OLD }, '/a.jpg', 'original'],
  [{ cutoutImageUrl: '', imageUrl: OLD, images: [{ path: '/a.jpg' }] }, OLD, 'original'],
  [{ images: [{ url: OLD }, { path: 'content://7' }] }, 'content://7', 'original'],
  [{ images: [{ path: 'stored/a.jpg' }, { url: OLD }] }, OLD, 'original'],
  [{ imagePath: 'stored/a.jpg', images: [] }, undefined, undefined],
])('of %j it edits %s', (garment, uri, kind) => {
  expect(resolveEditableGarmentImageTarget(garment)).toEqual(uri && { uri, kind });
});

it('an edited picture takes the place of its own kind only, and empties the other field of the pair', () => {
  expect(buildEditorSavedGarmentImagePatch({ imageUrl: NEW }, 'cutout')).toStrictEqual({
    cutoutImageUrl: NEW,
    cutoutImagePath: undefined,
  });
  expect(buildEditorSavedGarmentImagePatch({ images: [{ path: '/new.jpg' }] }, 'original')).toStrictEqual({
    imageUrl: undefined,
    imagePath: '/new.jpg',
    images: [{ url: undefined, path: '/new.jpg', isPrimary: true, type: 'editor' }],
  });
  expect(buildEditorSavedGarmentImagePatch({ imageUrl: '' }, 'original')).toBeUndefined();
});

it.each([
  [{ cutoutImageUrl: OLD, imageUrl: OLD }, { cutoutImageUrl: NEW, imageUrl: OLD }, NEW],
  [{ cutoutImageUrl: OLD }, { imageUrl: NEW }, NEW],
  [{ imageUrl: OLD }, { imagePath: '/new.jpg' }, '/new.jpg'],
  [{}, { imageUrl: NEW }, NEW],
  [{ imageUrl: OLD }, {}, OLD],
  [{ imageUrl: OLD }, undefined, OLD],
])('the detail %j beside the listed %j shows %s', (detail, listed, uri) => {
  expect(resolveGarmentImageSource(mergeGarmentPreferredImage(detail, listed))).toEqual({ uri });
});
