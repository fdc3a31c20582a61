import type { FastifyRequest } from 'fastify';

/**
 * This service's name in all that it stores. Callers know it by others, like `localhost` or `10.0.2.2`: theirs stands
 * in replies, and is turned into this one in JSON bodies.
 */
export const HERE = 'http://service.invalid';

/** The name by which a caller knows this service. */
export const originOf = (request: FastifyRequest) => `${request.protocol}://${request.host}`;

/** The address of a file in public/media. */
export const mediaAddress = (name: string) => `${HERE}/media/${name}`;
