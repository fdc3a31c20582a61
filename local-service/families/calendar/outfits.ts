import type { FastifyInstance } from 'fastify';
import type { Account } from '../../core/accounts';
import { mediaAddress } from '../../core/addresses';
import { caller } from '../../core/api';
import type { Database } from '../../core/database';
import { day, need, number, oneOf, orNull, pageOf, read, text, upload } from '../../core/fields';
import { refuse } from '../../core/refusal';
import type { Service } from '../../core/service';
import { occasions } from '../wardrobe/dictionaries';

export const outfitTables = [
  `CREATE TABLE outfit (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    account_id INTEGER NOT NULL REFERENCES account ON DELETE CASCADE,
    day TEXT NOT NULL,
    entry TEXT NOT NULL
  )`,
  'CREATE INDEX outfit_by_day ON outfit (account_id, day)',
  // The app tells its user that an outfit goes with each of its garments.
  `CREATE TRIGGER outfit_with_garment AFTER DELETE ON garment BEGIN
    DELETE FROM outfit WHERE account_id = OLD.account_id
      AND ',' || (entry ->> 'garmentIds') || ',' LIKE '%,' || OLD.id || ',%';
  END`,
];

/** What the outfit form fills in. An update empties the ones that it leaves out; any other field it keeps. */
const formFields = {
  occasionTagId: orNull(number),
  note: text,
  /** Joined by commas. */
  garmentIds: text,
};
const emptied = { occasionTagId: null, note: '', garmentIds: '' } satisfies Record<
  keyof typeof formFields,
  unknown
>;

const readEntry = (body: unknown) =>
  read(body, {
    ...formFields,
    outfitDate: day('日期'),
    moodTagId: number,
    locationId: text,
    cityName: text,
    coordinates: text,
    /** "1" from the stylist, "4" the user's own. */
    sourceType: text,
    imageUrl: text,
    /** Stands in for a missing `imageUrl`. */
    coverImageUrl: text,
    status: number,
    favoriteStatus: oneOf(0, 1),
    likeStatus: oneOf(0, 1),
    dayWeatherType: text,
    nigitWeatherType: text,
    tempMax: number,
    tempMin: number,
  });

export type OutfitEntry = ReturnType<typeof readEntry> & { outfitDate: string };

function toOutfit(id: number, entry: OutfitEntry) {
  const occasion = occasions.find((candidate) => candidate.id === entry.occasionTagId);
  return { id, ...entry, occasionIconUrl: occasion && mediaAddress(`occasions/${occasion.code}-mark.svg`) };
}
type Outfit = ReturnType<typeof toOutfit>;

interface OutfitRow {
  id: number;
  entry: string;
}

/** The newest first. */
export const findOutfits = (db: Database, { id }: Account, from = '', to = '9999'): Outfit[] =>
  db
    .all<OutfitRow>(
      'SELECT id, entry FROM outfit WHERE account_id = ? AND day BETWEEN ? AND ? ORDER BY id DESC',
      id,
      from,
      to,
    )
    .map(({ id, entry }) => toOutfit(id, JSON.parse(entry)));

export function addOutfit(db: Database, account: Account, entry: OutfitEntry): Outfit {
  const complete: OutfitEntry = { status: 1, favoriteStatus: 0, likeStatus: 0, ...entry };
  const { id } = db.run(
    'INSERT INTO outfit (account_id, day, entry) VALUES (?, ?, ?)',
    account.id,
    entry.outfitDate,
    JSON.stringify(complete),
  );
  return toOutfit(id, complete);
}

/** Outfits recorded for a day. A day may have several. */
export function addOutfitCalls(api: FastifyInstance, { db, files }: Service) {
  function findEntry(account: Account, params: unknown): { id: number; entry: OutfitEntry } {
    const row = db.get<OutfitRow>(
      'SELECT id, entry FROM outfit WHERE account_id = ? AND id = ?',
      account.id,
      need(params, { id: number }).id,
    );
    return row ? { id: row.id, entry: JSON.parse(row.entry) } : refuse(404, '穿搭不存在或已删除');
  }

  api.get('/', async (request) => {
    const { occasionTagId, noteKeyword = '' } = read(request.query, {
      occasionTagId: number,
      noteKeyword: text,
    });
    const outfits = findOutfits(db, caller(request)).filter(
      ({ occasionTagId: occasion, note = '' }) =>
        (occasionTagId === undefined || occasion === occasionTagId) && note.includes(noteKeyword),
    );
    return { records: pageOf(outfits, request.query), total: outfits.length };
  });

  api.get('/favorites', async (request) => {
    const outfits = findOutfits(db, caller(request)).filter(({ favoriteStatus }) => favoriteStatus === 1);
    return { records: pageOf(outfits, request.query), total: outfits.length };
  });

  api.get('/by-date', async (request) => {
    const { date } = need(request.query, { date: day('日期') });
    return findOutfits(db, caller(request), date, date);
  });

  api.post('/', async (request) =>
    addOutfit(db, caller(request), {
      ...readEntry(request.body),
      ...need(request.body, { outfitDate: day('日期') }),
    }),
  );

  api.post('/upload', async (request) =>
    files.savePicture(caller(request), need(request.body, { file: upload }).file),
  );

  api.get('/:id', async (request) => {
    const { id, entry } = findEntry(caller(request), request.params);
    return toOutfit(id, entry);
  });

  api.put('/:id', async (request) => {
    const { id, entry } = findEntry(caller(request), request.params);
    const changes = readEntry(request.body);
    const changed = { ...entry, ...emptied, ...changes };
    if (changes.imageUrl) changed.coverImageUrl = changes.coverImageUrl;
    db.run(
      'UPDATE outfit SET day = ?, entry = ? WHERE id = ?',
      changed.outfitDate,
      JSON.stringify(changed),
      id,
    );
    return toOutfit(id, changed);
  });

  api.delete('/:id', async (request) => {
    db.run('DELETE FROM outfit WHERE id = ?', findEntry(caller(request), request.params).id);
  });
}
