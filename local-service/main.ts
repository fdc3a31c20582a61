import { DEMO_PHONE } from './seeds/accounts';
import { startService } from './server';

const { PORT = '8787', DATA_DIR = '.data', SEED = 'demo', CONTROLS, HOT_RELOADING } = process.env;

function fail(reason: unknown): never {
  console.error(reason);
  process.exit(1);
}

if (SEED !== 'demo' && SEED !== 'empty') fail(`SEED is demo or empty, not ${SEED}`);
const service = await startService({
  port: Number(PORT),
  dataDir: DATA_DIR,
  seed: SEED,
  controls: CONTROLS === '1',
  print: console.log,
}).catch((error) => {
  if (error.code === 'EADDRINUSE') fail(`Port ${PORT} is taken. Choose another with PORT=…`);
  if (error.code === 'SQLITE_BUSY')
    fail(`Another program uses ${DATA_DIR}. Choose another folder and port with DATA_DIR=… PORT=…`);
  return fail(error.code ? error.message : error);
});
// Beside hot reloading, which has an address of its own, this one would show the last build.
if (HOT_RELOADING !== '1') console.log(`Vombrelle runs at ${service.url}`);
const phone = SEED === 'demo' ? DEMO_PHONE : 'any mobile number';
console.log(`Sign in with ${phone}; the SMS code appears here.`);

// Ctrl-C arrives twice: from the terminal, and from the script that started this one.
let isEnding = false;
async function end() {
  if (isEnding) return;
  isEnding = true;
  await service.close();
  process.exit();
}
process.on('SIGINT', end);
process.on('SIGTERM', end);
