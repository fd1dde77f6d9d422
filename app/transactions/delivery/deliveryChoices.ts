/*
 * Builds the text and keys of the rows in which delivery methods and references on file are
 * offered. For a method page, the offered methods are narrowed to one kind of asset, then each
 * becomes one row, or one per cheque currency, disabled when a needed reference is not on file.
 * The row key carries the method and, for cheques, the currency. It is written in two places and
 * read back in one, and these must agree or a held choice no longer finds its row.
 */
import {
  getBankReferenceTypeDescription,
  getClearingCodeTypeAltDescription,
  getCurrencyDescription,
} from '../../core/i18n/codeTexts';
import { asLabel, withRemark } from '../../core/i18n/joining';
import { strings } from '../../core/i18n/strings';
import { type Address, formatAddress } from '../../core/values/formatAddress';
import { formatString } from '../../core/values/formatString';
import type { ListSelectChoice } from '../../ui/choices/ListSelectChoice';
import { bankAccountRows } from '../references/bankReferenceRows';
import { maskAccountNumber } from '../references/maskAccountNumber';
import { type ReferenceRow, rowIfFilled } from '../references/referenceRows';
import type {
  BankReference,
  BrokerageReference,
  SrnReference,
} from '../references/referenceRecords';
import {
  type AskedField,
  getMissingReference,
  getSelectableMethods,
  getZbAccountNumber,
  isChequeCurrencyRequired,
  isDestinationRequired,
  type Reference,
} from './deliveryMethods';
import type { AllowedDeliveryMethod, DeliveryInstructionsSelectionData } from './deliveryRecords';

/**
 * The key is left to the caller, since these texts hold nothing that identifies a row.
 */
type ChoiceText = Omit<ListSelectChoice, 'key'>;

/**
 * A row without a value is dropped together with its label, so optional parts leave no bare label
 * or blank line.
 */
const lines = (rows: readonly ReferenceRow[]): string =>
  rows
    .filter(([, value]) => value)
    .map(([labelKey, value]) => asLabel(strings[labelKey]) + value)
    .join('\n');

export const addressChoice = (address: Address): ChoiceText => ({ label: formatAddress(address) });

/**
 * The scheme heads the row only when there is no bank name; otherwise it moves to the first line
 * of the details. Either way it appears exactly once.
 */
export const bankReferenceChoice = ({ mainSection }: BankReference): ChoiceText => {
  const scheme = getBankReferenceTypeDescription(mainSection.bankReferenceType);
  const { bankName, accountCurrency } = mainSection;
  const account = lines([
    ...bankAccountRows(mainSection),
    ['bankReference_accountCurrency', getCurrencyDescription(accountCurrency)],
  ]);
  return bankName
    ? { label: bankName, details: `${scheme}\n${account}` }
    : { label: scheme, details: account };
};

/**
 * The clearing code decides for its type and memo too: without a code, neither of them is shown
 * even if filled.
 */
export const brokerageReferenceChoice = (reference: BrokerageReference): ChoiceText => ({
  label: formatString(
    strings.deliveryInstructions_selection_brokerageReference_summary,
    reference.brokerageName,
  ),
  details: lines([
    ...(reference.clearingCode
      ? ([
          ['brokerageReference_clearingCode', reference.clearingCode],
          [
            'brokerageReference_clearingCodeType',
            getClearingCodeTypeAltDescription(reference.clearingCodeType),
          ],
          ['brokerageReference_clearingCodeMemo', reference.clearingCodeMemo],
        ] as const)
      : []),
    ['brokerageReference_accountNumber', maskAccountNumber(reference.accountNumber)],
    ['brokerageReference_accountCurrency', getCurrencyDescription(reference.accountCurrency)],
  ]),
});

export const srnReferenceChoice = (reference: SrnReference): ChoiceText => ({
  label: formatString(
    strings.deliveryInstructions_selection_srnReference_summary,
    reference.registeredName,
  ),
  details: lines([
    ['srnReference_srnAccountNumber', reference.accountNumber],
    ...rowIfFilled('srnReference_registeredAddress', formatAddress(reference.address)),
  ]),
});

