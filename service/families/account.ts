import type { FastifyInstance } from 'fastify';
import { type Account, closeAccount, findAccount, openAccount, type Profile } from '../core/accounts';
import { caller } from '../core/api';
import { isDay } from '../core/days';
import { flag, list, need, number, oneOf, orNull, type Reader, read, text, upload } from '../core/fields';
import { hashPassword, isPassword } from '../core/passwords';
import { refuse } from '../core/refusal';
import type { Family, Service } from '../core/service';
import { endSession, endSessions, renewSession, startSession } from '../core/sessions';
import { checkCode, sendCode, smsPurposes, spendCode, spendProofs } from '../core/smsCodes';
import { styles, tagId } from './wardrobe/dictionaries';
import { countGarments, MOST_GARMENTS } from './wardrobe/garments';

/** A WeChat sign-in can't be had here. This stands for the token that one would leave to bind a phone. */
const DEMO_BIND_TOKEN = 'demo-wechat';

const phone: Reader<string> = (value) =>
  typeof value === 'string' && /^1\d{10}$/.test(value) ? value : refuse(400, '请输入正确的 11 位手机号');
const password: Reader<string> = (value) =>
  typeof value === 'string' && value.length >= 6 ? value : refuse(400, '密码长度至少 6 位');
const birthday: Reader<string> = (value) =>
  typeof value === 'string' && isDay(value) ? value : refuse(400, '生日格式需为 yyyy-MM-dd');
const size: Reader<number> = (value) => {
  const measured = number(value);
  return measured !== undefined && measured >= 0 && measured < 1000 ? measured : undefined;
};
const purpose = oneOf(...smsPurposes);
const gender = oneOf(0, 1, 2);

/** Sign-in, sessions, the user with the body profile, and SMS codes. */
export const account: Family = {
  name: 'account',
  prefix: '',
  routes(api, service) {
    addSmsCodes(api, service);
    addSessions(api, service);
    addPasswords(api, service);
    addUser(api, service);
    addDnaProfile(api, service);
  },
  seedDemo({ id }, { db }) {
    const profile: DnaProfile = {
      gender: 2,
      birthday: '1998-05-21',
      height: 165,
      weight: 52,
      shoulderWidth: 38,
      chest: 84,
      waist: 64,
      hip: 90,
      provinceCode: '330000',
      provinceName: '浙江省',
      cityCode: '330100',
      cityName: '杭州市',
      districtCode: '330106',
      districtName: '西湖区',
      stylePreferenceTagIds: [tagId(styles, '极简'), tagId(styles, '经典')],
      agentLevel: 3,
      feedbackCount: 12,
    };
    db.run('UPDATE account SET dna_profile = ? WHERE id = ?', JSON.stringify(profile), id);
  },
};

function addSmsCodes(api: FastifyInstance, service: Service) {
  api.post('/sms/verifications', { config: { open: true } }, async (request) => {
    const wanted = need(request.body, { phone, purpose });
    if (wanted.purpose === 'bind_phone') caller(request);
    sendCode(service, wanted.phone, wanted.purpose);
  });

  api.post('/sms/verifications/verify', { config: { open: true } }, async (request) => {
    const given = need(request.body, { phone, purpose, code: text });
    if (given.purpose === 'bind_phone') caller(request);
    checkCode(service, given.phone, given.purpose, given.code);
  });
}

function addSessions(api: FastifyInstance, service: Service) {
  const { db } = service;

  function signIn(account: Account) {
    const { nickname, avatarUrl } = readUser(service, account);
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
    if (given.loginType === 'sms') {
      spendCode(service, given.phone, 'login', need(body, { code: text }).code);
      return signIn(findAccount(service, given.phone) ?? openAccount(service, given.phone));
    }
    const account = findAccount(service, given.phone);
    const stored = account && readPassword(service, account);
    const matches = stored && (await isPassword(need(body, { password: text }).password, stored));
    return matches ? signIn(account) : refuse(400, '手机号或密码错误');
  });

  api.post('/users', { config: { open: true } }, async ({ body }) => {
    const given = need(body, { phone, code: text, password });
    const stored = await hashPassword(given.password);
    if (findAccount(service, given.phone)) refuse(409, '该手机号已注册，请直接登录');
    spendCode(service, given.phone, 'register', given.code);
    const account = openAccount(service, given.phone);
    storePassword(service, account, stored);
    return signIn(account);
  });

  api.post('/oauth/phone-bindings', { config: { open: true } }, async ({ body }) => {
    const given = need(body, { bindToken: text, phone, code: text });
    if (given.bindToken !== DEMO_BIND_TOKEN) refuse(400, '授权信息已失效，请重新登录');
    spendCode(service, given.phone, 'bind_phone', given.code);
    return signIn(findAccount(service, given.phone) ?? openAccount(service, given.phone));
  });

  api.post('/tokens/refresh', { config: { open: true } }, async ({ body }) => {
    const { refreshToken } = need(body, { refreshToken: text });
    return renewSession(db, refreshToken) ?? refuse(401, '登录状态已失效，请重新登录');
  });

  api.delete('/sessions/current', { config: { open: true } }, async ({ session }) => {
    if (session) endSession(db, session);
  });
}

