/*
 * Creates, orders and deletes closets, and filters, moves and deletes the garments in them, with
 * refusals planted in between. Long presses and drags wait in `findStill` until their target
 * rests, because they aim at points on the screen. The order of the closets is read from where the
 * rows are seen. After a refusal the tests expect the former order, or a selection that still
 * holds what was refused, so that it can be tried again.
 */
import type { Page } from '@playwright/test';
import { drag, line, pointOf } from '../scripts/finger.mjs';
import { asPhone, button, expect, test, type } from './journey';

/**
 * Matches the beginning of the label, since the rest carries the name of the closet.
 */
const handles = (page: Page) => page.getByRole('button', { name: /^长按拖动/ });

/** Where something has come to rest that may still be sliding. */
async function findStill(page: Page, name: string) {
  let box = { x: 0, y: 0, width: 0, height: 0 };
  const isStill = async () => {
    // Taken before `box` is replaced, so it is the height of the round before. Something that goes
    // from 0 to 300 and stays there is moving in the first round and still in the second.
    const { y } = box;
    box = (await button(page, name).boundingBox()) ?? box;
    return box.y === y;
  };
  await expect.poll(isStill).toBe(true);
  return box;
}

/** Rests a finger in the middle of something, takes it along, and lifts it. */
async function hold(page: Page, name: string, distance = 0) {
  const box = await findStill(page, name);
  const from = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
  // Without a distance the path is a single point, which makes a long press in place; otherwise
  // the finger goes straight down, or up for a negative one.
  const way = distance ? line(from, { ...from, y: from.y + distance }) : [from];
  await drag(page, way, { holdMs: 1000 });
}

/** The closets in the list's order, from top to bottom. */
async function closetOrder(page: Page): Promise<string[]> {
  // Sorted by position, because a row being dragged can be seen in another place than the markup
  // has it.
  const rows = await handles(page).evaluateAll((found) =>
    found
      .map((row) => ({ label: row.getAttribute('aria-label'), top: row.getBoundingClientRect().top }))
      .sort((a, b) => a.top - b.top),
  );
  // Strips both ends of the label, hence the `g`: 长按拖动，调整通勤衣橱的顺序 becomes 通勤衣橱.
  return rows.map(({ label }) => label?.replace(/^长按拖动，调整|的顺序$/g, '') ?? '');
}

test('a closet is created after a taken name, moved up in the list, and stays there', async ({
  page,
  control,
}) => {
  await control.signIn();
  await page.goto('/#screen=clothesHome');
  await button(page, '通勤衣橱').tap();
  await page.getByText('添加云衣橱').tap();
  // The account already has a closet of this name, so finishing is refused at first.
  await type(page.getByLabel('衣橱名称'), '周末衣橱');
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('添加图片').tap();
  await (await chooser).setFiles('local-service/pictures/garments/rose-dress.jpg');
  // The invitation to add a picture goes away once one is there, which also makes the wait before
  // finishing.
  await expect(page.getByText('添加图片')).toBeHidden();
  await page.getByText('完成').tap();

  // What was typed and picked is still there to be mended.
  await expect(page.getByText('衣橱名称已存在')).toBeVisible();
  await expect(page.getByLabel('衣橱名称')).toHaveValue('周末衣橱');
  await expect(page.getByText('添加图片')).toBeHidden();
  await type(page.getByLabel('衣橱名称'), '旅行衣橱');
  await page.getByText('完成').tap();
  await expect(page.getByText('衣橱创建成功')).toBeVisible();
  await expect(page.getByText('你的衣橱还是空的～')).toBeVisible();

  await button(page, '旅行衣橱').tap();
  await expect.poll(() => closetOrder(page)).toEqual(['通勤衣橱', '周末衣橱', '冬季收纳', '旅行衣橱']);
  // A drag over the height of one row passes exactly one neighbour.
  const rowHeight = 104;
  await hold(page, '长按拖动，调整通勤衣橱的顺序', rowHeight);
  const moved = ['周末衣橱', '通勤衣橱', '冬季收纳', '旅行衣橱'];
  await expect.poll(() => closetOrder(page)).toEqual(moved);

  await control.fault({
    method: 'PUT',
    path: '/wardrobe_new/space',
    status: 503,
    message: '服务繁忙，请稍后再试',
  });
  // Without the refusal 通勤衣橱 would come first. The message is awaited before the order is read, so
  // the comparison is made after the service has answered.
  await hold(page, '长按拖动，调整周末衣橱的顺序', rowHeight);
  await expect(page.getByText('服务繁忙，请稍后再试')).toBeVisible();
  await expect.poll(() => closetOrder(page)).toEqual(moved);

  // A closet that couldn't be loaded isn't called empty.
  await page.context().setOffline(true);
  // The row may still be sliding back from the refused drag, and a tap should meet it at rest.
  await findStill(page, '周末衣橱 17个');
  await button(page, '周末衣橱 17个').tap();
  await expect(page.getByText('衣物加载失败')).toBeVisible();
  await page.context().setOffline(false);
  await button(page, '重新加载').tap();
  await expect(button(page, '上传衣物')).toBeVisible();

  // The new order has to come from the service here, since the reload drops what the page knew.
  await page.reload();
  await button(page, '周末衣橱').tap();
  await expect.poll(() => closetOrder(page)).toEqual(moved);
});

