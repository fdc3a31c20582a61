// Saves pictures of the app's screens, as a phone draws them and as a browser does.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { chromium } from '@playwright/test';
import { buildBundle } from '../android/metro.mjs';
import { startService } from '../bench/service.mjs';
import { findChromium } from '../chromium.mjs';
import { run } from '../run.mjs';
import { contactSheet } from './contactSheet.mjs';
import { paint } from './paint.mjs';
import { photograph } from './photograph.mjs';
import { routesIn } from './steps.mjs';

const USAGE = `npm run look -- [options] VIEW…

A view is a route's id, and after it any steps, each behind a ">":
  clothesHome   'clothesHome>筛选'   'clothesSearch>搜索衣物>type:衬衫>key:Enter'

  TEXT        taps what has this label, text or placeholder; a photo picker is given a garment's picture
  hold:TEXT   presses it long
  type:TEXT   types into the field that has the focus
  key:KEY     presses a key; Escape is the back key
  end         scrolls every list to its end
  wait:MS     waits
  go:ROUTE    shows another route
  set:JSON    sets cells

  --sizes       360x800,360x640,web:390x844   a size is a phone's, unless it begins with "web:"
  --font-scale  1                             the phones' font size, 1.3 for a large one
  --account     demo                          or empty, new (before onboarding), none (signed out)
  --out         .cache/look                   gets each picture, and sheet.png with all of them side by side
  --no-build                                  takes the app as it was last built`;

const { values: options, positionals: views } = parseArgs({
  allowPositionals: true,
  options: {
    sizes: { type: 'string', default: '360x800,360x640,web:390x844' },
    'font-scale': { type: 'string', default: '1' },
    account: { type: 'string', default: 'demo' },
    out: { type: 'string', default: '.cache/look' },
    'no-build': { type: 'boolean' },
  },
});

function fail(message) {
  console.error(message);
  process.exit(1);
}

function readSize(name) {
  const [, web, width, height] = name.match(/^(web:)?(\d+)x(\d+)$/) ?? fail(USAGE);
  return {
    name,
    isPhone: !web,
    viewport: { width: Number(width), height: Number(height) },
    fontScale: Number(options['font-scale']),
  };
}

if (views.length === 0 || !['demo', 'empty', 'new', 'none'].includes(options.account)) fail(USAGE);
const sizes = options.sizes.split(',').map(readSize);

// Told before the app is built, which takes a while.
const [, routeIds] = readFileSync('src/app/navigation/routeIds.ts', 'utf8').split('type RouteId =');
const unknown = new Set(views.flatMap(routesIn).filter((route) => !routeIds.includes(`'${route}'`)));
if (unknown.size > 0) fail(`There is no route ${[...unknown].join(', ')}`);

async function buildPages() {
  const build = await run('node_modules/vite/bin/vite.js', ['build', '--logLevel', 'warn']);
  if (build.code !== 0) fail(build.output);
}
if (!options['no-build']) await Promise.all([buildBundle(), buildPages()]);

// The phones run in this process, and their time zone is its own.
process.env.TZ = 'Asia/Shanghai';
const service = await startService();
const browser = await chromium.launch({
  executablePath: findChromium(),
  args: [
    ...['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
    // Else a picture that has arrived may not be drawn yet when its page is photographed.
    '--disable-checker-imaging',
  ],
});
mkdirSync(options.out, { recursive: true });

let accounts = 0;

/** Each picture has an account of its own, since its steps may change what the account holds. */
async function take(view, size) {
  const phone = String(13900000000 + ++accounts);
  const account = options.account === 'none' ? null : await service.account(phone, options.account);
  const show = size.isPhone ? paint : photograph;
  const { picture, problems } = await show(browser, { url: service.url, account, view, ...size });
  const file = join(options.out, `${`${view}-${size.name}`.replace(/[^\p{L}\d]+/gu, '-').slice(-80)}.png`);
  writeFileSync(file, picture);
  console.log([file, ...problems].join('\n  ! '));
  if (problems.length > 0) process.exitCode = 1;
  return { picture, caption: `${size.name} ${view.replace(/>.*>(?=.*>)/, '>…>')}`, ...size.viewport };
}

const pictures = [];
for (const view of views) pictures.push(...(await Promise.all(sizes.map((size) => take(view, size)))));
const sheet = join(options.out, 'sheet.png');
writeFileSync(sheet, await contactSheet(browser, pictures));
console.log(sheet);
await browser.close();
await service.stop();
