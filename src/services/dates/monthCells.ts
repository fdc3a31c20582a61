/** The cells of a month (from 1) in whole weeks, Sunday first: the numbers of its days, and null for a blank. */
export function monthCells(year: number, month: number): (number | null)[] {
  const blanks = new Date(year, month - 1, 1).getDay();
  const days = new Date(year, month, 0).getDate();
  return Array.from({ length: Math.ceil((blanks + days) / 7) * 7 }, (_, cell) => {
    const day = cell - blanks + 1;
    return day >= 1 && day <= days ? day : null;
  });
}
