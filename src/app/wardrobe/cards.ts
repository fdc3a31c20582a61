import type { CalendarOutfit } from '../../services/api/calendar';
import type { WardrobeGarment } from '../../services/api/wardrobe';
import { resolveGarmentImageSource } from '../../services/garments/garmentFields';
import { resolveOutfitImageSource } from '../../services/outfits/outfitFields';

/** Makes a record's card once, so that an unchanged one isn't drawn again when its list changes. */
function oncePer<Entry extends object, Card>(make: (entry: Entry) => Card): (entry: Entry) => Card {
  const made = new WeakMap<Entry, Card>();
  return (entry) => {
    const card = made.get(entry) ?? make(entry);
    made.set(entry, card);
    return card;
  };
}

export const garmentCard = oncePer((garment: WardrobeGarment) => ({
  key: String(garment.id),
  label: garment.name,
  image: resolveGarmentImageSource(garment),
}));

/** The favourites fill their cards, so they show the photo before the cut-out. */
export const favoriteCard = oncePer((garment: WardrobeGarment) => ({
  ...garmentCard(garment),
  image: garment.imageUrl ? { uri: garment.imageUrl } : resolveGarmentImageSource(garment),
}));

export const outfitCard = oncePer((outfit: CalendarOutfit) => ({
  key: `outfit-${outfit.id}`,
  label: outfit.note,
  image: resolveOutfitImageSource(outfit),
}));
