// Every check of the app, the quick ones first and side by side. `npm test -- types lint` runs only those.
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { createServer } from 'node:net';
import { run } from './run.mjs';

const reports = '.cache/test';
const stages = [
  {
    types: () => run('node_modules/typescript/bin/tsc'),
    lint: () => run('node_modules/@biomejs/biome/bin/biome', ['check', '--max-diagnostics=100']),
    imports: () => run('scripts/checkImports.mjs'),
    build: () => run('node_modules/vite/bin/vite.js', ['build', '--logLevel', 'warn']),
  },
  {
    logic: () =>
      run('node_modules/vitest/vitest.mjs', [
        'run',
        '--reporter=default',
        '--reporter=json',
        `--outputFile.json=${reports}/logic.json`,
      ]),
    phone: () => run('scripts/android/bundle.mjs'),
  },
  {
    journeys: async () =>
      run('node_modules/@playwright/test/cli.js', ['test', '--reporter=list,json'], {
        PLAYWRIGHT_JSON_OUTPUT_NAME: `${reports}/journeys.json`,
        TEST_PORT: process.env.TEST_PORT ?? (await findFreePort()),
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

function findFreePort() {
  return new Promise((resolve) => {
    const server = createServer().listen(0, () => {
      const { port } = server.address();
      server.close(() => resolve(port));
    });
  });
}
