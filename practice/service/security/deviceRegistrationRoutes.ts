import { textOf } from '../record';
import { json } from '../routes';
import type { Route } from '../routes';
import { keptForAccount } from '../world';
import type { World } from '../world';

const TOKEN_PREFIX = 'practice';

/** The phones that a participant trusts, by the credential that each of them holds. */
const devicesOf = keptForAccount(() => ({
  activationCodes: [] as string[],
  credentials: new Set<string>(),
}));

/** Whether the participant trusts the phone that presents these credentials at sign-in. */
export const isTrusted = (
  world: World,
  employeePK: string,
  credentials: readonly string[],
): boolean => {
  const account = world.account(employeePK);
  return !!account && credentials.some(id => devicesOf(account).credentials.has(id));
};

const REGISTRATION = 'rest/participant/v2/device-registration';

export const deviceRegistrationRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: `${REGISTRATION}/activation-code`,
    answer: ({ account }) => {
      const { activationCodes } = devicesOf(account);
      const activationCode = `activation${activationCodes.length + 1}`;
      activationCodes.push(activationCode);
      return json({ data: { successful: true, activationCode, tokenPrefix: TOKEN_PREFIX } });
    },
  },
  {
    // A credential counts when it was made with a code from here.
    method: 'POST',
    path: `${REGISTRATION}/add-device`,
    answer: ({ account, body }) => {
      const id = textOf(body, 'credentialId') ?? '';
      const { activationCodes, credentials } = devicesOf(account);
      const successful = activationCodes.some(code => id.startsWith(`${TOKEN_PREFIX}-${code}-`));
      if (successful) {
        credentials.add(id);
      }
      return json({ data: { successful } });
    },
  },
];
