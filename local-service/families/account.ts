/*
 * Declares the calls for signing in and out, registering, changing passwords and editing or
 * closing the account, and adds those for the body profile. Handlers read the body first, then
 * check the SMS code or password, then write. The calls that sign someone in end in signIn, which
 * starts a session and answers with its tokens and the user's main data. Password hashes stay
 * between readPassword, storePassword and the comparison; answers only say whether there is one.
 */
import type { FastifyInstance } from 'fastify';
import { type Account, closeAccount, findAccount, openAccount, readProfile } from '../core/accounts';
import { caller } from '../core/api';
import type { Database } from '../core/database';
import {
  flag,
  list,
  need,
  number,
  oneOf,
  orEmpty,
  orNull,
  pictureAddress,
  read,
  text,
  textThat,
  upload,
} from '../core/fields';
import { hashPassword, isPassword } from '../core/passwords';
import { refuse } from '../core/refusal';
import type { Family, Service } from '../core/service';
import { endSession, endSessions, renewSession, startSession } from '../core/sessions';
import { checkCode, sendCode, smsPurposes, spendCode, spendProofs } from '../core/smsCodes';
import { addDnaProfileCalls, birthday, gender, seedDnaProfile, size } from './account/dnaProfile';
import { countGarments, MOST_GARMENTS } from './wardrobe/garments';

/** A WeChat sign-in can't be had here. This stands for the token that one would leave to bind a phone. */
const DEMO_BIND_TOKEN = 'demo-wechat';

const phone = textThat((given) => /^1\d{10}$/.test(given), '请输入正确的 11 位手机号');
const password = textThat(({ length }) => length >= 6, '密码长度至少 6 位');
const nickname = textThat((given) => given.trim() !== '', '昵称不能为空');
/**
 * The accepted values come from smsPurposes, so a purpose added there is accepted here as well.
 */
const purpose = oneOf(...smsPurposes);

/** Sign-in, sessions, the user with the body profile, and SMS codes. */
export const account: Family = {
  name: 'account',
  prefix: '',
  routes(api, service) {
    addSmsCalls(api, service);
    addSessionCalls(api, service);
    addPasswordCalls(api, service);
    addUserCalls(api, service);
    addDnaProfileCalls(api, service);
  },
  seedDemo(account, { db }) {
    seedDnaProfile(db, account);
  },
};

function addSmsCalls(api: FastifyInstance, service: Service) {
  api.post('/sms/verifications', { config: { open: true } }, async (request) => {
    const wanted = need(request.body, { phone, purpose });
    // This route is open, and binding is the one purpose that still goes through caller. The
    // account it returns isn't needed.
    if (wanted.purpose === 'bind_phone') caller(request);
    sendCode(service, wanted.phone, wanted.purpose);
  });

  api.post('/sms/verifications/verify', { config: { open: true } }, async (request) => {
    const given = need(request.body, { phone, purpose, code: text });
    if (given.purpose === 'bind_phone') caller(request);
    checkCode(service, given.phone, given.purpose, given.code);
  });
}

function addSessionCalls(api: FastifyInstance, service: Service) {
  const { db } = service;

  // Adds a new session each time and leaves the account's other sessions alone, so several devices
  // can be signed in at once.
  function signIn(account: Account) {
    const { nickname, avatarUrl } = readUser(db, account);
    const phoneTail4 = account.phone.slice(-4);
    return {
      ...startSession(db, account),
      userId: account.id,
      phone: account.phone,
      phoneTail4,
      nickname,
      avatarUrl,
    };
  }

  api.post('/sessions', { config: { open: true } }, async ({ body }) => {
    const given = need(body, { phone, loginType: oneOf('sms', 'password') });
    // The body is read in two steps because loginType decides whether a code or a password is
    // required. By SMS, a number without an account gets one, but only after its code was
    // accepted.
    if (given.loginType === 'sms') {
      spendCode(service, given.phone, 'login', need(body, { code: text }).code);
      return signIn(findAccount(db, given.phone) ?? openAccount(service, given.phone));
    }
    const account = findAccount(db, given.phone);
    const stored = account && readPassword(db, account);
    // A number without an account, an account without a password and a wrong password all end in
    // the same refusal, which doesn't tell them apart.
    const matches = stored && (await isPassword(need(body, { password: text }).password, stored));
    return matches ? signIn(account) : refuse(400, '手机号或密码错误');
  });

  api.post('/users', { config: { open: true } }, async ({ body }) => {
    const given = need(body, { phone, code: text, password });
    // Hashing is the only step that waits, so it comes first. From the lookup to the end of the
    // transaction nothing is awaited, and no other request can take the number in between.
    const stored = await hashPassword(given.password);
    if (findAccount(db, given.phone)) refuse(409, '该手机号已注册，请直接登录');
    // A taken number is refused before this, which leaves its code unspent. The code is checked
    // outside the transaction because a wrong one is counted and then thrown on; a rollback would
    // undo that count.
    spendCode(service, given.phone, 'register', given.code);
    return db.transaction(() => {
      const account = openAccount(service, given.phone);
      storePassword(db, account, stored);
      return signIn(account);
    });
  });

  api.post('/oauth/phone-bindings', { config: { open: true } }, async ({ body }) => {
    const given = need(body, { bindToken: text, phone, code: text });
    // Checked before the code, so a wrong bind token neither counts as a wrong try nor uses up the
    // code.
    if (given.bindToken !== DEMO_BIND_TOKEN) refuse(400, '授权信息已失效，请重新登录');
    spendCode(service, given.phone, 'bind_phone', given.code);
    return signIn(findAccount(db, given.phone) ?? openAccount(service, given.phone));
  });

  api.post('/tokens/refresh', { config: { open: true } }, async ({ body }) => {
    const { refreshToken } = need(body, { refreshToken: text });
    return renewSession(db, refreshToken) ?? refuse(401, '登录状态已失效，请重新登录');
  });

  // The route is open and a missing session is passed over, so signing out with no session left
  // still succeeds.
  api.delete('/sessions/current', { config: { open: true } }, async ({ session }) => {
    if (session) endSession(db, session);
  });
}

