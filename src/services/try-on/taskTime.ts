import { twoDigits } from '../dates/days';

/** Engines read other forms too, each its own. */
const ISO_TIME = /^\d{4}-\d\d-\d\d(T\d\d:\d\d(:\d\d(\.\d+)?)?(Z|[+-]\d\d:?\d\d)?)?$/;

/** "2024年5月1日 08:05" in the device's time zone. What doesn't read as a time stays as it is. */
export function formatTaskTime(text: string | undefined, fallback: string): string {
  if (!text) return fallback;
  const iso = text.includes('T') ? text : text.replace(' ', 'T');
  const time = new Date(iso);
  if (!ISO_TIME.test(iso) || Number.isNaN(time.getTime())) return text;
  const day = `${time.getFullYear()}年${time.getMonth() + 1}月${time.getDate()}日`;
  return `${day} ${twoDigits(time.getHours())}:${twoDigits(time.getMinutes())}`;
}
