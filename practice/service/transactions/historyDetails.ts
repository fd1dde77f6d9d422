/*
 * Builds the detailed view of a recorded transaction, with one builder for each kind. Most start
 * from a common part holding status, outcome, delivery and order, add the fields of their kind,
 * and let the transaction's own rare details overwrite anything before them. The offering release
 * has a layout of its own and shares only the smaller helpers. Amounts are derived from the
 * transaction and the account's holdings whenever a detail is asked for, and a value that cannot
 * be worked out is left undefined instead of being shown as zero.
 */
import type Big from 'big.js';
import { totalOf } from './amounts';
import { breakdownOf, summaryOf } from './breakdowns';
import { deliveredTo } from './destinations';
import { EXCHANGE, fundCurrency, isCashFund, simpleFundInfo, tickerOf } from '../funds';
import { awardTypesOf } from '../portfolio/grants';
import { groupBy } from '../groupBy';
import { apiTypeOf, historyItem, statusCodeOf, withdrawalUnit } from './historyItems';
import { jsonMoney, money, moneyText } from '../money';
import { optionPrice, outcomeOf, sharePrice, soldQuantity } from './outcomes';
import { enteredAt, quantityOfAll, transactionQuantity } from '../transactions';
import type {
  DividendPayment,
  Exercise,
  GrantQuantity,
  Release,
  ReleaseElection,
  SavingsRefund,
  Transaction,
  Withdrawal,
} from '../transactions';
import { wordsIn } from '../words';
import type { Account } from '../world';

const EXCHANGE_TIME_ZONE = 'ET';

/**
 * Only a missing amount gives undefined. A price of 0 is a real price and is written as money in
 * the currency of the fund.
 */
const perShare = ({ fund }: Transaction, amount: Big | number | undefined) =>
  amount === undefined ? undefined : jsonMoney(money(amount, fundCurrency(fund)));

const symbolAndExchange = ({ fund }: Transaction): string => `${tickerOf(fund)} (${EXCHANGE})`;

/**
 * A transaction without an order gives an empty list, not undefined.
 */
const fillRecords = (transaction: Transaction) =>
  (transaction.order?.fills ?? []).map(({ time, quantity, price }) => ({
    fillDateTime: time,
    fillQuantity: String(quantity),
    fillPrice: perShare(transaction, price),
    exchangeRate: '',
  }));

const orderRecord = (transaction: Transaction, account: Account) => {
  // Transactions that placed no order have no order record at all, which differs from an order
  // that has no fills yet.
  const { order, date, state } = transaction;
  if (!order) {
    return undefined;
  }
  const { type, limitPrice, goodTillDate, fills } = order;
  const words = wordsIn(account.dialect);
  const filled = quantityOfAll(fills);
  // The first ten characters of a fill's time are its day. Fills on one day leave a single entry
  // and that day is shown; fills spread over two days leave two, and no unique date is given.
  const days = new Set(fills.map(({ time }) => time.slice(0, 10)));
  // The quantity ordered comes from the transaction and the quantity filled from the fills, so the
  // two may differ. For the status, PENDING is looked at first and means open; after that any fill
  // means filled, and an order without fills takes the word of the transaction's state. An average
  // price needs at least one fill.
  return {
    orderQuantity: soldQuantity(transaction).toFixed(),
    limitOrder: type !== 'MARKET',
    limitPrice: perShare(transaction, limitPrice),
    goodTillCancel: type === 'LIMIT_GOOD_TILL_CANCEL',
    goodTillDate,
    formattedSymbolAndExchange: symbolAndExchange(transaction),
    orderDate: date,
    orderStatusDescription:
      state === 'PENDING' ? words.orderOpen : words[filled.gt(0) ? 'orderFilled' : state],
    totalFillQuantity: filled.toFixed(),
    weightedAverageFillPrice: filled.gt(0)
      ? perShare(transaction, sharePrice(transaction))
      : undefined,
    uniqueFillDate: days.size === 1 ? [...days][0] : undefined,
    exchangeFriendlyTzShortName: EXCHANGE_TIME_ZONE,
    fillsIfNotTooMany: fillRecords(transaction),
  };
};

/** What the detail records of all but the offering releases have in common. */
const commonDetail = (transaction: Transaction, account: Account) => {
  const { holdings, dialect } = account;
  const { delivery, settlesOn, disclaimerHtml } = transaction;
  const words = wordsIn(dialect);
  // Undefined where no outcome can be given; summary and breakdown are then left out. A breakdown
  // also needs a gross amount above zero, so a transaction that brought in nothing has a summary
  // at most.
  const outcome = outcomeOf(transaction, holdings);
  return {
    listItem: historyItem(transaction, holdings, words),
    txApiType: apiTypeOf(transaction),
    status: statusCodeOf(transaction),
    statusComplete: transaction.state === 'COMPLETE',
    historical: false,
    summary: outcome && summaryOf(outcome),
    txBreakdown: outcome?.amounts.gross.gt(0) ? breakdownOf(outcome, words) : undefined,
    settlementDate: settlesOn,
    shareDeliveryInstructions:
      delivery && deliveredTo(account, delivery.shareDeliveryMethod, delivery),
    cashDeliveryInstructions:
      delivery && deliveredTo(account, delivery.cashDeliveryMethod, delivery),
    order: orderRecord(transaction, account),
    transactionDisclaimerHtml: disclaimerHtml,
  };
};

