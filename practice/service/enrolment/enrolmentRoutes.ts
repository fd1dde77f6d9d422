/*
 * Serves the overviews of purchase plans and carries out the changes that their links offer. Each
 * changing route is made by act, which finds the enrolment, checks that the link is offered, has
 * the new enrolment worked out and then replaces the holdings. contributes and endsWith write
 * nothing; they return either a new enrolment or an answer that refuses. An overview requested
 * afterwards is built from the new holdings, so its links follow the new status.
 */
import Big from 'big.js';
import { latestOf, today } from '../dates';
import { documentFile } from '../documents';
import {
  enrollmentLinks,
  isOpenToJoin,
  offeringOverview,
  periodOverview,
  termsDocument,
  termsOf,
} from './enrolmentRecords';
import type { Contribution, Enrollment, PurchasePlan } from '../holdings';
import { planCurrency } from '../portfolio/purchasePlans';
import { fieldOf, numberOf, textOf } from '../record';
import { json, notFound, refusal } from '../routes';
import type { Answer, Method, Route, SignedInCall } from '../routes';

type Place = { readonly plan: PurchasePlan; readonly enrollment: Enrollment };

/**
 * Ids are compared as text, since they come from the path. Without an offering id the first
 * enrolment of the plan is taken; with an unknown one nothing is found.
 */
const findPlace = ({ account }: SignedInCall, planId = '', offeringId?: string) => {
  const plan = account.holdings.plans.find(one => String(one.savingsPlanId) === planId);
  const enrollment = plan?.enrollments.find(
    ({ offering }) => offeringId === undefined || String(offering?.subscriptionId) === offeringId,
  );
  return plan && enrollment && { plan, enrollment };
};

/** Each month, of a pay of 8,000. */
const MONTHLY_PERCENT = 80;

/**
 * Five percent gives 400 a month. An amount for a PTPM plan covers a year, so 1,000 becomes 83.33;
 * for other plans the amount is already monthly.
 */
const monthlyAmount = ({ type }: PurchasePlan, kind: Contribution['type'], value: number) => {
  if (kind === 'PERCENT') {
    return value * MONTHLY_PERCENT;
  }
  return type === 'PTPM' ? Big(value).div(12).round(2).toNumber() : value;
};

/** Nothing for what no app of ours would send. */
const readContribution = (sent: unknown, { plan, enrollment }: Place): Contribution | undefined => {
  // A percentage arrives as a number directly in contributionAmount, money as an object with
  // amount and currency. This is why the field is read in two ways.
  const kind = textOf(sent, 'contributionType');
  const amount = fieldOf(sent, 'contributionAmount');
  // Who joins before the offering starts contributes from its start, who joins later from today.
  // Without an offering it is today.
  const since = latestOf(today(), enrollment.offering?.start ?? '');
  const keepsAtMaximum = fieldOf(sent, 'keepAtMaximum') === true;
  if (kind === 'PERCENT') {
    const value = numberOf(sent, 'contributionAmount');
    return value === undefined
      ? undefined
      : { type: kind, value, monthlyAmount: monthlyAmount(plan, kind, value), since };
  }
  const text = textOf(amount, 'amount');
  // The pattern takes "250" and "250.50" but not "-5", "1e3" or ".5", which Number alone would let
  // through. Another currency is refused, not converted.
  if (
    kind !== 'CURRENCY' ||
    !text ||
    !/^\d+(\.\d+)?$/.test(text) ||
    textOf(amount, 'currency') !== planCurrency(plan)
  ) {
    return undefined;
  }
  const value = Number(text);
  return {
    type: kind,
    value,
    monthlyAmount: monthlyAmount(plan, kind, value),
    since,
    keepsAtMaximum,
  };
};

const isWithinLimits = (plan: PurchasePlan, { type, value }: Contribution): boolean => {
  const { cash, percent } = termsOf(plan);
  // Limits exist for each kind on its own. If the plan has none for the kind that was sent, it
  // does not take that kind at all. Both bounds are allowed values, and a missing minimum counts
  // as 0.
  const limits = type === 'CURRENCY' ? cash : percent;
  return !!limits && value >= (limits.minimum ?? 0) && value <= limits.maximum;
};

/** What has begun is past from today on; what has not was never there. */
const ended = ({ contribution, earlier = [] }: Enrollment): readonly Contribution[] =>
  contribution && contribution.since < today()
    ? [...earlier, { ...contribution, until: contribution.until ?? today() }]
    : earlier;

/**
 * For joining, the contribution is the whole body and there is no start time, so it takes effect
 * at once. An edit passes the contribution field of its body along with the start time.
 */
const contributes = (place: Place, sent: unknown, startTime?: string): Enrollment | Answer => {
  const contribution = readContribution(sent, place);
  if (!contribution) {
    return refusal(400, 'NO_CONTRIBUTION');
  }
  // Checked before the start time is looked at, so a change for the next offering has to keep the
  // limits too.
  if (!isWithinLimits(place.plan, contribution)) {
    return json({ message: 'Your company does not allow this contribution.' }, 422);
  }
  // A contribution that begins at once also cancels an end that was put off. The old one moves to
  // earlier only if it began before today, so a second change on the same day replaces the first
  // and leaves no entry.
  const { enrollment } = place;
  // The next offering is yet to be set up; until then nothing changes.
  return startTime === 'NEXT_OFFERING'
    ? enrollment
    : {
        ...enrollment,
        status: 'ENROLLED',
        endsAs: undefined,
        earlier: ended(enrollment),
        contribution,
      };
};

