import multipart from '@fastify/multipart';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { HERE, originOf } from './addresses';
import { Refusal, refuse } from './refusal';

/** Of a JSON or text body. */
export const BODY_BYTES = 128 * 1024;
/** Writing JSON out again takes a frame of the stack for each level. */
const DEEPEST = 20;
const formLimits = { files: 1, fileSize: 20 * 1024 * 1024, fields: 20, fieldSize: 16 * 1024, parts: 21 };

/** JSON is read as it comes. A form waits for `readForm`, so that nobody's is taken in unasked. */
export async function addBodyParsers(app: FastifyInstance) {
  await app.register(multipart, { limits: formLimits });
  app.removeContentTypeParser('application/json');
  app.addContentTypeParser('application/json', { parseAs: 'string' }, (request, body, done) => {
    const text = String(body).replaceAll(`${originOf(request)}/`, `${HERE}/`);
    try {
      const value: unknown = text.trim() ? JSON.parse(text) : undefined;
      done(isDeeper(value, DEEPEST) ? new Refusal(400, '请求格式不正确') : null, value);
    } catch {
      done(new Refusal(400, '请求内容不是有效的 JSON'));
    }
  });
}

function isDeeper(value: unknown, levels: number): boolean {
  if (typeof value !== 'object' || value === null) return false;
  return levels === 0 || Object.values(value).some((inner) => isDeeper(inner, levels - 1));
}

/** The fields of a form, its file among them as bytes. */
export async function readForm(request: FastifyRequest): Promise<Record<string, unknown>> {
  const fields = new Map<string, unknown>();
  try {
    for await (const part of request.parts()) {
      if (part.type === 'field' && isDeeper(part.value, DEEPEST)) throw new RangeError('Nested too deeply');
      fields.set(part.fieldname, part.type === 'file' ? await part.toBuffer() : part.value);
    }
  } catch (error) {
    // Some callers listen only once they have sent everything.
    request.raw.unpipe().resume();
    if (error instanceof request.server.multipartErrors.RequestFileTooLargeError) {
      refuse(413, '文件不能超过 20 MB');
    }
    refuse(400, '请求格式不正确');
  }
  return Object.fromEntries(fields);
}
