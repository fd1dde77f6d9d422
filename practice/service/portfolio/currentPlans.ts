/*
 * Works out what is still held in each plan by taking withdrawals off the lots that were bought.
 * plansOf picks the withdrawals that count and hands each fund its own, and heldLots splits the
 * lots into what stays and what is leaving. The lots as bought are kept beside the result.
 */
import type { Holdings, Lot, PurchasePlan } from '../holdings';
import { isRestricted, isVested } from './purchasePlans';
import { counts, isUnderWay, quantityOfAll, settlementDate } from '../transactions';
import type { LotQuantity, Transaction, Withdrawal } from '../transactions';

/** Shares of a lot that are still there. With `leavesOn` they are being sold or transferred. */
export type HeldLot = Lot & { readonly leavesOn?: string };

type CurrentPlanFund = PurchasePlan['funds'][number] & {
  /** What transactions have left of the lots that were bought. */
  readonly held: readonly HeldLot[];
};

export type CurrentPlan = Omit<PurchasePlan, 'funds'> & {
  readonly funds: readonly CurrentPlanFund[];
};

/** It may be sold or transferred now. */
export const isFree = (lot: HeldLot): boolean =>
  !lot.leavesOn && isVested(lot) && !isRestricted(lot);

/**
 * Goes by the presence of lots and not by kind, so a new kind of transaction with lots is
 * included.
 */
export const isWithdrawal = (transaction: Transaction): transaction is Withdrawal =>
  'lots' in transaction;

/**
 * A withdrawal names its lots by date and money source, so that pair must be unique within a fund.
 */
const isOf =
  (lot: Lot) =>
  ({ date, moneySource }: LotQuantity): boolean =>
    date === lot.date && moneySource === lot.moneySource;

const heldLots = (lots: readonly Lot[], withdrawals: readonly Withdrawal[]): readonly HeldLot[] => {
  if (withdrawals.length === 0) {
    return lots;
  }
  return lots.flatMap(lot => {
    const taken = withdrawals.flatMap(withdrawal =>
      withdrawal.lots.filter(isOf(lot)).map(({ quantity }) => ({ quantity, withdrawal })),
    );
    const left = quantityOfAll([lot]).minus(quantityOfAll(taken)).toNumber();
    // Of 100 shares with 30 sold and 20 on their way out, this gives one entry of 50 and one of 20
    // with its settlement date. A lot that is sold and settled in full gives none.
    return [
      ...(left > 0 ? [{ ...lot, quantity: left }] : []),
      ...taken
        .filter(({ withdrawal }) => isUnderWay(withdrawal))
        .map(({ quantity, withdrawal }) => ({
          ...lot,
          quantity,
          leavesOn: settlementDate(withdrawal),
        })),
    ];
  });
};

export const plansOf = ({ plans, transactions }: Holdings): readonly CurrentPlan[] => {
  const withdrawals = transactions.filter(isWithdrawal).filter(counts);
  return plans.map(plan => ({
    ...plan,
    funds: plan.funds.map(({ fund, lots }) => ({
      fund,
      lots,
      held: heldLots(
        lots,
        withdrawals.filter(one => one.savingsPlanId === plan.savingsPlanId && one.fund === fund),
      ),
    })),
  }));
};
