import { type DictionaryTerm, getDictionaryTerm } from '../../enrolment/dictionary';
import type { Maybe } from '../../core/values/valueTests';

/** A heading or label that the service words for the plan. */
export const findDictionaryValue = (
  entries: Maybe<readonly DictionaryTerm[]>,
  key: string,
): string => getDictionaryTerm(entries ?? [], key) ?? '';
