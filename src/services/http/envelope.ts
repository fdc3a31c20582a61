/*
 * Sorts the service's replies into payloads and failures, so that the pipeline hands on plain data
 * or throws an `HttpError` with the status and code that decide on a retry.
 */
import { HttpError, isWebPage } from './errors';

interface ApiResponse {
  code: unknown;
  message: unknown;
  timestamp: unknown;
  data?: unknown;
}

export function isEnvelope(body: unknown): body is ApiResponse {
  return (
    typeof body === 'object' && body !== null && 'code' in body && 'message' in body && 'timestamp' in body
  );
}

/** The payload of a successful reply; a reply without the service's envelope is its own payload. */
export function unwrapResponse(statusCode: number, body: unknown): unknown {
  const succeeded = statusCode >= 200 && statusCode < 300;
  if (!isEnvelope(body)) {
    if (succeeded && !isWebPage(body)) return body;
    throw new HttpError('请求失败', { statusCode, data: body });
  }
  const { code, message, data } = body;
  // Both have to agree, and the comparison is strict: the code '200' as text fails.
  if (succeeded && code === 200) return data;
  throw new HttpError(typeof message === 'string' && message ? message : '请求失败', {
    statusCode,
    code,
    data,
  });
}
