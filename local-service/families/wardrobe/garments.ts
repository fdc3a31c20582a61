/*
 * Stores garments in SQLite and finds them again. What the owner can say of a garment goes into
 * one JSON column, while the account, closet and time have columns of their own, and `words` holds
 * the text that keyword searches look through. Writing goes through `addGarment` and
 * `saveGarment`, which fill `fields` and `words` together and read the row back as a `Garment`.
 * Listing and counting share `conditionsOf`, so a total fits its pages. A row without a closet is
 * an unconfirmed import, which only `findImport` finds and which searches and counts leave out.
 */
import type { Account } from '../../core/accounts';
import type { Database } from '../../core/database';
import { day, list, number, orEmpty, pictureAddress, type Reader, text } from '../../core/fields';
import { refuse } from '../../core/refusal';
import { categories, materials, seasons, statuses, styles, tagId } from './dictionaries';

/**
 * Also the default page size of `listGarments`, so a list without a page holds up to this many.
 */
export const MOST_GARMENTS = 1000;

/**
 * Zero is kept, while a negative number reads as not given: 0 stays 0 and -1 becomes undefined.
 */
const amount: Reader<number> = (value) => {
  const given = number(value);
  return given !== undefined && given >= 0 ? given : undefined;
};
const picture = orEmpty(pictureAddress('图片'));
/**
 * Never undefined: what is neither 1 nor true reads as 0, even the text "1".
 */
const favourite: Reader<number> = (value) => (value === 1 || value === true ? 1 : 0);

/** What the owner can say of a garment. */
export const garmentFields = {
  name: text,
  categoryL1TagId: number,
  categoryL2TagId: number,
  seasonTagIds: list(number),
  purchaseChannel: text,
  purchaseDate: orEmpty(day('购买日期')),
  purchasePrice: amount,
  primaryColor: text,
  accentColor: text,
  occasionTagId: number,
  statusTagId: number,
  styleTagId: number,
  materialTagId: number,
  sizeTagId: number,
  wearCount: amount,
  lastWornAt: text,
  description: text,
  imageUrl: picture,
  cutoutImageUrl: picture,
  favoriteStatus: favourite,
};

/**
 * Derives the record from its readers. A reader answers undefined for what wasn't given, so
 * undefined leaves the type and the key becomes optional: `amount` makes `purchasePrice?: number`.
 */
type Fields<Shape extends Record<string, Reader<unknown>>> = {
  [Name in keyof Shape]?: Exclude<ReturnType<Shape[Name]>, undefined>;
};
export type GarmentFields = Fields<typeof garmentFields>;

export interface Garment extends GarmentFields {
  id: number;
  userId: number;
  /** None until an import is confirmed. */
  closetId: number | null;
  /**
   * Worked out from `imageUrl` on reading and never stored, so it holds one picture or none.
   */
  images: { url: string; isPrimary: boolean }[];
  createdAt: string;
}

/**
 * `id` is computed: a garment with number 7 and no `demo_id` gets 1007, and one with `demo_id` 101
 * keeps 101. It is unique within an account only, so queries by id need the account too.
 * AUTOINCREMENT doesn't give out a number again after a deletion, so an old id can't come to mean
 * a new garment. Deleting a closet or an account deletes its garments.
 */
export const garmentTables = [
  // Numbers below 1000 are for the demonstration garments. They are the same in every account that starts with
  // them, since the looks built into the app name garments by id.
  `CREATE TABLE garment (
    number INTEGER PRIMARY KEY AUTOINCREMENT,
    account_id INTEGER NOT NULL REFERENCES account ON DELETE CASCADE,
    demo_id INTEGER,
    id INTEGER AS (ifnull(demo_id, number + 1000)),
    closet_id INTEGER REFERENCES closet ON DELETE CASCADE,
    created_at INTEGER NOT NULL,
    fields TEXT NOT NULL,
    words TEXT NOT NULL,
    UNIQUE (account_id, id)
  )`,
  'CREATE INDEX garment_by_closet ON garment (closet_id, created_at)',
];

