/*
 * Sorts a change of password into one result type, which then picks both the HTTP status and the
 * rule messages; no password is stored.
 */
import { textOf } from '../record';
import { json } from '../routes';
import type { Route } from '../routes';

/** Any old password is right but "wrong" and "locked"; a new one has to be long, and not "password". */
const typeOfAnswer = (oldPassword: string, newPassword: string) => {
  if (oldPassword === 'locked') {
    return 'LOCKED';
  }
  if (oldPassword === 'wrong') {
    return 'INCORRECT_OLD_PASSWORD';
  }
  // "password" has exactly 8 characters, so it passes here and gets its own type below; a new one
  // of 7 ends here.
  if (newPassword.length < 8) {
    return 'NEW_PASSWORD_ILLEGAL';
  }
  return newPassword === 'password' ? 'ZB_IDP_UPDATE_PASSWORD' : 'SUCCESS';
};

const RULES: Readonly<Record<string, readonly string[]>> = {
  NEW_PASSWORD_ILLEGAL: ['Use at least 8 characters.'],
  ZB_IDP_UPDATE_PASSWORD: [
    '[ This password is easy to guess. Choose another one. ]',
    'If you need help, <a href="https://example.com/contact">contact us</a>.',
  ],
};

export const passwordRoutes: readonly Route[] = [
  {
    method: 'POST',
    path: 'ov-ptpapi/v1/password/changeOwnPassword',
    answer: ({ body }) => {
      const type = typeOfAnswer(
        textOf(body, 'oldPassword') ?? '',
        textOf(body, 'newPassword') ?? '',
      );
      // RULES has no entry for SUCCESS, LOCKED or INCORRECT_OLD_PASSWORD, so their messages are
      // undefined.
      const answer = { type, passwordRuleViolationMessages: RULES[type] };
      return json(answer, type === 'SUCCESS' ? 200 : 422);
    },
  },
];
