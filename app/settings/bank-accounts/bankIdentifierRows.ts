import { strings } from '../../core/i18n/strings';
import { log } from '../../core/log';
import type { PaymentBankIdentifier } from './bankAccountRecords';

export interface DetailRow {
  readonly label: string;
  readonly value: string | undefined;
}

const labelOfType = (type: string): string | undefined => {
  switch (type) {
    case 'BSB_CODE':
      return strings.bankReference_au_bankBsbNumber;
    case 'INDIAN_IFSC':
      return strings.bankReference_bankIfscCode;
    case 'SOUTH_AFRICAN':
      return strings.bankReference_branchCode;
    case 'SWIFT_CODE':
    case 'SWISS_SIC':
      return strings.bankReference_swiftBicNumber;
    case 'UK_SORT_CODE':
      return strings.bankReference_sortCode;
    case 'USA_ABA_NUMBER':
      return strings.bankReference_abaRoutingNumber;
    default:
      return undefined;
  }
};

/** How the bank is known in its country. Nothing for a country that the app does not know. */
export const bankIdentifierRows = (
  bankIdentifier: PaymentBankIdentifier | undefined,
): readonly DetailRow[] => {
  if (!bankIdentifier) {
    return [];
  }
  const { type, label, identifier } = bankIdentifier;
  if (type === 'CANADIAN') {
    const { institutionNumber, institutionNumberLabel, transitNumber, transitNumberLabel } =
      bankIdentifier;
    return [
      {
        label: institutionNumberLabel ?? strings.bankReference_institutionNumber,
        value: institutionNumber,
      },
      { label: transitNumberLabel ?? strings.bankReference_transitNumber, value: transitNumber },
    ];
  }
  const ownLabel = labelOfType(type);
  if (!ownLabel) {
    log(`BankRefViewDetails - Unknown bankReferenceType: ${type}`);
    return [];
  }
  return [{ label: label ?? ownLabel, value: identifier }];
};
