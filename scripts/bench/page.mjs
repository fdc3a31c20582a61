/** A page of a phone's size, its processor slowed `slower` times. */
export async function openPage(browser, { slower = 1, init } = {}) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
    permissions: ['camera', 'microphone', 'geolocation'],
    geolocation: { latitude: 31.23, longitude: 121.47 },
  });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slower });
  if (init) await page.addInitScript(init);
  return { context, page };
}

export const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
