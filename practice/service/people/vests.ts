import { addMonths } from '../dates';
import type { Vest } from '../holdings';

/** Equal vests, so many months apart. */
export const vestsEvery = (
  months: number,
  {
    first,
    count,
    ...vest
  }: Omit<Vest, 'date'> & { readonly first: string; readonly count: number },
): readonly Vest[] =>
  Array.from({ length: count }, (_, index) => ({
    ...vest,
    date: addMonths(first, index * months),
  }));
