/*
 * Builds the list of holdings that the portfolio summary shows, as chunks for award types, plan
 * funds and certificates. Each builder first turns its holding into parts, takes the shared
 * quantities and values from chunkAmounts, and then adds a section of detail for its kind. How
 * amounts are told is asked anew for each chunk from its fund, so neighbouring chunks can be in
 * different currencies and must be converted before they are summed.
 */
import { activityRecord } from './activity';
import { certificateSummary } from './certificates';
import { isFree, plansOf } from './currentPlans';
import type { CurrentPlan } from './currentPlans';
import { convert } from '../exchangeRates';
import { fundCurrency, fundPKOf, isOnExchange, priceOf } from '../funds';
import type { FundName } from '../funds';
import { awardTypesOf, grantQuantities, hasEnded } from './grants';
import type { CurrentAwardType, CurrentGrant } from './grants';
import { groupBy } from '../groupBy';
import { grantHappenings } from './happenings';
import type { Certificate, Holdings, Lot } from '../holdings';
import { jsonMoney, money, sum, times } from '../money';
import {
  awardTypeParts,
  certificateParts,
  inState,
  planFundParts,
  quantityOf,
  worthOf,
} from './portfolioParts';
import type { Part } from './portfolioParts';
import { isFreeFromTax, isRestricted, isVested, lotQuantity } from './purchasePlans';
import type { Words } from '../words';

/** How amounts are to be told: in which currency and language, and whether values may be seen. */
export type Telling = {
  readonly currency: string;
  readonly words: Words;
  /**
   * Turning this off blanks the shared values of a chunk, while its quantities are still told.
   */
  readonly valuationsVisible: boolean;
};

/**
 * An undefined result makes the field vanish from the JSON, so readers must expect it to be
 * absent, not zero.
 */
const value = (parts: readonly Part[], { currency, valuationsVisible }: Telling) =>
  valuationsVisible ? jsonMoney(worthOf(parts, currency)) : undefined;

/**
 * What is in progress cannot be transacted, so a holding counts it among the unavailable. That of a private
 * company tells what has vested instead, and so has this.
 */
const chunkAmounts = (parts: readonly Part[], telling: Telling) => {
  // With 100 available and 50 in progress, a listed fund tells 100 available and 50 future; one
  // that is not on an exchange tells 150 and 0.
  const available = parts.filter(
    ({ state, fund }) => state === 'AVAILABLE' || (state === 'IN_PROGRESS' && !isOnExchange(fund)),
  );
  // Parts already taken as available are excluded by identity, which works because both filters
  // pass on the same objects. Copying parts in between would count them twice.
  const future = inState(parts, 'FUTURE', 'IN_PROGRESS').filter(part => !available.includes(part));
  const potential = inState(parts, 'POTENTIAL');
  // Each of the four states lands in exactly one of available, future and potential, so these
  // three add up to the total, in quantity as in value.
  return {
    outOfBalance: false,
    valuationsVisible: telling.valuationsVisible,
    totalQuantity: quantityOf(parts).toFixed(),
    availableQuantity: quantityOf(available).toFixed(),
    futureQuantity: quantityOf(future).toFixed(),
    potentialQuantity: quantityOf(potential).toFixed(),
    totalValue: value(parts, telling),
    availableValue: value(available, telling),
    futureValue: value(future, telling),
    potentialValue: value(potential, telling),
  };
};

/**
 * A grant that has ended is still listed here, marked as expired, although grantParts gives no
 * parts for it and it adds nothing to the chunk's totals.
 */
const grantSummary = (grant: CurrentGrant) => ({
  employeeGrantPK: grant.employeeGrantPK,
  grantName: grant.name,
  grantNumber: grant.number,
  grantDate: grant.date,
  expired: hasEnded(grant),
  outstandingQuantity: grantQuantities(grant).outstanding.toFixed(),
  fundPK: fundPKOf(grant.fund),
});

const awardTypeChunk = (awardType: CurrentAwardType, telling: Telling) => {
  const parts = awardTypeParts(awardType);
  const happenings = awardType.grants.flatMap(grant => grantHappenings(awardType, grant));
  // The spread of chunkAmounts brings outOfBalance as false, so the award type's own flag has to
  // come after it to take effect.
  return {
    chunkType: 'AWARD_TYPE',
    name: awardType.name,
    awardTypePK: awardType.awardTypePK,
    saye: awardType.isSaye ?? false,
    ...chunkAmounts(parts, telling),
    outOfBalance: awardType.outOfBalance ?? false,
    awardType: {
      grants: awardType.grants.map(grantSummary),
      activity: activityRecord(awardType, happenings, telling.currency, telling.words),
      awardFootnoteHtml: awardType.footnote,
      awardTypeFunds: [...groupBy(parts, ({ fund }) => fund)].map(([fund, ofFund]) => ({
        fundPK: fundPKOf(fund),
        totalQuantity: quantityOf(ofFund).toFixed(),
        availableQuantity: quantityOf(inState(ofFund, 'AVAILABLE')).toFixed(),
      })),
    },
  };
};

/**
 * Works from two lists: the lots, which are shares only, and the parts, which also hold money
 * waiting to be invested. Figures made with amounts leave that money out; those made with withCash
 * include it.
 */
