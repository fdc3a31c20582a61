/*
 * Dresses a person in garments and keeps the outcome as a task in the tryon table. The picture is
 * finished before the task's row is written, so the pending stages a client sees afterwards come
 * only from counting its questions. A task is stored as JSON by describe and addTask and read back
 * through toRecord, which derives success or failure from whether it holds an output picture. The
 * same stored person and garments serve moveToScene, which dresses that person again in front of
 * another background.
 */
import type { FastifyInstance } from 'fastify';
import type { Account } from '../core/accounts';
import { caller } from '../core/api';
import type { Database } from '../core/database';
import { DAY } from '../core/days';
import { list, need, number, pageOf, read, text } from '../core/fields';
import { readPixels } from '../core/pictures';
import { refuse } from '../core/refusal';
import type { Family, Service } from '../core/service';
import { demoPicture, pickDemoGarments, pictures } from '../seeds/pictures';
import { figureOf } from './avatars';
import { avatarPicture, dress, figureIn } from './avatars/figures';
import { type Garment, listGarments } from './wardrobe/garments';

/** How far a task says it is, each time someone asks. */
const steps = [
  { progress: 0, statusText: '正在识别衣物' },
  { progress: 40, statusText: '正在为你换装' },
  { progress: 80, statusText: '正在完善细节' },
];

/**
 * A garment as it was when tried on, copied into the task so that later changes in the wardrobe
 * don't reach it. Fields without a value vanish in the JSON.
 */
interface GarmentRef {
  garmentId?: number;
  categoryL1TagId?: number;
  iconUrl?: string;
  imageUrl?: string;
}

interface Task {
  prompt: string;
  /** Who was dressed. */
  mainImageUrl: string;
  refImageUrl?: string;
  garmentRefs: GarmentRef[];
  /** Empty when it failed. */
  outputUrls: string[];
}

interface TaskRow {
  id: number;
  task: string;
  /**
   * Counts the questions put to /tryon/tasks/:taskId. The calls under /tasks leave it alone.
   */
  asked: number;
  created_at: number;
}

/** Try-on tasks and the scenes on offer. */
export const tryon: Family = {
  name: 'tryon',
  prefix: '/ai',
  migrations: [
    `CREATE TABLE tryon (
      id INTEGER PRIMARY KEY AUTOINCREMENT,
      account_id INTEGER NOT NULL REFERENCES account ON DELETE CASCADE,
      task TEXT NOT NULL,
      asked INTEGER NOT NULL DEFAULT 0,
      created_at INTEGER NOT NULL
    )`,
  ],
  routes(api, service) {
    addTryonCalls(api, service);
    addTaskCalls(api, service);

    api.get('/scene', async () => [
      ...pictures.scenes.map(({ id, name, picture }) => ({
        url: demoPicture(picture),
        describe: name,
        path: id,
      })),
      // Not named yet, so apps leave it out.
      { url: demoPicture(pictures.closets[0]?.cover ?? ''), path: 'coming-soon' },
    ]);
  },
  seedDemo: seedTasks,
};

function addTryonCalls(api: FastifyInstance, { db, files }: Service) {
  /** The garments meant, by their ids or else by their pictures, which may be no garment's. */
  function findGarments(account: Account, ids: number[], addresses: string[]): Partial<Garment>[] {
    const owned = listGarments(db, account);
    // Ids keep the order of the request, and those that the account doesn't own drop out. One hit
    // is enough for the addresses to be ignored altogether.
    const named = ids.flatMap((id) => owned.find((garment) => garment.id === id) ?? []);
    if (named.length) return named;
    return addresses.map(
      (imageUrl) =>
        owned.find((garment) => [garment.cutoutImageUrl, garment.imageUrl].includes(imageUrl)) ?? {
          imageUrl,
        },
    );
  }

  api.post('/tryon/tasks', async (request) => {
    const account = caller(request);
    const { faceImageUrl } = need(request.body, { faceImageUrl: text });
    const {
      garmentIds = [],
      garmentImageUrl = '',
      garmentImageUrls = [],
    } = read(request.body, {
      garmentIds: list(number),
      garmentImageUrl: text,
      garmentImageUrls: list(text),
    });
    // The single address comes first, so it leads the garments when no id matches. Ids alone don't
    // do: without an address the request is refused.
    const addresses = [garmentImageUrl, ...garmentImageUrls].filter(Boolean);
    if (!addresses.length) refuse(400, '请先选择要试穿的衣物');

    const garments = findGarments(account, garmentIds, addresses);
    // When figureIn finds no figure for the address, the account's own is dressed.
    const picture = await dress(files, figureIn(faceImageUrl) ?? figureOf(db, account), garments);
    // Nothing is saved when dress gives no picture. The task is stored all the same and turns out
    // failed after its pending answers.
    const task = describe(faceImageUrl, garments, picture && (await files.savePicture(account, picture)));
    return { taskId: addTask(db, account, task), status: 'PENDING' };
  });

  api.get('/tryon/tasks/:taskId', async (request) => {
    // Counting and reading in one statement returns the count with this question included: 1, 2
    // and 3 pick the three steps, 4 finds none and brings the full record. The account in the
    // condition keeps other people's tasks out of reach and uncounted.
    const row = db.get<TaskRow>(
      'UPDATE tryon SET asked = asked + 1 WHERE account_id = ? AND id = ? RETURNING *',
      caller(request).id,
      need(request.params, { taskId: text }).taskId,
    );
    if (!row) refuse(404, '试穿记录不存在或已删除');
    const step = steps[row.asked - 1];
    const record = toRecord(row);
    if (!step) return { ...record, progress: 100 };
    return { taskId: record.taskId, status: 'PENDING', ...step };
  });

  api.delete('/tryon/tasks/:taskId', async (request) => {
    const { changes } = db.run(
      'DELETE FROM tryon WHERE account_id = ? AND id = ?',
      caller(request).id,
      need(request.params, { taskId: text }).taskId,
    );
    if (!changes) refuse(404, '试穿记录不存在或已删除');
  });
}

