// One of the tour's processes: it starts phones with the bundle on them, and does the tasks that it is sent.
import { cases } from './cases.mjs';
import { secretsOf } from './device.mjs';
import { CONVERSATION, explore, open } from './explore.mjs';
import { startPhone } from './phone.mjs';

const [, , origin] = process.argv;
const insets = { top: 32, right: 0, bottom: 24, left: 0 };

let faults = new Map();
let counts = {};
let presses = [];

function report(fault) {
  if (!faults.has(fault)) faults.set(fault, presses.length > 0 ? `, after ${presses.at(-1)}` : '');
}
const count = (what) => counts[what]++;

const numberOf = (prefix, account) => `${prefix}${String(account).padStart(8, '0')}`;

/** What the keystore holds when a person gets to a route: nothing in a new install, no session before signing in. */
async function secretsFor({ start, account }) {
  if (start === 'authStartup') return undefined;
  if (start.startsWith('auth')) return secretsOf();
  const response = await fetch(`${origin}/control/account`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({
      phone: numberOf(139, account),
      seed: start.startsWith('onboarding') ? 'new' : 'demo',
    }),
  });
  if (!response.ok) throw new Error(`The service gave no account: ${await response.text()}`);
  return secretsOf(await response.json());
}

async function newPhone(job) {
  const [width, height] = job.size.split('x').map(Number);
  const phone = startPhone({
    ...{ origin, insets, report, count },
    window: { width, height },
    below: job.below,
    secrets: await secretsFor(job),
    lacksCamera: job.lacksCamera,
  });
  await phone.wait(5000);
  return { ...phone, spareNumber: numberOf(137, job.account) };
}

/** What `run` gives, with the faults that were found and the counts of what was done meanwhile. */
async function observe(run) {
  const started = performance.now();
  faults = new Map();
  counts = { controls: 0, 'not found again': 0, presses: 0, fields: 0, views: 0, requests: 0 };
  presses = [];
  const found = await run().catch((error) => report(`It broke off: ${error.stack}`));
  const seconds = (performance.now() - started) / 1000;
  return { sights: [], exits: [], ...found, faults: [...faults], counts, presses, seconds };
}

const tasks = {
  /** The routes, from the running app's own table. */
  async listPlaces() {
    const phone = await newPhone({ start: 'authStartup', size: '360x800' });
    const isTabRoot = phone.exported('isTabRoot');
    const places = [...Object.keys(phone.exported('routes')), CONVERSATION];
    return places.map((place) => ({ place, isTabRoot: isTabRoot(place) }));
  },

  visit: (job) =>
    observe(() => explore(job, { newPhone: () => newPhone(job), onUse: (key) => presses.push(key) })),

  play: (job) =>
    observe(async () => {
      const phone = await newPhone(job);
      if (job.start !== 'authStartup') await open(phone, job.start);
      await cases[job.name].play(phone, { origin, number: numberOf(139, job.account) });
    }),
};

process.on('unhandledRejection', (error) => report(`Unhandled: ${error?.stack ?? error}`));
process.on('disconnect', () => process.exit());
process.on('message', ({ task, job }) => {
  tasks[task](job).then(
    (answer) => process.send(answer),
    (error) => {
      console.error(error, ...faults.keys());
      process.exit(1);
    },
  );
});
