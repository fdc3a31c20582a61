import { beforeEach, expect, it, vi } from 'vitest';

/** Each test is a fresh start of the app. */
async function start() {
  vi.resetModules();
  const { secureStore } = await import('../../platform/secure-store/secureStore');
  return { secureStore, ...(await import('./searchHistory')), ...(await import('./promptFlags')) };
}

let app: Awaited<ReturnType<typeof start>>;
beforeEach(async () => {
  app = await start();
});

const HISTORY = 'com.vombrelle.app.search_history';
const stored = (value: unknown) => ({ username: 'clothes_search_history', password: JSON.stringify(value) });

it('a search history that loads late never replaces a newer one', async () => {
  await app.secureStore.write(HISTORY, stored(['旧']));
  const loads = [app.hydrateSearchHistory(), app.hydrateSearchHistory()];
  await app.setSearchHistory(['新']);
  expect(await Promise.all(loads)).toEqual([['新'], ['新']]);

  app = await start();
  await app.secureStore.write(HISTORY, stored(['上一位用户']));
  const load = app.hydrateSearchHistory();
  await app.clearSearchHistory();
  expect([await load, app.getSearchHistory()]).toEqual([[], []]);
});

it('storage ends up as memory stands, however slow a write is', async () => {
  const write = app.secureStore.write;
  vi.spyOn(app.secureStore, 'write').mockImplementationOnce(async (...entry) => {
    await new Promise((resolve) => setTimeout(resolve, 30));
    await write(...entry);
  });
  await Promise.all([app.setSearchHistory(['裙子']), app.clearSearchHistory()]);
  expect(await app.secureStore.read(HISTORY)).toBeNull();
});

it('reads what was stored, and takes an unreadable entry for none', async () => {
  await app.secureStore.write(HISTORY, stored(['风衣']));
  expect(app.getSearchHistory()).toEqual([]);
  vi.spyOn(app.secureStore, 'read').mockRejectedValueOnce(new Error('keystore locked'));
  await expect(app.hydrateSearchHistory()).rejects.toThrow('keystore locked');
  expect(await app.hydrateSearchHistory()).toEqual(['风衣']);

  app = await start();
  await app.secureStore.write(HISTORY, { username: 'clothes_search_history', password: '不是 JSON' });
  expect(await app.hydrateSearchHistory()).toEqual([]);
});

it('keeps every answer to the first-run prompts until the app is installed anew', async () => {
  expect(await app.resetPermissionPopupStateIfNewInstall()).toBe(true);
  await Promise.all([
    app.updatePermissionPopupState({ wifiPopupShown: true }),
    app.updatePermissionPopupState({ warmTipAgreed: true }),
  ]);
  expect(await app.resetPermissionPopupStateIfNewInstall()).toBe(false);
  expect(await app.getPermissionPopupState()).toEqual({
    wifiPopupShown: true,
    warmTipPopupShown: false,
    warmTipAgreed: true,
    notificationPopupShown: false,
    locationPopupShown: false,
  });
});

it('writes the answers to the prompts anew where the stored ones can never be read', async () => {
  const read = vi.spyOn(app.secureStore, 'read').mockRejectedValue(new Error('encrypted on another phone'));
  await expect(app.getPermissionPopupState()).rejects.toThrow('another phone');
  await app.updatePermissionPopupState({ warmTipPopupShown: true });
  read.mockRestore();
  const entry = await app.secureStore.read('com.vombrelle.app.permission_popup');
  expect(JSON.parse(entry?.password ?? '')).toMatchObject({ warmTipPopupShown: true, wifiPopupShown: false });
});
