/*
 * Runs the local service as a child process and hands back its address, a way to make accounts and
 * a way to stop it. Port 0 lets the system pick a free port, so the address is read from what the
 * service prints.
 */
import { spawn } from 'node:child_process';

/** The local service in a process of its own, with an account for each measure. */
export async function startService() {
  const program = spawn(process.execPath, ['--import', 'tsx', 'local-service/main.ts'], {
    env: { ...process.env, PORT: '0', DATA_DIR: ':memory:', CONTROLS: '1' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  // Covers the runs that end before `stop` is called, which would otherwise leave the child
  // running.
  process.once('exit', () => program.kill());
  const url = await new Promise((resolve, reject) => {
    program.stdout.on('data', (text) => {
      const address = String(text).match(/http:\S+/);
      if (address) resolve(address[0]);
    });
    program.on('exit', () => reject(new Error('The local service did not start')));
  });
  return {
    url,
    async account(phone, seed = 'demo', garments = 0) {
      const response = await fetch(`${url}/control/account`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify({ phone, seed, garments }),
      });
      return response.json();
    },
    stop: () =>
      new Promise((resolve) => {
        // The listener is set before the kill, so `stop` resolves only once the process has really
        // ended.
        program.removeAllListeners('exit').once('exit', resolve);
        program.kill();
      }),
  };
}
