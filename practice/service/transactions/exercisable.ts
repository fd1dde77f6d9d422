/*
 * Picks out of a participant's holdings the grants that a request names, and turns each into the
 * record that the app shows for an exercise. The lookup pairs a grant with its award type, and the
 * record builder reads both, adding market price, pending movements and any savings contract.
 * Nothing is stored here: quantities and prices are worked out again from the holdings on each
 * call. The discount and the search for an awaited grant are shared with the exercise routes, so
 * offer and check go by the same rules.
 */
import { contractsOf } from '../portfolio/currentContracts';
import { fundPKOf, isOnExchange, priceOf } from '../funds';
import { awardTypesOf, grantQuantities, isInProgress, unitWorth } from '../portfolio/grants';
import type { CurrentAwardType, CurrentGrant } from '../portfolio/grants';
import type { Holdings } from '../holdings';
import { jsonMoney, money, times } from '../money';
import { expiryDate, maturityDate } from '../savings-contracts/savingsContracts';
import { quantityOfAll } from '../transactions';
import type { Words } from '../words';

/** By how much prices may fall until shares are sold, as a fraction. */
export const DISCOUNT = '0.05';

/**
 * The award type travels with its grant because the award name and the savings flag are read from
 * the type, not from the grant.
 */
export type Exercisable = { readonly grant: CurrentGrant; readonly awardType: CurrentAwardType };

/**
 * The result follows the order of the holdings, not of the keys. A key without a grant drops out
 * silently, and a key given twice still yields its grant once.
 */
export const exercisablesOf = (
  holdings: Holdings,
  employeeGrantPKs: readonly string[],
): readonly Exercisable[] =>
  awardTypesOf(holdings).flatMap(awardType =>
    awardType.grants
      .filter(({ employeeGrantPK }) => employeeGrantPKs.includes(employeeGrantPK))
      .map(grant => ({ grant, awardType })),
  );

const pendingQuantity = (grant: CurrentGrant) =>
  quantityOfAll(grant.movements.filter(isInProgress));

/** The grant that still has to be exercised before this one. */
export const awaitedGrant = (
  { exercise }: CurrentGrant,
  holdings: Holdings,
): CurrentGrant | undefined =>
  awardTypesOf(holdings)
    .flatMap(({ grants }) => grants)
    .find(
      grant =>
        grant.employeeGrantPK === exercise?.waitsFor &&
        grantQuantities(grant).available.plus(pendingQuantity(grant)).gt(0),
    );

/**
 * A grant without a price counts as costing 0. Equality counts as underwater too: at a market
 * price of 10, an option price of 10 gives true and 9.99 gives false.
 */
export const isUnderwater = ({ fund, price = 0 }: CurrentGrant): boolean =>
  priceOf(fund).amount.lte(price);

/**
 * Excludes what is underwater already, so the two flags are never both true. At a market price of
 * 100 the lowered price is 95: option prices from 95 to just under 100 give true, 94 gives false.
 */
const isAlmostUnderwater = (grant: CurrentGrant): boolean =>
  !isUnderwater(grant) &&
  priceOf(grant.fund)
    .amount.times(1 - Number(DISCOUNT))
    .lte(grant.price ?? 0);

export const contractSummary = (holdings: Holdings, { employeeGrantPK }: CurrentGrant) => {
  // Grants that no savings contract points to have no summary, so the result is undefined for
  // them.
  const contract = contractsOf(holdings).find(one => one.employeeGrantPK === employeeGrantPK);
  return (
    contract && {
      contractPK: contract.contractPK,
      contractNumber: contract.number,
      contractStartDate: contract.start,
      contractTermInYears: contract.termInYears,
      maturityDate: maturityDate(contract),
      expiryDate: expiryDate(contract),
    }
  );
};

export const exercisableRecord = (
  { grant, awardType }: Exercisable,
  holdings: Holdings,
  words: Words,
) => {
  const { employeeGrantPK, fund, price = 0, exercise = {} } = grant;
  const { available, granted, vested } = grantQuantities(grant);
  const inMoney = (amount: number) => jsonMoney(money(amount, priceOf(fund).currency));
  // Puts the given price into a copy of the grant, so that the original and the adjusted price go
  // through the same reckoning over the whole available quantity.
  const gainAt = (optionPrice: number) =>
    jsonMoney(times(unitWorth({ ...grant, price: optionPrice }), available));
  const { adjustedPrice, isSettledInCash = false, canBeforeVesting = false, waitsFor } = exercise;
  // A grant settled in cash reports its available quantity in the cash fields and '0' as vested:
  // 40 available become '0' and '40', otherwise '40' and '0'. The unvested quantity is filled in
  // even where exercising before vesting is not allowed; realTimeEarlyExercisable tells the two
  // cases apart.
  return {
    employeeGrantPK,
    fundPK: fundPKOf(fund),
    // The two prices are taxed apart.
    multiSelectKey: `${fund} ${adjustedPrice === undefined ? '' : 'adjusted'}`,
    restrictedByCsoEeGrantPk: awaitedGrant(grant, holdings)?.employeeGrantPK,
    awardName: awardType.name,
    awardQualificationType: waitsFor ? 'NON_QUALIFIED' : 'QUALIFIED',
    grantName: grant.name,
    grantNumber: grant.number,
    grantDate: grant.date,
    grantPrice: inMoney(price),
    adjustedGrantPrice: adjustedPrice === undefined ? undefined : inMoney(adjustedPrice),
    pendingQuantity: pendingQuantity(grant).toFixed(),
    availableQuantityVested: isSettledInCash ? '0' : available.toFixed(),
    availableQuantityUnvested: granted.minus(vested).toFixed(),
    realTimeEarlyExercisable: canBeforeVesting,
    cashSarPrimary: isSettledInCash,
    cashSarAvailableQuantity: isSettledInCash ? available.toFixed() : '0',
    cashSarEstimatedGain: isSettledInCash ? gainAt(price) : undefined,
    underwater: isUnderwater(grant),
    almostUnderwater: isAlmostUnderwater(grant),
    expireCancelDate: grant.endsOn,
    estimatedGain: gainAt(price),
    estimatedGainUsingAdjustedGrantPrice:
      adjustedPrice === undefined ? undefined : gainAt(adjustedPrice),
    fmvDisplayedDuringExercise: isOnExchange(fund),
    saye: awardType.isSaye ?? false,
    sayeSummary: contractSummary(holdings, grant),
    sayeProrationApplied: false,
    dictionaryValueAvailableForExercise: words.available,
    dictionaryValueAvailableForExerciseUnvested: words.availableUnvested,
    dictionaryValueEstimatedGain: words.estimatedValue,
    dictionaryValueExpireCancelDate: words.expiryDate,
    dictionaryValueAdjustedGrantPrice: words.adjustedGrantPrice,
  };
};
