// Installs what is missing. Uses only Node.js itself, as it runs before `npm ci` has.
import { execSync, spawn } from 'node:child_process';
import { once } from 'node:events';
import { copyFileSync, existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { findChromium } from './chromium.mjs';

const run = (command) => execSync(command, { stdio: 'inherit' });

const installed = 'node_modules/.installed-lock.json';
if (!isInstalled()) {
  await install();
  copyFileSync('package-lock.json', installed);
}

/** An installation that was broken off may have left its mark, but not its packages. */
function isInstalled() {
  const lock = readFileSync('package-lock.json');
  if (!existsSync(installed) || !readFileSync(installed).equals(lock)) return false;
  const packages = Object.entries(JSON.parse(lock).packages);
  return packages.every(([folder, { optional }]) => optional || existsSync(join(folder, 'package.json')));
}

/** After Ctrl+C npm would go on alone, and clear away what the next start installs. So all of it is ended. */
async function install() {
  const ownGroup = process.platform !== 'win32';
  const command = 'npm ci --include=dev --no-audit --no-fund';
  const npm = spawn(command, { shell: true, stdio: 'inherit', detached: ownGroup });
  const end = () => process.kill(ownGroup ? -npm.pid : npm.pid, 'SIGKILL');
  const signals = ['SIGINT', 'SIGTERM', 'SIGHUP'];
  for (const signal of signals) process.once(signal, end);
  const [code] = await once(npm, 'exit');
  if (code !== 0) process.exit(code ?? 130);
  for (const signal of signals) process.off(signal, end);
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
