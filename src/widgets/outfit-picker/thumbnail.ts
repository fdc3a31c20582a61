import { wardrobeClothesAssets } from '../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { CalendarOutfit } from '../../services/api/calendar';

/** A garment or an outfit where only its picture shows. */
export interface Thumbnail {
  key: string;
  /** For screen readers. */
  label: string;
  /** As text, so that a tile can tell that its picture is still the same. */
  uri: string | undefined;
}

/** A garment without a picture is shown, and exported, as a stock one. */
export const garmentPicture = (uri: string | undefined) => (uri ? { uri } : wardrobeClothesAssets.topItem1);

export const outfitLabel = ({ note, outfitDate }: CalendarOutfit) => note || `${outfitDate ?? ''} 的搭配`;

export const outfitThumbnail = (outfit: CalendarOutfit): Thumbnail => ({
  key: String(outfit.id),
  label: outfitLabel(outfit),
  uri: outfit.imageUrl || outfit.coverImageUrl,
});
