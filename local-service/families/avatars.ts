/*
 * Plays out the making of an avatar without generating anything. The POST picks a ready figure and
 * stores its picture at once, or an empty text when the photo is too small. What callers see after
 * that depends on the asked counter, which goes up with each request for the latest avatar or for
 * a single task. toTask and describe turn the same row into two forms of answer and must agree on
 * when it is finished.
 */
import { type Account, sexOf } from '../core/accounts';
import { caller } from '../core/api';
import type { Database } from '../core/database';
import { need, oneOf, pictureAddress, read, text, upload } from '../core/fields';
import { readHeader } from '../core/pictures';
import { refuse } from '../core/refusal';
import type { Family, Service } from '../core/service';
import { demoPicture, pictures } from '../seeds/pictures';
import { avatarPicture, type Figure, figureIn } from './avatars/figures';

/** A photo with a shorter side shows no face. */
const LEAST_PIXELS = 64;

/** What an avatar in the making answers, one after the other. Asking is what moves it on. */
const steps = [
  { status: 'PENDING', statusText: '排队中，请稍候', progress: 0, queuePosition: 2 },
  { status: 'PROCESSING', statusText: '正在识别面部特征', progress: 0.3 },
  { status: 'PROCESSING', statusText: '正在生成数字形象', progress: 0.8 },
];

interface Avatar {
  id: number;
  photo: string;
  /** Empty when nobody was to be seen in the photo. */
  picture: string;
  /**
   * How often the avatar was asked for: up to 3 it is in the making, from 4 on it is finished.
   */
  asked: number;
  created_at: number;
}

const sexes = { 男: 'male', 女: 'female' };

/** The figure that tries clothes on. */
export const avatars: Family = {
  name: 'avatars',
  prefix: '/ai/avatars',
  migrations: [
    `CREATE TABLE avatar (
      id INTEGER PRIMARY KEY AUTOINCREMENT,
      account_id INTEGER NOT NULL REFERENCES account ON DELETE CASCADE,
      photo TEXT NOT NULL,
      picture TEXT NOT NULL,
      asked INTEGER NOT NULL,
      created_at INTEGER NOT NULL
    )`,
  ],
  routes(api, service) {
    const { db, files } = service;

    api.post('/photos', async (request) =>
      files.savePicture(caller(request), need(request.body, { photo: upload }).photo),
    );

    api.post('/', async (request) => {
      const account = caller(request);
      const { faceImageUrl } = need(request.body, { faceImageUrl: pictureAddress('照片') });
      const { gender } = read(request.body, { gender: oneOf('男', '女') });
      // Without a gender this passes undefined, so chooseFigure falls back to the sex of the
      // account.
      const figure = chooseFigure(db, account, gender && sexes[gender]);
      const picture = (await showsSomeone(service, faceImageUrl)) ? avatarPicture(figure) : '';
      return describe(addAvatar(db, account, { photo: faceImageUrl, picture, asked: 0 }));
    });

    api.get('/latest', async (request) => {
      const { id } = caller(request);
      // Counts and reads in one statement. RETURNING gives the row after the update, so the first
      // request already sees asked as 1. With no avatar yet, nothing is updated and nothing is
      // described.
      const avatar = db.get<Avatar>(
        `UPDATE avatar SET asked = asked + 1
         WHERE id = (SELECT max(id) FROM avatar WHERE account_id = ?) RETURNING *`,
        id,
      );
      return avatar && describe(avatar);
    });

    // Only reads, so listing the tasks moves none of them on.
    api.get('/tasks', async (request) => findAvatars(db, caller(request)).map(toTask));

    api.get('/tasks/:taskId', async (request) => {
      // The account is part of the condition, so someone else's task gets the same 404 as one that
      // doesn't exist.
      const avatar = db.get<Avatar>(
        'UPDATE avatar SET asked = asked + 1 WHERE account_id = ? AND id = ? RETURNING *',
        caller(request).id,
        need(request.params, { taskId: text }).taskId,
      );
      return avatar ? toTask(avatar) : refuse(404, '数字形象任务不存在');
    });
  },
  seedDemo(account, { db }) {
    const [figure] = pictures.avatars;
    if (!figure) return;
    const photo = demoPicture(pictures.user.face);
    // One more than the number of steps, so the demonstration avatar is finished from the start.
    addAvatar(db, account, { photo, picture: avatarPicture(figure), asked: steps.length + 1 });
  },
};

