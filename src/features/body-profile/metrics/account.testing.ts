import { afterAll, beforeAll, beforeEach } from 'vitest';
import { startTestService, type TestService } from '../../../../local-service/testing';
import { configureService } from '../../../services/config';
import { saveLoginSession } from '../../../services/session';

/** Signs each test of a file in to an account of its own, which has no body profile yet. */
export function accountForEachTest() {
  let service: TestService;
  let phone = '13700000000';
  beforeAll(async () => {
    service = await startTestService();
    configureService({ origin: service.url });
  });
  afterAll(() => service.close());
  beforeEach(async () => {
    phone = String(Number(phone) + 1);
    await saveLoginSession({ ...(await service.openAccount(phone, 'new')), phone });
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

export const READ_PROFILE = { method: 'GET', path: '/users/me/dna-profile' };
export const SAVE_PROFILE = { method: 'PUT', path: '/users/me/dna-profile' };
