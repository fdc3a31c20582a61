// A day travels as "YYYY-MM-DD". Read today when it is needed: the app may stay open past midnight. What is drawn
// takes `useToday`.
const DAY_MS = 86_400_000;
/** China has one zone and no summer time. */
const CHINA_OFFSET_MS = 8 * 3_600_000;

export const twoDigits = (part: number) => String(part).padStart(2, '0');
const utcDay = (time: number) => new Date(time).toISOString().slice(0, 10);

/** The day that a moment falls on by the device's clock. */
export const formatPickerDate = (date: Date) =>
  `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;

/** Local midnight of the day that a text begins with, or nothing when there is no such day. */
export function parseLocalDate(text: string | undefined): Date | undefined {
  const parts = /^(\d{4})-(\d{2})-(\d{2})/.exec(text ?? '');
  if (!parts) return undefined;
  const date = new Date(Number(parts[1]), Number(parts[2]) - 1, Number(parts[3]));
  return formatPickerDate(date) === parts[0] ? date : undefined;
}

export const localToday = () => formatPickerDate(new Date());

/** The weather and the week calendar go by China's day, wherever the device is. */
export const getChinaToday = () => utcDay(Date.now() + CHINA_OFFSET_MS);

// These count in UTC, so that the device's zone never moves a day. They want real days: check what the service
// sends with `parseLocalDate`.
export const addDays = (day: string, count: number) => utcDay(Date.parse(day) + count * DAY_MS);

/** Sunday is 0. */
export const weekdayOf = (day: string) => new Date(day).getUTCDay();

/** Sunday first, as `weekdayOf` counts. */
export const WEEKDAY_LABELS = ['周日', '周一', '周二', '周三', '周四', '周五', '周六'] as const;

export const mondayOf = (day: string) => addDays(day, -((weekdayOf(day) + 6) % 7));
