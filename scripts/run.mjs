import { spawn } from 'node:child_process';

/** Runs a program to its end. Its output is kept, so that programs side by side don't mix theirs. */
export function run(command, args, { env = {} } = {}) {
  const started = performance.now();
  const child = spawn(command, args, {
    env: { ...process.env, FORCE_COLOR: '0', ...env },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  let output = '';
  for (const stream of [child.stdout, child.stderr]) {
    stream.setEncoding('utf8').on('data', (text) => {
      output += text;
    });
  }
  return new Promise((resolve) => {
    const end = (code) => resolve({ code, output, seconds: (performance.now() - started) / 1000 });
    child.on('error', (error) => {
      output += error.message;
      end(1);
    });
    child.on('close', end);
  });
}

/** A program of the project's own packages. */
export const tool = (name, ...args) => run(`node_modules/.bin/${name}`, args);
