/*
 * Keeps the bank accounts of each participant account and shows them in two shapes: as payment
 * instructions for the settings and as bank references for transactions. Both shapes are built
 * anew from the same kept record on each call, so an account added or removed in one place shows
 * in the other. The country of a bank picks a scheme, which decides the names of fields and types
 * in both shapes. A default is a method's key, not an account's id, and the functions that add,
 * remove or choose keep it in step with the list.
 */
import type {
  PaymentBankAccount,
  PaymentBankIdentifier,
  PaymentInstruction,
} from '../../../app/settings/bank-accounts/bankAccountRecords';
import type { DeliveryInstructionsSelectionData } from '../../../app/transactions/delivery/deliveryRecords';
import type {
  BankReference,
  BankReferenceSection,
} from '../../../app/transactions/references/referenceRecords';
import { bankAccountWordsIn } from './bankAccountWords';
import { homeCountry } from '../homeCountry';
import { wordsIn } from '../words';
import { keptForAccount } from '../world';
import type { Account } from '../world';

export type CashMethod = 'CASH_ACH' | 'CASH_EFT' | 'CASH_BACS' | 'CASH_EUR' | 'CASH_WIRE';

/**
 * The currency is that of the account and need not be the country's: the Swiss one below is held
 * in USD.
 */
type Bank = {
  readonly country: string;
  readonly currency: string;
  readonly name?: string;
  readonly branch?: string;
  /** As the country writes it; a Canadian one is "614-10202". */
  readonly code: string;
  readonly accountNumber: string;
};

export type BankAccount = {
  readonly id: number;
  readonly holder: string;
  readonly bank: Bank;
  /** The ways in which it is paid, each with a key of its own. */
  readonly methods: readonly { readonly method: CashMethod; readonly key: number }[];
  readonly memo?: string;
  readonly furtherCredit?: { readonly holder: string; readonly accountNumber: string };
  readonly intermediary?: Bank;
};

/**
 * The lists are replaced and never changed in place; only these two fields are assigned.
 * `defaultKey` is the key of one payment method, or undefined when there is no default.
 */
type Kept = {
  accounts: readonly BankAccount[];
  defaultKey: number | undefined;
};

/** How a country's banks and accounts are known, to the settings and to the transactions. */
type Scheme = {
  /**
   * The method that a starting account gets. An account added later brings its own list of
   * methods.
   */
  readonly method: CashMethod;
  readonly identifierType:
    | 'USA_ABA_NUMBER'
    | 'CANADIAN'
    | 'UK_SORT_CODE'
    | 'SWIFT_CODE'
    | 'BSB_CODE';
  readonly referenceType: string;
  /**
   * The field of a reference section that takes the bank's code whole. Canadian codes are split
   * over two fields instead.
   */
  readonly codeField: keyof BankReferenceSection;
  readonly hasIban?: boolean;
};

/**
 * Serves every country without an entry in SCHEMES, such as CH, and is the base of the German
 * entry.
 */
const ABROAD: Scheme = {
  method: 'CASH_WIRE',
  identifierType: 'SWIFT_CODE',
  referenceType: 'INTL',
  codeField: 'swiftBicNumber',
  hasIban: true,
};

/**
 * DE overrides only the method and the reference type, so it keeps the SWIFT code and the IBAN of
 * ABROAD.
 */
const SCHEMES: Readonly<Record<string, Scheme>> = {
  US: {
    method: 'CASH_ACH',
    identifierType: 'USA_ABA_NUMBER',
    referenceType: 'US',
    codeField: 'usBankAbaNumber',
  },
  CA: {
    method: 'CASH_EFT',
    identifierType: 'CANADIAN',
    referenceType: 'CA',
    codeField: 'cdnBankFinNumber',
  },
  GB: {
    method: 'CASH_BACS',
    identifierType: 'UK_SORT_CODE',
    referenceType: 'UK',
    codeField: 'ukBankSortCode',
  },
  DE: { ...ABROAD, method: 'CASH_EUR', referenceType: 'EUR' },
  AU: {
    method: 'CASH_WIRE',
    identifierType: 'BSB_CODE',
    referenceType: 'AU',
    codeField: 'bankBsbNumber',
  },
};

/**
 * An unlisted country falls back to ABROAD, so callers get a scheme for whatever country they
 * pass.
 */
export const schemeOf = (country: string): Scheme => SCHEMES[country] ?? ABROAD;

/**
 * `satisfies` checks each entry as a Bank while the exact country keys stay known to the type
 * checker. The Australian bank has no name on purpose of variety in the output: paymentBankAccount
 * then leaves out its `bankDetails`.
 */
