/*
 * Leads a new account through the questions after sign-up, by touch alone, and compares what the
 * service then keeps with what was picked. `answerQuestions` walks from the welcome page to the
 * height and weight rulers and stops there, so that each test decides how the last press goes.
 * `readStored` asks the service itself with the page's own token, so a right-looking screen is not
 * enough. The last test opens the photo page directly and gives it a file that only looks like a
 * picture.
 */
import type { FileChooser, Locator, Page } from '@playwright/test';
import { drag, line, pointOf } from '../scripts/finger.mjs';
import { doubleTap, expect, test, type, typeCode } from './journey';

/**
 * Shares of the target's box, counted from its top left corner. They may leave it: `[0.43, 3]`
 * lies two box heights below the bottom edge.
 */
type Place = [across: number, down: number];

/** One finger over the target, from one place of its box to another. */
async function pull(target: Locator, from: Place, to: Place) {
  const way = line(await pointOf(target, ...from), await pointOf(target, ...to), 5);
  await drag(target.page(), way, { rests: true });
}

/** Scrolls a column of the birthday sheet until the row is seen, and picks it. */
async function pick(page: Page, column: string, row: string) {
  const choice = page.getByRole('radio', { name: row, exact: true });
  // Each round pulls the column up by 80% of its height and then gives the row 100 ms to be wholly
  // in view. Pulls go one way only, so the row must lie below the one where the column starts.
  await expect(async () => {
    await pull(page.getByRole('radiogroup', { name: column }), [0.5, 0.9], [0.5, 0.1]);
    await expect(choice).toBeInViewport({ ratio: 1, timeout: 100 });
  }).toPass({ intervals: [0] });
  await choice.tap();
}

const next = (page: Page) => page.getByRole('button', { name: '下一步' });
const slider = (page: Page, name: string) => page.getByRole('slider', { name });

/** From the welcome page to the last question, which stays open. */
async function answerQuestions(page: Page, pickBirthday?: () => Promise<void>) {
  await page.getByRole('button', { name: '我准备好了' }).tap();
  await page.getByRole('radio', { name: '女生' }).tap();
  await page.getByRole('button', { name: '选择生日' }).tap();
  // Without this step the sheet is confirmed as it opened, which gives 2000-06-10.
  await pickBirthday?.();
  await page.getByRole('button', { name: '确定' }).tap();
  await next(page).tap();

  // 街头 is picked first although the page lists 极简 first. The service must keep the order of
  // picking.
  await page.getByRole('checkbox', { name: '街头' }).tap();
  await page.getByRole('checkbox', { name: '极简' }).tap();
  await next(page).tap();

  // The finger may leave the ruler: the value follows it all the same.
  await pull(slider(page, '身高'), [0.5, 0.5], [0.43, 3]);
  await pull(slider(page, '体重'), [0.2, 0.5], [0.3, 0.5]);
  await expectMetrics(page);
}

/**
 * These values follow from the two pulls in `answerQuestions`: 7% of the ruler's width for the
 * height, 10% for the weight. Change a pull and its number here changes too.
 */
async function expectMetrics(page: Page) {
  await expect(slider(page, '身高')).toHaveAttribute('aria-valuenow', '163');
  await expect(slider(page, '体重')).toHaveAttribute('aria-valuenow', '57');
}

/** What the service keeps for whoever is signed in on the page. */
async function readStored(page: Page, path: string) {
  const entry = await page.evaluate(() => sessionStorage.getItem('com.vombrelle.app.tokens'));
  // The entry is JSON whose `password` is a string of JSON again, hence two readings. With nobody
  // signed in, the empty text makes the parse throw and the test fails here.
  const { accessToken } = JSON.parse(JSON.parse(entry ?? '').password);
  const response = await page.request.get(`/api/v1${path}`, {
    headers: { authorization: `Bearer ${accessToken}` },
  });
  return (await response.json()).data;
}

