/*
 * Decides what an application consists of, which steps it goes through and what is wrong with it.
 * These are functions of the record alone: they change nothing, so the pages, the requests and the
 * slice can call them at any time and agree. getApplication is at the centre, since it merges the
 * participant's choices with the launch answer, and the validation and the request body both start
 * from it. Code that needs the term or the amount should ask it and not read the raw fields.
 */
import Big from 'big.js';

import { strings } from '../../../core/i18n/strings';
import { withoutNulls } from '../../../core/net/requests';
import { getMinimumCurrencyUnit } from '../../../core/values/currencies';
import { formatJsonMoneyAsPerShareAmount, typedForm } from '../../../core/values/formatNumbers';
import { formatString } from '../../../core/values/formatString';
import {
  areStringifiedNumbersEqual,
  isJsonMoneyNegative,
  isJsonMoneyZero,
  type JsonMoney,
} from '../../../core/values/money';
import { UnparsedMoney } from '../../../core/values/unparsed';
import type { Maybe } from '../../../core/values/valueTests';
import type { ValidateStep } from '../../framework/pageErrors';
import { callSteps, stepsOf } from '../../framework/steps';
import type { TxRpcState } from '../../framework/txRpcState';
import type { WorkflowRecord } from '../../framework/txWorkflowState';
import {
  applicationsOf,
  type EligibleSayeContract,
  type SayeApplication,
} from '../sayeContractApplicationApi';

/** What a monthly contribution can be. */
export interface ContributionConstraints {
  readonly currency: string;
  /**
   * Both limits are inclusive: an amount equal to min or max passes.
   */
  readonly min: JsonMoney;
  /** With what the participant saves already taken off. */
  readonly max: JsonMoney;
  /** For all savings contracts together. */
  readonly rawMax: JsonMoney;
  /**
   * Amounts must be multiples of this, counted from zero and not from min. It can be zero: see
   * `getContributionStep`.
   */
  readonly increment: JsonMoney;
}

/**
 * Its parts may be null or absent, so whoever reads them has to allow for that.
 */
export interface SayeContractApplyLaunch {
  readonly contributionConstraints?: Maybe<ContributionConstraints>;
  readonly eligibleSayeContract?: Maybe<Partial<EligibleSayeContract>>;
  /** The application that is replaced. */
  readonly initialData?: Maybe<{
    readonly contractTermInYears: number;
    readonly monthlyContributionAmount: JsonMoney;
  }>;
}

export interface SayeContractApplyRecord extends WorkflowRecord {
  /** Null for a new application. */
  readonly replaceContractApplicationPK: string | null;
  readonly employeePK: string;
  readonly contractDefinitionPK: string;
  /** Both null until the participant chooses: see `getApplication`. */
  readonly contractTermInYears: number | null;
  /**
   * Kept as typed, so that unfinished or invalid text stays in the field and can be judged later.
   */
  readonly monthlyContributionAmount: UnparsedMoney | null;
  readonly rpcLaunch: TxRpcState<SayeContractApplyLaunch>;
  readonly rpcSubmit: TxRpcState<{ readonly applicationHtml?: Maybe<string> }>;
}

/** What the participant has applied for by now. */
export const getApplications = (
  launch: Maybe<SayeContractApplyLaunch>,
): readonly SayeApplication[] => applicationsOf(withoutNulls(launch?.eligibleSayeContract ?? {}));

/** In years. A change for which the service lists none keeps its own. */
export const getOfferedTerms = (launch: Maybe<SayeContractApplyLaunch>): readonly number[] => {
  const terms = (launch?.eligibleSayeContract?.terms ?? []).map(
    ({ contractTermInYears }) => contractTermInYears,
  );
  // Used only when the list is empty. A replaced term of 3 with no terms listed gives [3], but
  // with [5] listed the result stays [5].
  const ownTerm = launch?.initialData?.contractTermInYears;
  return terms.length === 0 && ownTerm ? [ownTerm] : terms;
};