const findAvatars = (db: Database, { id }: Account) =>
  db.all<Avatar>('SELECT * FROM avatar WHERE account_id = ? ORDER BY id DESC', id);

/** The next one in turn, so that a new avatar looks new. */
function chooseFigure(db: Database, account: Account, wanted = sexOf(db, account)): Figure {
  const figures = pictures.avatars.filter(({ sex }) => sex === wanted);
  // With three figures and four earlier avatars, 4 % 3 picks the second. Failed avatars count too.
  // With no figure of that sex the index is NaN, which finds nothing and leads to the refusal
  // below.
  const figure = figures[findAvatars(db, account).length % figures.length];
  return figure ?? refuse(500, '暂无可用的数字形象');
}

/** The figure of the account's own avatar or, before there is one, of its sex. */
export function figureOf(db: Database, account: Account): Figure {
  // The list runs from newest to oldest, and failed avatars have an empty picture, so this finds
  // the latest one that worked out. If its picture belongs to no known figure, the choice by sex
  // applies.
  const own = findAvatars(db, account).find(({ picture }) => picture);
  return (own && figureIn(own.picture)) ?? chooseFigure(db, account);
}

/** Photos that lie elsewhere pass unseen. */
async function showsSomeone({ files }: Service, address: string) {
  const photo = await files.read(address);
  if (!photo) return true;
  // A header that can't be read counts as 0 by 0 and fails the test. So does 640 by 60, as the
  // shorter side decides.
  const { width = 0, height = 0 } = (await readHeader(photo)) ?? {};
  return Math.min(width, height) >= LEAST_PIXELS;
}

function addAvatar(db: Database, { id }: Account, avatar: Pick<Avatar, 'photo' | 'picture' | 'asked'>) {
  const row = db.get<Avatar>(
    'INSERT INTO avatar (account_id, photo, picture, asked, created_at) VALUES (?, ?, ?, ?, ?) RETURNING *',
    id,
    avatar.photo,
    avatar.picture,
    avatar.asked,
    Date.now(),
  );
  return row ?? refuse(500, '数字形象任务创建失败');
}

const failure = { errorMessage: '未识别到清晰的人像，请换一张正面照片重试', errorCode: 'NO_FACE' };

function toTask({ id, picture, asked, created_at }: Avatar) {
  const taskId = String(id);
  // Asked 0 and 1 both give the first step, since a listed task may not have been asked for yet. 3
  // gives the last step, and 4 points past the end, which means finished.
  const step = steps[Math.max(asked, 1) - 1];
  const elapsedSeconds = Math.round((Date.now() - created_at) / 1000);
  // The queued step has progress 0, which spreads to nothing, so elapsedSeconds appears only once
  // processing has begun.
  if (step) return { taskId, ...step, ...(step.progress && { elapsedSeconds }) };
  if (picture) return { taskId, status: 'SUCCEEDED', statusText: '生成完成', progress: 1 };
  return { taskId, status: 'FAILED', statusText: '生成失败', progress: 1, ...failure };
}

function describe({ id, photo, picture, asked, created_at }: Avatar) {
  const createdAt = new Date(created_at).toISOString();
  // The table keeps no time of change, so updatedAt repeats the time of creation.
  const avatar = { id, taskId: String(id), sourceImageUrl: photo, createdAt, updatedAt: createdAt };
  // Must turn at the same count as toTask: with three steps, asked 3 is still pending and 4 is
  // ready or failed.
  if (asked <= steps.length) return { ...avatar, status: 'PENDING', modelImageUrls: [] };
  if (picture) return { ...avatar, status: 'READY', modelImageUrls: [picture] };
  return { ...avatar, status: 'FAILED', modelImageUrls: [], errorMessage: failure.errorMessage };
}