/**
 * Looks up each part of a transaction among all award types. The number at the end of the
 * reference is the place of the part in the transaction, not in the result: if the second of three
 * parts has no grant in the holdings, the records end in -1 and -3.
 */
const grantRecords = (
  transaction: Transaction,
  parts: readonly GrantQuantity[],
  { holdings }: Account,
) =>
  parts.flatMap(({ employeeGrantPK, quantity }, index) =>
    awardTypesOf(holdings).flatMap(awardType =>
      awardType.grants
        .filter(grant => grant.employeeGrantPK === employeeGrantPK)
        .map(grant => ({
          referenceNumber: `${transaction.reference}-${index + 1}`,
          quantity: String(quantity),
          grantName: grant.name,
          grantNumber: grant.number,
          grantDate: grant.date,
          grantPriceUsed: perShare(transaction, optionPrice(transaction, grant)),
          marketPriceAtTimeOfGrant: perShare(transaction, grant.priceAtGrant),
          hideMarketPrice: false,
          awardTypeName: awardType.name,
        })),
    ),
  );

export const shareTransactionDetail = (transaction: Exercise | Release, account: Account) => {
  const { key, method, date, grants, directionFormHtml, rareDetails } = transaction;
  const quantity = quantityOfAll(grants).toFixed();
  const price = perShare(transaction, sharePrice(transaction));
  // A certificate belongs to the transaction whose key it carries as isotGroupPK. Most fields that
  // depend on it stay undefined when none was issued.
  const certificate = account.holdings.certificates.find(({ isotGroupPK }) => isotGroupPK === key);
  // The one price per share serves as market value and as price at entry, and for a release with
  // shares withheld also as the price of those. The rare details have to stay last, since they are
  // meant to replace derived fields.
  return {
    ...commonDetail(transaction, account),
    methodDescription: wordsIn(account.dialect)[method],
    stockCertificateNumber: certificate?.number,
    stockCertificatePK: certificate?.stockCertificatePK,
    grants: grantRecords(transaction, grants, account),
    quantityRequested: quantity,
    quantityWithFactor: quantity,
    quantityFactorShouldBeShown: false,
    fmv: price,
    netWithheldPrice: transaction.kind === 'RELEASE' && transaction.withheld ? price : undefined,
    marketPriceAtEntry: price,
    transactionDate: date,
    createdInstant: enteredAt(transaction),
    directionForm1Html: directionFormHtml,
    ...rareDetails,
  };
};

/**
 * The paid amount takes the place of a quantity, so that the one grant behind the dividend can go
 * through the same lookup as the grants of an exercise.
 */
export const dividendDetail = (transaction: DividendPayment, account: Account) => ({
  ...commonDetail(transaction, account),
  methodDescription: wordsIn(account.dialect).DIVIDEND_PAYMENT,
  grants: grantRecords(
    transaction,
    [{ employeeGrantPK: transaction.employeeGrantPK, quantity: transaction.amount }],
    account,
  ),
  transactionDate: transaction.date,
  createdInstant: enteredAt(transaction),
  ...transaction.rareDetails,
});

export const electionDetail = (transaction: ReleaseElection, account: Account) => {
  // An election is shown with its first grant alone. If that grant is not in the holdings, the
  // grant fields are undefined and the rest of the detail still appears.
  const [grant] = grantRecords(transaction, transaction.grants, account);
  return {
    ...commonDetail(transaction, account),
    methodDescription: wordsIn(account.dialect)[transaction.method],
    grantName: grant?.grantName,
    grantNumber: grant?.grantNumber,
    grantDate: grant?.grantDate,
    marketPriceAtTimeOfGrant: grant?.marketPriceAtTimeOfGrant,
    hideMarketPrice: false,
    eventDate: transaction.releasesOn,
    ...transaction.rareDetails,
  };
};

/**
 * Lots from the same source are added up into one entry. With lots of 30 and 20 and a withdrawal
 * of 25 percent, the quantity is '50', the requested quantity '25' and the units for the
 * percentage '50'. Without a percentage, the requested quantity is '50' as well and the units are
 * left out.
 */
