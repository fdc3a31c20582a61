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
  return { context, page, devtools };
}

/** Signs the page in to an account that the service opened. Before the page is opened. */
export async function signIn(page, { accessToken, refreshToken }) {
  const tokens = { accessToken, refreshToken, tokenType: 'Bearer', expiresIn: 7200 };
  await page.addInitScript((password) => {
    const entry = JSON.stringify({ username: 'auth_tokens', password });
    sessionStorage.setItem('com.vombrelle.app.tokens', entry);
    localStorage.setItem('vombrelle_app_install_marker', 'installed');
    localStorage.setItem('nabrosca.app.onboardingCompleted', '1');
  }, JSON.stringify(tokens));
}

export const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