interface GarmentRow {
  id: number;
  account_id: number;
  closet_id: number | null;
  created_at: number;
  fields: string;
}

/**
 * The stored fields are spread over the columns, so a key such as `id` in the JSON would win.
 * `saveGarment` takes those keys out before it writes.
 */
function toGarment(row: GarmentRow): Garment {
  const fields: GarmentFields = JSON.parse(row.fields);
  return {
    id: row.id,
    userId: row.account_id,
    closetId: row.closet_id,
    ...fields,
    images: fields.imageUrl ? [{ url: fields.imageUrl, isPrimary: true }] : [],
    createdAt: new Date(row.created_at).toISOString(),
  };
}

/**
 * One map can serve several dictionaries because their ids don't overlap. Occasions, statuses and
 * sizes are left out, so a keyword doesn't find a garment by them.
 */
const tagNames = new Map(
  [...categories, ...categories.flatMap(({ children }) => children), ...seasons, ...styles, ...materials].map(
    ({ id, name }) => [id, name],
  ),
);

/** What a search looks through. */
function wordsOf({ name, description, primaryColor, accentColor, ...fields }: GarmentFields): string {
  // Ids that are missing or not in the map become undefined, which `join` turns into nothing.
  // Lower case matches the keyword, which `conditionsOf` lowers as well.
  const { categoryL1TagId, categoryL2TagId, seasonTagIds = [], styleTagId, materialTagId } = fields;
  const tags = [categoryL1TagId, categoryL2TagId, ...seasonTagIds, styleTagId, materialTagId];
  return [name, description, primaryColor, accentColor, ...tags.map((id) => id && tagNames.get(id))]
    .join(' ')
    .toLowerCase();
}

/**
 * `where` becomes part of the SQL as it stands, so callers pass fixed text and hand over the
 * values separately.
 */
function readGarment(db: Database, where: string, ...values: number[]): Garment {
  const row = db.get<GarmentRow>(`SELECT * FROM garment WHERE ${where}`, ...values);
  return row ? toGarment(row) : refuse(404, '衣物不存在或已被删除');
}

/** A garment in one of the account's closets. */
export const findGarment = (db: Database, account: Account, id: number) =>
  readGarment(db, 'account_id = ? AND id = ? AND closet_id IS NOT NULL', account.id, id);

/** The same, or an import that waits to be confirmed. */
export const findImport = (db: Database, account: Account, id: number) =>
  readGarment(db, 'account_id = ? AND id = ?', account.id, id);

/** Without a closet it is an import that waits to be confirmed. */
export function addGarment(
  db: Database,
  account: Account,
  closetId: number | null,
  fields: GarmentFields,
  { demoId, createdAt = Date.now() }: { demoId?: number; createdAt?: number } = {},
): Garment {
  // The defaults come first, so a field that is given replaces its default: a garment added with
  // `wearCount` 3 keeps the 3.
  const complete = { statusTagId: tagId(statuses, '正常'), wearCount: 0, favoriteStatus: 0, ...fields };
  // The id that `run` returns is the row's `number`, not the garment's `id`, which the database
  // computes. That is why the garment is read back by `number`.
  const { id: number } = db.run(
    'INSERT INTO garment (account_id, demo_id, closet_id, created_at, fields, words) VALUES (?, ?, ?, ?, ?, ?)',
    account.id,
    demoId,
    closetId,
    createdAt,
    JSON.stringify(complete),
    wordsOf(complete),
  );
  return readGarment(db, 'number = ?', number);
}

/**
 * Replaces all fields at once, so callers pass the complete garment: a field left out is lost.
 * `images` is dropped here, as reading derives it again.
 */
export function saveGarment(db: Database, garment: Garment): Garment {
  const { id, userId, closetId, images, createdAt, ...fields } = garment;
  // `createdAt` keeps its milliseconds in the ISO text, so parsing it gives back the stored number
  // and the garment keeps its place in the lists.
  db.run(
    'UPDATE garment SET closet_id = ?, created_at = ?, fields = ?, words = ? WHERE account_id = ? AND id = ?',
    closetId,
    Date.parse(createdAt),
    JSON.stringify(fields),
    wordsOf(fields),
    userId,
    id,
  );
  return readGarment(db, 'account_id = ? AND id = ?', userId, id);
}

