import type { Account } from '../../core/accounts';
import type { Database } from '../../core/database';
import { addDays, DAY, dayInChina } from '../../core/days';
import { demoPicture, pictures } from '../../seeds/pictures';
import { answerTo, customerOf } from './answers';
import { addTurn, pictureMark, startConversation } from './conversations';

const [outfit] = pictures.outfits;
const photo = demoPicture(outfit?.tryon ?? '');
const scene = demoPicture(pictures.scenes[0]?.picture ?? '');

/** Days ago, the title, and what was asked. */
const conversations: [number, string, string[]][] = [
  [400, '年会穿什么比较出彩？', ['年会穿什么比较出彩？']],
  [95, '我有几件衣服？', ['我有几件衣服？', '白色的衬衫有哪些？']],
  [41, '推荐一个去海边旅游穿搭', ['推荐一个去海边旅游穿搭']],
  [
    23,
    '街角转身的视频',
    [`帮我生成视频：prompt：'在街角转身微笑',fileUrl：'${photo}',ratio:'9:16',duration:'10s'`],
  ],
  [16, '约会穿搭搭配什么配饰最合适', ['约会穿搭搭配什么配饰最合适', '蓝色怎么搭配好看？']],
  [
    9,
    '咖啡馆门口的照片',
    [JSON.stringify({ mainImageUrl: photo, refImageUrl: scene, prompt: '站在咖啡馆门口，阳光正好' })],
  ],
  [4, '怎么穿显瘦又显高？', ['怎么穿显瘦又显高？', '牛仔裤配什么鞋好看？', '谢谢，就穿这一身']],
  [0, '今天适合穿什么？', ['今天适合穿什么？']],
];

/** What she has talked about with the stylist. */
export function seedConversations(db: Database, account: Account) {
  for (const [ago, title, questions] of conversations) {
    const id = startConversation(db, account, title);
    const at = Date.now() - ago * DAY;
    for (const [turn, question] of questions.entries()) {
      const customer = customerOf(db, account, turn, addDays(dayInChina(), -ago));
      const { text, later, montage } = answerTo(question, customer);
      const picture = montage ? pictureMark(demoPicture(outfit?.look ?? '')) : '';
      addTurn(db, id, { type: 'USER', content: question }, at);
      addTurn(db, id, { type: 'ASSISTANT', content: text + picture, ...later }, at);
    }
  }
}
