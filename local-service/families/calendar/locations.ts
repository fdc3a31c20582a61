import type { FastifyInstance } from 'fastify';
import type { Account } from '../../core/accounts';
import { caller } from '../../core/api';
import type { Database } from '../../core/database';
import { need, number, oneOf, text } from '../../core/fields';
import type { Service } from '../../core/service';

export const locationTables = [
  `CREATE TABLE calendar_location (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    account_id INTEGER NOT NULL REFERENCES account ON DELETE CASCADE,
    place TEXT NOT NULL,
    location TEXT NOT NULL,
    saved_at INTEGER NOT NULL,
    UNIQUE (account_id, place)
  )`,
];

/** The location id of where the user last was, if it is known. */
export const lastLocationId = (db: Database, { id }: Account) =>
  db.get<{ locationId: string }>(
    `SELECT location ->> 'weatherLocationId' AS locationId FROM calendar_location
     WHERE account_id = ? AND place = 'current'`,
    id,
  )?.locationId;

/** The places that a user keeps, and the one where they last were. */
export function addLocationCalls(api: FastifyInstance, { db }: Service) {
  api.get('/locations', async (request) =>
    db
      .all<{ id: number; location: string }>(
        'SELECT id, location FROM calendar_location WHERE account_id = ? ORDER BY saved_at DESC, id DESC',
        caller(request).id,
      )
      .map(({ id, location }) => ({ id, ...JSON.parse(location) })),
  );

  api.post('/location', async (request) => {
    const location = need(request.body, {
      weatherLocationId: text,
      longitude: number,
      latitude: number,
      country: text,
      province: text,
      city: text,
      district: text,
      isCurrentLocation: oneOf(0, 1),
    });
    const { province, city, district, isCurrentLocation } = location;
    const saved = db.get<{ id: number }>(
      `INSERT INTO calendar_location (account_id, place, location, saved_at) VALUES (?, ?, ?, ?)
       ON CONFLICT DO UPDATE SET location = excluded.location, saved_at = excluded.saved_at RETURNING id`,
      caller(request).id,
      isCurrentLocation ? 'current' : [province, city, district].join(' '),
      JSON.stringify(location),
      Date.now(),
    );
    return { ...saved, ...location };
  });
}
