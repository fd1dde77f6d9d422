/** A text that the company words for its plan; where it has none, the app's own stands in. */
export interface DictionaryTerm {
  readonly key: string;
  readonly value: string;
}

export const ENROLLMENT_TITLE = 'ENROLLMENT_TITLE';
export const TOTAL_ANNUAL_CONTRIBUTION = 'ENROLMENT_TOTAL_ANNUAL_CONTRIBUTION';
export const PLAN_UNIT_NAME_PLURAL = 'PLAN_UNIT_NAME_PLURAL';
export const TERMS_AND_CONDITIONS_TITLE = 'ENROLMENT_TERMS_AND_CONDITIONS_LINK_LABEL';
export const TERMS_AND_CONDITIONS_DESCRIPTION = 'ENROLMENT_TERMS_AND_CONDITIONS_LINK_DESCRIPTION';
export const ENROLLMENT_CEASE_WARNING = 'PTPM_CEASE_WARNING';
export const ENROLLMENT_TERMS_OF_SERVICE = 'PTPM_CEASE_TERMS_OF_SERVICE';

export const getDictionaryTerm = (
  dictionary: readonly DictionaryTerm[] | undefined,
  key: string,
): string | undefined => dictionary?.find(term => term.key === key)?.value;
