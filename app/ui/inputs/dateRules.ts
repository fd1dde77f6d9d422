import moment from 'moment';

// Dates are texts as "2024-02-29", which compare in the order of the calendar.
const FORMAT = 'YYYY-MM-DD';

export const toDateText = (date: Date): string => moment(date).format(FORMAT);

/** Midnight of the day on this phone; today when there is none. */
export const toDate = (text: string | undefined): Date =>
  (text ? moment(text, FORMAT) : moment().startOf('day')).toDate();

export type DateRules = {
  readonly minValue?: string;
  readonly maxValue?: string;
  /** The owner's own rule, asked for dates within the bounds; true means wrong. */
  readonly validator?: (date: string) => boolean;
};

/** No date is never wrong. */
export const isDateWrong = (
  date: string | undefined,
  { minValue, maxValue, validator }: DateRules,
): boolean =>
  !!date &&
  ((!!maxValue && date > maxValue) ||
    (!!minValue && date < minValue) ||
    validator?.(date) === true);