export const garmentSearch = {
  closetId: number,
  keyword: text,
  color: text,
  categoryL1TagId: number,
  categoryL2TagId: number,
  seasonTagIds: list(number),
  occasionTagId: number,
  statusTagId: number,
};

/**
 * `favoriteStatus` has no reader in `garmentSearch`; the call for favourites sets it itself.
 */
export type GarmentSearch = Fields<typeof garmentSearch> & { favoriteStatus?: 1 };

/** Where equality with a field of the garment won't do. */
const clauses: Record<string, string> = {
  closetId: 'closet_id = ?',
  color: "? IN (fields ->> 'primaryColor', fields ->> 'accentColor')",
  keyword: 'NOT EXISTS (SELECT 1 FROM json_each(?) WHERE instr(words, value) = 0)',
  seasonTagIds: `EXISTS (SELECT 1 FROM json_each(fields, '$.seasonTagIds') AS own
    JOIN json_each(?) AS wanted ON wanted.value = own.value)`,
};

/** Each is looked for in every garment. */
const MOST_SEARCHED = 50;

/**
 * Conditions and values come from the same filtered list, and each clause has one placeholder, so
 * their order agrees. Field names go into the SQL text, so they have to be keys that the code
 * chose. In a keyword, runs of Latin letters and digits stay whole and repeats count once: "白T恤
 * tee Tee" gives 白, t, 恤 and tee.
 */
function conditionsOf({ id }: Account, { keyword, ...search }: GarmentSearch) {
  // "白色衬衫" has to find a shirt called "白色府绸衬衫", so each character counts for itself.
  const characters = [...new Set(keyword?.toLowerCase().match(/[a-z\d]+|\S/g))].slice(0, MOST_SEARCHED);
  // Drops empty texts and empty lists, because `String([])` is empty too. An empty keyword thus
  // sets no condition, while a 0 stays, as its text is "0".
  const wanted = Object.entries({ ...search, keyword: characters }).filter(([, value]) => String(value));
  return {
    where: [
      'account_id = ? AND closet_id IS NOT NULL',
      ...wanted.map(([name]) => clauses[name] ?? `fields ->> '${name}' = ?`),
    ].join(' AND '),
    values: [id, ...wanted.map(([, value]) => (Array.isArray(value) ? JSON.stringify(value) : value))],
  };
}

export function countGarments(db: Database, account: Account, search: GarmentSearch = {}): number {
  const { where, values } = conditionsOf(account, search);
  const row = db.get<{ count: number }>(`SELECT count(*) AS count FROM garment WHERE ${where}`, ...values);
  return row?.count ?? 0;
}

/** The account's number of garments is limited. */
export function refuseWhenFull(db: Database, account: Account) {
  // The 1000th garment is still accepted and the next refused. Imports that wait to be confirmed
  // don't count.
  if (countGarments(db, account) >= MOST_GARMENTS) {
    refuse(409, `衣橱已存满 ${MOST_GARMENTS} 件，请先删除不需要的衣物`);
  }
}

/** All that match or one page of them, the newest first. */
export function listGarments(
  db: Database,
  account: Account,
  search: GarmentSearch = {},
  { pageNo = 1, pageSize = MOST_GARMENTS }: { pageNo?: number; pageSize?: number } = {},
): Garment[] {
  // Page 3 with 20 a page skips 40 rows. Sorting by id as well settles the order of garments
  // created in the same millisecond, so that pages don't overlap.
  const { where, values } = conditionsOf(account, search);
  return db
    .all<GarmentRow>(
      `SELECT * FROM garment WHERE ${where} ORDER BY created_at DESC, id DESC LIMIT ? OFFSET ?`,
      ...values,
      pageSize,
      (pageNo - 1) * pageSize,
    )
    .map(toGarment);
}
