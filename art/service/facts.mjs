// What the service tells of the pictures in local-service/pictures/. One garment a line: id, name, category, sex, colour,
// seasons, style, occasions, material, price.
const garmentRows = `
ivory-cardigan 米白针织开衫 上装 female 米白 春秋 极简 日常,室内 毛 459
breton-top 海军条纹长袖衫 上装 female 白色 春秋 经典 日常,逛街 棉 259
satin-cami 香槟缎面吊带 上装 female 杏色 夏 精致休闲 约会,聚会 丝 329
camel-turtleneck 焦糖羊绒高领衫 上装 female 橘橙 秋冬 经典 日常,上班 毛 699
poplin-shirt 白色府绸衬衫 上装 female 白色 春夏秋 极简 上班,商务 棉 399
oxford-shirt 浅蓝牛津纺衬衫 上装 male 雾蓝 春夏秋 学院 上班,日常 棉 329
cotton-tee 重磅纯棉白T恤 上装 male 白色 夏 极简 日常,户外 棉 159
terracotta-sweater 陶土橘圆领毛衣 上装 male 橘橙 秋冬 精致休闲 逛街,日常 毛 499
sage-hoodie 灰绿连帽卫衣 上装 male 军绿 春秋 运动休闲 户外,日常 棉 369
straight-jeans 水洗蓝直筒牛仔裤 下装 female 蓝色 春秋冬 经典 日常,逛街 牛仔 429
cream-wide-trousers 奶油高腰阔腿裤 下装 female 米色 春夏秋 极简 上班,逛街 麻 469
pleated-skirt 杏色百褶中长裙 下装 female 杏色 春夏秋 学院 约会,上班 涤纶 389
cocoa-skirt 可可棕百褶短裙 下装 female 咖棕 秋冬 学院 日常,约会 毛 299
indigo-jeans 原色靛蓝牛仔裤 下装 male 蓝色 春秋冬 街头 日常,逛街 牛仔 499
khaki-chinos 卡其修身休闲裤 下装 male 卡其 春夏秋 精致休闲 上班,日常 棉 359
charcoal-trousers 炭灰羊毛西裤 下装 male 炭黑 秋冬 商务 商务,上班 毛 599
linen-shorts 砂色亚麻短裤 下装 male 卡其 夏 运动休闲 户外,日常 麻 229
garden-dress 花园印花收腰连衣裙 连体/全身 female 米白 春夏 波西米亚 约会,户外 丝 659
rose-dress 烟粉茶歇连衣裙 连体/全身 female 烟粉 春夏 复古 约会,聚会 丝 599
black-jumpsuit 黑色V领连体裤 连体/全身 female 黑色 春夏秋 精致休闲 聚会,商务 涤纶 729
olive-overalls 军绿工装连体裤 连体/全身 male 军绿 春秋 街头 户外,逛街 棉 549
camel-coat 驼色双面呢大衣 外套 female 卡其 秋冬 经典 上班,约会 毛 1699
trench-coat 浅卡其经典风衣 外套 female 卡其 春秋 经典 上班,逛街 棉 1199
mauve-blazer 灰紫廓形西装 外套 female 灰紫 春秋 商务 商务,上班 毛 899
navy-blazer 藏青休闲西装 外套 male 蓝色 春秋 精致休闲 商务,聚会 毛 999
check-coat 格纹羊毛大衣 外套 male 咖棕 冬 复古 聚会,上班 毛 1899
mist-puffer 雾蓝轻羽绒服 外套 male 雾蓝 冬 运动 户外,日常 羽绒 799
white-sneakers 皮质小白鞋 鞋 female 白色 春夏秋 极简 日常,逛街 皮革 459
cocoa-heels 可可色尖头高跟鞋 鞋 female 咖棕 春夏秋 精致休闲 约会,商务 皮革 659
ankle-boots 深棕切尔西短靴 鞋 female 咖棕 秋冬 复古 日常,约会 皮革 799
chestnut-loafers 栗棕便士乐福鞋 鞋 male 棕色 春夏秋 学院 上班,商务 皮革 699
grey-runners 浅灰复古跑鞋 鞋 male 灰色 春夏秋 运动 户外,日常 皮革 529
berry-beret 莓红羊毛贝雷帽 帽子 female 酒红 秋冬 复古 约会,逛街 毛 169
straw-hat 草编宽檐帽 帽子 female 卡其 夏 波西米亚 户外 麻 199
navy-cap 藏青棒球帽 帽子 male 蓝色 春夏秋 街头 户外,日常 棉 139
caramel-handbag 焦糖色手提包 包 female 棕色 春夏秋冬 经典 上班,约会 皮革 1299
cream-crossbody 奶油白斜挎小包 包 female 米白 春夏秋 精致休闲 逛街,聚会 皮革 599
canvas-tote 帆布拼皮托特包 包 male 米白 春夏秋冬 极简 上班,逛街 棉 329
pearl-necklace 淡水珍珠项链 首饰 female 白色 春夏秋冬 精致休闲 约会,聚会 珍珠 899
steel-watch 银色简约腕表 首饰 male 灰色 春夏秋冬 商务 商务,上班 精钢 1580
tortoise-sunglasses 玳瑁复古墨镜 墨镜 female 棕色 春夏 复古 户外,逛街 板材 389
black-sunglasses 哑黑飞行员墨镜 墨镜 male 黑色 春夏 街头 户外 板材 369
mauve-scarf 灰紫羊绒围巾 围巾 female 灰紫 秋冬 极简 上班,日常 毛 459
check-scarf 格纹羊毛围巾 围巾 male 咖棕 秋冬 学院 日常,上班 毛 359
`;

