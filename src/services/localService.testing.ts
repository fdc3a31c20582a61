import { afterAll, beforeEach } from 'vitest';
import { startTestService, type TestService } from '../../local-service/testing';
import { configureService } from './config';
import { saveLoginSession } from './session';

/** Await it at the top of a test file: the file's requests go to a local service of its own, which ends with it. */
export async function connectTestService(): Promise<TestService> {
  const service = await startTestService();
  configureService({ origin: service.url });
  afterAll(() => service.close());
  return service;
}

/** Signs each test of a file in to an account of its own. One that is `new` has no body profile yet. */
export async function accountForEachTest(seed: 'empty' | 'new') {
  const service = await connectTestService();
  let phone = '13700000000';
  beforeEach(async () => {
    phone = String(Number(phone) + 1);
    await saveLoginSession({ ...(await service.openAccount(phone, seed)), phone });
  });

  return {
    fault: (fault: object) => service.control('POST', '/faults', { phone, ...fault }),
    /** The bodies of the calls that were made to a path. */
    async sent(call: { method: string; path: string }) {
      const calls: (typeof call & { body: unknown })[] = await service.control(
        'GET',
        `/requests?phone=${phone}`,
      );
      return calls
        .filter(({ method, path }) => method === call.method && path.endsWith(call.path))
        .map(({ body }) => body);
    },
  };
}
