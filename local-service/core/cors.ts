import type { FastifyInstance } from 'fastify';

/** Any page may call and read pictures: a development server, and the canvas that exports an outfit. */
export function addCors(app: FastifyInstance) {
  app.addHook('onRequest', async (request, reply) => {
    reply.header('Access-Control-Allow-Origin', '*');
    if (request.method !== 'OPTIONS') return;
    return reply
      .headers({
        'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE',
        'Access-Control-Allow-Headers': 'Authorization, Content-Type',
        'Access-Control-Max-Age': 600,
      })
      .code(204)
      .send();
  });
}