// One outfit a line: id, name, sex, season, style, occasion, garments.
const outfitRows = `
camel-friday 周五的驼色大衣 female 秋 经典 上班 camel-coat,poplin-shirt,straight-jeans,white-sneakers,caramel-handbag
autumn-date 秋日百褶约会 female 秋 学院 约会 camel-turtleneck,pleated-skirt,cocoa-heels,caramel-handbag,pearl-necklace
garden-party 花园野餐 female 夏 波西米亚 户外 garden-dress,cocoa-heels,straw-hat,cream-crossbody
breton-weekend 条纹衫与阔腿裤 female 春 极简 逛街 breton-top,cream-wide-trousers,white-sneakers,tortoise-sunglasses
beret-afternoon 贝雷帽的下午 female 秋 复古 日常 ivory-cardigan,cocoa-skirt,ankle-boots,berry-beret
mauve-meeting 灰紫会议日 female 春 商务 商务 mauve-blazer,satin-cami,cream-wide-trousers,cocoa-heels
winter-walk 初雪散步 female 冬 极简 日常 trench-coat,camel-turtleneck,straight-jeans,ankle-boots,mauve-scarf
oxford-monday 牛津衬衫的周一 male 春 学院 上班 oxford-shirt,khaki-chinos,chestnut-loafers,canvas-tote,steel-watch
navy-evening 藏青晚餐 male 春 精致休闲 聚会 navy-blazer,cotton-tee,khaki-chinos,chestnut-loafers
terracotta-sunday 陶土色周日 male 秋 街头 逛街 terracotta-sweater,indigo-jeans,grey-runners,navy-cap
check-winter 格纹冬日 male 冬 复古 聚会 check-coat,terracotta-sweater,charcoal-trousers,chestnut-loafers
sage-outdoor 灰绿户外 male 夏 运动休闲 户外 sage-hoodie,linen-shorts,grey-runners,black-sunglasses
`;

// What the demonstration account has tried on besides her outfits, a line each.
const tryonRows = `
rose-dress,cocoa-heels,pearl-necklace
breton-top,straight-jeans,white-sneakers,berry-beret
black-jumpsuit,cocoa-heels,caramel-handbag
trench-coat,breton-top,cream-wide-trousers,white-sneakers
satin-cami,pleated-skirt,cocoa-heels
mauve-blazer,poplin-shirt,straight-jeans,ankle-boots
ivory-cardigan,pleated-skirt,white-sneakers,cream-crossbody
camel-coat,rose-dress,ankle-boots
poplin-shirt,cocoa-skirt,cocoa-heels,pearl-necklace
garden-dress
camel-turtleneck,cream-wide-trousers,ankle-boots,berry-beret
satin-cami,straight-jeans,white-sneakers,straw-hat,tortoise-sunglasses
mauve-blazer,black-jumpsuit,cocoa-heels
camel-coat,camel-turtleneck,cocoa-skirt,ankle-boots,mauve-scarf
ivory-cardigan,straight-jeans
trench-coat,garden-dress,white-sneakers,cream-crossbody
poplin-shirt,cream-wide-trousers,cocoa-heels,caramel-handbag
`;

/**
 * Turns the one-character seasons of the rows into the full names that the catalogue carries. The
 * same full names are keys in catalogue.mjs and covers.mjs, so a change of spelling has to be made
 * there too. A character that isn't a key here would become undefined.
 */
const seasons = { 春: '春季', 夏: '夏季', 秋: '秋季', 冬: '冬季' };
/**
 * The trim removes the line breaks just inside the backticks, which would otherwise give an empty
 * row at each end. Fields are parted by exactly one space, so no value may contain a space, and a
 * doubled one would shift every field after it. Lists within a field therefore use commas.
 */
const rows = (text) =>
  text
    .trim()
    .split('\n')
    .map((row) => row.split(' '));

/**
 * Fields are taken by position, so a new column must be added to every row and at the same place
 * in this pattern. Seasons are split by character and occasions by an ASCII comma: 春秋 becomes two
 * full season names, and a lone 户外 still becomes a list of one. The price turns into a number, so
 * it must be written without a currency sign or thousands separator.
 */
export const garments = rows(garmentRows).map(
  ([id, name, category, sex, color, times, style, occasions, material, price]) => ({
    id,
    name,
    category,
    sex,
    color,
    seasons: [...times].map((time) => seasons[time]),
    style,
    occasions: occasions.split(','),
    material,
    price: Number(price),
  }),
);

/**
 * An outfit has one season, looked up whole, where a garment has a list. The garments stay ids,
 * and nothing here checks them against the list above. wornBy picks from that list, so a misspelt
 * id would simply be missing from the figure. The order of the ids doesn't decide what lies over
 * what, since wornBy sorts by layer.
 */
export const outfits = rows(outfitRows).map(([id, name, sex, season, style, occasion, worn]) => ({
  id,
  name,
  sex,
  season: seasons[season],
  style,
  occasion,
  garments: worn.split(','),
}));

/**
 * These rows contain no space, so each comes back from rows as a list with a single field, which
 * is unpacked before the commas are split. A row with one garment, such as garden-dress, still
 * gives a list. The position of a row becomes the number in its picture's name, tryons/1.jpg for
 * the first, so a row inserted in the middle renames all the later pictures.
 */
export const tryons = rows(tryonRows).map(([worn]) => worn.split(','));
