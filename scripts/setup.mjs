// Installs what is missing. Uses only Node.js itself, as it runs before `npm ci` has.
import { execSync } from 'node:child_process';
import { copyFileSync, existsSync, readFileSync } from 'node:fs';
import { findChromium } from './chromium.mjs';

const run = (command) => execSync(command, { stdio: 'inherit' });

const installed = 'node_modules/.installed-lock.json';
if (!existsSync(installed) || !readFileSync(installed).equals(readFileSync('package-lock.json'))) {
  run('npm ci --no-audit --no-fund');
  copyFileSync('package-lock.json', installed);
}

if (process.argv.includes('chromium') && !findChromium()) {
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    run(
      'apt-get update && apt-get install -y --no-install-recommends chromium-headless-shell fonts-noto-cjk',
    );
  } else {
    console.error('The tests need Chromium or Chrome. Install it, or set CHROMIUM to its full path.');
    process.exit(1);
  }
}
