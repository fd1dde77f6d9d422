/*
 * Works out which lots of each plan and fund can leave now, and shapes them into the records that
 * a withdrawal starts from. withdrawablesOf selects and sorts the lots, and withdrawableRecord
 * groups them by money source and describes each lot as a tranche. keyOf and codeOfSource make the
 * names by which a later request points back to a fund and a kind of money, so changing either
 * changes what requests must send.
 */
import type Big from 'big.js';
import type { WithdrawalPreMode } from '../../../app/transactions/withdrawal/withdrawalRecord';
import type {
  LaunchMoneySource,
  LaunchSavingsPlanFund,
  LaunchTranche,
} from '../../../app/transactions/withdrawal/withdrawalAnswers';
import { plansOf } from '../portfolio/currentPlans';
import type { CurrentPlan, HeldLot } from '../portfolio/currentPlans';
import { addMonths, inDays, today } from '../dates';
import { orderOffer } from './exchange';
import type { Exchange } from './exchange';
import { fundCurrency, fundPKOf, isCashFund, isOnExchange, priceOf } from '../funds';
import type { FundName } from '../funds';
import { groupBy } from '../groupBy';
import type { Holdings, PurchasePlan } from '../holdings';
import { jsonMoney, money, times } from '../money';
import { isFreeFromTax, isRestricted, isVested, lotQuantity } from '../portfolio/purchasePlans';
import type { Words } from '../words';

/** What a plan holds in one fund that can be sold or transferred now. */
export type Withdrawable = {
  readonly plan: CurrentPlan;
  readonly fund: FundName;
  /** Oldest first. */
  readonly lots: readonly HeldLot[];
  /** Of kinds of money that the plan does not let go. */
  readonly closedLots: readonly HeldLot[];
};

export const withdrawablesOf = (holdings: Holdings): readonly Withdrawable[] =>
  plansOf(holdings).flatMap(plan =>
    plan.funds.flatMap(({ fund, held }) => {
      // Lots that have not vested or have a leaving date are left out. The order by date matters
      // later, because a withdrawal takes the lots from the front, oldest first. toSorted copies,
      // so the plan's own list keeps its order.
      const lots = held
        .filter(lot => isVested(lot) && !lot.leavesOn)
        .toSorted((a, b) => a.date.localeCompare(b.date));
      const isClosed = ({ moneySource }: HeldLot) => !!plan.closedSources?.includes(moneySource);
      const open = lots.filter(lot => !isClosed(lot));
      // A fund whose lots are all closed gives no entry, so closed lots are only ever seen beside
      // open ones.
      return open.length > 0 ? [{ plan, fund, lots: open, closedLots: lots.filter(isClosed) }] : [];
    }),
  );

/** What the participant came for can be done with it. */
export const isFitFor =
  (preMode: WithdrawalPreMode) =>
  ({ fund }: Withdrawable): boolean =>
    isCashFund(fund) === (preMode === 'TRANSFER_CASH');

/**
 * The plan alone would not do, as it can hold several funds. Requests send this key back as
 * savingsPlanFundPK.
 */
export const keyOf = ({ plan, fund }: Withdrawable): string =>
  `${plan.savingsPlanId}-${fundPKOf(fund)}`;

/**
 * The plan's own choice counts only for funds on an exchange, where REALTIME is the default. Other
 * funds sell in bulk whatever the plan says.
 */
export const waysOfSale = ({ sales }: PurchasePlan, fund: FundName) =>
  isOnExchange(fund) ? (sales ?? ['REALTIME']) : (['BULK'] as const);

/** As the service names a kind of money. */
export const codeOfSource = (moneySource: string): string =>
  moneySource.toUpperCase().replaceAll(' ', '_');

/** Plans sell at a discount. */
const PAID = 0.85;

const tranche = (lot: HeldLot, fund: FundName): LaunchTranche => {
  // Where the lot has no price paid, 85% of the fund's price stands in for it: a price of 20 gives
  // 17.
  const paid =
    lot.pricePaid === undefined
      ? times(priceOf(fund), PAID)
      : money(lot.pricePaid, fundCurrency(fund));
  // The cost basis below is worked out from the same rounded price, so that the two agree:
  // 10.12346 becomes 10.1235, and 100 shares come to 1012.35.
  const price = jsonMoney(money(paid.amount.round(4), paid.currency));
  // Both date tests turn on exact days. A lot of 10 March 2023 is LONG from 10 March 2024 on, and
  // a lot exactly 30 days old is no longer within 30 days.
  return {
    acquisitionDate: lot.date,
    purchaseDate: lot.date,
    subscriptionDate: addMonths(lot.date, -6),
    quantity: String(lot.quantity),
    costBasis: jsonMoney(times(money(paid.amount.round(4), paid.currency), lot.quantity)),
    costBasisPerShare: price,
    purchasePrice: price,
    vestDate: lot.vestsOn,
    vestDateInFuture: !isVested(lot),
    unrestrictedDate: lot.unrestrictedOn,
    unrestrictedDateInFuture: isRestricted(lot),
    gainOrLossType: addMonths(lot.date, 12) <= today() ? 'LONG' : 'SHORT',
    within30Days: lot.date > inDays(-30),
  };
};