/** Tasks with all there is to know. They tell the result even to someone who never waited for it. */
function addTaskCalls(api: FastifyInstance, { db }: Service) {
  api.get('/tasks', async (request) => {
    const { taskType = 'TRYON', status } = read(request.query, { taskType: text, status: text });
    // toRecord marks each task as TRYON and as done or failed, so another type or a status of
    // PENDING matches nothing.
    const matching = findTasks(db, caller(request)).filter(
      (task) => task.taskType === taskType && (!status || task.status === status),
    );
    return { items: pageOf(matching, request.query), total: matching.length };
  });

  api.get('/tasks/:taskId', async (request) => {
    const { taskId } = need(request.params, { taskId: text });
    const task = findTasks(db, caller(request)).find((candidate) => candidate.taskId === taskId);
    return task ?? refuse(404, '试穿记录不存在或已删除');
  });
}

/** What there is to know of a task. Without a picture of the result it has failed. */
const describe = (mainImageUrl: string, garments: Partial<Garment>[], picture?: string): Task => ({
  prompt: `试穿${garments.map(({ name }) => name || '衣物').join('、')}`,
  mainImageUrl,
  refImageUrl: garments[0]?.cutoutImageUrl || garments[0]?.imageUrl,
  garmentRefs: garments.map(toRef),
  outputUrls: picture ? [picture] : [],
});

const toRef = ({ id, categoryL1TagId, cutoutImageUrl, imageUrl }: Partial<Garment>): GarmentRef => ({
  garmentId: id,
  categoryL1TagId,
  iconUrl: cutoutImageUrl,
  imageUrl,
});

/** The whole task, done or failed. */
function toRecord({ id, task, created_at }: TaskRow) {
  const details: Task = JSON.parse(task);
  const createdAt = new Date(created_at).toISOString();
  // Nothing changes a task's details once it is added, so both times are the same.
  const record = { taskId: String(id), taskType: 'TRYON', ...details, createdAt, updatedAt: createdAt };
  if (details.outputUrls.length) return { ...record, status: 'SUCCEEDED', statusText: '试穿完成' };
  const errorMessage = '衣物图片无法识别，请换一件试试';
  return { ...record, status: 'FAILED', statusText: '试穿失败', errorMessage };
}

/** The newest first. */
const findTasks = (db: Database, { id }: Account) =>
  db
    .all<TaskRow>('SELECT * FROM tryon WHERE account_id = ? ORDER BY created_at DESC, id DESC', id)
    .map(toRecord);

/**
 * The time can be passed in for tasks dated back, as the demo does. The count of questions starts
 * at 0 by the table's default.
 */
function addTask(db: Database, { id }: Account, task: Task, createdAt = Date.now()): string {
  const row = db.run(
    'INSERT INTO tryon (account_id, task, created_at) VALUES (?, ?, ?)',
    id,
    JSON.stringify(task),
    createdAt,
  );
  return String(row.id);
}

export interface Montage {
  /** The picture of a try-on. */
  person: string;
  scene?: string;
}

/** The person of a try-on, in the same clothes but in a scene. */
export async function moveToScene({ db, files }: Service, account: Account, { person, scene }: Montage) {
  // The picture has to be among this account's own results. An address from elsewhere finds no
  // task and is refused below.
  const task = findTasks(db, account).find(({ outputUrls }) => outputUrls.includes(person));
  const file = await files.read(scene ?? demoPicture(pictures.scenes[0]?.picture ?? ''));
  const view = file && (await readPixels(file));
  if (!task || !view) refuse(400, '参考图片已失效，请重新选择');
  // The refs hold the cut-out as iconUrl, while garments carry it as cutoutImageUrl.
  const garments = task.garmentRefs.map(({ iconUrl, ...ref }) => ({ ...ref, cutoutImageUrl: iconUrl }));
  // The new picture is handed back unsaved, and no task is added for it.
  return dress(files, figureIn(task.mainImageUrl) ?? figureOf(db, account), garments, view);
}

/** Outfits that she tried on over the last months, and a garment that nobody could make out. */
function seedTasks(account: Account, { db }: Service) {
  const figure = figureOf(db, account);
  const owned = listGarments(db, account);
  const tasks = [...pictures.outfits.filter(({ sex }) => sex === figure.sex), ...pictures.tryons].map(
    ({ garments, tryon }) =>
      describe(avatarPicture(figure), pickDemoGarments(owned, garments), demoPicture(tryon)),
  );
  // A garment without a single field and no picture make a failed task, put in third place.
  tasks.splice(2, 0, describe(avatarPicture(figure), [{}]));
  for (const [index, task] of tasks.entries()) {
    // Each task is about four days older than the one before, so the list keeps this order: the
    // first is 1 day old, the second 5 days and 47 minutes, the third 9 days and 94 minutes.
    addTask(db, account, task, Date.now() - (index * 4 + 1) * DAY - ((index * 47) % 180) * 60_000);
  }
}