const BANKS = {
  US: {
    country: 'US',
    currency: 'USD',
    name: 'First Harbor Bank',
    code: '011200365',
    accountNumber: '4410092731',
  },
  CA: {
    country: 'CA',
    currency: 'CAD',
    name: 'Rideau Savings Bank',
    code: '614-10202',
    accountNumber: '88120045',
  },
  GB: {
    country: 'GB',
    currency: 'GBP',
    name: 'Ouse Valley Bank',
    code: '20-45-77',
    accountNumber: '30118842',
  },
  DE: {
    country: 'DE',
    currency: 'EUR',
    name: 'Fuldabank',
    code: 'FULDDEFFXXX',
    accountNumber: 'DE02120300000000202051',
  },
  AU: { country: 'AU', currency: 'AUD', code: '062-184', accountNumber: '10457729' },
  CH: {
    country: 'CH',
    currency: 'USD',
    name: 'Meridian Bank',
    branch: 'Geneva',
    code: 'MRDNCHGG',
    accountNumber: 'CH9300762011623852957',
  },
} as const satisfies Record<string, Bank>;

/**
 * Keys are ten times the id, which leaves room for further methods of the same account: id 401
 * gets key 4010, and a second method would be 4011.
 */
const accountAt = (id: number, holder: string, bank: Bank): BankAccount => ({
  id,
  holder,
  bank,
  methods: [{ method: schemeOf(bank.country).method, key: id * 10 }],
});

/** One in each way that a bank account can look. */
const accountsOfOlga = (holder: string): readonly BankAccount[] => {
  // Ids follow the order of the list: US 501, GB 502, CA 503, DE 504, AU 505. The first two are
  // taken out by position to be given extras, so reordering the list moves those extras to other
  // banks.
  const [home, abroad, ...others] = [BANKS.US, BANKS.GB, BANKS.CA, BANKS.DE, BANKS.AU].map(
    (bank, index) => accountAt(501 + index, holder, bank),
  );
  // The US account gets a second method with key 5011, next to its 5010, so transactions offer it
  // twice. The British one carries the memo, the further credit and the intermediary.
  return [
    { ...home!, methods: [...home!.methods, { method: 'CASH_WIRE', key: 5011 }] },
    {
      ...abroad!,
      memo: 'Shares',
      furtherCredit: { holder: 'O. and P. Lindahl', accountNumber: '77-204418' },
      intermediary: BANKS.CH,
    },
    ...others,
  ];
};

/**
 * The functions below assign to the fields of the record that this returns for an account, so
 * their changes last only as long as the same record comes back.
 */
const kept = keptForAccount((account): Kept => {
  const { employeePK, name } = account.identity;
  const country = homeCountry(account);
  // Must come before the lookup in BANKS, which has no entry for IN.
  if (employeePK === '1002' || country === 'IN') {
    return { accounts: [], defaultKey: undefined };
  }
  const accounts =
    employeePK === '1051'
      ? accountsOfOlga(name)
      : [accountAt(401, name, BANKS[country]), accountAt(402, name, BANKS.CH)];
  // The first method of the first account is the default at the start: 4010, or 5010 for
  // participant 1051.
  return { accounts, defaultKey: accounts[0]?.methods[0]?.key };
});

export const bankAccountsOf = (account: Account): readonly BankAccount[] => kept(account).accounts;

export const addBankAccount = (
  account: Account,
  {
    methods,
    ...added
  }: Pick<BankAccount, 'holder' | 'bank' | 'memo'> & {
    readonly methods: readonly CashMethod[];
  },
): void => {
  // The caller gives methods without keys; the id and the keys are made here, so they cannot clash
  // with those in the list.
  const all = kept(account);
  // Starts from 500 even when the list is empty or holds only lower ids: after 401 and 402 comes
  // 501, after 505 comes 506. Its methods are then keyed 5060, 5061 and so on, in the order given.
  const id = Math.max(500, ...all.accounts.map(one => one.id)) + 1;
  const withKeys = methods.map((method, index) => ({ method, key: id * 10 + index }));
  all.accounts = [...all.accounts, { ...added, id, methods: withKeys }];
  // An existing default stays. Only an account without one takes the first new method, and with no
  // methods given it remains undefined.
  all.defaultKey ??= withKeys[0]?.key;
};

/**
 * True when any one of the account's methods is the default, since the default belongs to a
 * method.
 */
export const isDefault = (account: Account, { methods }: BankAccount): boolean =>
  methods.some(({ key }) => key === kept(account).defaultKey);

export const removeBankAccount = (account: Account, removed: BankAccount): void => {
  const all = kept(account);
  // Compares by identity, so the caller must pass an object taken from bankAccountsOf and not a
  // copy; a copy would leave the list as it is.
  all.accounts = all.accounts.filter(one => one !== removed);
  // Works after the filtering because it looks at the methods of the removed account, not at the
  // list. No other account is promoted: the default stays empty until one is chosen or added.
  if (isDefault(account, removed)) {
    all.defaultKey = undefined;
  }
};

