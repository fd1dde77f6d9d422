import Big from 'big.js';
import { today } from '../dates';
import { priceOf } from '../funds';
import { groupBy } from '../groupBy';
import type { AwardType, Grant, Holdings, Vest } from '../holdings';
import { money, sum } from '../money';
import type { Money } from '../money';
import { savingsContractAwardType } from '../savings-contracts/savingsContracts';
import { counts, isUnderWay } from '../transactions';
import type { Exercise, Release } from '../transactions';

/** So many units of a grant, exercised or released. */
export type Movement = {
  readonly transaction: Exercise | Release;
  readonly quantity: number;
};

/** A grant as its transactions have left it. */
export type CurrentGrant = Grant & { readonly movements: readonly Movement[] };

export type CurrentAwardType = Omit<AwardType, 'grants'> & {
  readonly grants: readonly CurrentGrant[];
};

const movementsByGrant = ({ transactions }: Holdings) =>
  groupBy(
    transactions.flatMap(transaction =>
      (transaction.kind === 'EXERCISE' || transaction.kind === 'RELEASE') && counts(transaction)
        ? transaction.grants.map(part => ({ ...part, transaction }))
        : [],
    ),
    ({ employeeGrantPK }) => employeeGrantPK,
  );

export const awardTypesOf = (holdings: Holdings): readonly CurrentAwardType[] => {
  const { awardTypes, savingsContracts } = holdings;
  const movements = movementsByGrant(holdings);
  const all =
    savingsContracts.length > 0
      ? [...awardTypes, savingsContractAwardType(savingsContracts)]
      : awardTypes;
  return all
    .map(awardType => ({
      ...awardType,
      grants: awardType.grants
        .filter(({ isOffer }) => !isOffer)
        .map(grant => ({ ...grant, movements: movements.get(grant.employeeGrantPK) ?? [] })),
    }))
    .filter(({ grants }) => grants.length > 0);
};

export const hasEnded = ({ endsOn }: Grant): boolean => endsOn !== undefined && endsOn < today();

export const vestedQuantity = ({ quantity, dividendUnits = 0 }: Vest): Big =>
  Big(quantity).plus(dividendUnits);

export const isInProgress = ({ transaction }: Movement): boolean => isUnderWay(transaction);

/** What one unit would bring today: an option only what the share costs more than its price. */
export const unitWorth = ({ fund, price = 0 }: Grant): Money => {
  const share = priceOf(fund);
  const gain = share.amount.minus(price);
  return money(gain.gt(0) ? gain : 0, share.currency);
};

const total = (vests: readonly Vest[]): Big => sum(vests.map(vestedQuantity));

const moved = (movements: readonly Movement[]): Big =>
  sum(movements.map(({ quantity }) => Big(quantity)));

/** The units of a grant by what has become of them. One that ended holds none any more. */
export const grantQuantities = (grant: CurrentGrant) => {
  const granted = total(grant.vests);
  const vested = total(grant.vests.filter(({ date }) => date <= today()));
  const inProgress = moved(grant.movements.filter(isInProgress));
  const used = moved(grant.movements).minus(inProgress);
  const left = vested.minus(used).minus(inProgress);
  const isOver = hasEnded(grant);
  return {
    granted,
    vested,
    used,
    /** What lapses at the end. */
    unused: granted.minus(used).minus(inProgress),
    // Whoever may exercise before the vesting can have used more than has vested.
    available: isOver || left.lt(0) ? Big(0) : left,
    outstanding: isOver ? Big(0) : granted.minus(used),
  };
};
