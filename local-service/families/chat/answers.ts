import type { Account } from '../../core/accounts';
import { mediaAddress } from '../../core/addresses';
import type { Database } from '../../core/database';
import { addDays, dayInChina } from '../../core/days';
import { read, text } from '../../core/fields';
import { lastLocationId } from '../calendar/locations';
import { areaOf, shortName } from '../calendar/places';
import { weatherOn } from '../calendar/weather';
import type { Montage } from '../tryon';
import { type Garment, listGarments } from '../wardrobe/garments';
import type { Turn } from './conversations';
import { type Advice, advise, type Customer } from './stylist';
import { topics } from './topics';

const VIDEO = mediaAddress('brand.webm');
const LONG_ANSWER = 10_000;

export interface Answer extends Advice {
  /** The pictures of a person and of the scene to put them into. */
  montage?: Montage;
  /** The address of what was drawn of the look or montage. */
  picture?: string;
  /** What the answer becomes once its video is made. */
  later?: Turn['later'];
  /** What goes wrong after the text. */
  failure?: string;
}

/** The account as the stylist sees it on a day. */
export function customerOf(db: Database, account: Account, turn: number, day = dayInChina()): Customer {
  const area = areaOf(lastLocationId(db, account)) ?? areaOf();
  if (!area) throw new Error('There is no place to take the weather from');
  // A long answer looks into the wardrobe dozens of times.
  const found = new Map<string | undefined, Garment[]>();
  return {
    turn,
    weatherIn: (days) => ({ place: shortName(area), ...weatherOn(area.code, addDays(day, days)) }),
    search(keyword) {
      const garments = found.get(keyword) ?? listGarments(db, account, { keyword });
      found.set(keyword, garments);
      return garments;
    },
  };
}

/** The answer to a question in words, or to one that a picture or video creator wrote. */
export function answerTo(question: string, customer: Customer): Answer {
  const montage = readPictureQuestion(question);
  if (montage) return { text: '照片已经融入场景啦，光线和比例都帮你调好了，看看喜不喜欢～', montage };
  if (question.startsWith('帮我生成视频')) {
    return {
      text: '视频正在生成中，预计等待1-5分钟，做好后会出现在这段对话里。',
      later: { content: '你的穿搭视频做好啦，点击就能播放～', params: { VIDEO_URL: VIDEO } },
    };
  }
  return rehearsals.get(question)?.(customer) ?? advise(question, customer);
}

export const STYLIST_AWAY = '搭配师开小差了，请稍后再问';

/** Questions that try out what is rare otherwise. */
const rehearsals = new Map<string, (customer: Customer) => Answer>([
  ['长文测试', (customer) => ({ text: writeAtLength(customer) })],
  ['失败测试', () => ({ text: '让我想一想，', failure: STYLIST_AWAY })],
]);

function writeAtLength(customer: Customer): string {
  let text = '';
  for (let turn = 0; text.length < LONG_ANSWER; turn++) {
    text += `${advise(topics[turn % topics.length]?.title ?? '', { ...customer, turn }).text}\n\n`;
  }
  return text.slice(0, LONG_ANSWER);
}

function readPictureQuestion(question: string): Answer['montage'] {
  if (!question.startsWith('{')) return undefined;
  try {
    const { mainImageUrl, refImageUrl } = read(JSON.parse(question), {
      mainImageUrl: text,
      refImageUrl: text,
    });
    return mainImageUrl ? { person: mainImageUrl, scene: refImageUrl } : undefined;
  } catch {
    return undefined;
  }
}
