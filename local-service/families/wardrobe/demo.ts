/*
 * Fills an account with a made-up wardrobe: each line of rows is joined with the catalogue picture
 * of the same id, and the outcome goes through addGarment. The line says what is personal, such as
 * closet, size and wear, and describe supplies the rest from the catalogue. Dates count back from
 * today, so the wardrobe looks equally recent whenever it is filled. addManyGarments draws on the
 * catalogue alone and repeats it until there are enough.
 */
import sharp from 'sharp';
import type { Account } from '../../core/accounts';
import type { Database } from '../../core/database';
import { addDays, DAY, dayInChina } from '../../core/days';
import type { Files } from '../../core/files';
import type { Service } from '../../core/service';
import { demoPicture, pictures } from '../../seeds/pictures';
import { findCloset, openCloset } from './closets';
import {
  categories,
  materials,
  occasions,
  seasonOf,
  seasons,
  sizes,
  statuses,
  styles,
  tagId,
} from './dictionaries';
import { addGarment, type GarmentFields } from './garments';

/**
 * Picture, kind, closet, where it was bought, size, days ago, times worn. Then what else there is to say: 收藏, a
 * status, 原图 for a photo that was never cut out, 无图 for one without a picture, a description in quotes, and the number
 * that the app's own looks know it by.
 */
const rows = `
caramel-handbag 手提包 spring-work 线下专柜 均码 2 1 收藏 230
poplin-shirt 衬衫 spring-work 天猫旗舰店 M 6 2 收藏 “免烫，开会前救急”
mauve-blazer 西装 spring-work 线下专柜 M 11 3
ivory-cardigan 针织衫 spring-work 淘宝 M 17 6 收藏 101
cream-wide-trousers 阔腿裤 spring-work 小红书 M 23 5 收藏 108
cocoa-heels 高跟鞋 spring-work 京东 37码 31 4 205
terracotta-sweater 毛衣 weekend 淘宝 L 36 7
straight-jeans 牛仔裤 spring-work 天猫旗舰店 M 42 14 收藏 118
white-sneakers 板鞋 spring-work 京东 37码 55 21 收藏 241
camel-coat 大衣 spring-work 线下专柜 M 63 9 收藏
berry-beret 贝雷帽 weekend 小红书 均码 70 4
khaki-chinos 休闲裤 spring-work 天猫旗舰店 M 78 8 132
breton-top T恤 weekend 淘宝 M 86 11 收藏
satin-cami 吊带 spring-work 小红书 S 94 5
pleated-skirt 半身裙 spring-work 淘宝 M 101 7 收藏
pearl-necklace 项链 spring-work 朋友赠送 均码 109 12 收藏
sage-hoodie 卫衣 weekend 京东 L 117 10
chestnut-loafers 乐福鞋 spring-work 线下专柜 37码 126 16
garden-dress 连衣裙 weekend 小红书 M 134 6 收藏
straw-hat 草帽 weekend 淘宝 均码 141 5
tortoise-sunglasses 圆框墨镜 weekend 线下专柜 均码 149 13
linen-shorts 短裤 weekend 天猫旗舰店 M 156 9
cotton-tee T恤 weekend 天猫旗舰店 L 163 15
cotton-tee T恤 weekend 天猫旗舰店 L 163 12
rose-dress 连衣裙 spring-work 小红书 M 172 4
grey-runners 运动鞋 weekend 京东 38码 180 32
canvas-tote 托特包 weekend 淘宝 均码 188 27
cream-crossbody 斜挎包 weekend 线下专柜 均码 197 18
oxford-shirt 衬衫 spring-work 天猫旗舰店 L 205 13
trench-coat 风衣 spring-work 线下专柜 M 214 15 收藏 “偏黄的浅卡其，春秋最百搭的外套”
steel-watch 手表 spring-work 京东 均码 222 40
navy-blazer 西装 spring-work 天猫旗舰店 L 231 6
navy-cap 棒球帽 weekend 淘宝 均码 239 11
black-jumpsuit 连体裤 spring-work 小红书 M 247 3
indigo-jeans 牛仔裤 weekend 京东 L 256 19
olive-overalls 背带裤 weekend 淘宝 M 264 2 闲置
black-sunglasses 飞行员墨镜 weekend 淘宝 均码 273 8
ankle-boots 靴子 winter-store 线下专柜 37码 285 17
camel-turtleneck 毛衣 winter-store 天猫旗舰店 M 293 14
charcoal-trousers 西裤 spring-work 线下专柜 M 301 10
cocoa-skirt 半身裙 winter-store 淘宝 S 309 6
mist-puffer 羽绒服 winter-store 京东 L 318 22 “洗的时候翻面，不要拧干”
mauve-scarf 羊毛围巾 winter-store 朋友赠送 均码 327 12
check-coat 大衣 winter-store 线下专柜 L 336 5 闲置
check-scarf - winter-store 朋友赠送 均码 345 7 原图
navy-cap 棒球帽 winter-store 淘宝 均码 358 1 计划丢弃 无图
`;

type Picture = (typeof pictures.garments)[number];

