/*
 * Works out the to-do entries for a participant's home page. tasksOf reads the account's holdings
 * and sends single grants and enrolments through small builders, each of which returns an array of
 * no or one entry, so that flatMap joins the results and drops what does not apply. Acceptances
 * come first, then award elections, enrolments, expiring options and release elections.
 * Acceptances look at the award types as held, whereas expiry and release work on awardTypesOf
 * without the types flagged isSaye.
 */
import { awardElectionTasks } from '../enrolment/awardChoiceRoutes';
import { inDays, today } from '../dates';
import { enrollmentLinks, isOpenToJoin } from '../enrolment/enrolmentRecords';
import { fundPKOf, priceOf } from '../funds';
import {
  awardTypesOf,
  grantQuantities,
  hasEnded,
  unitWorth,
  vestedQuantity,
} from '../portfolio/grants';
import type { CurrentGrant } from '../portfolio/grants';
import type { Enrollment, Grant, PurchasePlan } from '../holdings';
import { money, moneyText, times } from '../money';
import { isInBlackout } from './notices';
import { electedMethod } from '../transactions/transactableSummary';
import { wordsIn } from '../words';
import type { Account } from '../world';

const EXPIRY_NOTICE_DAYS = 90;

/**
 * Needs a price, something unused and an end within the notice period; a grant that lacks one of
 * these gives no task.
 */
const optionExpiry = (grant: CurrentGrant, inBlackout: boolean): readonly object[] => {
  const { endsOn = '', price } = grant;
  const { unused } = grantQuantities(grant);
  // Dates are compared as text, so inDays must give them year first. The last day counts: with 90
  // days' notice, an option that ends in exactly 90 days is listed.
  const isNear = !hasEnded(grant) && endsOn <= inDays(EXPIRY_NOTICE_DAYS);
  if (price === undefined || unused.eq(0) || !isNear) {
    return [];
  }
  // The gain of one unit serves twice: multiplied by the unused quantity for the total, and
  // compared with zero for canExerciseUnderwater.
  const gain = unitWorth(grant);
  // The grant holds its price as a bare number, so the currency for grantPrice is taken from the
  // share.
  const share = priceOf(grant.fund);
  return [
    {
      type: 'OPTION_EXPIRY',
      grantId: Number(grant.employeeGrantPK),
      fundId: Number(fundPKOf(grant.fund)),
      exerciseEligibilityStatus: inBlackout ? ['INELIGIBLE_DUE_TO_BLACKOUT'] : [],
      canExerciseUnderwater: gain.amount.eq(0),
      estimatedProceeds: {
        totalGain: moneyText(times(gain, unused)),
        marketPrice: moneyText(share),
      },
      grantPrice: moneyText(money(price, share.currency)),
      expiresOn: endsOn,
    },
  ];
};

const releaseElection = (
  grant: CurrentGrant,
  { holdings, dialect }: Account,
): readonly object[] => {
  // Takes the first match in list order, so vests must be sorted by date. A vest dated today no
  // longer counts.
  const next = grant.vests.find(({ date }) => date > today());
  if (!next || !grant.releaseElection) {
    return [];
  }
  const elected = electedMethod(holdings, grant, next);
  // GRANT gives one election for the grant, with an id made by putting 7 before the key: 11101
  // becomes 711101. Any other value gives the tranche form, which names the method elected so far.
  return grant.releaseElection === 'GRANT'
    ? [
        {
          type: 'RELEASE_ELECTION',
          grantId: Number(grant.employeeGrantPK),
          releaseElectionId: Number(`7${grant.employeeGrantPK}`),
          estimatedProceeds: {
            totalGain: moneyText(times(unitWorth(grant), vestedQuantity(next))),
          },
          expiresOn: next.date,
        },
      ]
    : [
        {
          type: 'TRANCHE_RELEASE_ELECTION',
          trancheReleaseElectionIds: [{ employeeGrantPK: grant.employeeGrantPK }],
          releaseMethod: elected ? wordsIn(dialect)[elected] : '',
          expiresOn: next.date,
        },
      ];
};

/**
 * The acceptance value is both the switch and the content: ONLINE creates the task and is sent as
 * its method.
 */
const grantAcceptance = (grant: Grant): readonly object[] =>
  grant.acceptance
    ? [
        {
          type: 'GRANT_ACCEPTANCE',
          acceptanceMethod: grant.acceptance,
          grantId: Number(grant.employeeGrantPK),
          grantName: grant.name,
          grantNumber: grant.number,
          grantDate: grant.date,
        },
      ]
    : [];

/** Only while the window to enrol, or to change an enrolment, is open. */
const enrollment = (plan: PurchasePlan, current: Enrollment, title: string): readonly object[] => {
  // An enrolment without an offering gives no task, since the end date and subscription are read
  // from it.
  const { offering, status } = current;
  return offering && isOpenToJoin(current)
    ? [
        {
          type: 'ENROLLMENT',
          planType: plan.type,
          enrollmentStatus: status,
          planEnrollmentLevel: plan.level,
          planName: plan.name,
          expiresOn: offering.windowEnd,
          savingsPlanId: plan.savingsPlanId,
          offeringSubscriptionId: offering.subscriptionId,
          dictionary: [{ key: 'ENROLLMENT_TITLE', value: title }],
          links: enrollmentLinks(plan, current),
        },
      ]
    : [];
};

export const tasksOf = (account: Account): readonly object[] => {
  const { identity, dialect, holdings } = account;
  const grants = awardTypesOf(holdings)
    .filter(({ isSaye }) => !isSaye)
    .flatMap(awardType => awardType.grants);
  // Looked up once, because a blackout concerns the employee and not a single grant.
  const inBlackout = isInBlackout(identity.employeePK);
  return [
    ...holdings.awardTypes.flatMap(awardType => awardType.grants).flatMap(grantAcceptance),
    ...awardElectionTasks(account),
    ...holdings.plans.flatMap(plan =>
      plan.enrollments.flatMap(one => enrollment(plan, one, wordsIn(dialect).joinPlan)),
    ),
    ...grants.flatMap(grant => optionExpiry(grant, inBlackout)),
    ...grants.flatMap(grant => releaseElection(grant, account)),
  ];
};
