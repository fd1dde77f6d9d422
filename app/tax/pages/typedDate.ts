export type DatePart = 'month' | 'day' | 'year';

export type TypedDate = Readonly<Record<DatePart, string>>;

const EARLIEST_YEAR = 1000;

/** "2000-02-29", or nothing until the three parts make a day of the calendar up to this year. */
export const readTypedDate = (typed: TypedDate): string | undefined => {
  const [year = NaN, month = NaN, day = NaN] = [typed.year, typed.month, typed.day].map(text =>
    /^\d+$/.test(text) ? Number(text) : NaN,
  );
  const date = new Date(Date.UTC(year, month - 1, day));
  const isDay = date.getUTCMonth() === month - 1 && date.getUTCDate() === day;
  return isDay && year >= EARLIEST_YEAR && year <= new Date().getFullYear()
    ? date.toISOString().slice(0, 10)
    : undefined;
};

/** Where typing goes on once nothing more can follow in this part. */
export const partAfterTyping = (part: DatePart, text: string): DatePart | undefined => {
  switch (part) {
    case 'month':
      return text.length === 2 || /^[2-9]$/.test(text) ? 'day' : undefined;
    case 'day':
      return text.length === 2 || /^[4-9]$/.test(text) ? 'year' : undefined;
    case 'year':
      return undefined;
  }
};

/** Where the delete key goes on in an empty part. */
export const partBefore = (part: DatePart): DatePart | undefined =>
  ({ month: undefined, day: 'month', year: 'day' } as const)[part];
