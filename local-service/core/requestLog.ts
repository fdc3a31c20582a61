import type { FastifyInstance, FastifyRequest } from 'fastify';
import { pathOf, phoneOf } from './faults';

const LONGEST_LOG = 5000;
const secrets = /password|token|^code$/i;

export interface LoggedRequest {
  /** Milliseconds since the epoch. */
  at: number;
  method: string;
  /** Without /api/v1 and the query. */
  path: string;
  query: unknown;
  /** 0 until it is answered, and for good when the caller gave up. */
  status: number;
  body: unknown;
  phone?: string;
}

export function addRequestLog(app: FastifyInstance, log: LoggedRequest[]) {
  const entries = new WeakMap<FastifyRequest, LoggedRequest>();

  app.addHook('onRequest', async (request) => {
    const { method, query } = request;
    const entry = { at: Date.now(), method, path: pathOf(request), query, status: 0, body: null };
    entries.set(request, entry);
    log.push(entry);
    if (log.length > LONGEST_LOG) log.shift();
  });
  app.addHook('preHandler', async (request) => {
    const entry = entries.get(request);
    if (entry) Object.assign(entry, { body: withoutSecrets(request.body), phone: phoneOf(request) });
  });
  app.addHook('onResponse', async (request, reply) => {
    const entry = entries.get(request);
    // A form without a good token is refused before its body is there.
    if (entry) Object.assign(entry, { status: reply.statusCode, phone: phoneOf(request) });
  });
}

function withoutSecrets(body: unknown): unknown {
  if (typeof body !== 'object' || body === null || Array.isArray(body)) return body ?? null;
  return Object.fromEntries(
    Object.entries(body).map(([name, value]) => {
      if (Buffer.isBuffer(value)) return [name, `${value.length} bytes`];
      return [name, secrets.test(name) ? '***' : value];
    }),
  );
}
