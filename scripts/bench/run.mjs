// Measures the production build beside a bare React Native Web page, and says which bars it clears.
// `npm run bench -- start upload` measures only those.
import { chromium } from '@playwright/test';
import { build } from 'vite';
import { findChromium } from '../chromium.mjs';
import { servePage } from '../servePage.mjs';
import { startService } from './service.mjs';

/**
 * Each name is that of a module beside this one which exports `measure`. They run in this order,
 * whatever the order of the arguments.
 */
const measures = [
  'start',
  'home',
  'tabs',
  'profile',
  'wardrobe',
  'calendar',
  'upload',
  'images',
  'editor',
  'rulers',
  'canvas',
  'stream',
  'chat',
];
const chosen = process.argv.slice(2);

// The build comes first, because the start measure reads its scripts from `dist`.
await build({ logLevel: 'warn' });
const bare = await servePage('scripts/bench/bare');

const service = await startService();
const browser = await chromium.launch({
  executablePath: findChromium(),
  args: ['--use-fake-device-for-media-stream'],
});
const bench = { browser, service, bareUrl: bare.url, bareFolder: bare.folder };

let missed = 0;
for (const name of measures) {
  if (chosen.length > 0 && !chosen.includes(name)) continue;
  const { measure } = await import(`./${name}.mjs`);
  for (const { what, value, unit, bar } of await measure(bench)) {
    // The rounded number is the one compared: against a bar of 50, 50.4 is shown as 50 and clears
    // it, while 50.6 becomes 51 and misses. Below 10 one decimal is kept.
    const shown = value.toFixed(value < 10 ? 1 : 0);
    const fits = bar === undefined || Number(shown) <= bar;
    if (!fits) missed += 1;
    const limit = bar === undefined ? '' : `  bar ${bar}${fits ? '' : '  MISSED'}`;
    console.log(`${what.padEnd(64)} ${shown.padStart(7)} ${unit}${limit}`);
  }
}

await browser.close();
await service.stop();
await bare.close();
// A missed bar gives exit code 1, so that a calling script can tell.
process.exit(missed > 0 ? 1 : 0);