test('a long list of closets scrolls when a row is dragged to its edge, not when it is only lifted there', async ({
  page,
  control,
}) => {
  await asPhone(page);
  const { accessToken } = await control.signIn('empty');
  // The first name belongs to the closet the empty account already has, so the loop leaves it out.
  // The others are created in turn, not at once, because the list is expected in this order.
  const names = ['我的衣橱', '春', '夏', '秋', '冬', '东', '南', '西', '北'];
  for (const name of names.slice(1)) {
    await page.request.post('/api/v1/wardrobe_new/space/closets', {
      data: { name },
      headers: { authorization: `Bearer ${accessToken}` },
    });
  }
  await page.goto('/#screen=clothesHome');
  await button(page, '我的衣橱').tap();
  await expect.poll(() => closetOrder(page)).toEqual(names);

  const handleOf = (name: string) => `长按拖动，调整${name}的顺序`;
  /**
   * Lifts a row by its handle, at this fraction of the handle's height, and takes it to these distances from there.
   * Gives how far the row lies from its old place afterwards.
   */
  const dragRow = async (name: string, height: number, way: number[], halfway: () => Promise<void>) => {
    // Measured before the finger goes down, so the result compares two positions at rest.
    const { y: top } = await findStill(page, handleOf(name));
    const from = await pointOf(button(page, handleOf(name)), 0.5, height);
    // The distances count from the starting point, not from one another: 50, 0, -60 means below
    // it, back on it, then above it. The leading 0 is the point where the row is lifted.
    const points = [0, ...way].map((distance) => ({ ...from, y: from.y + distance }));
    await drag(page, points, { holdMs: 1000, halfway });
    return (await findStill(page, handleOf(name))).y - top;
  };
  // Small shakes of at most four pixels either way, as of a resting finger, which mustn't count as
  // dragging to the edge.
  const tremble = [3, -3, 4, -2];
  // Time enough for an unwanted scroll to show itself.
  const aMoment = () => page.waitForTimeout(500);
  /** Until the list has scrolled to its end, and the row has passed all others. */
  const untilOrderIs = (order: string[]) => async () => {
    await expect.poll(() => closetOrder(page)).toEqual(order);
    // The order can be right while the list still glides, so the first closet has to come to rest,
    // too.
    await findStill(page, handleOf('我的衣橱'));
  };

  // Held near the lower end of the handle, a row that was merely lifted must lie where it was,
  // hence a difference of 0.
  expect(await dragRow('春', 0.9, tremble, aMoment)).toBe(0);
  // To the edge, back, and to the edge again.
  const last = ['我的衣橱', '夏', '秋', '冬', '东', '南', '西', '北', '春'];
  // The repeated 50 keeps the finger at the edge, while 春 passes the seven closets below it.
  await dragRow('春', 0.9, [50, 0, -60, 50, 50, 50, 50], untilOrderIs(last));

  expect(await dragRow('西', 0.4, tremble, aMoment)).toBe(0);
  const first = ['西', '我的衣橱', '夏', '秋', '冬', '东', '南', '北', '春'];
  // The same way upwards: 西 passes the seven closets above it and ends on top.
  await dragRow('西', 0.4, [-60, -60], untilOrderIs(first));
  // Read once more after the finger is lifted, because a row could still jump back on being
  // dropped.
  await expect.poll(() => closetOrder(page)).toEqual(first);
});