/** The term that needs no choice. */
export const getOnlyTerm = (launch: Maybe<SayeContractApplyLaunch>): number | null => {
  // [5] gives 5, while both [3, 5] and an empty list give null.
  const [onlyOne, ...others] = getOfferedTerms(launch);
  return onlyOne !== undefined && others.length === 0 ? onlyOne : null;
};

/** As the participant has chosen, and until then what needs no choice: a change begins with what it replaces. */
export const getApplication = ({
  contractTermInYears: chosenTerm,
  monthlyContributionAmount: entered,
  rpcLaunch: { payload: launch },
}: SayeContractApplyRecord) => {
  const replaced = launch?.initialData;
  const currency = launch?.contributionConstraints?.currency;
  // A choice goes before the replaced term, but either is only a wish until it is found among the
  // offered terms below.
  const wantedTerm = chosenTerm ?? replaced?.contractTermInYears;
  // For a new application there is no replaced amount, and the field begins with an empty text in
  // the right currency. Without a currency no amount can be made, hence the null.
  const untouched = () =>
    currency
      ? new UnparsedMoney(currency, typedForm(replaced?.monthlyContributionAmount.amount))
      : null;
  // A wanted term of 3 with [5] on offer becomes 5, and with [5, 7] it becomes null, so the
  // participant has to choose again. A field that was emptied holds an object with empty text, not
  // null, so the replaced amount does not come back into it.
  return {
    contractTermInYears:
      getOfferedTerms(launch).find(term => term === wantedTerm) ?? getOnlyTerm(launch),
    monthlyContributionAmount: entered ?? untouched(),
  };
};

/** What the application is for. The service wants a null for a new one. */
export const getApplyBaseParams = ({
  replaceContractApplicationPK,
  employeePK,
  contractDefinitionPK,
}: SayeContractApplyRecord) => ({ replaceContractApplicationPK, employeePK, contractDefinitionPK });

/** The application as it is sent. */
export const getSayeContractApplyApiVal = (rawData: SayeContractApplyRecord) => {
  // An amount that cannot be read has no value and would go out as null, so the parameters have to
  // be validated before this is sent.
  const { contractTermInYears, monthlyContributionAmount } = getApplication(rawData);
  return {
    ...getApplyBaseParams(rawData),
    contractTermInYears,
    monthlyContributionAmount: monthlyContributionAmount?.value ?? null,
  };
};

/**
 * Whether the service takes no new application: there is one, whose answer was lost or that was made
 * elsewhere. Where an offer does not say, it can be tried.
 */
export const isClosedToNewOnes = ({
  replaceContractApplicationPK,
  rpcLaunch,
}: SayeContractApplyRecord): boolean =>
  replaceContractApplicationPK === null &&
  rpcLaunch.payload?.eligibleSayeContract?.newApplicationsAllowed === false;

/**
 * The road is worked out anew from the record, so it changes with the answers. Before the launch
 * is answered nothing says false, and the application counts as open. Once the submission is
 * refused with a 422, its error step takes the place of STEP_COMPLETE.
 */
export const getKnownSteps = (rawData: SayeContractApplyRecord) => {
  const { rpcLaunch, rpcSubmit } = rawData;
  return stepsOf(
    () => callSteps('RPC_LAUNCH', rpcLaunch),
    () => (isClosedToNewOnes(rawData) ? ['STEP_CLOSED_ERROR'] : ['STEP_PARAMETERS', 'STEP_VERIFY']),
    () => callSteps('RPC_SUBMIT', rpcSubmit),
    () => ['STEP_COMPLETE'],
  );
};