/** The participant's own account at the maker's firms, which a method of theirs delivers to. */
const ownAccount = (
  selectionData: DeliveryInstructionsSelectionData,
  deliveryMethod: string,
): string | null | undefined => {
  const { ventrelAccountNumber, zbwcAccountNumber } = selectionData;
  // The shared test takes a list of methods, so the single one is wrapped. No method code stands
  // under two destinations, so the order of the tests below does not matter.
  const isFor = (destination: Parameters<typeof isDestinationRequired>[0]) =>
    isDestinationRequired(destination, [deliveryMethod]);
  if (isFor('zbBrokerageAccount')) {
    return getZbAccountNumber(selectionData.zbBrokerageAccount);
  }
  if (isFor('ventrelAccountNumber')) {
    return ventrelAccountNumber;
  }
  return isFor('zbwcAccountNumber') ? zbwcAccountNumber : null;
};

/**
 * Must not occur in a method code, because reading a key back takes everything before the first
 * separator as the method.
 */
const KEY_SEPARATOR = '|';

/**
 * Has no default case, so under strict null checks a new kind of reference does not compile until
 * it gets a text here.
 */
const missingText = (reference: Reference): string => {
  switch (reference) {
    case 'ADDRESS':
      return strings.deliveryInstructions_selection_deliveryMethodChoose_noAddress;
    case 'BANK_REF':
      return strings.deliveryInstructions_selection_deliveryMethodChoose_noCompatibleBankAccount;
    case 'BROKERAGE_REF':
      return strings.deliveryInstructions_selection_deliveryMethodChoose_noBrokerageAccount;
    case 'SRN_REF':
      return strings.deliveryInstructions_selection_deliveryMethodChoose_noSrnAccount;
  }
};

/** Cheques are offered once for each currency that they can be drawn in. */
const methodChoices = (
  selectionData: DeliveryInstructionsSelectionData,
  field: AskedField,
  { deliveryMethod, label }: AllowedDeliveryMethod,
): readonly ListSelectChoice[] => {
  const missing = getMissingReference(field, deliveryMethod, selectionData);
  // Spread into each row of the method, so all currencies of a cheque are disabled together and
  // give the same reason.
  const state = { isDisabled: !!missing, errorText: missing && missingText(missing) };
  const currencies = selectionData.orderedAllowedChequeCurrencies;
  // Without a list of currencies a cheque falls through to the single row below, keyed by its
  // method alone.
  if (isChequeCurrencyRequired([deliveryMethod]) && currencies) {
    return currencies.map(currency => ({
      ...state,
      key: [deliveryMethod, currency].join(KEY_SEPARATOR),
      label: withRemark(label, currency),
      details: formatString(
        strings.deliveryInstructions_selection_deliveryMethodChoose_chequeCurrencyDetails,
        getCurrencyDescription(currency),
      ),
    }));
  }
  const account = ownAccount(selectionData, deliveryMethod);
  return [
    {
      ...state,
      key: deliveryMethod,
      label,
      details: account ? asLabel(strings.brokerageReference_accountNumber) + account : '',
    },
  ];
};

/** The rows of a method page; what cannot be used comes last, with its reason. */
export const getDeliveryMethodChoices = (
  selectionData: DeliveryInstructionsSelectionData,
  field: AskedField,
): readonly ListSelectChoice[] => {
  const choices = getSelectableMethods(field, selectionData).flatMap(method =>
    methodChoices(selectionData, field, method),
  );
  // Two passes keep the offered order within each group: A (disabled), B, C becomes B, C, A.
  return [
    ...choices.filter(({ isDisabled }) => !isDisabled),
    ...choices.filter(({ isDisabled }) => isDisabled),
  ];
};

/**
 * Gives the key of the row that stands for a held choice, so its conditions follow those under
 * which the rows are built. A cheque held without a currency yields the bare method, which matches
 * none of the rows split by currency.
 */
export const toMethodKey = (
  selectionData: DeliveryInstructionsSelectionData,
  deliveryMethod: string | null | undefined,
  chequeCurrency: string | null | undefined,
): string | null =>
  deliveryMethod &&
  chequeCurrency &&
  selectionData.orderedAllowedChequeCurrencies &&
  isChequeCurrencyRequired([deliveryMethod])
    ? [deliveryMethod, chequeCurrency].join(KEY_SEPARATOR)
    : (deliveryMethod ?? null);

export const fromMethodKey = (
  key: string,
): { readonly deliveryMethod: string; readonly chequeCurrency?: string } => {
  // "CASH_MAIL_TO_BROKER|USD" gives the method and USD; "CASH_WIRE" has no second part, so its
  // currency is undefined.
  const [deliveryMethod = '', chequeCurrency] = key.split(KEY_SEPARATOR);
  return { deliveryMethod, chequeCurrency };
};
