/*
 * Fills the dictionary cells from a test service that can be told to fail on a path. The tests
 * follow what a failure costs: which requests are made again, which lists still arrive, and how
 * often the person is told. The last one leaves a list open for good and checks that another
 * arrives all the same.
 */
import { expect, it, vi } from 'vitest';
import { connectTestService } from '../../services/localService.testing';
import { signedInApp } from '../app.testing';
import { hydrateWardrobeDicts } from './dictionaries';

const service = await connectTestService();

const DICT = '/wardrobe_new/dict';

// Failed children are caught and become an empty list, so no toast comes; a failed dictionary
// makes the whole step fail, and its message is shown.
it.each([
  ['the children of a category', `${DICT}/tags/children`, null],
  ['a dictionary', `${DICT}/colors`, '服务开小差了'],
])('asks again for %s, and for nothing else, once that has failed', async (_, path, toastMessage) => {
  const { app, phone } = await signedInApp(service);
  await service.control('POST', '/faults', { path, phone, status: 500, message: '服务开小差了' });
  await hydrateWardrobeDicts(app);
  expect(app.cells.get().toastMessage).toBe(toastMessage);

  const requests = (): Promise<{ path: string }[]> => service.control('GET', `/requests?phone=${phone}`);
  const known = (await requests()).length;
  await hydrateWardrobeDicts(app);
  await hydrateWardrobeDicts(app);
  // The first of the two further calls asks for what failed, the second finds everything known, so
  // one request is added in all.
  expect((await requests()).slice(known).map((request) => request.path)).toEqual([
    expect.stringContaining(path),
  ]);
  const { categoryTags, colorTags } = app.cells.get();
  expect(colorTags).not.toEqual([]);
  expect(categoryTags.every(({ children }) => children?.length)).toBe(true);
});

it('keeps the lists that came when others fail, and tells of it once', async () => {
  const { app, phone } = await signedInApp(service);
  for (const name of ['sizes', 'colors']) {
    await service.control('POST', '/faults', { path: `${DICT}/${name}`, phone, status: 500 });
  }
  const showToast = vi.fn();
  await hydrateWardrobeDicts({ ...app, showToast });
  // Two lists fail, but the step as a whole rejects once, with one error.
  expect(showToast).toHaveBeenCalledOnce();
  const { categoryTags, materialTags, sizeTags } = app.cells.get();
  expect([categoryTags, materialTags, sizeTags].map(({ length }) => length > 0)).toEqual([true, true, false]);
});

it('lets no list wait for a slow one', async () => {
  const { app } = await signedInApp(service);
  // Takes the key of the sizes before the dictionaries do, so they join this request, which never
  // ends. Awaiting them would hang the test.
  void app.load(['sizeTags'], () => new Promise(() => {}));
  void hydrateWardrobeDicts(app);
  await expect.poll(() => app.cells.get().categoryTags).not.toEqual([]);
});
