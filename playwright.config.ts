import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/chromium.mjs';

const port = Number(process.env.TEST_PORT ?? 8790);

/** Journeys through the built app, as the local service serves it. */
export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  retries: 0,
  workers: 4,
  // On a busy machine the app's start alone takes longer than the usual five seconds.
  timeout: 90_000,
  expect: { timeout: 20_000 },
  outputDir: '.cache/journeys',
  webServer: {
    command: 'node --import tsx local-service/main.ts',
    env: { PORT: String(port), DATA_DIR: ':memory:', CONTROLS: '1' },
    url: `http://localhost:${port}/legal/terms.html`,
  },
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    permissions: ['camera', 'microphone', 'geolocation'],
    geolocation: { latitude: 31.23, longitude: 121.47 },
    launchOptions: {
      executablePath: findChromium(),
      // The headless build has no camera unless its question is answered, too.
      args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
    },
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
  },
});
