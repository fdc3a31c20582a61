import { Readable } from 'node:stream';
import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { API_PREFIX, answer } from './api';

/** What goes wrong with the next calls that match. */
export interface Fault {
  method?: string;
  /** Below /api/v1, or the whole path of a picture or page. `*` stands for anything. */
  path: string;
  /** Only calls of this account or, before sign-in, calls whose body names the number. */
  phone?: string;
  /** How many calls; once unless given. */
  times?: number;
  /** The answer is held back so long. The call itself is carried out at once. */
  delayMs?: number;
  /** Or until this ends, for a test whose order of events must not depend on the machine's speed. */
  heldUntil?: Promise<void>;
  /** The call is carried out, then the connection breaks off in the middle of the answer. */
  cut?: boolean;
  /** These stand in for the call, which is not carried out: a failure, another `data`, or another whole body. */
  status?: number;
  message?: string;
  data?: unknown;
  raw?: unknown;
}

/** The path as tests name it. */
export const pathOf = ({ url }: FastifyRequest) => {
  const path = url.replace(/\?.*$/s, '');
  return path.startsWith(`${API_PREFIX}/`) ? path.slice(API_PREFIX.length) : path;
};

/** Whose call it is, as far as the token or the body tells. */
export function phoneOf({ session, body }: FastifyRequest): string | undefined {
  if (session) return session.account.phone;
  const phone = typeof body === 'object' && body && 'phone' in body && body.phone;
  return typeof phone === 'string' ? phone : undefined;
}

export function addFaults(app: FastifyInstance, faults: Fault[]) {
  const struck = new WeakMap<FastifyRequest, Fault>();

  app.addHook('preHandler', async (request, reply) => {
    const fault = faults.find((candidate) => matches(candidate, request));
    if (!fault) return;
    fault.times = (fault.times ?? 1) - 1;
    if (fault.times < 1) faults.splice(faults.indexOf(fault), 1);
    struck.set(request, fault);

    const { status, message, data, raw } = fault;
    if (raw !== undefined) {
      return reply
        .code(status ?? 200)
        .type(typeof raw === 'string' ? 'text/plain; charset=utf-8' : 'application/json; charset=utf-8')
        .send(typeof raw === 'string' ? raw : JSON.stringify(raw));
    }
    if (data !== undefined) return answer(request, reply.code(status ?? 200), data, message);
    if (status || message) {
      return answer(request, reply.code(status ?? 500), null, message ?? '服务开小差了，请稍后重试');
    }
  });

  app.addHook('onSend', async (request, _reply, payload) => {
    const fault = struck.get(request);
    if (fault?.delayMs) await wait(fault.delayMs, undefined, { ref: false });
    await fault?.heldUntil;
    return fault?.cut ? Readable.from(breakOff(payload)) : payload;
  });
}

function matches({ method, path, phone }: Fault, request: FastifyRequest) {
  if (method && method.toUpperCase() !== request.method) return false;
  if (phone && phone !== phoneOf(request)) return false;
  const pieces = path.split('*').map((piece) => piece.replaceAll(/[.*+?^${}()|[\]\\]/g, '\\$&'));
  return new RegExp(`^${pieces.join('.*')}$`).test(pathOf(request));
}

/** A text up to its middle, or a stream up to the middle of its third piece. The error then ends the connection. */
async function* breakOff(payload: unknown) {
  let pieces = 0;
  let last = Buffer.alloc(0);
  for await (const piece of payload instanceof Readable ? payload : [payload]) {
    if (pieces) yield last;
    last = Buffer.from(piece);
    pieces += 1;
    if (pieces === 3) break;
  }
  yield last.subarray(0, last.length / 2);
  await wait(20);
  throw new Error('The connection was broken off on request');
}
