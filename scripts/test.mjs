// Every check of the app, the quick ones first and side by side. `npm test -- types lint` runs only those.
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { run, tool } from './run.mjs';

const reports = '.cache/test';
const stages = [
  {
    types: () => tool('tsc'),
    lint: () => tool('biome', 'check', '--max-diagnostics=100'),
    imports: () => run('node', ['scripts/checkImports.mjs']),
    build: () => tool('vite', 'build', '--logLevel', 'warn'),
  },
  {
    logic: () =>
      tool(
        'vitest',
        'run',
        '--reporter=default',
        '--reporter=json',
        `--outputFile.json=${reports}/logic.json`,
      ),
    phone: () => run('node', ['scripts/android/bundle.mjs']),
  },
  {
    journeys: () =>
      run('node_modules/.bin/playwright', ['test', '--reporter=list,json'], {
        env: { PLAYWRIGHT_JSON_OUTPUT_NAME: `${reports}/journeys.json` },
      }),
  },
];

const chosen = process.argv.slice(2);
rmSync(reports, { recursive: true, force: true });
mkdirSync(reports, { recursive: true });

const failed = [];
for (const stage of stages) {
  const checks = Object.entries(stage).filter(([name]) => chosen.length === 0 || chosen.includes(name));
  await Promise.all(
    checks.map(async ([name, check]) => {
      const { code, output, seconds } = await check();
      if (code !== 0) failed.push(name);
      console.log(
        `\n── ${name}: ${code === 0 ? 'passed' : 'FAILED'} in ${seconds.toFixed(1)} s\n${output.trim()}`,
      );
    }),
  );
  if (failed.length > 0) break;
}

const logic = readReport('logic');
const journeys = readReport('journeys');
const passed = (logic?.numPassedTests ?? 0) + (journeys?.stats.expected ?? 0);
const broken = (logic?.numFailedTests ?? 0) + (journeys?.stats.unexpected ?? 0);
console.log(`\n${failed.length > 0 ? `Failed: ${failed.join(', ')}` : 'All checks passed.'}`);
console.log(`${passed} passed, ${broken} failed`);
process.exit(failed.length > 0 ? 1 : 0);

function readReport(name) {
  try {
    return JSON.parse(readFileSync(`${reports}/${name}.json`, 'utf8'));
  } catch {
    return null;
  }
}
