/*
 * Holds the funds and cash positions of the practice world in one constant table and answers
 * questions about them by name. The table's own keys make up the `FundName` type, so an unknown
 * name fails to compile. The small getters read an entry through `fundOf`, while `fundWithPK` goes
 * the other way, from a key to the name. Quotes are worked out from the price and the previous
 * close.
 */
import { jsonMoney, money } from './money';
import type { Money } from './money';
import { inDays } from './dates';

type Fund = {
  readonly fundPK: string;
  readonly shortName: string;
  readonly longName: string;
  readonly currency: string;
  readonly price: number;
  readonly market: 'EXCHANGE' | 'PRIVATE' | 'CASH';
  /** Only on an exchange. */
  readonly previousClose?: number;
  /** In which steps the exchange takes prices; usually of a cent. */
  readonly priceStep?: number;
};

/**
 * `as const satisfies` checks each entry against `Fund` and still keeps the literal keys that
 * `FundName` is made of. Each `fundPK` has to be unique, because `fundWithPK` stops at the first
 * match.
 */
const FUNDS = {
  larkmoor: {
    fundPK: '9101',
    shortName: 'LRKM',
    longName: 'Larkmoor Instruments Inc.',
    currency: 'USD',
    price: 84.12,
    previousClose: 82.9,
    market: 'EXCHANGE',
  },
  tesselby: {
    fundPK: '9102',
    shortName: 'TSBY',
    longName: 'Tesselby Foods plc',
    currency: 'GBP',
    price: 6.48,
    previousClose: 6.57,
    market: 'EXCHANGE',
  },
  cranmere: {
    fundPK: '9103',
    shortName: 'CRN',
    longName: 'Cranmere Rail Ltd.',
    currency: 'CAD',
    price: 41.35,
    previousClose: 41.35,
    market: 'EXCHANGE',
  },
  oberthal: {
    fundPK: '9104',
    shortName: 'OBT',
    longName: 'Oberthal Antriebe AG',
    currency: 'EUR',
    price: 112.4,
    previousClose: 115.02,
    market: 'EXCHANGE',
  },
  quillfern: {
    fundPK: '9105',
    shortName: 'QUIL',
    longName: 'Quillfern Robotics',
    currency: 'USD',
    price: 14.75,
    market: 'PRIVATE',
  },
  dalmaji: {
    fundPK: '9106',
    shortName: 'DLMJ',
    longName: 'Dalmaji Optics Co.',
    currency: 'KRW',
    price: 95500,
    previousClose: 94800,
    priceStep: 100,
    market: 'EXCHANGE',
  },
  dollarCash: {
    fundPK: '9202',
    shortName: 'USD',
    longName: 'Cash',
    currency: 'USD',
    price: 1,
    market: 'CASH',
  },
  poundCash: {
    fundPK: '9203',
    shortName: 'GBP',
    longName: 'Cash',
    currency: 'GBP',
    price: 1,
    market: 'CASH',
  },
  yenCash: {
    fundPK: '9204',
    shortName: 'JPY',
    longName: 'Cash',
    currency: 'JPY',
    price: 1,
    market: 'CASH',
  },
  euroCash: {
    fundPK: '9201',
    shortName: 'EUR',
    longName: 'Cash',
    currency: 'EUR',
    price: 1,
    market: 'CASH',
  },
} as const satisfies Record<string, Fund>;

export type FundName = keyof typeof FUNDS;

/** Every exchange of the practice world is this one. */
export const EXCHANGE = 'NYSE';

export const tickerOf = (name: FundName): string => fundOf(name).shortName;

/**
 * The return type widens the entry to `Fund`. Without that, `previousClose` and `priceStep` could
 * not be read, since some entries lack them.
 */
const fundOf = (name: FundName): Fund => FUNDS[name];

export const fundPKOf = (name: FundName): string => fundOf(name).fundPK;

export const isOnExchange = (name: FundName): boolean => fundOf(name).market === 'EXCHANGE';

const isFundName = (name: string): name is FundName => name in FUNDS;

/**
 * `Object.keys` is typed as plain strings, so the filter is there for the type and drops no entry.
 * An undefined or unknown key matches nothing and gives undefined.
 */
export const fundWithPK = (fundPK: string | undefined): FundName | undefined =>
  Object.keys(FUNDS)
    .filter(isFundName)
    .find(name => fundPKOf(name) === fundPK);

export const isCashFund = (name: FundName): boolean => fundOf(name).market === 'CASH';

export const fundCurrency = (name: FundName): string => fundOf(name).currency;

/**
 * A fund without a step of its own falls back to 0.01 of its currency; `dalmaji` has one, 100 KRW.
 */
export const priceStepOf = (name: FundName): Money =>
  money(fundOf(name).priceStep ?? 0.01, fundOf(name).currency);

export const priceOf = (name: FundName): Money => money(fundOf(name).price, fundOf(name).currency);

export const simpleFundInfo = (name: FundName) => {
  const { fundPK, shortName, longName, currency, market } = fundOf(name);
  return {
    fundPK,
    shortName,
    longName,
    currency,
    cash: market === 'CASH',
    unitBased: false,
    privateStock: market === 'PRIVATE',
  };
};

/**
 * A caller may give another last price than the table's. It has to be in the fund's currency,
 * because the change is worked out on the bare amounts and then labelled with that currency.
 */
export const shortQuote = (name: FundName, last = priceOf(name)) => {
  const { fundPK, previousClose, currency } = fundOf(name);
  // Without a previous close there is no change to tell, so private stock and cash leave here with
  // a fair-market quote.
  if (previousClose === undefined) {
    return { fundPK, fmv: true, last: jsonMoney(last), fmvLastUpdateDate: inDays(-40) };
  }
  // For `larkmoor` at its own price this is 84.12 - 82.9 = 1.22, and 1.22 * 100 / 82.9 gives
  // "1.47" percent. A fall comes out negative: `tesselby` has -0.09 and "-1.37".
  const change = last.amount.minus(previousClose);
  return {
    fundPK,
    fmv: false,
    last: jsonMoney(last),
    change: jsonMoney(money(change, currency)),
    percentChange: change.times(100).div(previousClose).toFixed(2),
    quoteDelayMinutes: 15,
  };
};
