// Builds the app and starts the local service, which serves it.
import { spawn } from 'node:child_process';
import { run } from './run.mjs';

console.log('Building the app …');
const build = await run('node_modules/vite/bin/vite.js', ['build', '--logLevel', 'warn']);
if (build.code !== 0) {
  console.error(build.output);
  process.exit(1);
}
const service = spawn(process.execPath, ['--import', 'tsx', 'local-service/main.ts'], { stdio: 'inherit' });
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => service.kill(signal));
service.on('exit', (code) => process.exit(code ?? 0));
