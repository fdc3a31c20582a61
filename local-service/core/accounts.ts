import type { Database } from './database';
import { refuse } from './refusal';
import type { Service } from './service';

export interface Account {
  id: number;
  phone: string;
}

export interface Profile {
  nickname: string;
  avatarUrl: string;
  /** 0 undisclosed, 1 male, 2 female. */
  gender: number;
  birthday: string | null;
  /** Centimetres. */
  height: number | null;
  /** Kilograms. */
  weight: number | null;
  styles: string[];
  onboardingCompleted: boolean;
}

export const accountTables = [
  `CREATE TABLE account (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    phone TEXT NOT NULL UNIQUE,
    password TEXT,
    profile TEXT NOT NULL,
    dna_profile TEXT
  )`,
];

export const findAccount = (db: Database, phone: string) =>
  db.get<Account>('SELECT id, phone FROM account WHERE phone = ?', phone);

/** False once it was closed. */
export const hasAccount = (db: Database, { id }: Account) =>
  Boolean(db.get('SELECT id FROM account WHERE id = ?', id));

export function readProfile(db: Database, { id }: Account): Profile {
  const row = db.get<{ profile: string }>('SELECT profile FROM account WHERE id = ?', id);
  return JSON.parse(row?.profile ?? refuse(401, '登录状态已失效，请重新登录'));
}

/** Whose looks and figures to show. */
export const sexOf = (db: Database, account: Account) =>
  readProfile(db, account).gender === 1 ? 'male' : 'female';

/** Opens an account with what each family gives a new one. */
export function openAccount(service: Service, phone: string, profile: Partial<Profile> = {}): Account {
  const start: Profile = {
    nickname: `用户${phone.slice(-4)}`,
    avatarUrl: '',
    gender: 0,
    birthday: null,
    height: null,
    weight: null,
    styles: [],
    onboardingCompleted: false,
    ...profile,
  };
  return service.db.transaction(() => {
    const { id } = service.db.run(
      'INSERT INTO account (phone, profile) VALUES (?, ?)',
      phone,
      JSON.stringify(start),
    );
    const account = { id, phone };
    for (const family of service.families) family.prepareAccount?.(account, service);
    return account;
  });
}

/** Removes an account with all its data, which frees its number. */
export async function closeAccount({ db, files }: Service, account: Account): Promise<void> {
  db.run('DELETE FROM account WHERE id = ?', account.id);
  await files.removeAll(account);
}
