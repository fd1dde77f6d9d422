import moment from 'moment';

/** Dates as "2024-02-29" compare in the order of the calendar. */
export const DATE_TEXT = 'YYYY-MM-DD';

/** The day on this phone; today unless told otherwise. */
export const toDateText = (date = new Date()): string => moment(date).format(DATE_TEXT);