function addPasswordCalls(api: FastifyInstance, service: Service) {
  const { db } = service;

  api.post('/password-resets', { config: { open: true } }, async ({ body }) => {
    const given = need(body, { phone, code: text, newPassword: password });
    const stored = await hashPassword(given.newPassword);
    // The account is looked up before the code is spent, so a number that isn't registered doesn't
    // lose its code.
    const account = findAccount(db, given.phone) ?? refuse(404, '该手机号尚未注册');
    spendCode(service, given.phone, 'reset_password', given.code);
    storePassword(db, account, stored);
    // No session is kept: after a reset every device has to sign in with the new password.
    endSessions(db, account);
  });

  api.patch('/users/me/password', async (request) => {
    const account = caller(request);
    const stored = await hashPassword(need(request.body, { password }).password);
    // Takes no code itself. The account's own number must have passed the verify call for
    // reset_password within the last ten minutes.
    spendProofs(service, 'reset_password', account.phone);
    storePassword(db, account, stored);
    // The session that made this call stays; the others end.
    endSessions(db, account, request.session);
  });
}

/**
 * Null when no password was ever set and undefined when there is no such row; callers treat both
 * as having none.
 */
const readPassword = (db: Database, { id }: Account) =>
  db.get<{ password: string | null }>('SELECT password FROM account WHERE id = ?', id)?.password;

const storePassword = (db: Database, { id }: Account, password: string) =>
  db.run('UPDATE account SET password = ? WHERE id = ?', password, id);

function addUserCalls(api: FastifyInstance, service: Service) {
  const { db, files } = service;

  api.get('/users/me', async (request) => readUser(db, caller(request)));

  api.put('/users/me', async (request) => {
    const account = caller(request);
    const changes = read(request.body, {
      nickname,
      avatarUrl: orEmpty(pictureAddress('头像')),
      gender,
      birthday: orNull(birthday),
      height: orNull(size),
      weight: orNull(size),
      styles: list(text),
      onboardingCompleted: flag,
    });
    // The phone is read apart from the rest because it has a column of its own and doesn't belong
    // in the profile JSON. When left out it falls back to the present number, so nothing is
    // changed or verified.
    const { phone: newPhone = account.phone } = read(request.body, { phone });
    // The new phone and the profile go together: if the change of number is refused, the profile
    // isn't written either.
    return db.transaction(() => {
      if (newPhone !== account.phone) changePhone(account, newPhone);
      // The changes come last, so they win over what is stored, and stored fields that they don't
      // name are kept.
      const profile = JSON.stringify({ ...readProfile(db, account), ...changes });
      db.run('UPDATE account SET profile = ? WHERE id = ?', profile, account.id);
      // The account object still carries the old number, so the new one is put in for the answer.
      return readUser(db, { ...account, phone: newPhone });
    });
  });

  // Both the old and the new number need a bind_phone proof. A number in use is refused first,
  // which leaves the proofs unspent. Must run inside the caller's transaction.
  function changePhone(account: Account, newPhone: string) {
    if (findAccount(db, newPhone)) refuse(409, '该手机号已绑定其他账号');
    spendProofs(service, 'bind_phone', account.phone, newPhone);
    db.run('UPDATE account SET phone = ? WHERE id = ?', newPhone, account.id);
  }

  // Only stores the picture: it may be a face for a try-on, which must not become the avatar.
  api.post('/users/me/avatar', async (request) => {
    const { file } = need(request.body, { file: upload });
    return files.savePicture(caller(request), file);
  });

  api.delete('/users/cancel', async (request) => {
    const { confirmDelete } = need(request.body, { userId: number, confirmDelete: flag });
    if (!confirmDelete) refuse(400, '请先确认注销账号');
    // The account to close is the caller's and isn't taken from the userId in the body.
    await closeAccount(service, caller(request));
  });

  api.get('/garments/quota', async (request) => {
    const currentCount = countGarments(db, caller(request));
    // The warning starts at 90 percent: with a limit of 200 it would appear at 180 garments and
    // say that 20 more fit.
    const usagePercentage = (currentCount / MOST_GARMENTS) * 100;
    const warningMessage =
      usagePercentage >= 90 ? `衣橱即将存满，还可添加 ${MOST_GARMENTS - currentCount} 件` : '';
    return { currentCount, maxCount: MOST_GARMENTS, usagePercentage, warningMessage };
  });
}

/**
 * The gender number picks its label by position, so 2 gives 女. The labels must keep the order of
 * the values that the gender reader accepts.
 */
function readUser(db: Database, account: Account) {
  const profile = readProfile(db, account);
  return {
    userId: account.id,
    phone: account.phone,
    ...profile,
    genderDesc: ['保密', '男', '女'][profile.gender],
    hasPassword: Boolean(readPassword(db, account)),
  };
}