/** Whether there is such a way of payment. */
export const setDefaultMethod = (account: Account, chosenKey: string): boolean => {
  const all = kept(account);
  // Searches the methods of all accounts. Keys are numbers while the choice arrives as text, hence
  // the conversion.
  const chosen = all.accounts
    .flatMap(({ methods }) => methods)
    .find(({ key }) => String(key) === chosenKey);
  // An unknown key leaves the former default in place, and the result is then false.
  all.defaultKey = chosen?.key ?? all.defaultKey;
  return chosen !== undefined;
};

/**
 * Keeps the last four characters: "4410092731" becomes "•••• 2731".
 */
const maskedNumber = (accountNumber: string): string => `•••• ${accountNumber.slice(-4)}`;

const bankIdentifierOf = ({ country, code }: Bank): PaymentBankIdentifier => {
  const type = schemeOf(country).identifierType;
  // Only Canadian codes use the parts: "614-10202" gives institution 614 and transit 10202. A
  // British "20-45-77" is also split here, but is passed on whole.
  const [institutionNumber, transitNumber] = code.split('-');
  return type === 'CANADIAN'
    ? { type, institutionNumber, transitNumber }
    : { type, identifier: code };
};

const paymentBankAccount = (bank: Bank): PaymentBankAccount => ({
  accountIdentifier: {
    type: schemeOf(bank.country).hasIban ? 'IBAN' : 'ACCOUNT_NUMBER',
    label: schemeOf(bank.country).hasIban ? 'IBAN' : undefined,
    maskedIdentifier: maskedNumber(bank.accountNumber),
    unmaskedIdentifier: bank.accountNumber,
  },
  bankIdentifier: bankIdentifierOf(bank),
  bankDetails: bank.name ? { bankName: bank.name, branchName: bank.branch } : undefined,
  accountCurrency: bank.currency,
  domiciledCountry: bank.country,
});

/** The accounts as the settings show them. */
export const paymentInstructionsOf = (account: Account): readonly PaymentInstruction[] => {
  const { accounts, defaultKey } = kept(account);
  const words = wordsIn(account.dialect);
  // Optional parts stay undefined when the account lacks them, and the memo's label appears only
  // together with a memo.
  return accounts.map(({ id, holder, bank, methods, memo, furtherCredit, intermediary }) => ({
    paymentInstructionId: id,
    bankAccount: paymentBankAccount(bank),
    accountDetails: {
      accountHolderName: holder,
      memo,
      memoLabel: memo && bankAccountWordsIn(account.dialect).memo,
    },
    intermediaryBankAccount: intermediary && paymentBankAccount(intermediary),
    furtherCreditDetails: furtherCredit && {
      subAccountHolderName: furtherCredit.holder,
      subAccountHolderNumberMasked: maskedNumber(furtherCredit.accountNumber),
      subAccountHolderNumberUnmasked: furtherCredit.accountNumber,
    },
    enabledDeliveryMethods: methods.map(({ method, key }) => ({
      deliveryMethodCode: method,
      label: words[method],
      isDefault: key === defaultKey,
      userBankReferenceId: key,
    })),
  }));
};

const referenceSection = (bank: Bank): BankReferenceSection => {
  const { referenceType, codeField, hasIban } = schemeOf(bank.country);
  // For CA the two parts fill separate fields below; for other countries the unsplit code goes
  // into the scheme's `codeField`.
  const [institution, transit] = bank.code.split('-');
  return {
    bankReferenceType: referenceType,
    bankName: bank.name,
    branchName: bank.branch,
    domiciledCountry: bank.country,
    accountCurrency: bank.currency,
    [hasIban ? 'intlBankIbanNumber' : 'accountNumber']: bank.accountNumber,
    ...(referenceType === 'CA'
      ? { cdnBankFinNumber: institution, cdnTransitNumber: transit }
      : { [codeField]: bank.code }),
  };
};

/** The same accounts as transactions offer them: once for each way in which they are paid. */
export const bankReferencesOf = (
  account: Account,
): NonNullable<DeliveryInstructionsSelectionData['storedBankReferences']> => {
  const { accounts, defaultKey } = kept(account);
  // An account with two methods yields two references that differ only in method and default mark;
  // one without methods yields none.
  return accounts.flatMap(({ holder, bank, methods, furtherCredit, intermediary }) =>
    methods.map(({ method, key }) => {
      const bankReference: BankReference = {
        accountHolderName: holder,
        subAccountHolderName: furtherCredit?.holder,
        subAccountHolderNumber: furtherCredit?.accountNumber,
        deliveryMethodType: method,
        mainSection: referenceSection(bank),
        ibSection: intermediary && referenceSection(intermediary),
      };
      // The mark is either true or undefined, never false.
      return { bankReference, defaultSelection: key === defaultKey || undefined };
    }),
  );
};
