/*
 * Checks that an outfit opened from an outdated list is brought up to date without losing what was
 * typed here. It stores an outfit, loads the list, changes the outfit behind the app's back and
 * then renews the open form.
 */
import { expect, test } from 'vitest';
import { createCalendarOutfit, type OutfitFormFields } from '../../services/api/calendar';
import { getAuthorizationHeader } from '../../services/http/tokenStore';
import { noteForeignWrites } from '../../services/lists/writes';
import { connectTestService } from '../../services/localService.testing';
import { signedInApp } from '../app.testing';
import { loadWardrobe } from '../wardrobe/wardrobeData';
import { openSavedOutfit } from '../wardrobe/wardrobeHome';
import { editOutfitNote } from './outfitForm';
import { renewOpenOutfit } from './renewOpenOutfit';

const service = await connectTestService();

/** As another device does it, so that this one hears nothing of it. */
const changeElsewhere = (id: number, fields: OutfitFormFields) =>
  fetch(`${service.url}/api/v1/calendar_new/outfits/${id}`, {
    method: 'PUT',
    headers: { authorization: getAuthorizationHeader(), 'content-type': 'application/json' },
    body: JSON.stringify(fields),
  });

// On the canvas the stored garments are taken over. On the form the picture already shows the
// former ones, so the list stays empty as it was opened.
test.each([
  { screen: 'clothesOutfitCanvas', hasPicture: false },
  { screen: 'communityOutfitEdit', hasPicture: true },
] as const)(
  'an outfit from an old list takes what is stored now, but for what was changed here: $screen',
  async ({ screen, hasPicture }) => {
    const { app } = await signedInApp(service);
    const { id = 0 } = await createCalendarOutfit({ outfitDate: '2031-05-01', note: '旧' });
    await loadWardrobe(app);
    const [one = 0, other = 0] = app.cells.get().closetGarmentIds;
    await changeElsewhere(id, { garmentIds: `${one},${other}`, note: '新', occasionTagId: 48 });
    // Tells the app that something may have been written elsewhere, as the plain `fetch` above
    // doesn't.
    noteForeignWrites();

    openSavedOutfit(app, id);
    app.navigate(screen);
    // The note now differs from the opened one and is kept; the untouched occasion takes the
    // stored 48.
    editOutfitNote(app, '我写的');
    await renewOpenOutfit(app);
    expect(app.cells.get()).toMatchObject({
      canvasGarmentIds: hasPicture ? [] : [one, other],
      outfitNote: '我写的',
      outfitOccasionTagId: '48',
    });
  },
);