const text = (quantity: Big): string => quantity.toFixed();

const moneySourceRecord = (
  name: string,
  lots: readonly HeldLot[],
  fund: FundName,
  words: Words,
): LaunchMoneySource => ({
  moneySource: codeOfSource(name),
  moneySourceLabel: name,
  withdrawableIncludingRestricted: text(lotQuantity(lots)),
  withdrawableUnrestrictedOnly: text(lotQuantity(lots.filter(lot => !isRestricted(lot)))),
  withdrawableRestrictedOnly: text(lotQuantity(lots.filter(isRestricted))),
  sortedTranches: lots.map(lot => tranche(lot, fund)),
  sipWithdrawalLabel: name,
  sipWithdrawalInstructions: words.cashOfIncentivePlan,
});

/**
 * Acquisitions can be picked one by one only where the plan says so; the plan type then merely
 * decides between the two forms of picking.
 */
const trancheType = ({ picksAcquisitions, type }: PurchasePlan): string => {
  if (!picksAcquisitions) {
    return 'NONE';
  }
  return type === 'US_423' ? 'ALLOW_PURCHASE_TRANCHE_SELECTION' : 'TRANCHE_BASED_PLAN';
};

/**
 * Shared by the general list and the one for fractional orders above one share.
 * LIMIT_GOOD_TILL_CANCEL is added to the general list alone, and fractional orders below one share
 * get MARKET only.
 */
const LIMIT_ORDERS = ['LIMIT', 'LIMIT_ONE_DAY'] as const;

/** One fund as the first page of a withdrawal lists it, with all that the later pages ask of it. */
export const withdrawableRecord = (
  withdrawable: Withdrawable,
  exchange: Exchange,
  words: Words,
): LaunchSavingsPlanFund => {
  // The closed lots count only in the allocation blocks of a UK_SIP plan; the money sources on
  // offer are built from the open lots. A plan without decimalPlaces allows no fractions, though
  // its precision is still given, as 6.
  const { plan, fund, lots, closedLots } = withdrawable;
  const { limitOrderSelectionData } = orderOffer(exchange, fund);
  const sales = waysOfSale(plan, fund);
  return {
    savingsPlanFundPK: keyOf(withdrawable),
    fundPK: fundPKOf(fund),
    savingsPlanType: plan.type,
    trancheType: trancheType(plan),
    // One estimate adds up only what is in one currency; cash is not estimated.
    multiSelectKey: isCashFund(fund) ? 'CASH' : fundCurrency(fund),
    moneySourcesHidden: false,
    moneySources: [...groupBy(lots, lot => lot.moneySource)].map(([name, ofSource]) =>
      moneySourceRecord(name, ofSource, fund, words),
    ),
    eligibleToSellSharesRealtime: sales.includes('REALTIME'),
    eligibleToSellSharesBulk: sales.includes('BULK'),
    fractionalAllowed: plan.decimalPlaces !== undefined,
    fractionalOrdersAllowed: plan.decimalPlaces !== undefined,
    companyDecimalPrecision: plan.decimalPlaces ?? 6,
    allowedOrderSubTypes: ['MARKET', ...LIMIT_ORDERS, 'LIMIT_GOOD_TILL_CANCEL'],
    allowedOrderSubTypesFractionalLessThanOne: ['MARKET'],
    allowedOrderSubTypesFractionalGreaterThanOne: ['MARKET', ...LIMIT_ORDERS],
    limitOrderSelectionData,
    sipAllocationBlocks:
      plan.type === 'UK_SIP'
        ? [...lots, ...closedLots].map(lot => ({
            moneySource: codeOfSource(lot.moneySource),
            quantity: String(lot.quantity),
            freeFromIncomeTaxAndNic: isFreeFromTax(lot),
            notIncurringForfeiture: !isRestricted(lot),
          }))
        : undefined,
  };
};
