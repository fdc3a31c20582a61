import { mediaAddress } from '../../core/addresses';
import { cutoutOf } from '../../seeds/pictures';

/** A word that garments are described with. They hold its id. */
export interface Tag {
  id: number;
  code: string;
  name: string;
  iconImageUrl?: string;
}

export interface Category extends Tag {
  children: Tag[];
}

function tag(id: number, entry: string): Tag {
  const [code = '', name = ''] = entry.split(' ');
  return { id, code, name };
}

/** Entries are written as `code name`. No two dictionaries share an id, so a mix-up shows. */
const dictionary = (firstId: number, entries: string): Tag[] =>
  entries.split(', ').map((entry, index) => tag(firstId + index, entry));

/** What a category is called, the garment that stands for it, and what it divides into. */
const categoryRows = [
  [
    'top 上装',
    'cotton-tee',
    'tee T恤, shirt 衬衫, sweater 毛衣, knitwear 针织衫, hoodie 卫衣, camisole 吊带',
  ],
  [
    'bottom 下装',
    'straight-jeans',
    'jeans 牛仔裤, casual-trousers 休闲裤, suit-trousers 西裤, wide-trousers 阔腿裤, shorts 短裤, skirt 半身裙',
  ],
  ['full-body 连体/全身', 'rose-dress', 'dress 连衣裙, jumpsuit 连体裤, overalls 背带裤'],
  ['outerwear 外套', 'mauve-blazer', 'trench 风衣, coat 大衣, blazer 西装, jacket 夹克, down-jacket 羽绒服'],
  [
    'shoes 鞋',
    'white-sneakers',
    'sneakers 板鞋, runners 运动鞋, loafers 乐福鞋, heels 高跟鞋, boots 靴子, sandals 凉鞋',
  ],
  ['hat 帽子', 'navy-cap', 'cap 棒球帽, beret 贝雷帽, straw-hat 草帽, beanie 毛线帽'],
  ['bag 包', 'caramel-handbag', 'handbag 手提包, crossbody 斜挎包, tote 托特包, backpack 双肩包'],
  ['jewelry 首饰', 'pearl-necklace', 'necklace 项链, earrings 耳环, bracelet 手链, watch 手表'],
  ['sunglasses 墨镜', 'tortoise-sunglasses', 'round 圆框墨镜, square 方框墨镜, aviator 飞行员墨镜'],
  ['scarf 围巾', 'mauve-scarf', 'wool-scarf 羊毛围巾, silk-scarf 丝巾, shawl 披肩'],
] as const;

export const categories: Category[] = categoryRows.map(([entry, picture, children], index) => ({
  ...tag(11 + index, entry),
  iconImageUrl: cutoutOf(picture),
  children: dictionary((11 + index) * 100 + 1, children),
}));

export const seasons = dictionary(31, 'spring 春季, summer 夏季, autumn 秋季, winter 冬季');

/** The name of a day's season. */
export const seasonOf = (day: string) => `${'冬春夏秋'.charAt((Number(day.slice(5, 7)) % 12) / 3)}季`;

export const statuses = dictionary(41, 'normal 正常, idle 闲置, discarded 计划丢弃');

/** The app knows the first eight by their ids, too. */
export const occasions = dictionary(
  46,
  'party 聚会, daily 日常, date 约会, shopping 逛街, outdoor 户外, indoor 室内, business 商务, work 上班, commute 通勤',
).map((occasion) => ({ ...occasion, iconImageUrl: mediaAddress(`occasions/${occasion.code}.svg`) }));

export const styles = dictionary(
  61,
  'minimal 极简, classic 经典, athleisure 运动休闲, street 街头, retro 复古, preppy 学院, boho 波西米亚, sport 运动, business 商务, smart-casual 精致休闲, gothic 哥特, y2k Y2K',
);

export const materials = dictionary(
  81,
  'cotton 棉, linen 麻, silk 丝, wool 毛, polyester 涤纶, denim 牛仔, leather 皮革, down 羽绒, pearl 珍珠, steel 精钢, acetate 板材',
);

export const sizes = dictionary(
  101,
  'xs XS, s S, m M, l L, xl XL, xxl XXL, 35 35码, 36 36码, 37 37码, 38 38码, 39 39码, 40 40码, 41 41码, 42 42码, free 均码',
);

export const colors = dictionary(
  201,
  'charcoal 炭黑, mid-gray 中灰, off-white 米白, tangerine 橘橙, light-khaki 卡其, dusty-pink 烟粉, coffee 咖棕, burgundy 酒红, mist-blue 雾蓝, army-green 军绿, turmeric 姜黄, gray-purple 灰紫, black 黑色, white 白色, gray 灰色, red 红色, pink 粉色, orange 橙色, yellow 黄色, green 绿色, blue 蓝色, purple 紫色, brown 棕色, khaki 卡其色, beige 米色, apricot 杏色',
);

/** The id behind a name that a dictionary is known to have. */
export function tagId(tags: Tag[], name: string): number {
  const tag = tags.find((candidate) => candidate.name === name);
  if (!tag) throw new Error(`No entry called ${name}`);
  return tag.id;
}
