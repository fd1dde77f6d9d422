import { isObjectPresent } from '../core/values/valueTests';
import type { SavingsPlan } from './savingsPlanRecords';

const startText = ({ offering }: Pick<SavingsPlan, 'offering'>): string =>
  isObjectPresent(offering) ? offering.offeringStart : '';

/** The newest offering first, what has none last. ISO dates of one form are in order as texts. */
export const compareSavingsPlansByOfferingStartDatesDescending = (
  a: Pick<SavingsPlan, 'offering'>,
  b: Pick<SavingsPlan, 'offering'>,
): number => {
  const [first, second] = [startText(a), startText(b)];
  if (first === second) {
    return 0;
  }
  return first > second ? -1 : 1;
};
