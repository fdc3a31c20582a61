import { setTimeout as wait } from 'node:timers/promises';
import type { Account } from '../core/accounts';
import { caller } from '../core/api';
import { flag, need, number, read, upload } from '../core/fields';
import type { Files } from '../core/files';
import { fromPixels } from '../core/pictures';
import type { Family } from '../core/service';
import { cutOut } from './imports/cutOut';
import { recognize } from './imports/recognize';
import { findCloset } from './wardrobe/closets';
import {
  addGarment,
  findImport,
  type GarmentFields,
  garmentFields,
  refuseWhenFull,
  saveGarment,
} from './wardrobe/garments';

/** An answer at once would make the app's own progress flash by. */
const SHORTEST_MS = 1000;

/** Garment pictures on their way into a closet. */
export const imports: Family = {
  name: 'imports',
  prefix: '/wardrobe_new/imports',
  routes(api, { db, files }) {
    api.post('/addGarments', async (request) => {
      const account = caller(request);
      const { file } = need(request.body, { file: upload });
      const { needCutout = true } = read(request.body, { needCutout: flag });
      const imageUrl = await files.savePicture(account, file);
      // Edited pictures of garments come this way too, to be kept as they are.
      if (!needCutout) return { ...addGarment(db, account, null, { imageUrl }), uploadType: 2 };

      refuseWhenFull(db, account);
      const [recognized] = await Promise.all([examine(files, account, file), wait(SHORTEST_MS)]);
      return { ...addGarment(db, account, null, { imageUrl, ...recognized }), uploadType: 1 };
    });

    api.post('/addGarments/confirm', async (request) => {
      const account = caller(request);
      const garment = findImport(db, account, need(request.body, { id: number }).id);
      const { closetId = garment.closetId } = read(request.body, { closetId: number });
      const closet = findCloset(db, account, closetId);
      const confirmed = { ...garment, ...read(request.body, garmentFields), closetId: closet.id };
      if (garment.closetId) return saveGarment(db, confirmed);
      refuseWhenFull(db, account);
      return saveGarment(db, { ...confirmed, createdAt: new Date().toISOString() });
    });
  },
};

async function examine(files: Files, account: Account, photo: Uint8Array): Promise<GarmentFields> {
  const garment = await cutOut(photo);
  if (!garment) return {};
  const picture = fromPixels(garment).webp({ quality: 85, effort: 2 });
  const [fields, cutoutImageUrl] = await Promise.all([
    recognize(garment),
    picture.toBuffer().then((bytes) => files.savePicture(account, bytes)),
  ]);
  return { ...fields, cutoutImageUrl };
}
