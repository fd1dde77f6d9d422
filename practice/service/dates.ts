/** All dates of the practice world count from today, so that it never goes stale. */

const pad = (value: number): string => String(value).padStart(2, '0');

const isoDate = (date: Date): string =>
  `${date.getFullYear()}-${pad(date.getMonth() + 1)}-${pad(date.getDate())}`;

export const inDays = (days: number): string => {
  const date = new Date();
  date.setDate(date.getDate() + days);
  return isoDate(date);
};

export const today = (): string => inDays(0);

export const addMonths = (from: string, months: number): string => {
  const [year = 0, month = 1, day = 1] = from.split('-').map(Number);
  const lastDay = new Date(year, month + months, 0).getDate();
  return isoDate(new Date(year, month - 1 + months, Math.min(day, lastDay)));
};

export const inMonths = (months: number): string => addMonths(today(), months);

export const addDays = (from: string, days: number): string => {
  const date = new Date(`${from}T12:00:00`);
  date.setDate(date.getDate() + days);
  return isoDate(date);
};

/** The day itself, or the Monday after it when it is on a weekend. */
export const workday = (date: string): string => {
  const weekday = new Date(`${date}T12:00:00`).getDay();
  return addDays(date, weekday === 6 ? 2 : Number(weekday === 0));
};

export const latestOf = (...dates: readonly string[]): string =>
  dates.reduce((latest, date) => (date > latest ? date : latest), '');

/** The point in time that lies so many hours from now. */
export const inHours = (hours: number): string =>
  new Date(Date.now() + hours * 3_600_000).toISOString();

export const yearOf = (date: string): number => Number(date.slice(0, 4));

export const monthIndexOf = (date: string): number => Number(date.slice(5, 7)) - 1;
