/*
 * Holds the hero's texts and turns calendar replies into the five days of the home preview.
 * `weeksAround` tells the loader which weeks to ask for, and the mapping then picks the days out
 * of the replies by date. On a Monday, two days back is a Saturday of the week before, so two
 * weeks are needed; on a Wednesday one is enough.
 */
import type { CalendarDay } from '../../../services/api/calendar';
import { addDays, mondayOf, WEEKDAY_LABELS, weekdayOf } from '../../../services/dates/days';
import {
  formatTemperatureRange,
  indexByDate,
  resolveCalendarDayCover,
  weekdayNumber,
} from '../calendar/calendarDay';

export const defaultCommunityHomeHero = {
  dayNumber: '14',
  badgeTitle: '今日推荐',
  badgeMonth: 'Dec.',
  title: '松弛感出街',
  description:
    '米色针织衫搭配灰色阔腿裤，慵懒又舒适。外搭棕色皮夹克，复古感瞬间拉满。白色运动鞋点缀红蓝条纹，轻松点亮整体造型。',
  inputPlaceholder: '向AI穿搭师发送信息',
  buttonLabel: '聊一聊',
};

type Emphasis = 'today' | 'side';

export interface CommunityHomeCalendarContent {
  temperatureLabel: string;
  /**
   * Five entries, from two days ago to two days ahead.
   */
  days: { date: string; label: string; coverImageUrl?: string; emphasis?: Emphasis }[];
}

/**
 * The outer days have no name and fall back to a weekday label. `weeksAround` repeats the outer
 * offsets, −2 and 2, so a wider range has to be changed there too.
 */
const DAYS_AROUND_TODAY: { offset: number; name?: string; emphasis?: Emphasis }[] = [
  { offset: -2, emphasis: 'side' },
  { offset: -1, name: '昨天' },
  { offset: 0, name: '今天', emphasis: 'today' },
  { offset: 1, name: '明天' },
  { offset: 2, emphasis: 'side' },
];

/** A day of each week that the five days reach into, today first. */
export const weeksAround = (today: string) => [
  today,
  ...[-2, 2].map((offset) => addDays(today, offset)).filter((day) => mondayOf(day) !== mondayOf(today)),
];

export function mapCalendarWeekResponsesToHomeCalendar(
  replies: readonly CalendarDay[] | undefined,
  today: string,
): CommunityHomeCalendarContent {
  const byDate = indexByDate(replies);
  return {
    temperatureLabel: formatCommunityHomeTemperatureLabel(byDate.get(today)),
    days: DAYS_AROUND_TODAY.map(({ offset, name, emphasis }) => {
      const date = addDays(today, offset);
      const day = byDate.get(date);
      // A fixed name wins, then the weekday in the reply, then one worked out from the date, so
      // days without a reply are still labelled. '--' covers a weekday that the table lacks.
      const label = name ?? WEEKDAY_LABELS[day ? weekdayNumber(day) : weekdayOf(date)] ?? '--';
      return { date, label, emphasis, coverImageUrl: resolveCalendarDayCover(day) };
    }),
  };
}

/** The temperatures that an outfit was saved with fill a gap in the day's weather. They don't stand in for it. */
const formatCommunityHomeTemperatureLabel = (day: CalendarDay | undefined) =>
  formatTemperatureRange(
    day?.weather && {
      tempMin: day.weather.tempMin ?? day.outfits[0]?.tempMin,
      tempMax: day.weather.tempMax ?? day.outfits[0]?.tempMax,
    },
  );
