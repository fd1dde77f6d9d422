import { getInlineErrorText, getOtpCodeValidityIssues } from './otpCodeIssues';

test.each([
  ['123456', ''],
  ['', 'Enter a code'],
  ['      ', 'Enter a code'],
  ['12345a', 'Enter a valid code'],
  [' 123456', 'Enter a valid code'],
  ['12345', 'Enter six digits'],
  ['1234567', 'Enter six digits'],
])('the code "%s": "%s"', (code, text) => {
  expect(getInlineErrorText(getOtpCodeValidityIssues(code))).toBe(text);
});
