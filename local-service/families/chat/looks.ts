import { categories, occasions, seasons, statuses, type Tag } from '../wardrobe/dictionaries';
import type { Garment } from '../wardrobe/garments';

/** What a look has to suit. */
export interface Wish {
  season: string;
  /** The best first. */
  occasions?: readonly string[];
  /** Parts of colour names: 蓝 stands for 雾蓝, too. */
  colors?: readonly string[];
  /** The garment that the others are to go with. */
  around?: Garment;
}

export const nameOf = (tags: readonly Tag[], id?: number) => tags.find((tag) => tag.id === id)?.name ?? '';

export const categoryOf = ({ categoryL1TagId }: Garment) => nameOf(categories, categoryL1TagId);

/** What to call a garment, which may have no name. */
export const nameFor = (garment: Garment) => garment.name || categoryOf(garment) || '衣物';

const suitsSeason = ({ seasonTagIds = [] }: Garment, { season }: Wish) =>
  seasonTagIds.some((id) => nameOf(seasons, id) === season);

/** How well a garment answers the wish. */
export function score(garment: Garment, wish: Wish): number {
  const { occasionTagId, primaryColor = '' } = garment;
  const inColor = wish.colors?.some((color) => primaryColor.includes(color));
  const rank = wish.occasions?.indexOf(nameOf(occasions, occasionTagId)) ?? -1;
  return (suitsSeason(garment, wish) ? 4 : 0) + (inColor ? 3 : 0) + (rank < 0 ? 0 : 3 - rank);
}

/** One of the best garments in a category. Each turn has another. */
export function pickGarment(garments: Garment[], category: string, wish: Wish, turn: number) {
  const wearable = garments.filter(
    (garment) => categoryOf(garment) === category && nameOf(statuses, garment.statusTagId) !== '计划丢弃',
  );
  const inSeason = wearable.filter((garment) => suitsSeason(garment, wish));
  const candidates = inSeason.length ? inSeason : wearable;
  const best = Math.max(...candidates.map((garment) => score(garment, wish)));
  const good = candidates.filter((garment) => score(garment, wish) >= best - 1);
  return good[turn % good.length];
}

const extras: Record<string, string> = { 春季: '首饰', 夏季: '墨镜', 秋季: '帽子', 冬季: '围巾' };

/** What to wear together, from the body outwards. */
export function chooseLook(garments: Garment[], wish: Wish, turn: number): Garment[] {
  const { season, around } = wish;
  const pick = (category: string) => pickGarment(garments, category, wish, turn);
  const given = around ? categoryOf(around) : '';
  const [dress, top] = [pick('连体/全身'), pick('上装')];
  // When a dress is as good as a top, every other turn has one.
  const wearsDress = dress && score(dress, wish) + (turn % 2) > (top ? score(top, wish) : 0);
  const inOnePiece = given === '连体/全身' || (wearsDress && given !== '上装' && given !== '下装');

  const wanted = new Set([
    ...(inOnePiece ? ['连体/全身'] : ['上装', '下装']),
    ...(season === '夏季' ? [] : ['外套']),
    ...['鞋', '包', extras[season] ?? '首饰', given],
  ]);
  return [...wanted].flatMap((category) => (category === given ? around : pick(category)) ?? []);
}
