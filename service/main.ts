/*
 * Runs the service as a process of its own, with settings taken from the environment. An unknown
 * SEED or a failed start ends it before any address is printed.
 */
import { DEMO_PHONE } from './seeds/accounts';
import { startService } from './server';

const { PORT = '8787', DATA_DIR = '.data', SEED = 'demo', CONTROLS } = process.env;
if (SEED !== 'demo' && SEED !== 'empty') throw new Error(`SEED is demo or empty, not ${SEED}`);

const service = await startService({
  port: Number(PORT),
  dataDir: DATA_DIR,
  seed: SEED,
  controls: CONTROLS === '1',
  print: console.log,
}).catch((error) => {
  console.error(error.code === 'EADDRINUSE' ? `Port ${PORT} is taken. Choose another with PORT=…` : error);
  process.exit(1);
});
console.log(`Vombrelle runs at ${service.url}`);
if (SEED === 'demo') console.log(`Sign in as ${DEMO_PHONE}; the SMS code appears here.`);

// Each signal is heard once, so a second Ctrl+C while the service is closing ends the process at
// once.
for (const signal of ['SIGINT', 'SIGTERM']) {
  process.once(signal, () => service.close().then(() => process.exit()));
}