/** What the catalogue tells of a picture, in the words of the dictionaries. */
function describe(picture: Picture): GarmentFields {
  // A garment takes one occasion tag, so the first listed counts, with 日常 for a picture that lists
  // none.
  const [occasion = '日常'] = picture.occasions;
  return {
    name: picture.name,
    categoryL1TagId: tagId(categories, picture.category),
    seasonTagIds: picture.seasons.map((season) => tagId(seasons, season)),
    purchasePrice: picture.price,
    primaryColor: picture.color,
    occasionTagId: tagId(occasions, occasion),
    styleTagId: tagId(styles, picture.style),
    materialTagId: tagId(materials, picture.material),
    imageUrl: demoPicture(picture.photo),
    cutoutImageUrl: demoPicture(picture.cutout),
  };
}

/** As phones save them: lying on its side, with a note on how to turn it. */
async function savePhonePhoto(files: Files, account: Account, { photo }: Picture): Promise<string> {
  const upright = await files.read(demoPicture(photo));
  // The pixels are turned a quarter to the left, and orientation 6 asks for a quarter turn to the
  // right. Only a reader that heeds the tag shows the photo upright.
  const bytes = await sharp(upright).rotate(-90).withMetadata({ orientation: 6 }).jpeg().toBuffer();
  return files.savePicture(account, bytes);
}

/** Three closets that someone has lived with for a year. */
export async function fillDemoWardrobe({ db, files }: Service, account: Account) {
  // Old closets go first, or openCloset could refuse a name that is still taken.
  db.run('DELETE FROM closet WHERE account_id = ?', account.id);
  // The rows name closets by their catalogue id, while a garment is stored with the id from the
  // database.
  const closets = new Map(
    pictures.closets.map(({ id, name, cover }) => [id, openCloset(db, account, name, demoPicture(cover))]),
  );
  const today = dayInChina();
  const kinds = categories.flatMap(({ children }) => children);

  for (const [index, row] of rows.trim().split('\n').entries()) {
    // Single spaces part the fields, so a description can't contain one. Whatever follows the
    // seventh field lands in notes, in any order.
    const [id, kind, closet = '', purchaseChannel, size = '', ago, worn, ...notes] = row.split(' ');
    const picture = pictures.garments.find((candidate) => candidate.id === id);
    if (!picture) throw new Error(`No picture called ${id}`);
    const days = Number(ago);
    // Days since the last wear, spread over 0 to 25 and then moved back by 30 until the season
    // suits. Row 4, counted from 0, starts at 28 % 26 = 2 and would go on to 32 and 62. A picture
    // needs at least one season that seasonOf can return, or the loop won't end.
    let unworn = (index * 7) % 26;
    while (!picture.seasons.includes(seasonOf(addDays(today, -unworn)))) unworn += 30;
    const status = statuses.find(({ name }) => notes.includes(name));
    // Order matters: later entries replace what describe gave, so 原图 and 无图 win over the catalogue
    // pictures. The last wear is capped at the garment's age: the poplin shirt, row 1, was added 6
    // days ago and bought 6 + 1 = 7 days ago, so its 7 or more days unworn become 6.
    const fields: GarmentFields = {
      ...describe(picture),
      categoryL2TagId: kinds.find(({ name }) => name === kind)?.id,
      purchaseChannel,
      purchaseDate: addDays(today, -days - (index % 5)),
      sizeTagId: tagId(sizes, size),
      wearCount: Number(worn),
      lastWornAt: addDays(today, -Math.min(days, unworn)),
      favoriteStatus: notes.includes('收藏') ? 1 : 0,
      description: notes.find((note) => note.startsWith('“'))?.slice(1, -1),
      ...(status && { statusTagId: status.id }),
      ...(notes.includes('原图') && {
        cutoutImageUrl: '',
        imageUrl: await savePhonePhoto(files, account, picture),
      }),
      ...(notes.includes('无图') && { cutoutImageUrl: '', imageUrl: '' }),
    };
    // Words turn into NaN, which find passes over, so the first number other than zero is the id.
    // Rows without one give undefined.
    const demoId = notes.map(Number).find(Boolean);
    addGarment(db, account, closets.get(closet) ?? null, fields, {
      demoId,
      createdAt: Date.now() - days * DAY,
    });
  }
}

/** As many garments as a test wants in the account's first closet. They share their pictures. */
export function addManyGarments(db: Database, account: Account, count: number) {
  const { id } = findCloset(db, account);
  const wardrobe = pictures.garments.map(describe);
  // Repeating the catalogue count times is enough even if it held a single picture. The slice then
  // cuts the list to size.
  const garments = Array.from({ length: count }, () => wardrobe)
    .flat()
    .slice(0, count);
  const now = Date.now();
  db.transaction(() => {
    for (const [index, garment] of garments.entries()) {
      // Pictures repeat, so a running number tells the garments apart. Each is a minute older than
      // the one before, which gives them a definite order by age.
      const fields = { ...garment, name: `${garment.name} ${index + 1}` };
      addGarment(db, account, id, fields, { createdAt: now - index * 60_000 });
    }
  });
}
