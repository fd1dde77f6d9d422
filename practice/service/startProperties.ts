/*
 * Builds the properties with which the app is started for a signed-in participant. The login
 * result is assembled from the participant and the world's accounts, then passed as JSON text
 * inside the properties. A participant marked as having a broken result gets a lone "{" instead,
 * which no JSON parser accepts. The token's expiry is text in whole seconds since 1970: the
 * current time plus the token's lifetime, so 1000 and 600 give "1600".
 */
import type { LoginResult, LoginResultPtp } from '../../app/core/session/loginResult';
import { findParticipant } from './participants';
import type { Identity, Participant } from './participants';
import type { AccessToken } from './tokens';
import { decimalSeparator } from './words';
import type { World } from './world';

/**
 * The list of options here is a fallback: sessionFacts replaces it with the participant's own
 * verification methods, and keeps it only for an unknown participant or one without such a list.
 */
const MFA_OPTIONS = {
  rsaTransactionId: 'rsa-4711',
  zalbrookAuthenticationCode: '',
  options: ['TOTP', 'OTP', 'CSC'],
  availablePhoneNumbers: [],
  unavailablePhoneNumbers: [],
  contactUsPhoneNumbers: {
    phoneNumber: '+1 201 555 0142',
    tollFreePhoneNumber: '+1 800 555 0142',
  },
  contactUsUrl: 'https://example.com/contact',
};

/** What a sign-in and a switch of account both tell about the session. */
export const sessionFacts = (participantId: string, loginRequirements: readonly string[]) => ({
  mfaOptions: {
    ...MFA_OPTIONS,
    options: findParticipant(participantId)?.verificationMethods ?? MFA_OPTIONS.options,
  },
  loginRequirements: loginRequirements.map(code => ({ loginRequirement: code })),
  uuid: `uuid-${participantId}`,
  zbSessionId: `session-${participantId}`,
});

/**
 * The account at index 0 counts as the one signed in to, so the order of the participant's
 * accounts matters. An access of NOT_MIGRATED still gives the status ACTIVE and shows only in
 * `isMigrated`; LOCKED is the one value that changes the status.
 */
const loginResultAccount = (
  identity: Identity,
  displayCurrency: string | undefined,
  index: number,
): LoginResultPtp => ({
  originallyLoggedInPtp: index === 0,
  employeePK: identity.employeePK,
  companyPK: identity.companyPK,
  zbCorpId: `corp-${identity.companyPK}`,
  formattedAccountNumber: `${identity.companyPK}-${identity.employeePK}`,
  formattedName: identity.name,
  companyName: identity.companyName,
  companyAllowsFingerprintAuth: true,
  allowedToChangeDisplayCurrency: true,
  isIdpParticipant: true,
  isCompanyPrivate: identity.company === 'quillfern',
  pushNotificationsAllowed: 'ALLOWED',
  defaultDisplayCurrency: displayCurrency,
  accountStatus: identity.access === 'LOCKED' ? 'LOCKED' : 'ACTIVE',
  isMigrated: identity.access !== 'NOT_MIGRATED',
});

/**
 * The display currency is read from the world and not from the identity, so a currency changed
 * during the session shows in the next result. An account that the world does not find has none.
 */
const loginResult = (world: World, participant: Participant): LoginResult => ({
  resultType: 'SUCCESS',
  errorCode: '',
  errorMessage: '',
  inactivityTimeoutSeconds: 1000,
  accountType: 'PARTICIPANT',
  ptps: participant.accounts.map((identity, index) =>
    loginResultAccount(identity, world.account(identity.employeePK)?.displayCurrency, index),
  ),
  requestedDialect: participant.dialect,
  unsupportedLanguageRequested: false,
  allSupportedLanguages: ['English', 'Deutsch', 'Français'],
  supportedDialect: participant.dialect,
  ...sessionFacts(participant.id, participant.loginRequirements),
});

/** The properties with which the host starts the app after this participant has signed in. */
export const startProperties = (
  world: World,
  participant: Participant,
  token: AccessToken,
  baseUrl: string,
) => ({
  rn_startup_prop_api_base_url: baseUrl,
  rn_startup_prop_login_method: 'PASSWORD',
  rn_startup_prop_jwt: token.accessToken,
  rn_startup_prop_jwt_expiry: String(Math.floor(Date.now() / 1000) + token.expiresIn),
  rn_startup_prop_device_allows_fingerprint_auth: 'true',
  rn_startup_prop_login_result: participant.loginResultIsBroken
    ? '{'
    : JSON.stringify(loginResult(world, participant)),
  rn_startup_prop_brand_name: 'Orvella',
  rn_startup_prop_ios_native_decimal_separator: decimalSeparator(participant.dialect),
  rn_startup_prop_is_mfa_done: false,
});
