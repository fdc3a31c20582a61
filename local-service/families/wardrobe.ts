/*
 * Gathers the closet, garment and suggestion calls under one prefix and adds those that serve the
 * dictionaries. Closets and garments are handled in their own modules, while the tags sent from
 * here come from memory without asking the database.
 */
import type { FastifyInstance } from 'fastify';
import { need, number, oneOf, read } from '../core/fields';
import type { Family } from '../core/service';
import { addClosetCalls, closetTables, openFirstCloset } from './wardrobe/closets';
import { fillDemoWardrobe } from './wardrobe/demo';
import {
  categories,
  colors,
  materials,
  occasions,
  seasons,
  sizes,
  statuses,
  styles,
} from './wardrobe/dictionaries';
import { addGarmentCalls, addSuggestionCalls } from './wardrobe/garmentCalls';
import { garmentTables } from './wardrobe/garments';

/** Closets, garments and the dictionaries that describe them. */
export const wardrobe: Family = {
  name: 'wardrobe',
  prefix: '/wardrobe_new',
  migrations: [...closetTables, ...garmentTables],
  routes(api, service) {
    addClosetCalls(api, service);
    addGarmentCalls(api, service);
    addSuggestionCalls(api, service);
    addDictionaryCalls(api);
  },
  // This gives an account a single closet. The demo deletes the account's closets and opens its
  // own.
  prepareAccount: (account, { db }) => openFirstCloset(db, account),
  seedDemo: (account, service) => fillDemoWardrobe(service, account),
};

function addDictionaryCalls(api: FastifyInstance) {
  const dictionaries = { statuses, seasons, occasions, colors, styles, sizes, materials };
  for (const [name, tags] of Object.entries(dictionaries)) api.get(`/dict/${name}`, async () => tags);

  // The keys have to match the words that type accepts, since the trees are looked up by them.
  const trees = { category: categories, season: seasons };
  const type = oneOf('category', 'season');

  // Without a type the categories are sent.
  api.get('/dict/tags/tree', async ({ query }) => trees[read(query, { type }).type ?? 'category']);

  api.get('/dict/tags/level1', async ({ query }) =>
    trees[need(query, { type }).type].map(({ id, code, name, iconImageUrl }) => ({
      id,
      code,
      name,
      iconImageUrl,
    })),
  );

  // An id that belongs to no top-level category gives an empty list rather than an error.
  api.get('/dict/tags/children', async ({ query }) => {
    const { parentId } = need(query, { parentId: number });
    return categories.find(({ id }) => id === parentId)?.children ?? [];
  });
}
