import { formatSentence } from '../../core/values/formatString';
import { isObjectPresent, type Maybe } from '../../core/values/valueTests';
import type {
  AllowedDeliveryMethod,
  DeliveryInstructions,
  DeliveryInstructionsSelectionData,
  DeliveryMethodField,
  DestinationField,
  NeededDeliveryMethodFields,
  ZbBrokerageAccount,
} from './deliveryRecords';

/** The methods that need to know where; any other code needs no destination. */
const METHODS: { readonly [Field in DestinationField]: readonly string[] } = {
  address: [
    'CASH_MAIL_TO_PARTICIPANT',
    'CASH_EXPEDITED_TO_PARTICIPANT',
    'SHARES_MAIL_TO_PARTICIPANT',
  ],
  bankReference: [
    'CASH_ACH',
    'CASH_ZA',
    'CASH_EFT',
    'CASH_EUR',
    'CASH_WIRE',
    'CASH_BACS',
    'CASH_BSB',
    'CASH_NZD_BSB',
    'CASH_ACH_TO_COMPANY',
    'CASH_EFT_TO_COMPANY',
    'CASH_EUR_TO_COMPANY',
    'CASH_WIRE_TO_COMPANY',
    'CASH_BACS_TO_COMPANY',
    'CASH_BSB_TO_COMPANY',
    'CASH_NZD_BSB_TO_COMPANY',
    'CASH_SIC',
    'CASH_INR',
    'CASH_PHP',
  ],
  brokerageReference: [
    'SHARES_BBS_TO_BROKER',
    'SHARES_MAIL_TO_BROKER',
    'SHARES_TO_ISA',
    'CASH_MAIL_TO_BROKER',
  ],
  srnReference: ['SHARES_SRN'],
  drsReference: ['SHARES_DRS'],
  zbBrokerageAccount: ['CASH_ZB_BROKERAGE_ACNT', 'SHARES_ZB_BROKERAGE_ACNT'],
  ventrelAccountNumber: ['CASH_VENTREL_BROKERAGE_ACNT', 'SHARES_VENTREL_BROKERAGE_ACNT'],
  zbwcAccountNumber: ['CASH_JOURNAL_TO_ZBWC', 'SHARES_JOURNAL_TO_ZBWC'],
};

const CHEQUE_METHODS: readonly string[] = [
  'CASH_MAIL_TO_PARTICIPANT',
  'CASH_EXPEDITED_TO_PARTICIPANT',
  'CASH_MAIL_TO_BROKER',
];

const hasAny = (methods: readonly string[], wanted: readonly string[]): boolean =>
  methods.some(method => wanted.includes(method));

export const isDestinationRequired = (
  destination: DestinationField,
  methods: readonly string[],
): boolean => hasAny(methods, METHODS[destination]);

export const isChequeCurrencyRequired = (methods: readonly string[]): boolean =>
  hasAny(methods, CHEQUE_METHODS);

type AskedField = Exclude<DeliveryMethodField, 'DONATE_RESIDUAL_TO_CHARITY'>;

/** What is asked of each kind of asset: the choice, and what makes a method fit for it. */
export const DELIVERY_METHOD_FIELDS = {
  SHARE: { choice: 'shareDeliveryMethod', isOffered: 'enabledForShareDelivery' },
  ADR: { choice: 'adrDeliveryMethod', isOffered: 'enabledForAdrDelivery' },
  CASH: { choice: 'cashDeliveryMethod', isOffered: 'enabledForCashDelivery' },
  COMPANY_EXEC: {
    choice: 'companyExecDeliveryMethod',
    isOffered: 'enabledForCompanyExecDelivery',
  },
} as const satisfies Readonly<Record<AskedField, object>>;

export const ASKED_FIELDS: readonly AskedField[] = ['SHARE', 'ADR', 'CASH', 'COMPANY_EXEC'];

export type { AskedField };

export const getSelectableMethods = (
  field: AskedField,
  selectionData: Maybe<DeliveryInstructionsSelectionData>,
): readonly AllowedDeliveryMethod[] =>
  (selectionData?.allowedMethods ?? []).filter(
    method => method[DELIVERY_METHOD_FIELDS[field].isOffered],
  );

/** The method that leaves nothing to choose; a cheque in one of several currencies does. */
export const getOnlyMethod = (
  field: AskedField,
  selectionData: Maybe<DeliveryInstructionsSelectionData>,
): AllowedDeliveryMethod | undefined => {
  const [onlyOne, ...others] = getSelectableMethods(field, selectionData);
  const hasCurrencies = (selectionData?.orderedAllowedChequeCurrencies?.length ?? 0) > 1;
  const isCheque = isChequeCurrencyRequired(onlyOne ? [onlyOne.deliveryMethod] : []);
  return others.length > 0 || (isCheque && hasCurrencies) ? undefined : onlyOne;
};

/** With its branch; half a number would be that of another account. */
export const getZbAccountNumber = (account: Maybe<ZbBrokerageAccount>): string =>
  formatSentence('{0}{1}', account?.branchNumber, account?.accountNumber);

/** The methods chosen so far. One that is not needed may be held too, and must not decide anything. */
export const getChosenMethods = (
  instructions: DeliveryInstructions,
  neededFields: NeededDeliveryMethodFields,
): readonly string[] =>
  ASKED_FIELDS.filter(field => neededFields.includes(field)).flatMap(
    field => instructions[DELIVERY_METHOD_FIELDS[field].choice] ?? [],
  );

