interface HttpErrorDetails {
  statusCode?: number;
  /** The envelope's code, as received. */
  code?: unknown;
  /** The envelope's data, or the whole reply when it was no envelope. */
  data?: unknown;
  cause?: unknown;
}

/** Every failure of the service and of the way to it. The message is fit to show to the user. */
export class HttpError extends Error {
  override readonly name = 'HttpError';
  readonly statusCode: number | undefined;
  readonly code: unknown;
  readonly data: unknown;

  constructor(message: string, { statusCode, code, data, cause }: HttpErrorDetails = {}) {
    super(message, { cause });
    this.statusCode = statusCode;
    this.code = code;
    this.data = data;
  }
}

export function isAuthExpiredError(error: unknown): error is HttpError {
  return error instanceof HttpError && (error.statusCode === 401 || error.code === 401);
}

/** Gateways and public networks answer with pages of their own, under any status. */
export const isWebPage = (body: unknown) =>
  typeof body === 'string' && /^\s*<[!?a-z]|<(html|body|script)\b/i.test(body);

/** The service itself says that there is no such thing. A gateway's 404 carries no code, and says nothing. */
export const isNotFoundError = (error: unknown) =>
  error instanceof HttpError && error.code != null && (error.statusCode === 404 || error.code === 404);

/** The service gave no verdict: no answer, an outage, no time for it, or a gateway's page in its place. */
export function isPassingTrouble(error: unknown): boolean {
  if (!(error instanceof HttpError) || error.statusCode === undefined) return true;
  const { statusCode, code, data } = error;
  // 500 as a code is what many services call every refusal, so it counts as a status only.
  const saysLater = (value: unknown) => [408, 429, 502, 503, 504].includes(Number(value));
  return statusCode >= 500 || saysLater(statusCode) || saysLater(code) || isWebPage(data);
}

export const signedOutError = () => new HttpError('未登录或登录已失效', { statusCode: 401, code: 401 });

export const sessionExpiredError = () =>
  new HttpError('登录状态已失效，请重新登录', { statusCode: 401, code: 401 });

/** For a deletion: what another device has deleted, or a call whose answer was lost, needn't be deleted again. */
export const unlessGone = (deletion: Promise<void>) =>
  deletion.catch((error: unknown) => {
    if (!isNotFoundError(error)) throw error;
  });
