import { afterAll, beforeAll, beforeEach } from 'vitest';
import { startTestService, type TestService } from '../../../../../local-service/testing';
import { configureService } from '../../../../services/config';
import { saveLoginSession } from '../../../../services/session';

/** Signs each test of a file in to an empty account of its own. Ends with the way to make its next calls go wrong. */
export function signInEachTest() {
  let service: TestService;
  let phone = 13800190000;
  beforeAll(async () => {
    service = await startTestService();
    configureService({ origin: service.url });
  });
  beforeEach(async () => saveLoginSession(await service.openAccount(String(++phone))));
  afterAll(() => service.close());
  return (method: string, path: string, fault: object) =>
    service.control('POST', '/faults', { phone: String(phone), method, path, ...fault });
}
