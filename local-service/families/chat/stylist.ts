import { createHash } from 'node:crypto';
import { HERE } from '../../core/addresses';
import { categories, materials } from '../wardrobe/dictionaries';
import type { Garment } from '../wardrobe/garments';
import { categoryOf, chooseLook, nameFor, nameOf, pickGarment, score, type Wish } from './looks';
import { everyday, pairs, praise, type Topic, topics } from './topics';
import { judgeWeather, type Weather } from './weather';

/** Who asks, and what the stylist knows of them. */
export interface Customer {
  /** The garments that a keyword describes, or all. */
  search(keyword?: string): Garment[];
  /** So many days ahead. */
  weatherIn(days: number): Omit<Weather, 'day'>;
  /** How many questions this conversation had before. The same question gets another look. */
  turn: number;
}

export interface Advice {
  text: string;
  /** What to show on the customer's figure. */
  look?: Garment[];
}

/** What a question is about. */
interface Request extends Customer {
  owned: Garment[];
  topic: Topic;
  wish: Wish;
  /** The weather in words. */
  today: string;
  /** A colour that it names, like 白. */
  color: string;
  /** A kind of garment that it names, like 衬衫. */
  kind: string;
  /** The garments that it names, like 白色衬衫 or 白色的衣物, and those that are some. */
  subject: string;
  named: Garment[];
}

const kinds =
  /T恤|旗袍|汉服|婚纱|礼服|皮衣|夹克|马甲|棉服|泳衣|高跟鞋|运动鞋|凉鞋|领带|衬衫|毛衣|针织衫|卫衣|吊带|牛仔裤|阔腿裤|西裤|短裤|连衣裙|连体裤|风衣|大衣|西装|羽绒服|外套|裤子?|裙子?|靴子?|鞋子?|(?<!连)帽子?|项链|手表|墨镜|围巾|包包?(?![括含容])/i;
const colors = new RegExp(`[${Object.keys(pairs).join('')}](?=色|的?(?:${kinds.source}))`, 'i');

/** What a kind of garment is counted in. All others are 件. */
const measures: [RegExp, string][] = [
  [/鞋|靴/, '双'],
  [/裤|裙|项链|领带|围巾/, '条'],
  [/帽/, '顶'],
  [/包/, '只'],
  [/墨镜/, '副'],
  [/手表/, '块'],
];
const measureOf = (kind: string) => measures.find(([words]) => words.test(kind))?.[1] ?? '件';

/** A question with none of these words, and no occasion, is not one for a stylist. */
const aboutDressing = /[穿搭配戴饰]|推荐.*[衣身套]|造型|风格|换一|再来|备选|好看|适合/;

const OFFER = '你可以问我“明天上班穿什么”“白衬衫怎么搭”，或者“我有几件衣服”。';

/** How many garments an answer names before it gets tedious. */
const MOST_NAMES = 8;

const openings = [
  '我翻了翻你的衣橱，配好了这一身：',
  '从你的衣橱里挑了这一套：',
  '你衣橱里的这几件，放在一起刚刚好：',
];
const closings = ['想换个风格，随时告诉我～', '需要的话，我再配一套备选。', '鞋或包想换一换，也可以跟我说。'];

/** What the stylist says to a question. */
export function advise(question: string, customer: Customer): Advice {
  const request = understand(question, customer);
  const { owned, topic, today, kind, subject, named } = request;

  if (/谢谢|太棒|真好看/.test(question)) {
    return { text: '不客气～穿得开心最重要，下次出门前再来找我。' };
  }
  if (/你是谁|你叫什么|你[能会](?:做|干)?什么|介绍.*自己/.test(question)) {
    return { text: `我是你的 AI 搭配师，会看天气和场合，从你自己的衣橱里挑衣服。${OFFER}` };
  }
  if (/^(你好|您好|嗨|哈喽|hi|hello|在吗).?$/i.test(question)) {
    const offer = owned.length ? `我从你的 ${owned.length} 件衣物里帮你配` : '我来帮你出主意';
    return { text: `你好呀～${today}今天去哪里、见谁？告诉我，${offer}。` };
  }
  const wanted = whatIsWanted(question, request);
  if (wanted === 'weather') return { text: judgeWeather('', weatherFor(question, customer)).words };
  if (!wanted) return { text: `这个问题我没听懂，换个说法试试？${OFFER}` };
  if (!owned.length) {
    const text = `${today}你的衣橱还是空的，先说说思路：${topic.tip}`;
    return { text: `${text}\n\n上传几件常穿的衣服，我就能用你自己的单品来搭配啦。` };
  }
  if (wanted === 'stock') return { text: takeStock(request) };
  if (kind && !named.length) {
    return {
      text: `你的衣橱里还没有${subject}，上传之后我就能帮你搭配。也可以告诉我场合，我用现有的单品配一套。`,
    };
  }
  if (/配饰|饰品|首饰/.test(question)) return { text: accessorise(request) };
  return suggestLook(request);
}