/** Of what the service leaves free, no finer amount than the review can show. */
export const getContributionStep = ({
  currency,
  increment,
}: ContributionConstraints): JsonMoney => {
  const smallest = getMinimumCurrencyUnit(currency);
  // In pounds, an increment of 0 gives 0.01 and one of 5 stays 5. Without this, a zero would reach
  // the remainder in `limitErrors`, and big.js throws on division by zero.
  return new Big(increment.amount).lt(smallest.amount) ? smallest : increment;
};

/**
 * Expects a positive amount and tells everything that is wrong with it. With a step of 5, a min of
 * 10 and a max of 250, 7 gets two messages, 255 gets one and 250 none.
 */
const limitErrors = (amount: Big, constraints: ContributionConstraints): readonly string[] => {
  const { min, max } = constraints;
  const step = getContributionStep(constraints);
  const say = (template: string, limit: JsonMoney) =>
    formatString(template, formatJsonMoneyAsPerShareAmount(limit));
  return [
    ...(!amount.mod(step.amount).eq(0)
      ? [
          new Big(step.amount).eq(1)
            ? strings.sayeContract_apply_errorMessage_contributionAmountMustBeWhole
            : say(strings.sayeContract_apply_errorMessage_contributionAmountMustBeDivisible, step),
        ]
      : []),
    ...(amount.lt(min.amount)
      ? [say(strings.sayeContract_apply_errorMessage_contributionAmountBelowMin, min)]
      : []),
    ...(amount.gt(max.amount)
      ? [say(strings.sayeContract_apply_errorMessage_contributionAmountAboveMax, max)]
      : []),
  ];
};

export const validateMonthlyContributionAmount = (
  amount: UnparsedMoney | null,
  constraints: ContributionConstraints,
): readonly string[] => {
  // An empty field is valid but has no value, which tells it apart from text such as '12a', which
  // is not valid and falls through to the next check.
  if (!amount || (amount.isValid && !amount.value)) {
    return [strings.sayeContract_apply_errorMessage_contributionAmountMissing];
  }
  const { value } = amount;
  // Zero is caught here because it is a multiple of any step and would otherwise only be told to
  // be below min.
  return !value || isJsonMoneyNegative(value) || isJsonMoneyZero(value)
    ? [strings.sayeContract_apply_errorMessage_contributionAmountInvalid]
    : limitErrors(new Big(value.amount), constraints);
};

const isUnchanged = (rawData: SayeContractApplyRecord): boolean => {
  const { replaceContractApplicationPK, rpcLaunch } = rawData;
  // Starts from the filled-in application, so a change that nobody has touched counts as
  // unchanged. If its term is no longer offered and another takes over, it counts as changed.
  const { contractTermInYears, monthlyContributionAmount } = getApplication(rawData);
  const replaced = replaceContractApplicationPK === null ? null : rpcLaunch.payload?.initialData;
  return (
    !!replaced &&
    !!monthlyContributionAmount?.value &&
    replaced.contractTermInYears === contractTermInYears &&
    areStringifiedNumbersEqual(
      replaced.monthlyContributionAmount.amount,
      monthlyContributionAmount.value.amount,
    )
  );
};

/**
 * Returns the messages in the order of the fields on the page, and an empty list when nothing is
 * wrong. Only the parameters can be wrong, as the other pages take no input.
 */
export const validateStep: ValidateStep<typeof getKnownSteps> = (step, rawData) => {
  if (step !== 'STEP_PARAMETERS') {
    return [];
  }
  const { contractTermInYears, monthlyContributionAmount } = getApplication(rawData);
  // The slice lets an open application without constraints go no further than the launch, so the
  // amount is not left unchecked by this.
  const constraints = rawData.rpcLaunch.payload?.contributionConstraints;
  return [
    ...(contractTermInYears === null
      ? [strings.sayeContract_apply_errorMessage_contractTermMissing]
      : []),
    ...(constraints
      ? validateMonthlyContributionAmount(monthlyContributionAmount, constraints)
      : []),
    ...(isUnchanged(rawData) ? [strings.sayeContract_apply_errorMessage_noChanges] : []),
  ];
};
