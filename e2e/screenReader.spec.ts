import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { installHandles } from '../scripts/look/inPage.mjs';
import { watchRequests } from '../scripts/watchRequests.mjs';
import { findBarriers } from './barriers';
import { button, expect, test } from './journey';

/** Read as text, since the route table itself loads only in the app. Its type holds it to these ids. */
const ROUTES: string[] =
  readFileSync('src/app/navigation/routeIds.ts', 'utf8').match(/(?<=^ {2}\| ')\w+/gm) ?? [];
if (!ROUTES.includes('clothesHome')) throw new Error('The ids of the routes could not be read');

/** Routes that show what was chosen on the way, and the buttons that lead there from the wardrobe. */
const WAYS: Record<string, string[]> = {
  clothesDetail: ['米白针织开衫'],
  clothesImageEditor: ['米白针织开衫', '编辑'],
  clothesOutfitCanvas: ['米白针织开衫', '自由搭配'],
  communityOutfitEdit: ['米白针织开衫', '自由搭配', '保存'],
  clothesUpload: ['上传衣物', '相册导入'],
};

/** Cells without which a route leads elsewhere. */
const CELLS: Record<string, object> = {
  accountNewPhone: { phoneChangeOldVerified: true },
  accountNewPhoneCode: { phoneChangeOldVerified: true },
};

/** These move on by themselves. */
const PASSING = ['authStartup', 'authSplash', 'authGuide1', 'authGuide2', 'authGuide3'];

async function enter(page: Page, route: string) {
  await page.addInitScript(installHandles);
  page.on('filechooser', (chooser) => chooser.setFiles('local-service/pictures/garments/rose-dress.jpg'));
  const way = WAYS[route];
  await page.goto(`/#screen=${way ? 'clothesHome' : route}`);
  await page.waitForFunction('look.app()?.cells.get().installCheckDone');
  // Not every route has an address.
  const cells = JSON.stringify(CELLS[route] ?? {});
  if (!way) await page.evaluate(`look.app().cells.set(${cells}); look.app().navigate('${route}')`);
  for (const name of way ?? []) await page.getByRole('button', { name, exact: true }).last().tap();
}

for (const route of ROUTES) {
  test(`${route} has no serious barrier`, async ({ page, control }) => {
    await control.signIn();
    const settle = watchRequests(page);
    await enter(page, route);
    await settle();
    if (!PASSING.includes(route)) {
      await expect.poll(() => page.evaluate('look.app().cells.get().currentScreen')).toBe(route);
    }
    // What is still fading in has no contrast yet.
    await expect.poll(() => findBarriers(page)).toEqual([]);
  });
}

test('by keyboard, a menu is entered when it opens, and so is its question; both lead back to its opener', async ({
  page,
  control,
}) => {
  await control.signIn();
  await page.goto('/#screen=dnaTryOnHistory');
  const more = button(page, '更多操作').first();
  await more.press('Enter');
  await expect(page.getByRole('menuitem', { name: '删除试穿记录' })).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(button(page, '再想想')).toBeFocused();
  await expect(more).toBeHidden();
  await page.keyboard.press('Enter');
  await expect(more).toBeFocused();
});

test('by keyboard, a dialog that a menu leads to gives way to the opener of the menu', async ({
  page,
  control,
}) => {
  await control.signIn();
  await page.goto('/#screen=clothesDetail');
  const more = button(page, '更多操作');
  await more.press('Enter');
  await expect(page.getByRole('menuitem').first()).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(more).toBeFocused();
  await page.keyboard.press('Enter');
  // At once, and as long as a finger holds a key: the menu mustn't take the focus under it.
  await page.getByRole('menuitem', { name: '删除衣物' }).press('Enter', { delay: 150 });
  await page.getByRole('dialog').waitFor();
  await page.keyboard.press('Escape');
  await expect(more).toBeFocused();
});
