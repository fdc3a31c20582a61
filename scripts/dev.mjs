// The app with hot reloading, beside the local service.
import { spawn } from 'node:child_process';

const service = spawn(process.execPath, ['--import', 'tsx', 'local-service/main.ts'], {
  stdio: 'inherit',
  env: { ...process.env, CONTROLS: '1', HOT_RELOADING: '1' },
});
// Each change would clear the SMS codes from the screen.
const app = spawn(process.execPath, ['node_modules/vite/bin/vite.js', '--clearScreen', 'false'], {
  stdio: 'inherit',
});
const programs = [service, app];
const end = () => {
  for (const program of programs) program.kill();
};
for (const program of programs) program.on('exit', end);
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, end);
