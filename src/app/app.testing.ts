import type { TestService } from '../../local-service/testing';
import { keyValueStore } from '../platform/key-value/keyValueStore';
import { saveLoginSession } from '../services/session';
import { type App, createApp } from './coordinator/app';

let phones = 13_700_000_000;

/** The app without its screens, signed in to an account of its own on the local service. */
export async function signedInApp(
  service: TestService,
  seed: Parameters<TestService['openAccount']>[1] = 'demo',
): Promise<{ app: App; phone: string }> {
  phones += 1;
  const phone = String(phones);
  const login = await service.openAccount(phone, seed);
  await saveLoginSession({ ...login, phone });
  await keyValueStore.write('vombrelle_app_install_marker', 'installed');
  const app = createApp();
  app.cells.set({ storedSession: 'stored', installCheckDone: true });
  return { app, phone };
}
