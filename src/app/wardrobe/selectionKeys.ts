/** The wardrobe home names its items by text: "42", "favorite-42" for garments, "outfit-9" for outfits. */
const parseId = (key: string, form: RegExp): number | null => Number(form.exec(key)?.[1]) || null;

export const parseGarmentIdFromHomeSelectionKey = (key: string) => parseId(key, /^(?:favorite-)?(\d+)$/);

export const parseOutfitIdFromHomeSelectionKey = (key: string) => parseId(key, /^outfit-(\d+)$/);
