import catalogue from '../pictures/catalogue.json';

/** Garments, outfits, figures, closets and scenes that the demonstration account is filled with. */
export const pictures = catalogue;

/** The address of a picture that the catalogue names. */
export const demoPicture = (name: string) => `/media/demo/${name}`;
