import { type Account, findAccount, openAccount, type Profile } from '../core/accounts';
import type { Service } from '../core/service';
import { demoPicture, pictures } from './pictures';

/** The states an account can start in. */
const accountSeeds = {
  /** Complete, and filled by every family. */
  demo: {
    nickname: '林小满',
    avatarUrl: demoPicture(pictures.user.avatar),
    gender: 2,
    birthday: '1998-05-21',
    height: 165,
    weight: 52,
    styles: ['极简', '经典'],
    onboardingCompleted: true,
  },
  /** Complete, but nothing in it yet. */
  empty: {
    nickname: '周予安',
    gender: 1,
    birthday: '1995-11-08',
    height: 178,
    weight: 68,
    styles: ['运动休闲'],
    onboardingCompleted: true,
  },
  /** About to begin onboarding, with zeros for what isn't known. */
  new: { height: 0, weight: 0 },
} satisfies Record<string, Partial<Profile>>;

export type AccountSeed = keyof typeof accountSeeds;

export const DEMO_PHONE = '13800000000';
const demoAccounts = { [DEMO_PHONE]: 'demo', '13800000001': 'empty', '13800000002': 'new' } as const;

export async function seedAccount(service: Service, phone: string, seed: AccountSeed): Promise<Account> {
  const account = openAccount(service, phone, accountSeeds[seed]);
  if (seed === 'demo') {
    for (const family of service.families) await family.seedDemo?.(account, service);
  }
  return account;
}

/** Opens the demonstration accounts that aren't there. */
export async function openDemoAccounts(service: Service) {
  for (const [phone, seed] of Object.entries(demoAccounts)) {
    if (!findAccount(service.db, phone)) await seedAccount(service, phone, seed);
  }
}
