/*
 * Times the app's own work from the moment a photo is picked until its form shows. Each round
 * signs in on a fresh page and uploads the same generated photo through the app's buttons, while a
 * script put into the page stamps both moments on `window`. The wait for the service is then
 * subtracted, and the medians of both parts become the result.
 */
import sharp from 'sharp';
import { signIn } from '../signIn.mjs';
import { median, openPage } from './page.mjs';

const ROUNDS = 5;

/** A garment as a phone's camera takes it: 12 megapixels, and grain enough to fill some 5 MB. */
export async function takePhoto() {
  const size = { width: 3000, height: 4000, channels: 3 };
  const garment = await sharp('local-service/pictures/garments/poplin-shirt.png')
    .resize({ width: 2400 })
    .toBuffer();
  // Noise around mid-grey hardly shifts the brightness under soft-light, but gives the JPEG detail
  // that it can't squeeze away.
  const grain = sharp({ create: { ...size, noise: { type: 'gaussian', mean: 128, sigma: 45 } } });
  return sharp({ create: { ...size, background: '#bcae9c' } })
    .composite([{ input: garment }, { input: await grain.png().toBuffer(), blend: 'soft-light' }])
    .jpeg({ quality: 92 })
    .toBuffer();
}

/** Notes when a photo is picked, and when the form for it stands on the screen. */
function noteUpload() {
  // Looks again before the next frame until the text is there, so the stamp is exact to about a
  // frame.
  const look = () => {
    if (document.body.textContent.includes('开始上传')) window.formShown = performance.now();
    else requestAnimationFrame(look);
  };
  const start = () => {
    window.photoPicked = performance.now();
    look();
  };
  // In the capture phase the stamp comes before handlers further down the page start on the photo.
  document.addEventListener('change', start, true);
}

/** What lies between picking and the form, without the time that the service itself takes. */
function ownTime() {
  const call = performance
    .getEntriesByType('resource')
    .find(({ name }) => name.endsWith('/imports/addGarments'));
  // Ends at the first byte of the answer. A form 900 ms after the pick, with 300 ms of this,
  // leaves 600 ms of the app's own.
  const service = call.responseStart - call.requestStart;
  return { service, own: window.formShown - window.photoPicked - service };
}

export async function measure({ browser, service }) {
  const photo = { name: 'IMG_0001.jpg', mimeType: 'image/jpeg', buffer: await takePhoto() };
  const times = [];
  for (let round = 0; round < ROUNDS; round++) {
    const { context, page } = await openPage(browser, { init: noteUpload });
    await signIn(page, await service.account(`1360000000${round}`));
    await page.goto(`${service.url}/#screen=clothesHome`);
    await page.getByRole('button', { name: '上传衣物' }).tap();
    // Waits from before the tap, or the event could pass unheard.
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: '相册导入' }).tap();
    await (await chooser).setFiles(photo);
    await page.waitForFunction(() => window.formShown);
    times.push(await page.evaluate(ownTime));
    await context.close();
  }
  return [
    {
      what: `a photo of ${(photo.buffer.length / 1e6).toFixed(1)} MB, from picking it to the filled form`,
      value: median(times.map(({ own }) => own)),
      unit: 'ms',
      bar: 3000,
    },
    { what: '  and in the service', value: median(times.map((time) => time.service)), unit: 'ms' },
  ];
}
