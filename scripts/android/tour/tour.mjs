// Opens every route of the phone's bundle and presses what it finds there: see README.md.
// Usage: node tour.mjs [ROUTE…] [--case WORDS] [--size 360x640] [--verbose] [--workers 4] [--no-build]
import { fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { parseArgs } from 'node:util';
import { startService } from '../../bench/service.mjs';
import { buildBundle } from '../metro.mjs';
import { cases } from './cases.mjs';

const USUAL_SIZE = '360x800';
/** A short phone and an unfolded one, for the tab roots. */
const OTHER_SIZES = ['360x640', '673x841'];
/** How many routes deep the presses are followed. */
const DEPTH = 3;

const { values: options, positionals: named } = parseArgs({
  allowPositionals: true,
  options: {
    case: { type: 'string' },
    size: { type: 'string' },
    verbose: { type: 'boolean' },
    workers: { type: 'string', default: String(Math.min(availableParallelism(), 6)) },
    'no-build': { type: 'boolean' },
  },
});

const isWholeTour = named.length === 0 && options.case === undefined;

const [service] = await Promise.all([startService(), options['no-build'] || buildBundle()]);
const idle = [];
const started = performance.now();

/** Has a free worker do one of the tasks of `worker.mjs`. */
async function ask(task, job) {
  const worker = idle.pop() ?? fork(new URL('worker.mjs', import.meta.url), [service.url]);
  const answer = await new Promise((resolve, reject) => {
    worker
      .once('message', resolve)
      .once('exit', () => reject(new Error(`The tour broke off at ${job?.name ?? 'its start'}`)));
    worker.send({ task, job });
  });
  idle.push(worker.removeAllListeners('exit'));
  return answer;
}

const faults = new Map();
const totals = {};

function record({ name }, { counts, seconds, presses, faults: found }) {
  console.log(`${name}: ${counts.presses} presses, ${seconds.toFixed(1)} s`);
  if (options.verbose) for (const press of presses) console.log(`  ${press}`);
  for (const [fault, where] of found) if (!faults.has(fault)) faults.set(fault, `${name}${where}`);
  for (const [what, count] of Object.entries(counts)) totals[what] = (totals[what] ?? 0) + count;
}

let accounts = 0;

/** Side by side, each with an account of its own. The results stand in the order of the jobs. */
async function askAll(task, jobs) {
  const results = [];
  const waiting = jobs.entries();
  const work = async () => {
    for (const [index, job] of waiting) {
      results[index] = { job, ...(await ask(task, { ...job, account: ++accounts })) };
      record(job, results[index]);
    }
  };
  await Promise.all(Array.from({ length: Number(options.workers) }, work));
  return results;
}

function firstJobs(places) {
  const size = options.size ?? USUAL_SIZE;
  const job = (place) => ({ name: place, place, start: place, legs: [], size });
  const variant = (place, how, changes) => ({
    ...job(place),
    name: `${place} ${how}`,
    isVariant: true,
    ...changes,
  });
  // The tab roots take longest, so they begin.
  const roots = places.filter(({ isTabRoot }) => isTabRoot).map(({ place }) => place);
  const others = places.filter(({ isTabRoot }) => !isTabRoot).map(({ place }) => place);
  return [
    ...(options.size ? [] : OTHER_SIZES).flatMap((other) =>
      roots.map((root) => variant(root, `at ${other}`, { size: other })),
    ),
    ...[...roots, ...others].map(job),
    ...others
      .filter((place) => place === 'clothesCamera')
      .map((place) =>
        variant(place, 'without the native camera', { lacksCamera: true, mustSay: '当前环境不支持相机预览' }),
      ),
  ];
}

/**
 * Some routes show little by themselves: the upload form needs a photo. Where a press led to a route and it
 * showed something new, it is visited again by that way; of several, by the one that showed most.
 */
function nextJobs(results, seen) {
  for (const { job, sights } of results) for (const sight of sights) seen.get(job.place)?.add(sight);
  const best = new Map();
  for (const { job, exits } of results) {
    for (const { place, leg, sights } of job.isVariant ? [] : exits) {
      const news = seen.has(place) ? sights.filter((sight) => !seen.get(place).has(sight)).length : 0;
      if (news <= (best.get(place)?.news ?? 0)) continue;
      const next = { ...job, place, legs: [...job.legs, leg], news };
      best.set(place, { ...next, name: nameOf(next) });
    }
  }
  return [...best.values()];
}

const nameOf = ({ place, legs }) => [...legs.map(({ from }) => from), place].join(' → ');

function caseJobs() {
  const chosen = Object.entries(cases).filter(([name]) => isWholeTour || name.includes(options.case));
  if (options.case && chosen.length === 0) throw new Error(`There is no case with "${options.case}"`);
  return chosen.map(([name, { start, size = options.size ?? USUAL_SIZE, below }]) => ({
    ...{ name, start, size, below },
  }));
}

async function tour() {
  const all = await ask('listPlaces');
  const routeOf = (place) => place.split('/')[0];
  const unknown = named.filter((name) => !all.some(({ place }) => routeOf(place) === name));
  if (unknown.length > 0) throw new Error(`There is no route ${unknown.join(', ')}`);
  const places = all.filter(({ place }) => isWholeTour || named.includes(routeOf(place)));

  const seen = new Map(places.filter(({ isTabRoot }) => !isTabRoot).map(({ place }) => [place, new Set()]));
  let jobs = firstJobs(places);
  for (let depth = 0; depth <= DEPTH; depth++) jobs = nextJobs(await askAll('visit', jobs), seen);

  const chosenCases = caseJobs();
  await askAll('play', chosenCases);

  for (const [fault, where] of faults) console.error(`✗ ${where}: ${fault}`);
  const sums = Object.entries(totals).map(([what, count]) => `${count} ${what}`);
  const seconds = ((performance.now() - started) / 1000).toFixed(0);
  const done = `${places.length} routes and ${chosenCases.length} cases`;
  console.log(`${done} in ${seconds} s: ${sums.join(', ')}; ${faults.size} faults`);
  return faults.size === 0;
}

const hasPassed = await tour().catch((error) => console.error(error.message));
process.exit(hasPassed ? 0 : 1);