function addPasswords(api: FastifyInstance, service: Service) {
  api.post('/password-resets', { config: { open: true } }, async ({ body }) => {
    const given = need(body, { phone, code: text, newPassword: password });
    const stored = await hashPassword(given.newPassword);
    const account = findAccount(service, given.phone) ?? refuse(404, '该手机号尚未注册');
    spendCode(service, given.phone, 'reset_password', given.code);
    storePassword(service, account, stored);
    endSessions(service.db, account);
  });

  api.patch('/users/me/password', async (request) => {
    const account = caller(request);
    const stored = await hashPassword(need(request.body, { password }).password);
    spendProofs(service, 'reset_password', account.phone);
    storePassword(service, account, stored);
    endSessions(service.db, account, request.session);
  });
}

const readPassword = ({ db }: Service, { id }: Account) =>
  db.get<{ password: string | null }>('SELECT password FROM account WHERE id = ?', id)?.password;

const storePassword = ({ db }: Service, { id }: Account, password: string) =>
  db.run('UPDATE account SET password = ? WHERE id = ?', password, id);

function addUser(api: FastifyInstance, service: Service) {
  const { db, files } = service;

  api.get('/users/me', async (request) => readUser(service, caller(request)));

  api.put('/users/me', async (request) => {
    const account = caller(request);
    const changes = read(request.body, {
      nickname: text,
      avatarUrl: pictureAddress,
      gender,
      birthday: orNull(birthday),
      height: orNull(size),
      weight: orNull(size),
      styles: list(text),
      onboardingCompleted: flag,
    });
    if (changes.nickname?.trim() === '') refuse(400, '昵称不能为空');
    const { phone: newPhone = account.phone } = read(request.body, { phone });
    return db.transaction(() => {
      if (newPhone !== account.phone) changePhone(account, newPhone);
      const profile = JSON.stringify({ ...readProfile(service, account), ...changes });
      db.run('UPDATE account SET profile = ? WHERE id = ?', profile, account.id);
      return readUser(service, { ...account, phone: newPhone });
    });
  });

  function changePhone(account: Account, newPhone: string) {
    if (findAccount(service, newPhone)) refuse(409, '该手机号已绑定其他账号');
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
    await closeAccount(service, caller(request));
  });

  api.get('/garments/quota', async (request) => {
    const currentCount = countGarments(db, caller(request));
    const usagePercentage = (currentCount / MOST_GARMENTS) * 100;
    const warningMessage =
      usagePercentage >= 90 ? `衣橱即将存满，还可添加 ${MOST_GARMENTS - currentCount} 件` : '';
    return { currentCount, maxCount: MOST_GARMENTS, usagePercentage, warningMessage };
  });
}

const pictureAddress: Reader<string> = (value) =>
  typeof value === 'string' && /^(https?:\/|\/(files|media)\/|$)/.test(value)
    ? value
    : refuse(400, '头像地址无效');

function readProfile({ db }: Service, { id }: Account): Profile {
  const row = db.get<{ profile: string }>('SELECT profile FROM account WHERE id = ?', id);
  return JSON.parse(row?.profile ?? refuse(401, '登录状态已失效，请重新登录'));
}

function readUser(service: Service, account: Account) {
  const profile = readProfile(service, account);
  return {
    userId: account.id,
    phone: account.phone,
    ...profile,
    genderDesc: ['保密', '男', '女'][profile.gender],
    hasPassword: Boolean(readPassword(service, account)),
  };
}

interface DnaProfile extends Partial<Record<(typeof regionFields)[number], string>> {
  gender?: number;
  birthday?: string;
  height?: number;
  weight?: number;
  shoulderWidth: number | null;
  chest: number | null;
  waist: number | null;
  hip: number | null;
  stylePreferenceTagIds?: number[];
  agentLevel: number;
  feedbackCount: number;
}

const regionFields = [
  'provinceCode',
  'provinceName',
  'cityCode',
  'cityName',
  'districtCode',
  'districtName',
] as const;

function addDnaProfile(api: FastifyInstance, { db }: Service) {
  function readDnaProfile({ id }: Account): DnaProfile | null {
    const row = db.get<{ dna_profile: string | null }>('SELECT dna_profile FROM account WHERE id = ?', id);
    return JSON.parse(row?.dna_profile ?? 'null');
  }

  api.get('/users/me/dna-profile', async (request) => readDnaProfile(caller(request)));

  api.put('/users/me/dna-profile', async (request) => {
    const account = caller(request);
    const {
      shoulderWidth = null,
      chest = null,
      waist = null,
      hip = null,
      ...changes
    } = read(request.body, {
      gender,
      birthday,
      height: size,
      weight: size,
      shoulderWidth: size,
      chest: size,
      waist: size,
      hip: size,
      provinceCode: text,
      provinceName: text,
      cityCode: text,
      cityName: text,
      districtCode: text,
      districtName: text,
      stylePreferenceTagIds: list(number),
    });
    // The four measurements are cleared by leaving them out; everything else stays as it was.
    const measurements = { shoulderWidth, chest, waist, hip };
    const before = readDnaProfile(account) ?? { agentLevel: 1, feedbackCount: 0 };
    const profile: DnaProfile = { ...before, ...changes, ...measurements };
    db.run('UPDATE account SET dna_profile = ? WHERE id = ?', JSON.stringify(profile), account.id);
    return profile;
  });
}
