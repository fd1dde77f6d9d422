/*
 * Turns one bank section into pairs of text key and value, with account numbers masked.
 * bankSectionRows sets the frame of type, bank, country and currency and puts the rows of
 * bankAccountRows between the last two. That function picks its fields by bankReferenceType, and
 * each case decides on its own where the holder stands.
 */
import {
  getBankReferenceTypeDescription,
  getCountryDescription,
  getCurrencyDescription,
} from '../../core/i18n/codeTexts';
import { log } from '../../core/log';
import { type ReferenceRow, rowIfFilled } from './referenceRows';
import { maskAccountNumber } from './maskAccountNumber';
import type { BankReferenceSection } from './referenceRecords';

/** What an account has besides its bank, by the scheme of its country. */
export const bankAccountRows = (
  section: BankReferenceSection,
  accountHolderName?: string,
): readonly ReferenceRow[] => {
  const holder: ReferenceRow = ['bankReference_accountHolderName', accountHolderName];
  // Masked once ahead of the switch, so that no case hands on the number as it came; a missing one
  // becomes ''.
  const accountNumber = maskAccountNumber(section.accountNumber);
  switch (section.bankReferenceType) {
    case 'CA':
      return [
        ['bankReference_cdn_bankFinNumber', section.cdnBankFinNumber],
        ['bankReference_cdn_transitNumber', section.cdnTransitNumber],
        holder,
        ['bankReference_cdn_accountNumber', accountNumber],
      ];
    // Either bank code may be absent, so each has a row only when filled.
    case 'US':
      return [
        ...rowIfFilled('bankReference_swiftBicNumber', section.swiftBicNumber),
        ...rowIfFilled('bankReference_us_bankAbaNumber', section.usBankAbaNumber),
        holder,
        ['bankReference_us_accountNumber', accountNumber],
      ];
    case 'UK':
      return [
        ['bankReference_uk_sortCode', section.ukBankSortCode],
        holder,
        ['bankReference_uk_accountNumber', accountNumber],
      ];
    // Both countries use bankBsbNumber and share the texts of the au keys.
    case 'AU':
    case 'NZ':
      return [
        ['bankReference_au_bankBsbNumber', section.bankBsbNumber],
        holder,
        ['bankReference_au_accountNumber', accountNumber],
      ];
    case 'ZA':
      return [
        ['bankReference_za_bankBranchCode', section.zaBranchCode],
        holder,
        ['bankReference_za_accountNumber', accountNumber],
      ];
    // The IBAN takes the place of accountNumber, which is not listed here. It is masked in the
    // same way: of 22 characters the first 18 become x.
    case 'SWISS':
    case 'EUR':
    case 'INTL':
      return [
        ['bankReference_swiftBicNumber', section.swiftBicNumber],
        ['bankReference_intl_bankIbanNumber', maskAccountNumber(section.intlBankIbanNumber)],
        holder,
      ];
    // nationalIdentifier is shown as the IFSC code, and the account number shares its text key
    // with the US case.
    case 'IN':
      return [
        ['bankReference_bankIfscCode', section.nationalIdentifier],
        ['bankReference_us_accountNumber', accountNumber],
      ];
    // An unknown or missing type costs only these rows: nothing is thrown, and bankSectionRows
    // still lists what stands around them.
    default:
      log(`Unknown bankReferenceType: ${section.bankReferenceType}`);
      return [];
  }
};

/** One bank of an account. The holder is the account's, also at an intermediary bank. */
export const bankSectionRows = (
  section: BankReferenceSection,
  accountHolderName: string | undefined,
): readonly ReferenceRow[] => [
  ['bankReference_bankReferenceType', getBankReferenceTypeDescription(section.bankReferenceType)],
  ...rowIfFilled('bankReference_bankName', section.bankName),
  ...rowIfFilled('bankReference_branchName', section.branchName),
  ...rowIfFilled('bankReference_branchAddress', section.branchAddress),
  ['bankReference_domiciledCountry', getCountryDescription(section.domiciledCountry)],
  ...bankAccountRows(section, accountHolderName),
  ...rowIfFilled('bankReference_accountCurrency', getCurrencyDescription(section.accountCurrency)),
];
