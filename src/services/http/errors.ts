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

export const signedOutError = () => new HttpError('未登录或登录已失效', { statusCode: 401, code: 401 });

export const sessionExpiredError = () =>
  new HttpError('登录状态已失效，请重新登录', { statusCode: 401, code: 401 });
