/*
 * Shows an account at another brokerage as two groups under headers, one for the account and one
 * for its contact. Small functions turn the record into pairs of text key and value, which
 * getI18nRows draws.
 */
import {
  getClearingCodeTypeAltDescription,
  getCurrencyDescription,
} from '../../core/i18n/codeTexts';
import { strings } from '../../core/i18n/strings';
import { formatAddress } from '../../core/values/formatAddress';
import { OvKeyValueHeaderRow } from '../../ui/rows/OvKeyValueHeaderRow';
import { getI18nRows, type ReferenceRow, rowIfFilled } from './referenceRows';
import type { BrokerageReference } from './referenceRecords';

/**
 * The type and the memo depend on the code: without a clearingCode neither is listed, even if
 * filled. With one, the type has its row in any case and the memo only when filled.
 */
const clearingRows = (brokerage: BrokerageReference): readonly ReferenceRow[] =>
  brokerage.clearingCode
    ? [
        ['brokerageReference_clearingCode', brokerage.clearingCode],
        [
          'brokerageReference_clearingCodeType',
          getClearingCodeTypeAltDescription(brokerage.clearingCodeType),
        ],
        ...rowIfFilled('brokerageReference_clearingCodeMemo', brokerage.clearingCodeMemo),
      ]
    : [];

/**
 * Name, number and currency are listed whether filled or not. The number does not go through
 * maskAccountNumber as that of a bank does.
 */
const accountRows = (brokerage: BrokerageReference): readonly ReferenceRow[] => [
  ['brokerageReference_brokerageName', brokerage.brokerageName],
  ...clearingRows(brokerage),
  ['brokerageReference_accountNumber', brokerage.accountNumber],
  ['brokerageReference_accountCurrency', getCurrencyDescription(brokerage.accountCurrency)],
];

/**
 * Each of these rows is optional, so the list can be empty while its header still stands. The "as
 * const" keeps the address pair a tuple with a literal key; a widened array of strings would not
 * fit ReferenceRow.
 */
const contactRows = (brokerage: BrokerageReference): readonly ReferenceRow[] => [
  ...rowIfFilled('brokerageReference_contactName', brokerage.contactName),
  ...rowIfFilled('brokerageReference_phoneNumber', brokerage.phoneNumber),
  ...rowIfFilled('brokerageReference_faxNumber', brokerage.faxNumber),
  ...(brokerage.address
    ? [['brokerageReference_address', formatAddress(brokerage.address)] as const]
    : []),
];

/** An account at another brokerage to be read, its number in full. */
export const BrokerageReferenceViewComponent = ({
  brokerageReferenceApiVal: brokerage,
}: {
  readonly brokerageReferenceApiVal: BrokerageReference;
}) => (
  <>
    <OvKeyValueHeaderRow headerText={strings.brokerageReference_title} />
    {getI18nRows(accountRows(brokerage))}
    <OvKeyValueHeaderRow headerText={strings.brokerageReference_contactInformation} />
    {getI18nRows(contactRows(brokerage))}
  </>
);
