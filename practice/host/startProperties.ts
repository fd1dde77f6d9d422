import {
  fakeLoginResultPtpApiVal,
  LOGIN_METHOD_FINGERPRINT_AUTH,
  type LoginResult,
} from '../../app/core/session/loginResult';
import { isBiometricSignIn, signInOptions } from './address';
import { phoneSettings } from './phoneSettings';

/** What the host hands to the app's root component when somebody has signed in. */
export type StartProperties = Readonly<Record<string, unknown>>;

export type PracticeParticipant = {
  readonly id: string;
  readonly label: string;
  readonly description: string;
  readonly startProperties: StartProperties;
};

/** Nothing when the host hands over a sign-in that cannot be read. */
export const loginResultOf = (properties: StartProperties): Partial<LoginResult> => {
  try {
    return JSON.parse(String(properties['rn_startup_prop_login_result']));
  } catch {
    return {};
  }
};

const signedInByBiometrics = (participant: PracticeParticipant): PracticeParticipant => ({
  ...participant,
  startProperties: {
    ...participant.startProperties,
    rn_startup_prop_login_method: LOGIN_METHOD_FINGERPRINT_AUTH,
  },
});

/** Each call signs everybody in anew, with a fresh access token. A trusted phone says that it is one. */
export const fetchParticipants = async (): Promise<readonly PracticeParticipant[]> => {
  const options = signInOptions();
  for (const { id, isLinked } of phoneSettings.get().credentials) {
    if (isLinked) {
      options.append('credential', id);
    }
  }
  const response = await fetch(`practice/participants?${options}`);
  if (!response.ok) {
    throw new Error(`The practice service answered with ${response.status}.`);
  }
  const participants: readonly PracticeParticipant[] = await response.json();
  return isBiometricSignIn() ? participants.map(signedInByBiometrics) : participants;
};

const LOGIN_RESULT: LoginResult = {
  ...fakeLoginResultPtpApiVal(),
  resultType: 'SUCCESS',
  accountType: 'PARTICIPANT',
  ptps: [
    {
      originallyLoggedInPtp: true,
      employeePK: '1001',
      companyPK: '301',
      formattedAccountNumber: '301-1001',
      formattedName: 'Robin Ashdown',
      companyName: 'Larkmoor Instruments Inc.',
      companyAllowsFingerprintAuth: true,
      allowedToChangeDisplayCurrency: true,
      isIdpParticipant: false,
      pushNotificationsAllowed: 'ALLOWED',
      defaultDisplayCurrency: 'USD',
    },
  ],
};

/** For a page that is served without the practice service. */
export const defaultStartProperties = (): StartProperties => ({
  rn_startup_prop_api_base_url: new URL('/', window.location.href).href,
  rn_startup_prop_login_method: 'PASSWORD',
  rn_startup_prop_jwt: 'practice-token',
  rn_startup_prop_jwt_expiry: String(Math.floor(Date.now() / 1000) + 3600),
  rn_startup_prop_device_allows_fingerprint_auth: 'true',
  rn_startup_prop_login_result: JSON.stringify(LOGIN_RESULT),
  rn_startup_prop_brand_name: 'Orvella',
  rn_startup_prop_ios_native_decimal_separator: '.',
  rn_startup_prop_is_mfa_done: false,
});

/** Replaces properties one by one; null takes one away. */
export const replaceStartProperties = (
  properties: StartProperties,
  replacements: string,
): StartProperties => {
  const parsed: unknown = JSON.parse(replacements);
  if (typeof parsed !== 'object' || parsed === null || Array.isArray(parsed)) {
    throw new Error('“start” in the address has to be a JSON object.');
  }
  return Object.fromEntries(
    Object.entries({ ...properties, ...parsed }).filter(([, value]) => value !== null),
  );
};
