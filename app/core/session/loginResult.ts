import type { DialectCode } from '../i18n/strings';

export const LOGIN_METHOD_FINGERPRINT_AUTH = 'FINGERPRINT_AUTH';
export const LOGIN_METHOD_SSO = 'SSO';

export const PUSH_NOTIFICATIONS_ALLOWED = 'ALLOWED';
export const PUSH_NOTIFICATIONS_NOT_ALLOWED = 'NOT_ALLOWED';
export const PUSH_NOTIFICATIONS_DISABLED = 'DISABLED';

export type PushNotificationsAllowed =
  | typeof PUSH_NOTIFICATIONS_ALLOWED
  | typeof PUSH_NOTIFICATIONS_NOT_ALLOWED
  | typeof PUSH_NOTIFICATIONS_DISABLED;

/** The `accountStatus` of an account that cannot be opened. */
export const ACCOUNT_STATUS_LOCKED = 'LOCKED';

/** One participant account of a sign-in. */
export interface LoginResultPtp {
  readonly originallyLoggedInPtp: boolean;
  readonly employeePK: string;
  readonly companyPK: string | number;
  readonly formattedAccountNumber: string;
  readonly formattedName: string;
  readonly companyName: string;
  readonly companyAllowsFingerprintAuth: boolean;
  readonly allowedToChangeDisplayCurrency: boolean;
  readonly isIdpParticipant: boolean;
  readonly isCompanyPrivate?: boolean;
  readonly pushNotificationsAllowed: PushNotificationsAllowed;
  readonly defaultDisplayCurrency?: string;
  readonly accountStatus?: string;
  readonly isMigrated?: boolean;
  readonly zbCorpId?: string;
}

export interface LoginRequirement {
  readonly loginRequirement: string;
}

export interface MfaOptions {
  readonly rsaTransactionId: string;
  readonly zalbrookAuthenticationCode: string;
  readonly options: readonly unknown[];
  readonly availablePhoneNumbers: readonly unknown[];
  readonly unavailablePhoneNumbers: readonly unknown[];
  readonly contactUsPhoneNumbers: {
    readonly phoneNumber: string;
    readonly tollFreePhoneNumber: string;
  };
  readonly contactUsUrl: string;
}

/** What the host learnt when the participant signed in. */
export interface LoginResult {
  readonly resultType: string;
  readonly errorCode: string;
  readonly errorMessage: string;
  readonly inactivityTimeoutSeconds: number;
  readonly accountType: string;
  readonly ptps: readonly LoginResultPtp[];
  readonly requestedDialect: DialectCode;
  readonly unsupportedLanguageRequested: boolean;
  readonly allSupportedLanguages: readonly string[];
  readonly supportedDialect: DialectCode;
  readonly loginRequirements: readonly LoginRequirement[];
  readonly mfaOptions: MfaOptions;
  readonly uuid?: string;
  readonly zbSessionId?: string;
}

/** Stands in for a login result that cannot be read, so that the app starts all the same. */
export const fakeLoginResultPtpApiVal = (): LoginResult => ({
  resultType: 'ERROR',
  errorCode: '',
  errorMessage: '',
  inactivityTimeoutSeconds: 1000,
  accountType: 'NONE',
  ptps: [
    {
      originallyLoggedInPtp: true,
      // A key that matches no account.
      employeePK: '#\u{1F4A9}#',
      companyPK: '',
      formattedAccountNumber: '',
      formattedName: '',
      companyName: '',
      companyAllowsFingerprintAuth: true,
      allowedToChangeDisplayCurrency: true,
      isIdpParticipant: false,
      pushNotificationsAllowed: PUSH_NOTIFICATIONS_NOT_ALLOWED,
      defaultDisplayCurrency: 'USD',
    },
  ],
  requestedDialect: 'en_US',
  unsupportedLanguageRequested: false,
  allSupportedLanguages: [],
  supportedDialect: 'en_US',
  loginRequirements: [],
  mfaOptions: {
    rsaTransactionId: '',
    zalbrookAuthenticationCode: '',
    options: [],
    availablePhoneNumbers: [],
    unavailablePhoneNumbers: [],
    contactUsPhoneNumbers: { phoneNumber: '', tollFreePhoneNumber: '' },
    contactUsUrl: '',
  },
});
