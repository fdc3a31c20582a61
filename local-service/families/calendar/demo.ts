import type { Account } from '../../core/accounts';
import type { Database } from '../../core/database';
import { addDays, dayInChina } from '../../core/days';
import { demoPicture, pickDemoGarments, pictures } from '../../seeds/pictures';
import { occasions, tagId } from '../wardrobe/dictionaries';
import { listGarments } from '../wardrobe/garments';
import { addOutfit } from './outfits';
import { findPlace } from './places';
import { weatherOn } from './weather';

const PAST_DAYS = 60;
const COMING_DAYS = 6;
/** 西湖区 in 杭州, where she lives. */
const HOME = '330106';

/** Days whose entry lacks what others have. */
const UNNAMED = -7;
const COVER_ONLY = -8;
const EMPTY_COVER = -5;
const NO_PICTURE = -11;

const notes = [
  '和小鱼看展，拍照很出片',
  '我的搭配：走了一万步也不累',
  '同事来问外套的链接',
  'AI搭配：跟着天气穿，刚刚好',
  '下班直接去吃火锅',
  '陪妈妈喝下午茶',
  '我的搭配：第一次这样叠穿，喜欢',
  '周会汇报顺利',
  'AI搭配：配色比我自己想的好看',
  '地铁上被夸了这只包',
  '',
];

/** Two months of outfits and plans for the coming days, dressed for the weather. */
export function seedOutfits(db: Database, account: Account) {
  const offsets = Array.from({ length: PAST_DAYS + COMING_DAYS + 1 }, (_, index) => index - PAST_DAYS)
    // Nothing was written down on every fourth day, but yesterday she changed for dinner.
    .filter((offset) => Math.abs(offset % 4) !== 2)
    .flatMap((offset) => (offset === -1 ? [offset, offset] : offset));
  const home = findPlace('西湖区', '杭州');
  const garments = listGarments(db, account);

  const days = offsets.map((offset) => {
    const outfitDate = addDays(dayInChina(), offset);
    return { offset, outfitDate, weather: weatherOn(HOME, outfitDate) };
  });
  const looks = dressFor(days.map(({ weather }) => weather.tempMax));

  days.forEach(({ offset, outfitDate, weather }, index) => {
    const look = looks[index];
    if (!look) return;
    const worn = pickDemoGarments(garments, look.garments);
    const note = notes[index % notes.length] ?? '';
    addOutfit(db, account, {
      outfitDate,
      occasionTagId: tagId(occasions, look.occasion),
      moodTagId: 1001 + (index % 4),
      note,
      garmentIds: offset === UNNAMED ? '' : worn.map(({ id }) => id).join(),
      locationId: home?.locationId,
      cityName: '杭州西湖',
      coordinates: `${home?.longitude},${home?.latitude}`,
      sourceType: note.startsWith('AI') ? '1' : '4',
      ...picturesOn(offset, demoPicture(look.picture)),
      favoriteStatus: index % 2 ? 1 : 0,
      likeStatus: index % 3 ? 0 : 1,
      dayWeatherType: weather.textDay,
      nigitWeatherType: weather.textNight,
      tempMax: weather.tempMax,
      tempMin: weather.tempMin,
    });
  });
}

/** The highest temperature of a day that a season's clothes are right for. */
const WARMTH: Record<string, number> = { 冬季: 8, 秋季: 16, 春季: 22, 夏季: 30 };

/** Another outfit for each day, the best that is left. The latest days are seen first, so they choose first. */
function dressFor(temperatures: number[]) {
  const unworn = [...pictures.covers];
  const choose = (temperature: number) => {
    const misfits = unworn.map(({ season }) => Math.abs((WARMTH[season] ?? 0) - temperature));
    return unworn.splice(misfits.indexOf(Math.min(...misfits)), 1)[0];
  };
  return [...temperatures].reverse().map(choose).reverse();
}

function picturesOn(offset: number, picture: string) {
  if (offset === NO_PICTURE) return {};
  if (offset === COVER_ONLY) return { coverImageUrl: picture };
  return { imageUrl: picture, ...(offset === EMPTY_COVER && { coverImageUrl: '' }) };
}
