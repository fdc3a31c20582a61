import { type ServiceOptions, startService } from './server';

export type TestService = Awaited<ReturnType<typeof startTestService>>;
export type Call = ReturnType<TestService['callWith']>;

/** A service of the test's own, kept in memory, with its controls on. */
export async function startTestService(options: ServiceOptions = {}) {
  const service = await startService({ seed: 'empty', controls: true, ...options });

  function send(path: string, method: string, body?: object, token?: string) {
    const json = body && !(body instanceof FormData);
    return fetch(service.url + path, {
      method,
      headers: {
        ...(json && { 'Content-Type': 'application/json' }),
        ...(token && { Authorization: `Bearer ${token}` }),
      },
      body: json ? JSON.stringify(body) : body,
    });
  }

  /** Makes calls below /api/v1 with a token or without. An object goes out as JSON, a form as it is. */
  const callWith = (token?: string) => async (method: string, path: string, body?: object) => {
    const response = await send(`/api/v1${path}`, method, body, token);
    const { message, data } = await response.json();
    return { status: response.status, message, data };
  };

  async function control(method: string, path: string, body?: object) {
    const response = await send(`/control${path}`, method, body);
    return response.json();
  }

  return {
    ...service,
    callWith,
    control,
    /** Sends the answers that faults with `held: true` keep back. */
    release: () => control('POST', '/release'),
    /** Opens an account of the test's own, signed in. */
    async openAccount(phone: string, seed: 'demo' | 'empty' | 'new' = 'empty') {
      const account = await control('POST', '/account', { phone, seed });
      return { ...account, call: callWith(account.accessToken) };
    },
  };
}
