/*
 * Lets a test steer a running service from outside: it can bring accounts and data into a known
 * state, make coming calls fail or wait, and look at what was sent and received. The faults and
 * the request log are arrays shared with the caller, so they are changed in place and never
 * replaced. A held fault carries a promise, whose release is kept here until a later call lets it
 * go.
 */
import type { FastifyInstance } from 'fastify';
import { type Account, closeAccount, findAccount } from './core/accounts';
import { HERE, originOf } from './core/addresses';
import { emptyTables } from './core/database';
import type { Fault } from './core/faults';
import { anything, flag, need, number, oneOf, read, text, wholeNumber } from './core/fields';
import { refuse } from './core/refusal';
import type { LoggedRequest } from './core/requestLog';
import type { Service } from './core/service';
import { expireTokens, startSession } from './core/sessions';
import { addManyGarments } from './families/wardrobe/demo';
import { openDemoAccounts, seedAccount } from './seeds/accounts';

/**
 * Anchored at both ends, so that a longer name that merely begins with localhost does not match.
 */
const thisMachine = /^http:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;
/** A fault may bring a whole list as its reply. */
const FAULT_BYTES = 4 * 1024 * 1024;

/** Handles for tests, for callers on this machine only. */
export function addControls(app: FastifyInstance, service: Service, faults: Fault[], log: LoggedRequest[]) {
  const { db, files } = service;
  const known = (phone: string): Account => findAccount(db, phone) ?? refuse(404, `No account ${phone}`);

  // A page from elsewhere can make this machine's browser call, by our name or by one of its own that points here.
  app.addHook('onRequest', async ({ ip, host, headers }) => {
    // The last form is how an IPv4 caller appears on an IPv6 socket.
    const isLocal = ['127.0.0.1', '::1', '::ffff:127.0.0.1'].includes(ip);
    // Without an `Origin` header the empty list vanishes in `flat`, and only the host is checked.
    // Otherwise both must match.
    const names = [`http://${host}`, headers.origin ?? []].flat();
    if (!isLocal || !names.every((name) => thisMachine.test(name))) refuse(403, 'Only from this machine');
  });

  app.get('/sms', async ({ query }) => {
    const { phone } = need(query, { phone: text });
    // `rowid` decides between codes sent at the same time, so the latest is found.
    const sent = db.get<{ code: string }>(
      'SELECT code FROM sms_code WHERE phone = ? ORDER BY sent_at DESC, rowid DESC',
      phone,
    );
    return sent ?? refuse(404, `No code was sent to ${phone}`);
  });

  app.post('/reset', async ({ body }) => {
    const { seed } = need(body, { seed: oneOf('demo', 'empty') });
    // Emptied in place, because a new array would leave the caller with the old one.
    faults.length = 0;
    log.length = 0;
    emptyTables(db);
    await files.clear();
    if (seed === 'demo') await openDemoAccounts(service);
    return {};
  });

  app.post('/expire', async ({ body }) => {
    const { phone } = need(body, { phone: text });
    expireTokens(db, known(phone), { refresh: read(body, { refresh: flag }).refresh ?? false });
    return {};
  });

  const releases: (() => void)[] = [];
  app.post('/faults', { bodyLimit: FAULT_BYTES }, async ({ body }) => {
    const optional = {
      method: text,
      phone: text,
      status: wholeNumber(200, 599),
      message: text,
      delayMs: number,
      cut: flag,
      data: anything,
      raw: anything,
      times: number,
    };
    const { held } = read(body, { held: flag });
    // The promise's function runs at once, so its release is in the list before the fault can be
    // met.
    const heldUntil = held ? new Promise<void>((release) => releases.push(release)) : undefined;
    faults.push({ ...need(body, { path: text }), ...read(body, optional), heldUntil });
    return {};
  });

  // Lets go of the answers of all faults that were given as `held`.
  app.post('/release', async () => {
    // `splice(0)` hands over the releases and empties the list in one step, so none is called
    // twice.
    for (const release of releases.splice(0)) release();
    return {};
  });

  app.get('/requests', async (request, reply) => {
    const { since = 0, phone } = read(request.query, { since: number, phone: text });
    const entries = log.filter((entry) => entry.at >= since && (!phone || entry.phone === phone));
    // The log holds `HERE` in place of the service's own address. Replacing it in the finished
    // JSON reaches every depth, but a string is sent then, so the type must be set by hand.
    return reply.type('application/json').send(JSON.stringify(entries).replaceAll(HERE, originOf(request)));
  });

  app.post('/account', async ({ body }) => {
    const { phone } = need(body, { phone: text });
    const optional = { seed: oneOf('demo', 'empty', 'new'), garments: wholeNumber(0, 5000) };
    const { seed = 'empty', garments = 0 } = read(body, optional);
    const former = findAccount(db, phone);
    // The former account has to go first, so that the phone number starts afresh with the chosen
    // seed.
    if (former) await closeAccount(service, former);
    const account = await seedAccount(service, phone, seed);
    addManyGarments(db, account, garments);
    return { ...startSession(db, account), userId: account.id };
  });
}