test('a new number answers the questions, and the service keeps just these answers', async ({
  page,
  control,
}) => {
  await page.goto('/');
  await page.getByRole('button', { name: '我已阅读并同意' }).tap();
  await type(page.getByPlaceholder('请输入手机号'), control.phone);
  await page.getByRole('button', { name: '获取验证码' }).tap();
  await page.getByRole('button', { name: '同意并登录' }).tap();
  await expect(page.getByText('短信验证码已发送至')).toBeVisible();
  // The code is asked for only once the page says that it was sent; before that there may be none.
  await typeCode(page, await control.smsCode());

  await answerQuestions(page, async () => {
    await pick(page, '年', '2008年');
    // The column opens on June, and 2月 lies above it, where `pick` never goes, so it is tapped
    // directly. Without `exact` the name would also match 12月.
    await page.getByRole('radio', { name: '2月', exact: true }).tap();
    // Last of the three: a 29 February exists only once the leap year 2008 and the month are set.
    await pick(page, '日', '29日');
  });
  await next(page).tap();
  await expect(page).toHaveURL(/screen=ai/);

  const answers = { gender: 2, birthday: '2008-02-29', height: 163, weight: 57 };
  const dictionary: { id: number; name: string }[] = await readStored(page, '/wardrobe_new/dict/styles');
  // The user's record keeps the styles by name, the DNA profile by id. The dictionary joins the
  // two, so no id is written down here.
  const idOf = (name: string) => dictionary.find((style) => style.name === name)?.id;
  expect(await readStored(page, '/users/me')).toMatchObject({
    ...answers,
    styles: ['街头', '极简'],
    onboardingCompleted: true,
  });
  expect(await readStored(page, '/users/me/dna-profile')).toMatchObject({
    ...answers,
    stylePreferenceTagIds: [idOf('街头'), idOf('极简')],
  });

  // The session and the finished questions both outlast a reload, which leads to the home and not
  // back to the first question.
  await page.reload();
  await expect(page.getByRole('tab', { name: '首页' })).toBeVisible();
});

test('a refused profile keeps every answer, and two presses send it once', async ({ page, control }) => {
  await control.signIn('new');
  await page.goto('/');
  await answerQuestions(page);

  await control.fault({ method: 'PUT', path: '/users/me', status: 503, message: '服务繁忙，请稍后重试' });
  await next(page).tap();
  await expect(page.getByText('服务繁忙，请稍后重试')).toBeVisible();
  await expectMetrics(page);

  await page.getByRole('button', { name: '上一步' }).tap();
  // Here the order is that of the page, not that of picking.
  await expect(page.getByRole('checkbox', { checked: true })).toHaveText(['极简', '街头']);
  await page.getByRole('button', { name: '上一步' }).tap();
  await expect(page.getByRole('radio', { name: '女生' })).toBeChecked();
  await expect(page.getByRole('button', { name: '选择生日 2000-06-10' })).toBeVisible();
  await next(page).tap();
  await next(page).tap();
  await expectMetrics(page);

  // Counts refused calls too, so the test compares with the number before the double tap and not
  // with zero.
  const sent = async () => (await control.requests()).filter(({ method }) => method === 'PUT').length;
  const before = await sent();
  await doubleTap(next(page));
  await expect(page).toHaveURL(/screen=ai/);
  // One save makes two PUT calls. A second press that got through would add more.
  expect(await sent()).toBe(before + 2);
});

test('a file that is no picture is refused, and the photo before it stays', async ({ page, control }) => {
  await control.signIn('new');
  await page.goto('/#screen=onboardingPhotoUpload');
  const choose = async (file: Parameters<FileChooser['setFiles']>[0]) => {
    // The wait has to begin before the tap that opens the chooser.
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: '相册导入' }).tap();
    await (await chooser).setFiles(file);
  };
  const preview = page.locator('img[src^="blob:"]');
  await choose('local-service/pictures/garments/rose-dress.jpg');
  const photo = await preview.getAttribute('src');
  // Name and type both claim a JPEG, so only reading the content can tell that it is none.
  await choose({ name: 'me.jpg', mimeType: 'image/jpeg', buffer: Buffer.from('no picture') });
  await expect(page.getByText('无法读取这张图片，请重新选择')).toBeVisible();
  // The same blob address as before: the first photo was neither replaced nor loaded anew.
  await expect(preview).toHaveAttribute('src', photo ?? '');
});
