import { createForm } from '../../platform/http/multipart';
import type { FormParts } from '../../platform/http/types';
import { resolveApiBaseUrl } from '../config';
import { noteCall } from '../lists/writes';
import { attempt } from './attempt';
import { withAuthRetry } from './authorization';
import { unwrapResponse } from './envelope';
import { getAuthorizationHeader } from './tokenStore';

type RequestBody = { contentType?: 'json'; body?: unknown } | { contentType: 'multipart'; body: FormParts };

export type RequestOptions = RequestBody & {
  /** Under the base address, with its query string. */
  path: string;
  method?: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  /** They win over the pipeline's own. */
  headers?: Record<string, string>;
  /** Takes the place of the time-out. */
  signal?: AbortSignal;
  /** "none" sends no bearer header. */
  auth?: 'required' | 'none';
  /** False sends the stored header as it is, without a refresh before the call or after it. */
  authRefresh?: boolean;
  /** False hands on a 401 without a refresh. */
  retryOnAuth?: boolean;
};

/** One call of the service. Ends with the reply's data, or fails with an `HttpError`. */
export async function request<T>(options: RequestOptions): Promise<T> {
  const { auth = 'required', authRefresh = true, retryOnAuth = true } = options;
  const send = (authorization: string) => sendOnce<T>(options, authorization);
  if (auth === 'none') return send('');
  if (!authRefresh) return send(getAuthorizationHeader());
  return withAuthRetry(send, { retry: retryOnAuth }).finally(() =>
    noteCall(options.method ?? 'GET', options.path),
  );
}

const sendOnce = <T>(options: RequestOptions, authorization: string): Promise<T> =>
  attempt(async (signal) => {
    const path = options.path.startsWith('/') ? options.path : `/${options.path}`;
    const response = await fetch(resolveApiBaseUrl() + path, {
      method: options.method ?? 'GET',
      headers: createHeaders(options, authorization),
      body: await createBody(options),
      signal,
    });
    return unwrapResponse(response.status, parseBody(await response.text())) as T;
  }, options.signal);

function createHeaders({ contentType, headers = {} }: RequestOptions, authorization: string): Headers {
  const all = new Headers();
  // A form's type carries its boundary, which only the system knows.
  if (contentType !== 'multipart') all.set('Content-Type', 'application/json');
  if (authorization) all.set('Authorization', authorization);
  for (const [name, value] of Object.entries(headers)) all.set(name, value);
  return all;
}

async function createBody(options: RequestOptions): Promise<FormData | string | undefined> {
  return options.contentType === 'multipart' ? createForm(options.body) : JSON.stringify(options.body);
}

function parseBody(text: string): unknown {
  if (!text) return null;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
