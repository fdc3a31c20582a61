/*
 * Reads and writes the body profile, which lies as one JSON text in the account's dna_profile
 * column. A PUT reads the stored profile, lays the sent fields over it and writes the whole back,
 * since saving replaces the full text. The readers for gender, birthday and size also serve the
 * user call in the account family.
 */
import type { FastifyInstance } from 'fastify';
import type { Account } from '../../core/accounts';
import { caller } from '../../core/api';
import type { Database } from '../../core/database';
import { day, list, number, oneOf, type Reader, read, text } from '../../core/fields';
import type { Service } from '../../core/service';
import { styles, tagId } from '../wardrobe/dictionaries';

export const gender = oneOf(0, 1, 2);
export const birthday = day('生日');
/** Centimetres or kilograms. */
export const size: Reader<number> = (value) => {
  const measured = number(value);
  // Zero is accepted and 1000 isn't. Values out of range give undefined, just like something that
  // isn't a number.
  return measured !== undefined && measured >= 0 && measured < 1000 ? measured : undefined;
};

const fields = {
  gender,
  birthday,
  height: size,
  weight: size,
  provinceCode: text,
  provinceName: text,
  cityCode: text,
  cityName: text,
  districtCode: text,
  districtName: text,
  stylePreferenceTagIds: list(number),
};
const measurements = { shoulderWidth: size, chest: size, waist: size, hip: size };
/**
 * Must name the same keys as measurements; one that is absent here would keep its old value when
 * left out of a request.
 */
const unmeasured = { shoulderWidth: null, chest: null, waist: null, hip: null };

/** The body profile, which is none before the first one is sent. */
export function addDnaProfileCalls(api: FastifyInstance, { db }: Service) {
  api.get('/users/me/dna-profile', async (request) => readDnaProfile(db, caller(request)));

  api.put('/users/me/dna-profile', async (request) => {
    const account = caller(request);
    // Later spreads win, so the order matters. With waist 64, hip 90 and height 165 stored,
    // sending only waist 66 gives waist 66, hip null and height 165. The first two values are
    // defaults for a new profile and give way to stored ones; neither is among the fields read
    // from the body.
    const profile = {
      agentLevel: 1,
      feedbackCount: 0,
      ...readDnaProfile(db, account),
      ...read(request.body, fields),
      // These are cleared by leaving them out; everything else stays as it was.
      ...unmeasured,
      ...read(request.body, measurements),
    };
    saveDnaProfile(db, account, profile);
    return profile;
  });
}

function readDnaProfile(db: Database, { id }: Account): object | null {
  const row = db.get<{ profile: string | null }>(
    'SELECT dna_profile AS profile FROM account WHERE id = ?',
    id,
  );
  // An empty column is parsed as the text null, so the result is null; spreading that into a new
  // profile adds nothing.
  return JSON.parse(row?.profile ?? 'null');
}

const saveDnaProfile = (db: Database, { id }: Account, profile: object) =>
  db.run('UPDATE account SET dna_profile = ? WHERE id = ?', JSON.stringify(profile), id);

export const seedDnaProfile = (db: Database, account: Account) =>
  saveDnaProfile(db, account, {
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
  });