test('garments are filtered, found, moved and deleted, and one that is refused stays selected', async ({
  page,
  control,
}) => {
  await control.signIn();
  await page.goto('/#screen=clothesHome');
  await button(page, '筛选').tap();
  // Two seasons and two kinds at once: shirt and coat must both stay, so choices of one group add
  // up instead of excluding each other.
  for (const choice of ['春季', '秋季', '上装', '外套'])
    await page.getByRole('checkbox', { name: choice }).tap();
  await button(page, '确定').tap();
  await expect(button(page, '焦糖色手提包')).toBeHidden();
  await expect(button(page, '白色府绸衬衫')).toBeVisible();
  await expect(button(page, '驼色双面呢大衣')).toBeVisible();

  await button(page, '搜索衣物').tap();
  await type(page.getByRole('textbox'), '西装');
  await page.keyboard.press('Enter');
  await expect(button(page, '白色府绸衬衫')).toBeHidden();

  // The long press starts the selection with this garment; from then on a plain tap adds another.
  await hold(page, '灰紫廓形西装');
  await button(page, '藏青休闲西装').tap();
  await expect(page.getByText('已选 2 件')).toBeVisible();
  const refusal = { status: 503, message: '服务繁忙，请稍后再试' };
  // Garments are moved by a request for each, and the fault meets one of the two. The other one
  // goes through, so the selection drops from 2 to 1.
  await control.fault({ method: 'PUT', path: '/wardrobe_new/garments', ...refusal });
  await button(page, '移动到').tap();
  await page.getByRole('radio', { name: '冬季收纳' }).tap();
  await button(page, '确定').tap();
  await expect(page.getByText(refusal.message)).toBeVisible();
  await expect(page.getByText('已选 1 件')).toBeVisible();
  // The choice of the closet is still open after the refusal, so confirming again sends the
  // garment that is left.
  await button(page, '确定').tap();
  await expect(page.getByText('衣物已移动')).toBeVisible();
  // Both hits of the search have gone to another closet, so it finds nothing here.
  await expect(page.getByText('未找到相关衣物')).toBeVisible();

  // The search is remembered, and an empty one shows everything again.
  await button(page, '搜索衣物').tap();
  await expect(button(page, '西装')).toBeVisible();
  await type(page.getByRole('textbox'), '');
  await page.keyboard.press('Enter');
  await button(page, '通勤衣橱').tap();
  await page.getByText('冬季收纳').tap();
  await expect(page.getByText('添加云衣橱')).toBeHidden();
  await hold(page, '灰紫廓形西装');
  await button(page, '藏青休闲西装').tap();
  // The wildcard stands for the garment at the end of the path. Again one of two requests is
  // refused, and the garment it was for stays selected.
  await control.fault({ method: 'DELETE', path: '/wardrobe_new/garments/*', ...refusal });
  await button(page, '删除').tap();
  await button(page, '确定').tap();
  await expect(page.getByText(refusal.message)).toBeVisible();
  await expect(page.getByText('已选 1 件')).toBeVisible();
  await button(page, '删除').tap();
  await button(page, '确定').tap();
  await expect(page.getByText('删除成功')).toBeVisible();
  await page.reload();
  // Waits until the closet is shown again; on a page that is still loading, the check for missing
  // garments would pass for nothing.
  await expect(button(page, '冬季收纳')).toBeVisible();
  for (const name of ['灰紫廓形西装', '藏青休闲西装']) await expect(button(page, name)).toBeHidden();
});

test('a long press on a tick leaves the card ready, and a slow deletion shows', async ({ page, control }) => {
  await control.signIn();
  await page.goto('/#screen=clothesHome');
  await hold(page, '焦糖色手提包');
  // A second long press takes the tick away again. The third one has to work like the first, so
  // the second mustn't leave anything behind that swallows it.
  await hold(page, '焦糖色手提包');
  await expect(page.getByText('已选 1 件')).toBeHidden();
  await hold(page, '焦糖色手提包');
  await expect(page.getByText('已选 1 件')).toBeVisible();

  // Two delays, one for the garment and one for the closet. Both deletions are still under way
  // while the looks of waiting are checked.
  await control.fault({ method: 'DELETE', path: '*', delayMs: 10_000, times: 2 });
  await button(page, '删除').tap();
  await button(page, '确定').tap();
  await expect(button(page, '焦糖色手提包')).toBeDisabled();
  await expect(page.getByRole('progressbar', { name: '正在删除' })).toBeVisible();

  await button(page, '管理衣橱').tap();
  await page.getByText('删除衣橱').tap();
  // Searched inside the dialog, because the words that opened it are the same as those on its
  // button.
  await page.getByRole('dialog', { name: '删除衣橱' }).getByRole('button', { name: '删除衣橱' }).tap();
  await expect(page.getByText('删除中...')).toBeVisible();
  await expect(button(page, '管理衣橱')).toBeDisabled();
});

test("a gateway's 404 deletes neither garment nor closet, and the service's own does", async ({
  page,
  control,
}) => {
  const failure = page.getByText('请求失败');
  // Answers in HTML, not in the form the service uses. The status is the same 404, so it alone
  // mustn't be taken to mean that the garment is gone.
  const gatewayPage = {
    method: 'DELETE',
    path: '*',
    status: 404,
    raw: '<html><h1>404 Not Found</h1></html>',
  };
  const deleteSelection = async () => {
    await button(page, '删除').tap();
    await button(page, '确定').tap();
  };
  await control.signIn();
  await page.goto('/#screen=clothesHome');
  await hold(page, '焦糖色手提包');

  await control.fault(gatewayPage);
  await deleteSelection();
  await expect(failure).toBeVisible();
  await expect(page.getByText('已选 1 件')).toBeVisible();
  await expect(button(page, '焦糖色手提包')).toBeEnabled();

  // The same status with a message of the service means that the garment no longer exists. That is
  // what a deletion is after, so it counts as done.
  await control.fault({ method: 'DELETE', path: '*', status: 404, message: '衣物不存在' });
  await deleteSelection();
  await expect(page.getByText('删除成功')).toBeVisible();

  // Planted anew, as the first one was used up by the garment.
  await control.fault(gatewayPage);
  await button(page, '管理衣橱').tap();
  await page.getByText('删除衣橱').tap();
  await page.getByRole('dialog', { name: '删除衣橱' }).getByRole('button', { name: '删除衣橱' }).tap();
  await expect(failure).toBeVisible();
  await expect(button(page, '通勤衣橱')).toBeVisible();
});
