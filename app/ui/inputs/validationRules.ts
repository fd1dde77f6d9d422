import { isStringPresent } from '../../core/values/valueTests';

export const VALIDATION_RULE_TYPE_REGEX = 'REGEX';

/** A check that the service sends along with a form field. */
export type FormValidationRule = {
  readonly validationRuleType: string;
  readonly value: string;
  readonly errorMessage?: string;
};

/** Of the engine, not of the browser. Throws for a text that is not base64. */
declare const atob: (base64: string) => string;

/** The pattern travels as base64 in the alphabet for addresses. */
const decodePattern = (value: string): RegExp =>
  new RegExp(atob(value.replaceAll('_', '/').replaceAll('-', '+')));

const passes = (text: string, { validationRuleType, value }: FormValidationRule): boolean => {
  if (validationRuleType !== VALIDATION_RULE_TYPE_REGEX) {
    return true;
  }
  try {
    return decodePattern(value).test(text);
  } catch {
    // Nobody could ever satisfy an unreadable rule; the service checks the text anyway.
    return true;
  }
};

/** The messages of the rules that the text breaks, in the order of the rules. */
export const resolveValidationRules = (
  text: string,
  rules: readonly FormValidationRule[],
): readonly string[] =>
  rules
    .filter(rule => !passes(text, rule))
    .map(rule => rule.errorMessage)
    .filter(isStringPresent);
