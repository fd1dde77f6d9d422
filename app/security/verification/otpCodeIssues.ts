import { strings } from '../../core/i18n/strings';
import { isStringNullOrEmpty } from '../../core/values/valueTests';

const EMPTY_CODE = 'EMPTY_CODE';
const NON_NUMERICAL = 'NON_NUMERICAL';
const INCORRECT_LENGTH = 'INCORRECT_LENGTH';

export type OtpCodeIssue = typeof EMPTY_CODE | typeof NON_NUMERICAL | typeof INCORRECT_LENGTH;

const CODE_LENGTH = 6;

/** What keeps a typed code from being sent. */
export const getOtpCodeValidityIssues = (code: string): readonly OtpCodeIssue[] => {
  const issues: OtpCodeIssue[] = [];
  if (isStringNullOrEmpty(code)) {
    issues.push(EMPTY_CODE);
  }
  if (!/^[0-9]*$/.test(code)) {
    issues.push(NON_NUMERICAL);
  }
  if (code.length !== CODE_LENGTH) {
    issues.push(INCORRECT_LENGTH);
  }
  return issues;
};

/** Stands under the field. */
export const getInlineErrorText = (issues: readonly OtpCodeIssue[]): string => {
  if (issues.includes(EMPTY_CODE)) {
    return strings.idp_verification_code_empty_code_error_message;
  }
  if (issues.includes(NON_NUMERICAL)) {
    return strings.idp_verification_code_invalid_code_error_message;
  }
  return issues.includes(INCORRECT_LENGTH)
    ? strings.idp_verification_code_short_code_error_message
    : '';
};