function whatIsWanted(question: string, { topic, subject }: Request) {
  const ofGarments = subject || /衣|单品/.test(question);
  if (ofGarments && /几[件条双个顶只副块]|多少(?![度钱])|有哪些|统计/.test(question)) return 'stock';
  if (aboutDressing.test(question) || topic !== everyday) return 'advice';
  if (subject && question.includes('推荐')) return 'advice';
  if (subject && question.includes('有')) return 'stock';
  return /天气|气温|多少度|冷不冷|热不热/.test(question) ? 'weather' : undefined;
}

function weatherFor(question: string, { weatherIn }: Customer): Weather {
  const [day = '今天'] = question.match(/[明后]天/) ?? [];
  return { day, ...weatherIn(['今天', '明天', '后天'].indexOf(day)) };
}

function understand(question: string, customer: Customer): Request {
  const topic = topics.find(({ about }) => about.test(question)) ?? everyday;
  const { season, words } = judgeWeather(question, weatherFor(question, customer));
  const [color = ''] = question.match(colors) ?? [];
  const [kind = ''] = question.match(kinds) ?? [];
  // 白色衬衫, but 白色的鞋.
  const described = color && `${color}色${kind.length > 1 ? '' : '的'}`;
  const subject = described + (kind || (color && '衣物'));
  const found = subject ? customer.search(color + kind.replace(/子$/, '')) : [];
  // A hood is no hat.
  const named = found.filter(({ name }) => !(kind.includes('帽') && name?.includes('连帽')));
  const wish: Wish = { season, ...topic.wish };
  if (kind) wish.around = named[0];
  else if (color) wish.colors = [color, ...(pairs[color] ?? [])];
  return { ...customer, owned: customer.search(), topic, wish, today: words, color, kind, subject, named };
}

function takeStock({ owned, kind, subject, named }: Request): string {
  if (subject) {
    if (!named.length) return `你的衣橱里还没有${subject}，下次逛街可以留意一${measureOf(kind)}。`;
    const names = named.slice(0, MOST_NAMES).map((garment) => `- **${nameFor(garment)}**`);
    const more = named.length > MOST_NAMES ? ['- ……'] : [];
    return `你有 **${named.length} ${measureOf(kind)}**${subject}：\n\n${[...names, ...more].join('\n')}`;
  }
  const counts = categories.flatMap(({ name }) => {
    const count = owned.filter((garment) => categoryOf(garment) === name).length;
    return count ? `- ${name}：**${count} ${measureOf(name)}**` : [];
  });
  const favourite = owned.reduce((a, b) => ((b.wearCount ?? 0) > (a.wearCount ?? 0) ? b : a));
  const most = favourite.wearCount
    ? `\n\n穿得最多的是「${nameFor(favourite)}」，已经 ${favourite.wearCount} 次啦。`
    : '';
  return `你的衣橱里一共有 **${owned.length} 件**衣物：\n\n${counts.join('\n')}${most}`;
}

function accessorise({ owned, topic, wish, turn }: Request): string {
  const picks = ['首饰', '包', '帽子', '墨镜', '围巾']
    .flatMap((category) => pickGarment(owned, category, wish, turn) ?? [])
    .sort((a, b) => score(b, wish) - score(a, wish));
  if (!picks.length) return `你的衣橱里还没有配饰。${topic.title}可以先从一条细项链或一只小包开始。`;
  return `${topic.title}，配饰点到为止最好看。你的衣橱里有这几件：\n\n${listed(picks.slice(0, 3))}\n\n**小贴士**：全身的亮点别超过两处，先戴最喜欢的那一件。`;
}

function suggestLook(request: Request): Advice {
  const { owned, topic, wish, turn } = request;
  const look = chooseLook(owned, wish, turn);
  const text = [
    `${reasonFor(request)}${openings[turn % openings.length]}`,
    `### ${topic.title}`,
    listed(look),
    `**小贴士**：${topic.tip}`,
    closings[turn % closings.length],
  ];
  return { text: text.join('\n\n'), look };
}

function reasonFor({ topic, wish, today, color }: Request): string {
  const { around } = wish;
  if (around) {
    const photo = photoOf(around);
    return `你的「${nameFor(around)}」很好搭${photo ? `，先看看它：\n\n${photo}\n\n` : '。'}`;
  }
  if (wish.colors?.includes(color)) {
    return `${color}色和${pairs[color]?.map((partner) => `${partner}色`).join('、')}最合拍。`;
  }
  return topic.wish.season ? `${topic.title}，穿得轻盈一点就对了。` : today;
}

/** A line for each garment. Praise that was given to one isn't repeated. */
function listed(garments: Garment[]): string {
  const materialsOf = garments.map(({ materialTagId }) => nameOf(materials, materialTagId));
  return garments
    .map((garment, index) => {
      const material = materialsOf[index] ?? '';
      const word = materialsOf.indexOf(material) === index ? praise[material] : undefined;
      return `- ${categoryOf(garment)}：**${nameFor(garment)}**${word ? `，${word}` : ''}`;
    })
    .join('\n');
}

/** With a signature, as picture stores want it: an address is worth nothing without its query. */
function photoOf({ cutoutImageUrl, imageUrl }: Garment): string {
  const address = cutoutImageUrl || imageUrl || '';
  const sign = createHash('md5').update(address).digest('hex');
  return address.startsWith(HERE) ? `${address}?sign=${sign}` : address;
}
