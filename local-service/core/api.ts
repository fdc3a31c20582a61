import { Readable } from 'node:stream';
import type {
  FastifyError,
  FastifyInstance,
  FastifyPluginAsync,
  FastifyReply,
  FastifyRequest,
} from 'fastify';
import { type Account, hasAccount } from './accounts';
import { HERE, originOf } from './addresses';
import { addBodyParsers, readForm } from './bodies';
import { need, number } from './fields';
import { Refusal, refuse } from './refusal';
import type { Service } from './service';
import { findSession, type Session } from './sessions';

declare module 'fastify' {
  interface FastifyContextConfig {
    /** Answers callers who aren't signed in, too. */
    open?: boolean;
  }
  interface FastifyRequest {
    /** Whose bearer token came with the request, even when it has expired. */
    session?: Session;
  }
}

export const API_PREFIX = '/api/v1';

/** The account that makes the call. */
export function caller({ session }: FastifyRequest): Account {
  if (!session) refuse(401, '未登录或登录已失效');
  if (session.expired) refuse(401, '登录状态已失效，请重新登录');
  return session.account;
}

/** The form of every answer. */
export function answer(request: FastifyRequest, reply: FastifyReply, data: unknown, message = 'success') {
  const code = reply.statusCode;
  const text = JSON.stringify({ code, message, timestamp: Date.now(), data: data ?? null });
  return reply.type('application/json; charset=utf-8').send(text.replaceAll(HERE, originOf(request)));
}

/** Everything below /api/v1: bodies, sign-in, owner, envelope, and the calls of each family. */
export async function addApi(app: FastifyInstance, service: Service) {
  await addBodyParsers(app);
  app.decorateRequest('session', undefined);
  app.addHook('onRequest', async (request) => {
    const token = request.headers.authorization?.match(/^Bearer (.+)$/i)?.[1];
    request.session = token ? findSession(service.db, token) : undefined;
  });
  app.setErrorHandler<FastifyError>((error, request, reply) => {
    // Whatever stopped a call whose account was closed while it ran, that is why.
    if (request.session && !hasAccount(service.db, request.session.account)) {
      return answer(request, reply.code(401), null, '登录状态已失效，请重新登录');
    }
    const status = error.statusCode ?? 500;
    // A listener who leaves in the middle of a streamed answer is no fault of the service.
    if (status >= 500 && error.code !== 'ERR_STREAM_PREMATURE_CLOSE')
      console.error(request.method, request.url, error);
    return answer(
      request,
      reply.code(status),
      null,
      error instanceof Refusal ? error.message : explain(status),
    );
  });

  const calls: FastifyPluginAsync = async (api) => {
    api.addHook('preValidation', async (request) => {
      if (!request.isMultipart()) return;
      // Forms are large, and only those who are signed in have a reason to send one.
      caller(request);
      request.body = await readForm(request);
    });
    api.addHook('preHandler', async (request) => {
      if (!request.routeOptions.config.open) checkOwner(request, caller(request));
    });
    api.addHook('onRoute', (route) => {
      const { handler } = route;
      route.handler = async function (request, reply) {
        const data = await handler.call(this, request, reply);
        return data instanceof Readable ? data : answer(request, reply, data);
      };
    });
    for (const { prefix, routes } of service.families) {
      const family: FastifyPluginAsync = async (scope) => routes(scope, service);
      await api.register(family, { prefix });
    }
  };
  await app.register(calls, { prefix: API_PREFIX });
}

/** A user id in the path, query or body has to be the caller's own. */
function checkOwner({ params, query, body }: FastifyRequest, account: Account) {
  for (const source of [params, query, body]) {
    if (typeof source !== 'object' || source === null || !('userId' in source)) continue;
    if (need(source, { userId: number }).userId !== account.id) refuse(403, '无权访问其他用户的数据');
  }
}

function explain(status: number) {
  if (status === 404) return '接口不存在';
  if (status === 413) return '请求内容过长';
  return status < 500 ? '请求格式不正确' : '服务开小差了，请稍后重试';
}
