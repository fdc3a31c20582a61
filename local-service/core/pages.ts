import { fileURLToPath } from 'node:url';
import statics from '@fastify/static';
import type { FastifyInstance } from 'fastify';
import { answer } from './api';
import { DEMO_PICTURES_FOLDER, PUBLIC_FOLDER } from './files';
import type { Service } from './service';

const APP_FOLDER = fileURLToPath(new URL('../../dist', import.meta.url));

/** The built app, the legal pages, and every picture. */
export async function addPages(site: FastifyInstance, { files }: Service) {
  // Uploads never change under their names.
  await site.register(statics, {
    root: files.folder,
    prefix: '/files/',
    immutable: true,
    maxAge: '365d',
    index: false,
    decorateReply: false,
  });
  await site.register(statics, {
    root: DEMO_PICTURES_FOLDER,
    prefix: '/media/demo/',
    maxAge: '1h',
    index: false,
    decorateReply: false,
  });
  await site.register(statics, { root: [PUBLIC_FOLDER, APP_FOLDER], decorateReply: false });

  site.setNotFoundHandler((request, reply) => {
    if (request.url !== '/') return answer(request, reply.code(404), null, '接口不存在');
    return reply.code(404).type('text/plain').send('The app is not built yet: npm run build');
  });
}
