import { json } from '../routes';
import type { Answer } from '../routes';

/** Any password is right but these. */
const REFUSED_PASSWORDS: Readonly<Record<string, string>> = {
  wrong: 'INCORRECT_PW',
  locked: 'LOCKED_PW',
  expired: 'EXPIRED_PW',
};

/** Why the password that confirms a transaction is not taken; undefined when it is. */
export const refusedPassword = (password: string | null | undefined): Answer | undefined => {
  const failureType = REFUSED_PASSWORDS[password ?? ''];
  return failureType ? json({ failureType, errorMessages: [] }, 422) : undefined;
};

export const refusedFor = (...errorMessages: readonly string[]): Answer =>
  json({ failureType: 'VALIDATION_ERRORS', errorMessages }, 422);
