import type { FastifyRequest } from 'fastify';

/**
 * This service's name in all that it stores. Callers know it by others, like `localhost` or `10.0.2.2`: theirs stands
 * in replies, and is turned into this one in JSON bodies.
 */
export const HERE = 'http://service.invalid';

/** Anyone can write anything into the Host header, and point a name of their own at this machine. */
const trustedHost = /^(localhost|\d{1,3}(\.\d{1,3}){3}|\[[\da-f:]+\])(:\d{1,5})?$/i;

/** The name by which a caller knows this service, if that is `localhost` or a bare address. Else our own. */
export const originOf = ({ host, socket }: FastifyRequest) =>
  `http://${trustedHost.test(host) ? host : `localhost:${socket.localPort}`}`;

/** The address of a file in public/media. */
export const mediaAddress = (name: string) => `${HERE}/media/${name}`;
