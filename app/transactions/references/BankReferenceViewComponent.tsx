/*
 * Shows a bank reference as groups of rows: the delivery method if there is one, the main bank,
 * then a sub-account and an intermediary bank where the record has them. bankSectionRows makes the
 * rows of both banks with their account numbers already masked. The sub-account does not pass
 * through it, so its number is masked here.
 */
import { strings } from '../../core/i18n/strings';
import { OvKeyValueHeaderRow } from '../../ui/rows/OvKeyValueHeaderRow';
import { bankSectionRows } from './bankReferenceRows';
import { getI18nRow, getI18nRows } from './referenceRows';
import { maskAccountNumber } from './maskAccountNumber';
import type { BankReference } from './referenceRecords';

type BankReferenceViewComponentProps = {
  readonly bankReferenceApiVal: BankReference;
  readonly deliveryMethodLabel?: string;
};

/** A bank account to be read, its numbers masked. */
export const BankReferenceViewComponent = ({
  bankReferenceApiVal: bankReference,
  deliveryMethodLabel,
}: BankReferenceViewComponentProps) => {
  const { accountHolderName, subAccountHolderNumber, mainSection, ibSection } = bankReference;

  // The sub-account group depends on its number alone: without one, a subAccountHolderName is not
  // shown either. The name itself is not masked.
  return (
    <>
      {deliveryMethodLabel ? getI18nRow('bankReference_deliveryMethod', deliveryMethodLabel) : null}
      <OvKeyValueHeaderRow headerText={strings.bankReference_bankAccount} />
      {getI18nRows(bankSectionRows(mainSection, accountHolderName), 'main')}
      {subAccountHolderNumber ? (
        <>
          <OvKeyValueHeaderRow headerText={strings.bankReference_ffcHeader} />
          {getI18nRows([
            ['bankReference_ffcSubAccountName', bankReference.subAccountHolderName],
            ['bankReference_ffcSubAccountNumber', maskAccountNumber(subAccountHolderNumber)],
          ])}
        </>
      ) : null}
      {ibSection && (
        <>
          <OvKeyValueHeaderRow headerText={strings.bankReference_ibBankAccount} />
          {getI18nRows(bankSectionRows(ibSection, accountHolderName), 'ib')}
        </>
      )}
    </>
  );
};