const moneySources = (transaction: Withdrawal, account: Account) => {
  const words = wordsIn(account.dialect);
  const { lots, percent, fund } = transaction;
  return [...groupBy(lots, ({ moneySource }) => moneySource)].map(([moneySource, ofSource]) => {
    const quantity = quantityOfAll(ofSource).toFixed();
    return {
      moneySource,
      moneySourceLabel: moneySource,
      quantity,
      quantityType: withdrawalUnit(transaction),
      quantityTypeDescription: isCashFund(fund) ? fundCurrency(fund) : words.shares,
      requestedWithdrawalQuantity: percent?.toString() ?? quantity,
      unitsForPercentageWithdrawal: percent === undefined ? undefined : quantity,
    };
  });
};

/**
 * The kind of the transaction doubles as the key of its description in the word list, so a new
 * kind needs a word of the same name.
 */
export const withdrawalDetail = (transaction: Withdrawal, account: Account) => ({
  ...commonDetail(transaction, account),
  simpleFundInfo: simpleFundInfo(transaction.fund),
  typeDescription: wordsIn(account.dialect)[transaction.kind],
  moneySources: moneySources(transaction, account),
  withdrawalDate: transaction.date,
  enteredDuringBlackout: false,
  ...transaction.rareDetails,
});

export const savingsRefundDetail = (transaction: SavingsRefund, account: Account) => {
  const { fund, kind, amount, date, rareDetails } = transaction;
  const words = wordsIn(account.dialect);
  // A refund has no lots to group, so its single source is written out here, with the whole amount
  // both as quantity and as requested quantity.
  return {
    ...commonDetail(transaction, account),
    simpleFundInfo: simpleFundInfo(fund),
    subTypeDescription: words[kind],
    moneySources: [
      {
        moneySource: 'SAVINGS',
        moneySourceLabel: words.savings,
        quantity: String(amount),
        quantityType: 'DOLLARS',
        quantityTypeDescription: fundCurrency(fund),
        requestedWithdrawalQuantity: String(amount),
      },
    ],
    withdrawalDate: date,
    enteredDuringBlackout: false,
    ...rareDetails,
  };
};

/** This younger interface writes money as text, and numbers as numbers. */
export const offeringReleaseDetail = (transaction: Withdrawal, account: Account) => {
  // Without a settlement day of its own, the release counts as settled on its date.
  const { fund, delivery, date, settlesOn = date, reference, toPlan, order } = transaction;
  const currency = fundCurrency(fund);
  const words = wordsIn(account.dialect);
  const outcome = outcomeOf(transaction, account.holdings);
  const text = (amount: Big) => moneyText(money(amount, currency));
  // Decides several fields together: with shares sold, the method is described as SELL_FOR_TXS and
  // the number appears; at zero it is NO_TXS_WH and the number is left out.
  const sold = soldQuantity(transaction);
  // Without an outcome both lists are empty, so the breakdown of fees is empty too, while price,
  // total and shares held are undefined.
  const { taxes = [], fees = [] } = outcome?.amounts ?? {};
  // Taxes and fees are shown in one list, taxes first, and the total below is taken over both.
  const charges = [...taxes, ...fees];
  return {
    data: {
      offeringReleaseSummary: {
        releaseMethodDescription: words[sold.gt(0) ? 'SELL_FOR_TXS' : 'NO_TXS_WH'],
        transactionDisclaimer: words.valueFootnote,
        proceedsCurrency: currency,
        shareDeliveryMethodDescription: deliveredTo(
          account,
          delivery?.shareDeliveryMethod,
          delivery ?? {},
        )?.deliveryMethodLabel,
        destinationPlanName: toPlan,
      },
      offeringReleaseTaxSummary: {
        releasePrice: outcome && text(outcome.price),
        totalReleased: transactionQuantity(transaction).toFixed(),
        sharedSold: sold.gt(0) ? sold.toFixed() : undefined,
        sharesHeld: outcome?.held.toFixed(),
        breakdownFeeDatas: charges.map(({ name, amount }) => ({
          feeName: words[name],
          amountPaid: text(amount),
        })),
        totalTax: outcome && text(totalOf(charges)),
      },
      releaseFills: (outcome ? (summaryOf(outcome).fillAmounts ?? []) : []).map(
        ({ fillType, quantity }) => ({ fillType, fillQuantity: Number(quantity) }),
      ),
      offeringReleaseOrderInfos: order
        ? [
            {
              orderQuantity: sold.toNumber(),
              orderDate: date,
              formattedSymbolAndExchange: symbolAndExchange(transaction),
              exchangeFriendlyTzShortName: EXCHANGE_TIME_ZONE,
              limitOrder: order.type !== 'MARKET',
              totalFillQuantity: quantityOfAll(order.fills).toNumber(),
              weightedAverageFillPrice: perShare(transaction, sharePrice(transaction)),
              fillsIfNotTooMany: order.fills.map(({ time, quantity, price }) => ({
                fillQuantity: quantity,
                fillDateTime: time,
                fillPrice: perShare(transaction, price),
              })),
              orderReferenceNumber: `O-${reference}`,
              settlementDate: settlesOn,
            },
          ]
        : [],
    },
  };
};
