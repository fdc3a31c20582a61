import { clamp } from '../../design/geometry/clamp';

export interface BirthdayDate {
  year: number;
  /** From 1. */
  month: number;
  day: number;
}

const FIRST_YEAR = 1900;
const unset: BirthdayDate = { year: 2000, month: 6, day: 10 };

export const getDaysInMonth = (year: number, month: number) => new Date(year, month, 0).getDate();

/** From the current year back. */
export const birthdayYears = (currentYear: number) =>
  Array.from({ length: currentYear - FIRST_YEAR + 1 }, (_, index) => currentYear - index);

/** "2000-06-10" */
export const formatBirthday = ({ year, month, day }: BirthdayDate) =>
  [year, ...[month, day].map((part) => String(part).padStart(2, '0'))].join('-');

/** Where a picker starts: the nearest date that it offers, or a start of its own for a text that is no date. */
export function parseBirthdayValue(text: string, currentYear: number): BirthdayDate {
  const parts = /^(\d{4})-(\d{2})-(\d{2})$/.exec(text)?.slice(1).map(Number);
  if (!parts) return unset;
  const [year = 0, month = 0, day = 0] = parts;
  return changeBirthday(unset, {
    year: clamp(year, FIRST_YEAR, currentYear),
    month: clamp(month, 1, 12),
    day: Math.max(day, 1),
  });
}

/** The day gives way when the month is too short for it. */
export function changeBirthday(date: BirthdayDate, change: Partial<BirthdayDate>): BirthdayDate {
  const { year, month, day } = { ...date, ...change };
  return { year, month, day: Math.min(day, getDaysInMonth(year, month)) };
}