const endsWith = (
  { plan, enrollment }: Place,
  body: unknown,
  status: 'SUSPENDED' | 'UNENROLLED',
): Enrollment | Answer => {
  // The body has to name the status that belongs to the path; otherwise nothing changes.
  if (textOf(body, 'enrollmentStatus') !== status) {
    return refusal(400, 'NO_SUCH_CHANGE');
  }
  // Only notes what is to come. Status and contribution stay as they are, and the overview derives
  // the future date from endsAs.
  if (textOf(body, 'startTime') === 'NEXT_OFFERING') {
    return { ...enrollment, endsAs: status };
  }
  // Without a refund now, the day of an earlier one is kept.
  const refundedOn = textOf(body, 'cashAction') === 'REFUND' ? today() : enrollment.refundedOn;
  const { contribution } = enrollment;
  // A pause keeps the contribution in place and closes it with today, whereas leaving clears it
  // and moves it to the earlier ones. If a pause came first, ended keeps its closing day, so the
  // paused time is not counted as contributed.
  if (status === 'SUSPENDED') {
    return {
      ...enrollment,
      status,
      refundedOn,
      contribution: contribution && { ...contribution, until: today() },
    };
  }
  return {
    ...enrollment,
    // Who leaves while others still join can come back.
    status: isOpenToJoin(enrollment) && plan.type !== 'PTPM' ? 'ELIGIBLE' : status,
    refundedOn,
    earlier: ended(enrollment),
    contribution: undefined,
  };
};

/** Only what takes effect at once uses up one of the changes that are left. */
const afterUse = (plan: PurchasePlan, rel: string, body: unknown): PurchasePlan['terms'] => {
  const { terms } = plan;
  if (!terms || textOf(body, 'startTime') !== 'IMMEDIATE') {
    return terms;
  }
  // Undefined means there is no limit and stays so. 3 becomes 2, and 0 stays 0 instead of going
  // below.
  const less = (left: number | undefined) => left && left - 1;
  return {
    ...terms,
    changesLeft: rel === 'edit' ? less(terms.changesLeft) : terms.changesLeft,
    pausesLeft: rel === 'suspend' ? less(terms.pausesLeft) : terms.pausesLeft,
  };
};

/**
 * The rel ties a route to its link: a change can be made exactly when enrollmentLinks offers it in
 * the present state.
 */
const act = (
  method: Method,
  path: string,
  rel: string,
  change: (place: Place, body: unknown) => Enrollment | Answer,
): Route => ({
  method,
  path: `rest/participant/v5/:plan/:offering/${path}`,
  answer: call => {
    const { account, body, params } = call;
    // Turns the word that enrollmentLinks writes for a missing subscription back into no offering
    // id.
    const offeringId = params.offering === 'whole' ? undefined : params.offering;
    const place = findPlace(call, params.plan?.replace('plan-', ''), offeringId);
    // A plan that does not exist and a change that is not offered get the same answer.
    if (!place || !enrollmentLinks(place.plan, place.enrollment).some(link => link.rel === rel)) {
      return notFound();
    }
    const changed = change(place, body);
    // Tells an answer from an enrolment by its field, which works only as long as Enrollment has
    // no field called body.
    if ('body' in changed) {
      return changed;
    }
    const { holdings } = account;
    // Plan and enrolment are recognised by identity, so place must come from these same holdings.
    // A copy would match nothing and the change would be lost without a sign.
    const plans = holdings.plans.map(plan =>
      plan === place.plan
        ? {
            ...plan,
            terms: afterUse(plan, rel, body),
            enrollments: plan.enrollments.map(one => (one === place.enrollment ? changed : one)),
          }
        : plan,
    );
    // Comes last, so a refused change leaves the holdings as they were.
    account.holdings = { ...holdings, plans };
    return json({});
  },
});

export const enrolmentRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: 'rest/participant/v2/savings-plans/:plan/offerings/:offering',
    answer: call => {
      const place = findPlace(call, call.params.plan, call.params.offering);
      if (!place) {
        return notFound();
      }
      // Only the type PTPM has contribution periods. The route without an offering below does not
      // make this choice and uses offeringOverview.
      const overview = place.plan.type === 'PTPM' ? periodOverview : offeringOverview;
      return json({ data: overview(place.plan, place.enrollment, call.account.dialect) });
    },
  },
  {
    method: 'GET',
    path: 'rest/participant/v2/savings-plans/:plan',
    answer: call => {
      const place = findPlace(call, call.params.plan);
      return place
        ? json({ data: offeringOverview(place.plan, place.enrollment, call.account.dialect) })
        : notFound();
    },
  },
  {
    method: 'GET',
    path: 'rest/participant/v5/files/plans/:plan',
    answer: call => {
      const place = findPlace(call, call.params.plan);
      return place ? documentFile('PDF', termsDocument(place.plan)) : notFound();
    },
  },
  act('PUT', 'joining', 'enroll', (place, body) => contributes(place, body)),
  act('PATCH', 'terms', 'edit', (place, body) =>
    contributes(place, fieldOf(body, 'contribution'), textOf(body, 'startTime')),
  ),
  act('POST', 'pause', 'suspend', (place, body) => endsWith(place, body, 'SUSPENDED')),
  act('DELETE', 'membership', 'unenroll', (place, body) => endsWith(place, body, 'UNENROLLED')),
];
