import { mediaAddress } from '../core/addresses';
import catalogue from '../pictures/catalogue.json';

/** Garments, outfits, figures, closets and scenes that the demonstration account is filled with. */
export const pictures = catalogue;

/** The address of a picture that the catalogue names. */
export const demoPicture = (name: string) => mediaAddress(`demo/${name}`);

/** Those of the account's garments that the catalogue knows by these ids. */
export const pickDemoGarments = <Garment extends { cutoutImageUrl?: string }>(
  owned: Garment[],
  ids: string[],
) => ids.flatMap((id) => owned.find(({ cutoutImageUrl }) => cutoutImageUrl === cutoutOf(id)) ?? []);

/** The address of a garment's cut-out. */
export const cutoutOf = (id: string) => demoPicture(`garments/${id}.png`);
