/*
 * Supplies the deck with cards of one shape, either four built-in ones or those made from the
 * service's carousel.
 */
import { aiAssets } from '../../../../assets/figma/ai/aiAssets';
import type { ImageSource } from '../../../../assets/imageSource';
import { awaitPicture } from '../../../../design/image/awaitPicture';
import { getHomeGarmentCarousel } from '../../../../services/api/wardrobe';

export interface HomeDeckCard {
  key: string;
  image: ImageSource;
  /**
   * Where this is missing or blank, the deck shows its general advice text.
   */
  remark?: string;
}

/** They stand in while the service has given none. */
export const BUILT_IN_CARDS: HomeDeckCard[] = [
  { key: 'home-card-01', image: aiAssets.homeCard01 },
  { key: 'home-card-02', image: aiAssets.homeCard02 },
  { key: 'home-card-03', image: aiAssets.homeCard03 },
  { key: 'home-card-04', image: aiAssets.homeCard04 },
];

export async function loadCarouselCards(): Promise<HomeDeckCard[]> {
  // Keys are numbered before the filter: if the second of three has a blank URL, home-carousel-1
  // and home-carousel-3 remain.
  const cards = (await getHomeGarmentCarousel())
    .map(({ imageUrl = '', remark }, index) => ({
      key: `home-carousel-${index + 1}`,
      image: { uri: imageUrl.trim() },
      remark: remark?.trim(),
    }))
    .filter(({ image }) => image.uri);
  // Otherwise a built-in picture would give way to an empty card.
  if (cards[0]) await awaitPicture(cards[0].image.uri);
  return cards;
}