const planFundChunk = (
  plan: CurrentPlan,
  planFund: CurrentPlan['funds'][number],
  telling: Telling,
) => {
  const { fund, held: lots } = planFund;
  const { currency } = telling;
  const parts = planFundParts(plan, planFund);
  // The price is converted once and then applied to every group of lots below, so all of them are
  // valued at the same rate.
  const price = convert(priceOf(fund), currency);
  const amounts = (some: readonly Lot[]) => {
    const quantity = lotQuantity(some);
    return {
      quantity: quantity.toFixed(),
      value: jsonMoney(times(price, quantity)),
    };
  };
  // Cash has no quantity, so it raises only the value: 7.5 shares worth 150 with 40 waiting give a
  // quantity of 7.5 and a value of 190.
  const withCash = (some: readonly Part[]) => ({
    quantity: quantityOf(some).toFixed(),
    value: jsonMoney(worthOf(some, currency)),
  });
  const available = lots.filter(isFree);
  // Only the plan's first fund can have such a part, so for its other funds this is empty and
  // cashAwaitingInvestment is left out.
  const waiting = parts.filter(({ quantity }) => !quantity);
  // The groups of lots cut the same total in different ways and overlap, so they must not be added
  // across. Vested and unvested make up the total, and so do restricted and unrestricted; the two
  // tax groups make up what is available. Available including restricted asks only that a lot has
  // vested and is not leaving.
  return {
    chunkType: 'SAVINGS_PLAN_FUND',
    name: plan.name,
    savingsPlanPK: String(plan.savingsPlanId),
    fundPK: fundPKOf(fund),
    ...chunkAmounts(parts, telling),
    savingsPlanFund: {
      savingsPlanType: plan.type,
      cashAwaitingInvestment: waiting.length > 0 ? value(waiting, telling) : undefined,
      total: amounts(lots),
      available: amounts(available),
      availableIncludingRestricted: amounts(lots.filter(lot => isVested(lot) && !lot.leavesOn)),
      vested: amounts(lots.filter(isVested)),
      unvested: amounts(lots.filter(lot => !isVested(lot))),
      unrestricted: amounts(lots.filter(lot => !isRestricted(lot))),
      restricted: amounts(lots.filter(isRestricted)),
      availableSubjectToTax: amounts(available.filter(lot => !isFreeFromTax(lot))),
      availableFreeFromTax: amounts(available.filter(isFreeFromTax)),
      totalIncludingCai: withCash(parts),
      availableIncludingCai: withCash(inState(parts, 'AVAILABLE')),
      moneySourceBreakdownToBeShown: true,
      moneySources: [...groupBy(lots, ({ moneySource }) => moneySource)].map(
        ([moneySourceLabel, ofSource]) => ({ moneySourceLabel, total: amounts(ofSource) }),
      ),
    },
  };
};

/**
 * Cancelled certificates are listed on their own and count neither in the amount invested nor in
 * the values, since certificateParts drops them as well.
 */
const securitiesChunk = (certificates: readonly Certificate[], telling: Telling) => {
  const { currency, words } = telling;
  const held = certificates.filter(({ cancelled }) => !cancelled);
  const summaries = (some: readonly Certificate[]) =>
    some.map(certificate => certificateSummary(certificate, currency));
  const parts = certificateParts(certificates);
  // The price paid is in the fund's own currency, so it is multiplied first and converted
  // afterwards: 10 shares at 12.5 are 125 in that currency before conversion.
  const invested = held.map(({ quantity, pricePaid, fund }) =>
    convert(times(money(pricePaid, fundCurrency(fund)), quantity), currency),
  );
  // The chunk appears as soon as there is a certificate, cancelled or not. If all are cancelled,
  // it has no parts and no subtotals but still names the fund of the first one.
  return {
    chunkType: 'SECURITIES',
    name: words.securities,
    fundPK: certificates[0] && fundPKOf(certificates[0].fund),
    ...chunkAmounts(parts, telling),
    securities: {
      totalCurrentValue: jsonMoney(worthOf(parts, currency)),
      totalAmountInvested: jsonMoney(money(sum(invested.map(({ amount }) => amount)), currency)),
      certificateSummaries: summaries(held),
      cancelledCertificateSummaries: summaries(certificates.filter(({ cancelled }) => cancelled)),
      subtotals: [...groupBy(parts, ({ typeName }) => typeName)].map(([label, ofType]) => ({
        label,
        currentValue: value(ofType, telling),
        issuedQuantity: quantityOf(ofType).toFixed(),
      })),
    },
  };
};

/**
 * One chunk for each award type and each fund of a plan, and one for all certificates. How each is
 * told can depend on its fund.
 */
export const portfolioChunks = (holdings: Holdings, telling: (fund?: FundName) => Telling) => [
  ...awardTypesOf(holdings).map(awardType =>
    awardTypeChunk(awardType, telling(awardType.grants[0]?.fund)),
  ),
  ...plansOf(holdings).flatMap(plan =>
    plan.funds.map(planFund => planFundChunk(plan, planFund, telling(planFund.fund))),
  ),
  ...(holdings.certificates.length > 0
    ? [securitiesChunk(holdings.certificates, telling(holdings.certificates[0]?.fund))]
    : []),
];
