/*
 * Answers two questions about delivery: which methods and destinations an account may choose from,
 * and where a given transaction went. Both draw on the same stored destinations of the account and
 * on its bank references, which come from the settings. `METHODS` links them: it names for each
 * method the field that holds its destination, and that name serves as key in the offer, in the
 * participant's choice and in the result.
 */
import type { Address } from '../../../app/core/values/formatAddress';
import type {
  DeliveryInstructions,
  DeliveryInstructionsSelectionData,
} from '../../../app/transactions/delivery/deliveryRecords';
import { homeCurrency, shownCurrency } from '../accountCurrency';
import { bankReferencesOf } from '../settings/bankAccounts';
import { homeCountry } from '../homeCountry';
import { isDeliveryMethod, METHODS } from './deliveryMethods';
import type { DeliveryMethod } from './deliveryMethods';
import { wordsIn } from '../words';
import { keptForAccount } from '../world';
import type { Account } from '../world';

/** Where a participant can have money and shares sent. What they add or remove replaces it. */
type Destinations = {
  /**
   * Bank references are not among these; they are read afresh from `bankReferencesOf` wherever
   * they are needed.
   */
  offered: Pick<
    DeliveryInstructionsSelectionData,
    'storedAddresses' | 'storedBrokerageReferences' | 'storedSrnReferences' | 'zbBrokerageAccount'
  >;
};

/**
 * `satisfies` checks each address but keeps the exact keys, so the compiler can tell whether every
 * home country has an entry here.
 */
const ADDRESSES = {
  US: {
    addressLine1: '48 Harbor Street',
    addressLine2: 'Apartment 5',
    city: 'Portland',
    province: 'US_ME',
    postalCode: '04101',
    country: 'US',
  },
  CA: {
    addressLine1: '210 Queen Street',
    city: 'Ottawa',
    province: 'CA_ON',
    postalCode: 'K1P 5E7',
    country: 'CA',
  },
  GB: { addressLine1: '7 Mill Lane', city: 'York', postalCode: 'YO1 7HU', country: 'GB' },
  IN: {
    addressLine1: '19 Banyan Road',
    city: 'Mysuru',
    postalCode: '570001',
    country: 'IN',
  },
  DE: { addressLine1: 'Lindenweg 12', city: 'Kassel', postalCode: '34117', country: 'DE' },
} as const satisfies Record<string, Address>;

export const homeAddress = (account: Account): Address => ADDRESSES[homeCountry(account)];

/** The one account at the firm to which shares and money can be sent. */
export const ZB_ACCOUNT = { branchNumber: '440', accountNumber: '18821' };

const destinationsOf = keptForAccount((account): Destinations => {
  const address = homeAddress(account);
  // The first entry of each list is the default, and `deliveredTo` falls back on it by position,
  // so the order matters. The P.O. box keeps the town of the home address but empties its second
  // line, or a flat number would stay in it.
  return {
    offered: {
      storedAddresses: [
        { address, defaultSelection: true },
        { address: { ...address, addressLine1: 'P.O. Box 311', addressLine2: '' } },
      ],
      storedBrokerageReferences: [
        {
          brokerageReference: {
            brokerageName: 'Tidewater Brokerage',
            clearingCode: '0443',
            clearingCodeType: 'DTC',
            accountNumber: 'TW-774120',
            accountCurrency: 'USD',
            contactName: 'Client Services',
            phoneNumber: '+1 207 555 0188',
            address: ADDRESSES.US,
          },
          defaultSelection: true,
        },
      ],
      storedSrnReferences: [
        {
          srnReference: {
            registeredName: account.identity.name,
            accountNumber: '00411873120',
            address,
          },
          defaultSelection: true,
        },
      ],
      zbBrokerageAccount: ZB_ACCOUNT,
    },
  };
});

/**
 * An account that has no `leaving` is not under control.
 */
const isUnderCurrencyControl = ({ holdings }: Account): boolean =>
  !!holdings.leaving?.isUnderCurrencyControl;

const methodsOffered = (account: Account): readonly DeliveryMethod[] => {
  const bankReferences = bankReferencesOf(account);
  const isOffered = (method: DeliveryMethod): boolean => {
    // Under currency control a wire is the only way for cash, and it is offered even without a
    // bank reference. Shares are not affected and go on to the rule below.
    if (isUnderCurrencyControl(account) && method.startsWith('CASH_')) {
      return method === 'CASH_WIRE';
    }
    // A method that pays to a bank needs a stored reference of just that method: `CASH_ACH` is not
    // offered for one of `CASH_EFT`. Methods with another destination need nothing.
    return (
      METHODS[method] !== 'bankReference' ||
      bankReferences.some(({ bankReference }) => bankReference?.deliveryMethodType === method)
    );
  };
  // The order of `METHODS` is the order of the offer.
  return Object.keys(METHODS).filter(isDeliveryMethod).filter(isOffered);
};

/** What a guided transaction offers for its delivery; each adds the rules of its own. */
export const deliveryOffer = (account: Account): DeliveryInstructionsSelectionData => ({
  allowedMethods: methodsOffered(account).map(method => ({
    deliveryMethod: method,
    label: wordsIn(account.dialect)[method],
    enabledForShareDelivery: method.startsWith('SHARES_'),
    enabledForAdrDelivery: method.startsWith('SHARES_'),
    enabledForCashDelivery: method.startsWith('CASH_'),
    enabledForCompanyExecDelivery: false,
  })),
  orderedAllowedChequeCurrencies: [...new Set([shownCurrency(account), 'USD', 'EUR'])],
  storedBankReferences: bankReferencesOf(account),
  ...destinationsOf(account).offered,
  ...(isUnderCurrencyControl(account)
    ? { currencyControlPK: '811', currencyControlMessage: wordsIn(account.dialect).currencyControl }
    : {}),
});

/** Where shares or money were sent; to the first destination when none was chosen. */
export const deliveredTo = (
  account: Account,
  code: string | null | undefined,
  chosen: DeliveryInstructions,
) => {
  // No method, no delivery: null and an empty code count alike.
  if (!code) {
    return undefined;
  }
  // A code outside `METHODS` has no known destination, so it serves as its own label.
  if (!isDeliveryMethod(code)) {
    return { deliveryMethodLabel: code };
  }
  const { offered } = destinationsOf(account);
  // The names must be those that `METHODS` uses, since the lookup below goes by them. A bank
  // reference has to fit the method, so it is searched for and not simply the first.
  const first = {
    address: offered.storedAddresses?.[0]?.address,
    bankReference: bankReferencesOf(account).find(
      ({ bankReference }) => bankReference?.deliveryMethodType === code,
    )?.bankReference,
    brokerageReference: offered.storedBrokerageReferences?.[0]?.brokerageReference,
    srnReference: offered.storedSrnReferences?.[0]?.srnReference,
    zbBrokerageAccount: offered.zbBrokerageAccount,
  };
  const destination = METHODS[code];
  // Needed only for its currency; for other destinations it stays undefined.
  const bank =
    destination === 'bankReference' ? (chosen.bankReference ?? first.bankReference) : undefined;
  // With neither a choice nor a stored entry the destination is undefined. Cash is paid in the
  // chosen cheque currency, else in that of the bank account, else in the home currency; shares
  // have none.
  return {
    deliveryMethodLabel: wordsIn(account.dialect)[code],
    [destination]: chosen[destination] ?? first[destination],
    paymentCurrency: code.startsWith('CASH_')
      ? (chosen.chequeCurrency ?? bank?.mainSection?.accountCurrency ?? homeCurrency(account))
      : undefined,
  };
};
