/*
 * Keeps the digest of a PIN and a count of wrong tries for each account, and gives a new token for
 * the right digest. Setting or deleting the PIN starts the count anew, as does a right try before
 * the limit.
 */
import { createHash } from 'node:crypto';
import { textOf } from '../record';
import { json, refusal } from '../routes';
import type { Route } from '../routes';
import { keptForAccount } from '../world';

/** For who starts the app as signed in by biometrics, without having created a PIN: 123456. */
const DEFAULT_DIGEST = createHash('sha256').update('123456').digest('hex');

const TRIES = 3;

/** The digest of the PIN that transactions ask for after a biometric sign-in. */
const pinOf = keptForAccount((): { digest?: string; wrongTries: number } => ({ wrongTries: 0 }));

const PIN = 'rest/participant/v2/auth/pin';

export const pinRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: PIN,
    answer: ({ account }) => json({ data: { pinExists: pinOf(account).digest !== undefined } }),
  },
  {
    method: 'POST',
    path: PIN,
    answer: ({ account, body }) => {
      Object.assign(pinOf(account), { digest: textOf(body, 'pin'), wrongTries: 0 });
      return json({});
    },
  },
  {
    method: 'DELETE',
    path: PIN,
    answer: ({ account }) => {
      Object.assign(pinOf(account), { digest: undefined, wrongTries: 0 });
      return json({});
    },
  },
  {
    method: 'POST',
    path: `${PIN}/tokens/:deviceId`,
    answer: ({ world, session, account, body }) => {
      const pin = pinOf(account);
      // The count is tested first: after three wrong tries even the right digest is refused, until
      // the PIN is set or deleted.
      if (pin.wrongTries < TRIES && textOf(body, 'pin') === (pin.digest ?? DEFAULT_DIGEST)) {
        pin.wrongTries = 0;
        return json({ accessToken: world.tokens.issue(session) });
      }
      // Counted before the answer is chosen, so the third wrong try already gets
      // TOO_MANY_PIN_ATTEMPTS.
      pin.wrongTries += 1;
      return refusal(403, pin.wrongTries < TRIES ? 'INVALID_PIN' : 'TOO_MANY_PIN_ATTEMPTS');
    },
  },
];
