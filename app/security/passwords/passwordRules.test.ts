/*
 * Covers the two checks around a password change: what is wrong with the typed passwords before
 * they are sent, and what the service's answer means afterwards.
 */
import type { PasswordChangeAnswer } from './passwordApi';
import { findMistake, findRefusal } from './passwordRules';

// The rows follow the order of the checks, so three empty fields report the old password first.
// Case matters, as "new" and "New" show.
test.each([
  ['', '', '', 'You must enter your old password'],
  ['old', '', 'new', 'You must enter your new password'],
  ['old', 'new', '', 'You must enter your new password again'],
  ['old', 'new', 'New', 'New passwords do not match'],
  [' ', ' ', ' ', undefined],
])('"%s", "%s" and "%s"', (oldPassword, newPassword, newPasswordRepeat, mistake) => {
  expect(findMistake({ oldPassword, newPassword, newPasswordRepeat })).toBe(mistake);
});

const NOT_MET = 'Your new password does not meet all requirements';

// Only ZB_IDP_UPDATE_PASSWORD loses brackets and links; NEW_PASSWORD_ILLEGAL keeps "[Too short]"
// as it came. Brackets go only when they enclose the whole text, so "[a] or b" stays. The contact
// button shows because one of the three texts contained a link.
test.each<[PasswordChangeAnswer, object | undefined]>([
  [{ type: 'SUCCESS' }, undefined],
  [
    { type: 'INCORRECT_OLD_PASSWORD', passwordRuleViolationMessages: ['Ignored'] },
    { message: 'The old password is incorrect' },
  ],
  [{ type: 'NEW_PASSWORD_ILLEGAL' }, { message: NOT_MET }],
  [
    { type: 'NEW_PASSWORD_ILLEGAL', passwordRuleViolationMessages: ['[Too short]', 'No digit'] },
    { message: '[Too short]\n\nNo digit' },
  ],
  [
    {
      type: 'ZB_IDP_UPDATE_PASSWORD',
      passwordRuleViolationMessages: ['[ Too\nshort ]', 'Call <a href="tel:1">us</a>.', '[a] or b'],
    },
    { message: 'Too\nshort\n\nCall us.\n\n[a] or b', showContactUsButton: true },
  ],
  // A refusal never goes without a word.
  [{ type: 'ZB_IDP_UPDATE_PASSWORD' }, { message: NOT_MET, showContactUsButton: false }],
  [{}, { message: expect.stringContaining('error processing your request') }],
])('%j', (answer, refusal) => {
  expect(findRefusal(answer, 'ACCOUNT_PASSWORD')).toEqual(refusal);
});

test('too many attempts end the session only for the password that it began with', () => {
  // A refusal for the transaction password carries no endsSession at all, hence the fallback.
  const endsSession = (passwordType: 'ACCOUNT_PASSWORD' | 'TRANSACTION_PASSWORD') =>
    findRefusal({ type: 'LOCKED' }, passwordType)?.endsSession ?? false;
  expect(endsSession('ACCOUNT_PASSWORD')).toBe(true);
  expect(endsSession('TRANSACTION_PASSWORD')).toBe(false);
});
