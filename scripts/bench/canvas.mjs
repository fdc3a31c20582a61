import { signIn } from '../signIn.mjs';
import { button, longestFrame, median, openPage } from './page.mjs';
import { countRedraws, noteRedraws } from './redraws.mjs';

const ROUNDS = 5;
const CARD = '[aria-label="搭配画布"]';

async function openCanvas({ browser, service }, account) {
  const { context, page } = await openPage(browser, { init: noteRedraws });
  await signIn(context, account);
  await page.goto(`${service.url}/#screen=clothesOutfitCanvas`);
  await page.getByRole('checkbox').first().waitFor();
  await page.waitForTimeout(1500);
  await page.waitForLoadState('networkidle');
  return { context, page, devtools: await context.newCDPSession(page) };
}

/** From a tap until the frame after something is there. `downloads` is when the last picture had been fetched. */
async function timeTap(page, target, selector) {
  await page.evaluate((wanted) => {
    performance.clearResourceTimings();
    window.timed = new Promise((resolve) => {
      const start = () => {
        const pressed = performance.now();
        const look = () => {
          if (!document.querySelector(wanted)) return requestAnimationFrame(look);
          const fetched = performance
            .getEntriesByType('resource')
            .filter(({ initiatorType, name }) => initiatorType === 'fetch' && name.endsWith('.png'))
            .map(({ responseEnd }) => responseEnd - pressed);
          setTimeout(() => resolve({ all: performance.now() - pressed, downloads: Math.max(0, ...fetched) }));
        };
        requestAnimationFrame(look);
      };
      addEventListener('click', start, { capture: true, once: true });
    });
  }, selector);
  await target.tap();
  return page.evaluate(() => window.timed);
}

async function timeOpeningDrawer(bench, phone, garments) {
  const { context, page } = await openCanvas(bench, await bench.service.account(phone, 'empty', garments));
  const times = [];
  for (let round = 0; round < ROUNDS; round++) {
    await button(page, '收起').tap();
    await page.waitForTimeout(300);
    times.push((await timeTap(page, button(page, '添加单品'), '[role="checkbox"]')).all);
  }
  await context.close();
  return median(times);
}

async function placeTen(page) {
  for (const [category, count] of Object.entries({ 上装: 3, 下装: 3, 外套: 3, 鞋: 1 })) {
    await page.getByRole('tab', { name: category, exact: true }).tap();
    for (let index = 0; index < count; index++) await page.getByRole('checkbox').nth(index).tap();
  }
  await page.locator(`${CARD} [role="img"]`).nth(9).waitFor();
}

async function timeExport(page) {
  const times = [];
  for (let round = 0; round < ROUNDS; round++) {
    const { all, downloads } = await timeTap(page, button(page, '保存'), '[aria-label="搭配预览"]');
    times.push(all - downloads);
    await button(page, '关闭').tap();
    await page.locator(CARD).waitFor();
  }
  return median(times);
}

/** Once round in a circle. Between its first move and its release, nothing but the garment may redraw. */
async function dragTopmost({ page, devtools }) {
  const item = page.locator(`${CARD} [role="img"]`).nth(9);
  const { x, y, width, height } = await item.boundingBox();
  const touch = (type, angle) =>
    devtools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints:
        type === 'touchEnd'
          ? []
          : [{ x: x + width / 2 + 60 * Math.sin(angle), y: y + height / 2 - 60 + 60 * Math.cos(angle) }],
    });
  let redraws;
  const frame = await longestFrame(page, async () => {
    await touch('touchStart', 0);
    await page.waitForTimeout(100);
    redraws = await countRedraws(item, async () => {
      for (let step = 1; step <= 60; step++) await touch('touchMove', (step * Math.PI) / 30);
    });
    await touch('touchEnd');
    await page.waitForTimeout(100);
  });
  if (redraws.within === 0) throw new Error('The garment did not follow the finger');
  return { frame, others: redraws.outside };
}

export async function measure(bench) {
  const canvas = await openCanvas(bench, await bench.service.account('13600000031'));
  await placeTen(canvas.page);
  const exporting = await timeExport(canvas.page);
  await canvas.devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const drags = [];
  for (let round = 0; round < ROUNDS; round++) drags.push(await dragTopmost(canvas));
  await canvas.context.close();

  const few = await timeOpeningDrawer(bench, '13600000032', 20);
  const many = await timeOpeningDrawer(bench, '13600000033', 1000);
  return [
    {
      what: "the canvas's picture of ten garments, beyond their download",
      value: exporting,
      unit: 'ms',
      bar: 500,
    },
    {
      what: 'longest frame of a drag on it, 4 times slower',
      value: median(drags.map(({ frame }) => frame)),
      unit: 'ms',
      bar: 50,
    },
    {
      what: '  redraws beside the dragged garment',
      value: Math.max(...drags.map(({ others }) => others)),
      unit: '',
      bar: 0,
    },
    { what: 'its drawer opens, with 20 garments', value: few, unit: 'ms' },
    { what: '  longer than that with 1,000', value: many - few, unit: 'ms', bar: 50 },
  ];
}
