/*
 * Answers two reads of the settings: the overview of what is offered, and the profile with its
 * email address. Nothing is stored here; the answers are derived from the account's identity and
 * dialect on each request, and mostly turn on the company.
 */
import type { Identity } from '../participants';
import { json } from '../routes';
import type { Route } from '../routes';

/** Whom the company's people call: its service desk has numbers in their countries. */
const HELP_PHONE_CODES: Readonly<Record<Identity['company'], string | undefined>> = {
  larkmoor: 'KESTRANE_NORTH_AMERICA',
  tesselby: 'KESTRANE_UK',
  cranmere: 'TORVALE',
  oberthal: 'PELLAMY',
  quillfern: undefined,
  dalmaji: undefined,
};

export const settingsRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: 'ov-ptpapi/v1/participants/:employeePK/settings-overview',
    // The three exchange agreements exclude each other, as each is tied to a different company;
    // for the remaining companies all are false.
    answer: ({ account: { identity } }) =>
      json({
        showBankAccounts: true,
        showChangeTransactionPassword: true,
        hasExchangeAgreementNyse: identity.company === 'larkmoor',
        hasExchangeAgreementNasdaq: identity.company === 'quillfern',
        hasExchangeAgreementCeg: identity.company === 'cranmere',
        ptpHelpPhoneCode: HELP_PHONE_CODES[identity.company],
      }),
  },
  {
    method: 'GET',
    path: 'rest/participant/v2/profile',
    // The address is made from the name: each run of characters other than ASCII letters, digits
    // and underscores becomes one dot, so "Ada B. Example" gives "ada.b.example". A dialect such
    // as de_DE is sent as de-DE.
    answer: ({ account: { dialect, identity } }) =>
      json({
        data: {
          // Those of one company have not given any.
          emailAddress:
            identity.company === 'oberthal'
              ? undefined
              : `${identity.name.toLowerCase().replaceAll(/\W+/g, '.')}@mail.example`,
          emailLanguagePreference: dialect.replace('_', '-'),
          receiveEmailCommunication: true,
        },
      }),
  },
];