export const getDeliveryMethodName = (
  selectionData: Maybe<DeliveryInstructionsSelectionData>,
  deliveryMethod: Maybe<string>,
): string =>
  selectionData?.allowedMethods?.find(method => method.deliveryMethod === deliveryMethod)?.label ??
  deliveryMethod ??
  '';

/** The proceeds go where the rules of a country say, so no bank account is asked for them. */
const isUnderCurrencyControl = (
  field: DeliveryMethodField,
  selectionData: Maybe<DeliveryInstructionsSelectionData>,
): boolean => field === 'CASH' && !!selectionData?.currencyControlPK;

/** Whether a bank account is asked for what the chosen methods send. */
export const isBankReferenceNeeded = (
  instructions: DeliveryInstructions,
  selectionData: DeliveryInstructionsSelectionData,
  neededFields: NeededDeliveryMethodFields,
): boolean =>
  isDestinationRequired(
    'bankReference',
    getChosenMethods(
      instructions,
      neededFields.filter(field => !isUnderCurrencyControl(field, selectionData)),
    ),
  );

/**
 * The bank accounts that can receive what the chosen methods send. A transaction has but one: where
 * the company pays something as well, it is that of the participant's own proceeds, unless these need
 * none.
 */
export const getCompatibleBankReferences = (
  selectionData: Maybe<DeliveryInstructionsSelectionData>,
  methods: readonly string[],
) => {
  const bankMethod = methods
    .filter(method => isDestinationRequired('bankReference', [method]))
    .at(isUnderCurrencyControl('CASH', selectionData) ? -1 : 0);
  return (selectionData?.storedBankReferences ?? []).filter(
    ({ bankReference }) =>
      bankMethod &&
      bankReference?.deliveryMethodType === bankMethod &&
      isObjectPresent(bankReference.mainSection),
  );
};

/** What is on file to deliver to; an entry that lacks its record is nothing. */
export const DESTINATIONS_ON_FILE = {
  address: ({ storedAddresses }: DeliveryInstructionsSelectionData) =>
    (storedAddresses ?? []).flatMap(({ address }) => address ?? []),
  brokerageReference: ({ storedBrokerageReferences }: DeliveryInstructionsSelectionData) =>
    (storedBrokerageReferences ?? []).flatMap(({ brokerageReference }) => brokerageReference ?? []),
  srnReference: ({ storedSrnReferences }: DeliveryInstructionsSelectionData) =>
    (storedSrnReferences ?? []).flatMap(({ srnReference }) => srnReference ?? []),
};

export type Reference = 'ADDRESS' | 'BANK_REF' | 'BROKERAGE_REF' | 'SRN_REF';

/**
 * What a method needs and the participant has not on file, so that it cannot be used. The transfer agent,
 * Ventrel and ZBWC know their participants even where the offer names no account.
 */
export const getMissingReference = (
  field: AskedField,
  deliveryMethod: string,
  selectionData: DeliveryInstructionsSelectionData,
): Reference | undefined => {
  const lacks = (destination: DestinationField, ...onFile: readonly unknown[]) =>
    isDestinationRequired(destination, [deliveryMethod]) && !onFile.some(Boolean);
  const { address, brokerageReference, srnReference } = DESTINATIONS_ON_FILE;

  if (lacks('address', ...address(selectionData))) {
    return 'ADDRESS';
  }
  if (
    !isUnderCurrencyControl(field, selectionData) &&
    lacks('bankReference', ...getCompatibleBankReferences(selectionData, [deliveryMethod]))
  ) {
    return 'BANK_REF';
  }
  if (lacks('srnReference', ...srnReference(selectionData))) {
    return 'SRN_REF';
  }
  return lacks('brokerageReference', ...brokerageReference(selectionData)) ||
    lacks('zbBrokerageAccount', selectionData.zbBrokerageAccount)
    ? 'BROKERAGE_REF'
    : undefined;
};

/**
 * Shares that go to a purchase plan leave no cash; others may, when they are rounded. So may ADRs, which
 * are not asked about their share method, but hold the only one.
 */
export const calcHasExcessProceedsFromRounding = (
  { shareDeliveryMethod }: DeliveryInstructions,
  selectionData: Maybe<DeliveryInstructionsSelectionData>,
  neededFields: NeededDeliveryMethodFields,
): boolean =>
  (neededFields.includes('SHARE') || neededFields.includes('ADR')) &&
  !!selectionData?.excessProceedsFromRoundingPossible &&
  !!selectionData.hasExcessProceedsIfShareDeliveryMethodDoesntSupportFractionals &&
  !!shareDeliveryMethod &&
  shareDeliveryMethod !== 'SHARES_XFER_TO_ESPP';

/** Also the transfer agent is told the address, and excess cash is sent there. */
export const isAddressNeeded = (
  instructions: DeliveryInstructions,
  selectionData: Maybe<DeliveryInstructionsSelectionData>,
  neededFields: NeededDeliveryMethodFields,
): boolean => {
  const methods = getChosenMethods(instructions, neededFields);
  return (
    isDestinationRequired('address', methods) ||
    isDestinationRequired('drsReference', methods) ||
    calcHasExcessProceedsFromRounding(instructions, selectionData, neededFields)
  );
};
