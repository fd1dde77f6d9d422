import moment from 'moment';
import { toDateText } from '../../core/values/localDates';

/**
 * Noon of that day, or of today, for the phone's own picker. It and the app's engine can differ by an
 * hour or two over when a day begins, and would each show another one.
 */
export const toDate = (text: string | undefined): Date =>
  moment(`${text || toDateText()}T12:00`).toDate();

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
