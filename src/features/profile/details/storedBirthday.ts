import { parseBirthdayValue } from '../../../widgets/birthday/birthday';

/** A stored birthday may have dots for dashes, and months and days of one digit. */
export const parseStoredBirthday = (text: string, currentYear: number) =>
  parseBirthdayValue(text.replace(/\./g, '-').replace(/-(\d)(?!\d)/g, '-0$1'), currentYear);
