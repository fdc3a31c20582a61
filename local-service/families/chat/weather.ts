/** A day's weather where the customer is. */
export interface Weather {
  place: string;
  /** Like 今天. */
  day: string;
  textDay: string;
  tempMin: number;
  tempMax: number;
}

const feelings = [
  { from: 25, season: '夏季', feel: '有点热', wear: '穿短袖、连衣裙这类透气的薄料子最舒服' },
  { from: 18, season: '春季', feel: '不冷不热', wear: '一件衬衫或薄针织刚刚好，包里备件薄外套' },
  { from: 10, season: '秋季', feel: '早晚偏凉', wear: '毛衣或卫衣外面加件风衣、西装，穿脱方便' },
  { from: 3, season: '冬季', feel: '有点冷', wear: '高领衫配厚大衣，围巾也可以安排上' },
] as const;
const freezing = { season: '冬季', feel: '天很冷', wear: '羽绒服、厚毛衣和围巾一样都不能少' };

/** What a temperature feels like, and what to wear then. */
export const feelingAt = (temperature: number) =>
  feelings.find(({ from }) => temperature >= from) ?? freezing;

export function precautionFor(sky: string): string {
  if (sky.includes('雪')) return '，路面滑，鞋子要防滑';
  return sky.includes('雨') ? '，记得带伞，鞋子选不怕水的' : '';
}

/** Words for a time of the year, with a temperature that is usual then. */
const seasonWords: [RegExp, number][] = [
  [/夏|[天很好太]热|高温/, 28],
  [/冬|[天很好太]冷|降温|下雪|保暖/, 5],
  [/春[天季装日]|[初早开]春/, 20],
  [/秋/, 14],
];

/** The temperature or the season that a question names or, without either, the day's weather. */
export function judgeWeather(question: string, { place, day, textDay, tempMin, tempMax }: Weather) {
  const [, named] = question.replace('零下', '-').match(/(-?\d{1,2})\s*(?:度|℃|°)/) ?? [];
  const [, usual] = seasonWords.find(([words]) => words.test(question)) ?? [];
  const { season, feel, wear } = feelingAt(named ? Number(named) : (usual ?? (tempMin + tempMax) / 2));
  if (named) return { season, words: `${named}℃，${feel}，${wear}。` };
  if (usual) return { season, words: `${season.replace('季', '天')}嘛，${wear}${precautionFor(question)}。` };
  if (question.includes('雨')) return { season, words: `下雨天${precautionFor(question)}。` };
  const forecast = `${place}${day}${textDay}，${tempMin}~${tempMax}℃，${feel}${precautionFor(textDay)}。`;
  return { season, words: forecast };
}
