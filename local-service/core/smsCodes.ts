/*
 * Sends six-digit codes and checks them, with one row for each pair of phone and purpose. A code
 * can be used in two ways: spendCode checks and deletes it in one call, while checkCode leaves a
 * time of verification that spendProofs accepts later in place of the code. Refusals are thrown,
 * so the lines after a check run only when it passed.
 */
import { randomInt } from 'node:crypto';
import { refuse } from './refusal';
import type { Service } from './service';

const VALID_MS = 5 * 60_000;
const PROOF_MS = 10 * 60_000;
const RESEND_MS = 30_000;
const MOST_TRIES = 5;

export const smsPurposes = ['login', 'register', 'reset_password', 'bind_phone'] as const;
export type SmsPurpose = (typeof smsPurposes)[number];

export const smsTables = [
  `CREATE TABLE sms_code (
    phone TEXT NOT NULL,
    purpose TEXT NOT NULL,
    code TEXT NOT NULL,
    sent_at INTEGER NOT NULL,
    wrong_tries INTEGER NOT NULL DEFAULT 0,
    verified_at INTEGER,
    PRIMARY KEY (phone, purpose)
  )`,
];

interface SentCode {
  code: string;
  sent_at: number;
  wrong_tries: number;
  verified_at: number | null;
}

const findCode = ({ db }: Service, phone: string, purpose: SmsPurpose) =>
  db.get<SentCode>('SELECT * FROM sms_code WHERE phone = ? AND purpose = ?', phone, purpose);

const dropCode = ({ db }: Service, phone: string, purpose: SmsPurpose) =>
  db.run('DELETE FROM sms_code WHERE phone = ? AND purpose = ?', phone, purpose);

/** Sends a new code, which replaces the one before. */
export function sendCode(service: Service, phone: string, purpose: SmsPurpose) {
  // With no earlier code the sum starts from 0 and is far below zero. A code sent 12 seconds ago
  // leaves 18,000 ms, which the message rounds up to whole seconds, here 18.
  const waitMs = (findCode(service, phone, purpose)?.sent_at ?? 0) + RESEND_MS - Date.now();
  if (waitMs > 0 && !service.controls) {
    refuse(429, `验证码已发送，请 ${Math.ceil(waitMs / 1000)} 秒后再获取`);
  }
  // The upper bound is excluded, so the largest code is 999999; 42 becomes 000042.
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  // REPLACE writes a whole new row, which sets wrong_tries back to 0 and clears verified_at.
  service.db.run(
    'REPLACE INTO sms_code (phone, purpose, code, sent_at) VALUES (?, ?, ?, ?)',
    phone,
    purpose,
    code,
    Date.now(),
  );
  service.print(`SMS to ${phone}: ${code} (${purpose})`);
}

/** Refuses a wrong or stale code. The right one stays good for the call that uses it up. */
export function checkCode(service: Service, phone: string, purpose: SmsPurpose, code: string) {
  const sent = findCode(service, phone, purpose);
  if (!sent || sent.sent_at + VALID_MS < Date.now()) refuse(400, '验证码已失效，请重新获取');
  // This stands before the comparison, so after five wrong tries even the right code is refused
  // until a new one is sent.
  if (sent.wrong_tries >= MOST_TRIES) refuse(400, '验证码错误次数过多，请重新获取');
  if (sent.code !== code) {
    service.db.run(
      'UPDATE sms_code SET wrong_tries = wrong_tries + 1 WHERE phone = ? AND purpose = ?',
      phone,
      purpose,
    );
    refuse(400, '验证码不正确');
  }
  service.db.run(
    'UPDATE sms_code SET verified_at = ? WHERE phone = ? AND purpose = ?',
    Date.now(),
    phone,
    purpose,
  );
}

export function spendCode(service: Service, phone: string, purpose: SmsPurpose, code: string) {
  checkCode(service, phone, purpose, code);
  dropCode(service, phone, purpose);
}

/** Uses up the proof that each number's code was verified a moment ago. */
export function spendProofs(service: Service, purpose: SmsPurpose, ...phones: string[]) {
  // All numbers are checked before any row is dropped, so a missing proof for the second doesn't
  // use up the first. A number without a proof counts as verified at 0, which is long past.
  for (const phone of phones) {
    const verifiedAt = findCode(service, phone, purpose)?.verified_at ?? 0;
    if (verifiedAt + PROOF_MS < Date.now()) refuse(403, '请先完成短信验证');
  }
  for (const phone of phones) dropCode(service, phone, purpose);
}
