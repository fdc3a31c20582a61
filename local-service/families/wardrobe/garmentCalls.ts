/*
 * Registers the HTTP calls that read, change and suggest garments. A handler takes the account
 * from the request, reads the fields it knows from path, query or body, and leaves searching and
 * storing to the functions of `garments.ts`. A garment named by its id is looked up within the
 * caller's account before anything is done with it, so an id that the account doesn't have ends in
 * a 404. The paged calls share `findPage`, which uses one search for both the page and the total.
 */
import type { FastifyInstance } from 'fastify';
import { type Account, sexOf } from '../../core/accounts';
import { caller } from '../../core/api';
import type { Database } from '../../core/database';
import { dayInChina } from '../../core/days';
import { anything, need, number, positive, read } from '../../core/fields';
import type { Service } from '../../core/service';
import { demoPicture, pictures } from '../../seeds/pictures';
import { findCloset, listClosets } from './closets';
import { seasonOf, seasons, tagId } from './dictionaries';
import {
  addGarment,
  countGarments,
  findGarment,
  type GarmentSearch,
  garmentFields,
  garmentSearch,
  listGarments,
  refuseWhenFull,
  saveGarment,
} from './garments';

const garmentId = { id: number };

/** One page with the number of all that match. */
function findPage(db: Database, account: Account, search: GarmentSearch, source: unknown) {
  // Without the 20, a call that names no size would get the default of `listGarments`, up to 1000
  // garments.
  const page = { pageSize: 20, ...read(source, { pageNo: positive, pageSize: positive }) };
  return {
    records: listGarments(db, account, search, page),
    total: countGarments(db, account, search),
  };
}

export function addGarmentCalls(api: FastifyInstance, { db }: Service) {
  api.post('/garments/page', async (request) => {
    // The search has a field of its own in the body, while the page number and size stand beside
    // it.
    const { searchRequest } = read(request.body, { searchRequest: anything });
    return findPage(db, caller(request), read(searchRequest, garmentSearch), request.body);
  });

  // Although this is a POST, the page is read from the query. The search is fixed here.
  api.post('/garments/favorites', async (request) =>
    findPage(db, caller(request), { favoriteStatus: 1 }, request.query),
  );

  api.post('/garments/count', async (request) =>
    countGarments(db, caller(request), read(request.body, garmentSearch)),
  );

  api.get('/garments/:id', async (request) =>
    findGarment(db, caller(request), need(request.params, garmentId).id),
  );

  api.post('/garments', async (request) => {
    const account = caller(request);
    const closet = findCloset(db, account, read(request.body, { closetId: number }).closetId);
    // Nothing is awaited between this count and the insert, so two calls can't both take the last
    // free place.
    refuseWhenFull(db, account);
    return addGarment(db, account, closet.id, read(request.body, garmentFields));
  });

  api.put('/garments', async (request) => {
    const account = caller(request);
    const garment = findGarment(db, account, need(request.body, garmentId).id);
    // A body without a closet leaves the garment where it is.
    const { closetId = garment.closetId } = read(request.body, { closetId: number });
    const changes = read(request.body, garmentFields);
    // Later spreads win: what was read replaces the stored fields, and the closet looked up
    // replaces both. `id` and `userId` stay those of the stored garment, since `garmentFields` has
    // neither.
    return saveGarment(db, { ...garment, ...changes, closetId: findCloset(db, account, closetId).id });
  });

  api.delete('/garments/:id', async (request) => {
    // The DELETE needs the account as well as the id, because demonstration garments have the same
    // ids in several accounts.
    const { id, userId } = findGarment(db, caller(request), need(request.params, garmentId).id);
    db.run('DELETE FROM garment WHERE account_id = ? AND id = ?', userId, id);
  });

  api.delete('/garments/:id/favorite', async (request) => {
    const garment = findGarment(db, caller(request), need(request.params, garmentId).id);
    // Doing this twice is harmless, as the garment is still found and the flag is 0 again.
    saveGarment(db, { ...garment, favoriteStatus: 0 });
  });
}

/** What the service picks for the user. */
export function addSuggestionCalls(api: FastifyInstance, { db }: Service) {
  // Fastify prefers a fixed path to a parameter, so `similar` isn't taken for an `:id`, whatever
  // the order of registration.
  api.get('/garments/similar', async (request) => {
    const account = caller(request);
    const { limit = 4 } = read(request.query, { limit: positive });
    const { id, categoryL1TagId } = findGarment(db, account, need(request.query, garmentId).id);
    // One more than asked for, since the garment itself may be among them. With a limit of 4, five
    // are read; either the filter drops the garment itself or `slice` drops the fifth.
    const alike = listGarments(db, account, { categoryL1TagId }, { pageSize: limit + 1 });
    return alike.filter((garment) => garment.id !== id).slice(0, limit);
  });

  api.get('/garments/recommendations/:id', async (request) => {
    const account = caller(request);
    const { categoryL1TagId, seasonTagIds } = findGarment(db, account, need(request.params, garmentId).id);
    // One shared season is enough. The other categories are picked out after the query, so the
    // limit of ten has to come last.
    return listGarments(db, account, { seasonTagIds })
      .filter((garment) => garment.categoryL1TagId !== categoryL1TagId)
      .slice(0, 10);
  });

  api.post('/garments_recommend/page', async (request) => {
    // In July, 7 % 12 / 3 is 2.33, `charAt` cuts that to 2 and gives 夏, so the search is for id
    // 32.
    const search = { seasonTagIds: [tagId(seasons, seasonOf(dayInChina()))] };
    const { records: items, total } = findPage(db, caller(request), search, request.body);
    return { items, total };
  });

  api.get('/garments/first-screen', async (request) => {
    const account = caller(request);
    return { closets: listClosets(db, account), garments: listGarments(db, account, {}, { pageSize: 20 }) };
  });

  api.get('/garments/home/carousel', async (request) => {
    const wanted = sexOf(db, caller(request));
    const season = seasonOf(dayInChina());
    const looks = pictures.carousel.filter(({ sex }) => sex === wanted);
    // `filter` made a new array, so sorting in place leaves the shared `pictures.carousel` as it
    // was. Looks of the current season come first, and the stable sort keeps the order within both
    // groups.
    looks.sort((a, b) => Number(b.season === season) - Number(a.season === season));
    // The first card leaves its line to the weather advice.
    return looks.map(({ picture, remark }, place) => ({
      imageUrl: demoPicture(picture),
      remark: place ? remark : '',
    }));
  });
}
