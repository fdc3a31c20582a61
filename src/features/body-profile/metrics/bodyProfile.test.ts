import { beforeEach, expect, test } from 'vitest';
import { accountForEachTest } from '../../../services/localService.testing';
import { type BodyProfile, createBodyProfile, workingValues } from './bodyProfile';
import { READ_PROFILE, SAVE_PROFILE } from './profileCalls.testing';

const { fault, sent } = await accountForEachTest('new');
const STORED = {
  gender: 1,
  height: 181,
  weight: 74,
  waist: 82.5,
  birthday: '1990-05-01',
  stylePreferenceTagIds: [],
};

let body: BodyProfile;
beforeEach(() => {
  body = createBodyProfile();
});
const shown = () => workingValues(body.store.getState());
const save = () => body.save(new AbortController().signal);

test('after a failed load nothing is made up, and a save changes only what was touched', async () => {
  await fault({ ...READ_PROFILE, status: 503 });
  await body.load();
  expect(shown()).toEqual({});
  body.edit('weight', 70);
  // The clear icon of a field that looks empty.
  body.edit('waist', undefined);

  await fault({ ...READ_PROFILE, status: 400, message: '维护中' });
  await expect(save()).rejects.toThrow('维护中');
  await fault({ ...READ_PROFILE, data: { ...STORED, cityName: '', hip: null, agentLevel: 2 } });
  await save();
  expect(await sent(SAVE_PROFILE)).toEqual([{ ...STORED, weight: 70 }]);
});

test('the defaults of the rulers are saved only once they have been shown, and no others', async () => {
  await expect(save()).rejects.toThrow('请先补全身高和体重');
  expect(shown()).toEqual({ gender: 'female', height: 165, weight: 55 });
  await save();
  expect(await sent(SAVE_PROFILE)).toEqual([{ gender: 2, height: 165, weight: 55 }]);
});

test.each([
  ['no profile', null, undefined, undefined],
  ['an undisclosed gender', { gender: 0 }, undefined, undefined],
  ['no profile, and a choice', null, 'male', 1],
  ['a stored gender', { gender: 2 }, undefined, 2],
] as const)('a gender that was never shown is not made up: %s', async (_name, data, chosen, gender) => {
  body.edit('height', 170);
  body.edit('weight', 60);
  if (chosen) body.edit('gender', chosen);
  await fault({ ...READ_PROFILE, data });
  if (gender) await save();
  else await expect(save()).rejects.toThrow('请选择性别');
  expect(await sent(SAVE_PROFILE)).toEqual(gender ? [{ gender, height: 170, weight: 60 }] : []);
});

test('a late profile leaves edits alone, and a failed reload changes nothing', async () => {
  await fault({ ...READ_PROFILE, data: STORED });
  const loading = body.load();
  body.edit('height', 170);
  await loading;
  await fault({ ...READ_PROFILE, cut: true });
  await body.load();
  expect(shown()).toEqual({ gender: 'male', height: 170, weight: 74, waist: 82.5 });
  expect(body.hasChanges()).toBe(true);
  body.edit('height', 181);
  expect(body.hasChanges()).toBe(false);
});

test('what is still being typed is saved within its range, and what was cleared is left out', async () => {
  await fault({ ...READ_PROFILE, data: STORED, times: 2 });
  await body.load();
  body.edit('chest', 5);
  body.edit('shoulder', 999);
  body.edit('waist', undefined);
  await save();
  expect(await sent(SAVE_PROFILE)).toEqual([{ ...STORED, waist: undefined, chest: 50, shoulderWidth: 70 }]);
});

test('a save leaves alone what another device has changed since', async () => {
  await fault({ ...READ_PROFILE, data: STORED });
  await body.load();
  body.edit('waist', 80);
  const stored = { ...STORED, height: 182, weight: 75 };
  await fault({ ...READ_PROFILE, data: stored });
  await save();
  expect(await sent(SAVE_PROFILE)).toEqual([{ ...stored, waist: 80 }]);
});

test('neither a load that a save has overtaken nor the save undoes what came after it', async () => {
  await body.load();
  await fault({ ...READ_PROFILE, data: STORED, delayMs: 200 });
  const loading = body.load();
  body.edit('height', 170);
  const saving = save();
  body.edit('weight', 61);
  await Promise.all([saving, loading]);
  expect(shown()).toEqual({ gender: 'female', height: 170, weight: 61 });
});
