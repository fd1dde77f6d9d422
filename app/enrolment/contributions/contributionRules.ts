import Big from 'big.js';

import { strings } from '../../core/i18n/strings';
import { getPrecisionOfCurrency } from '../../core/values/currencies';
import {
  DISPLAY_CURRENCY_FULL,
  formatBig,
  formatJsonMoney,
  type CurrencyDisplay,
} from '../../core/values/formatNumbers';
import { formatSentence, formatString } from '../../core/values/formatString';
import {
  areStringifiedNumbersEqual,
  isJsonMoneyEqual,
  numberToJsonNumber,
  quarrowMoneyToJsonMoney,
  toJsonMoney,
  type JsonMoney,
  type JsonNumber,
  type QuarrowMoney,
} from '../../core/values/money';
import {
  formatPercentage,
  getFractionalDigitsInBig,
  isNumberPresent,
} from '../../core/values/numbers';
import { UnparsedNumber } from '../../core/values/unparsed';
import { isStringNullOrEmpty, isStringPresent } from '../../core/values/valueTests';
import type { SavingsPlan, SavingsPlanContribution } from '../savingsPlanRecords';

export type ContributionType = SavingsPlanContribution['contributionType'];

/** What a plan takes: money within these limits, a share of the pay, or either. */
export interface ContributionConstraints {
  readonly contributionCurrency: string;
  readonly minimumEmployeeContribution?: QuarrowMoney;
  readonly maximumEmployeeContribution?: QuarrowMoney;
  /** Fractions of one: 0.15 is 15 %. */
  readonly minimumEmployeeContributionPercentage?: number;
  readonly maximumEmployeeContributionPercentage?: number;
  readonly fractionalContributionAllowed?: boolean;
  /** "CANNOT_INCREASE", "CANNOT_DECREASE" or another, which forbids neither. */
  readonly contributionLevelRestrictions?: string;
}

/** A choice as far as it was made, and as it is sent. */
export interface ContributionChoice {
  readonly contributionType: ContributionType;
  /** Money, or the percentage itself. It is of the other type until the participant has gone on. */
  readonly contributionAmount: JsonMoney | number;
  /** In later periods too, when the plan's maximum has risen. As it is in force until they are asked. */
  readonly keepAtMaximum?: boolean;
}

export interface ContributionPeriods {
  readonly planEnrollmentLevel: SavingsPlan['planEnrollmentLevel'];
  /** An evergreen enrolment goes on in the next period. */
  readonly offeringSubscription?: { readonly evergreen?: boolean };
  readonly currentContribution?: SavingsPlanContribution;
}

const hasMoneyMaximum = (limits: ContributionConstraints): boolean =>
  isStringPresent(limits.maximumEmployeeContribution);

const hasPercentMaximum = (limits: ContributionConstraints): boolean =>
  isNumberPresent(limits.maximumEmployeeContributionPercentage);

// What a plan has a maximum for, it takes. A minimum alone says so only where there is no maximum at all.

export const isCashBasedPlan = (limits: ContributionConstraints): boolean =>
  isStringPresent(limits.contributionCurrency) &&
  (hasMoneyMaximum(limits) ||
    (isStringPresent(limits.minimumEmployeeContribution) && !hasPercentMaximum(limits)));

export const isPercentBasedPlan = (limits: ContributionConstraints): boolean =>
  hasPercentMaximum(limits) ||
  (isNumberPresent(limits.minimumEmployeeContributionPercentage) && !hasMoneyMaximum(limits));

/** Without them it is not known whether the plan takes money or a share of the pay. */
export const hasContributionLimits = (limits: ContributionConstraints): boolean =>
  isCashBasedPlan(limits) || isPercentBasedPlan(limits);

export const isEvergreen = ({
  planEnrollmentLevel,
  offeringSubscription,
}: ContributionPeriods): boolean =>
  planEnrollmentLevel === 'OFFERING' && offeringSubscription?.evergreen === true;

const isMoneyOf = (
  { contributionType, contributionAmount }: ContributionChoice,
  amount: SavingsPlanContribution['contributionAmount'],
): boolean =>
  contributionType === 'CURRENCY' &&
  typeof contributionAmount !== 'number' &&
  typeof amount === 'string' &&
  isJsonMoneyEqual(contributionAmount, quarrowMoneyToJsonMoney(amount));

export const isAtMaximum = (limits: ContributionConstraints, choice: ContributionChoice): boolean =>
  isMoneyOf(choice, limits.maximumEmployeeContribution);

/**
 * Whether the participant has to say if their contribution follows the plan's maximum: for money at the
 * maximum, and for what has followed it until it rose, where the enrolment goes on by itself.
 */
export const isMaximumInQuestion = (
  periods: ContributionPeriods,
  limits: ContributionConstraints,
  choice: ContributionChoice,
): boolean => {
  const { currentContribution } = periods;
  const hasFollowed =
    hasMoneyMaximum(limits) &&
    currentContribution?.keepAtMaximum === true &&
    isMoneyOf(choice, currentContribution.contributionAmount);
  return isEvergreen(periods) && (hasFollowed || isAtMaximum(limits, choice));
};

/** What the participant contributes, as they would choose it. */
export const choiceInForce = (
  contribution: SavingsPlanContribution | undefined,
): ContributionChoice | undefined => {
  const amount = contribution?.contributionAmount;
  const contributionAmount = typeof amount === 'string' ? quarrowMoneyToJsonMoney(amount) : amount;
  return contributionAmount === undefined
    ? undefined
    : {
        contributionType: typeof contributionAmount === 'number' ? 'PERCENT' : 'CURRENCY',
        contributionAmount,
      };
};

/** Whether the participant contributes as they have chosen. */
export const isInForce = (
  choice: ContributionChoice,
  { currentContribution }: Pick<ContributionPeriods, 'currentContribution'>,
): boolean =>
  currentContribution !== undefined &&
  (isMoneyOf(choice, currentContribution.contributionAmount) ||
    choice.contributionAmount === currentContribution.contributionAmount) &&
  (choice.keepAtMaximum ?? currentContribution.keepAtMaximum) === currentContribution.keepAtMaximum;

/**
 * Whether the participant can go on with the same amount: where nothing has to change, and where it can
 * begin or cease to follow the maximum.
 */
export const canKeepAmount = (
  periods: ContributionPeriods,
  limits: ContributionConstraints,
  contributionToChange: SavingsPlanContribution | undefined,
): boolean => {
  const choice = choiceInForce(contributionToChange);
  return choice === undefined || isMaximumInQuestion(periods, limits, choice);
};

/** The contribution in the form that the service takes; the review speaks of this one. */
export const contributionToSend = (
  periods: ContributionPeriods,
  limits: ContributionConstraints,
  choice: ContributionChoice,
): ContributionChoice => {
  const { contributionType, contributionAmount } = choice;
  const keepAtMaximum = isMaximumInQuestion(periods, limits, choice)
    ? choice.keepAtMaximum
    : undefined;
  const maximum = quarrowMoneyToJsonMoney(limits.maximumEmployeeContribution);
  return {
    contributionType,
    contributionAmount:
      keepAtMaximum && maximum && !isAtMaximum(limits, choice) ? maximum : contributionAmount,
    keepAtMaximum,
  };
};

/** The contribution in force, when it is of this type. */
export const currentAmount = (
  contribution: SavingsPlanContribution | undefined,
  type: ContributionType,
): JsonNumber | undefined => {
  const amount = contribution?.contributionAmount;
  if (type === 'PERCENT') {
    return isNumberPresent(amount) ? numberToJsonNumber(amount) : undefined;
  }
  return typeof amount === 'string' ? quarrowMoneyToJsonMoney(amount)?.amount : undefined;
};

/** What cannot be read is another one too: the participant has to hear why it is refused. */
export const isContributionAmountDifferent = (
  text: string,
  current: JsonNumber | undefined,
): boolean =>
  current === undefined || !areStringifiedNumbersEqual(new UnparsedNumber(text).value, current);

/** The least and the most, in money or in percent. A plan may name only one of them. */
const boundsOf = (limits: ContributionConstraints, type: ContributionType) => {
  const inPercent = (fraction: number | undefined) =>
    isNumberPresent(fraction) ? formatPercentage(fraction) : undefined;
  const inMoney = (bound: QuarrowMoney | undefined) => {
    const money = quarrowMoneyToJsonMoney(bound);
    return money && new Big(money.amount);
  };
  return type === 'PERCENT'
    ? {
        minimum: inPercent(limits.minimumEmployeeContributionPercentage),
        // Nobody contributes more than their pay.
        maximum: inPercent(limits.maximumEmployeeContributionPercentage ?? 1),
      }
    : {
        minimum: inMoney(limits.minimumEmployeeContribution),
        maximum: inMoney(limits.maximumEmployeeContribution),
      };
};

const inWords = (
  amount: Big | undefined,
  type: ContributionType,
  { contributionCurrency }: ContributionConstraints,
  display?: CurrencyDisplay,
): string =>
  type === 'PERCENT'
    ? `${formatBig(amount)}%`
    : formatJsonMoney(amount && toJsonMoney(amount.toFixed(), contributionCurrency), 0, display);

export const contributionRangeText = (
  limits: ContributionConstraints,
  type: ContributionType,
): string => {
  const { minimum, maximum } = boundsOf(limits, type);
  const least = minimum && inWords(minimum, type, limits, DISPLAY_CURRENCY_FULL);
  const most = maximum && inWords(maximum, type, limits, DISPLAY_CURRENCY_FULL);
  if (least && most) {
    return formatString(strings.ptpm_enrolment_choose_contributions_input_description, least, most);
  }
  return most
    ? formatString(strings.ptpm_enrolment_choose_contributions_input_most, most)
    : formatSentence(strings.ptpm_enrolment_choose_contributions_input_least, least);
};

const PERCENTAGE_DECIMALS = 4;

/** To how many decimal places a contribution may be given. */
export const decimalsOfContribution = (
  { fractionalContributionAllowed, contributionCurrency }: ContributionConstraints,
  type: ContributionType,
): number => {
  if (!fractionalContributionAllowed) {
    return 0;
  }
  return type === 'PERCENT' ? PERCENTAGE_DECIMALS : getPrecisionOfCurrency(contributionCurrency);
};

const rangeMessage = (limits: ContributionConstraints, type: ContributionType): string => {
  const { minimum, maximum } = boundsOf(limits, type);
  if (!minimum || !maximum) {
    return contributionRangeText(limits, type);
  }
  return type === 'PERCENT'
    ? formatString(
        strings.ptpm_enrolment_min_max_validation_percent,
        formatBig(minimum),
        formatBig(maximum),
      )
    : formatString(
        strings.ptpm_enrolment_min_max_validation_currency,
        inWords(minimum, type, limits, DISPLAY_CURRENCY_FULL),
        inWords(maximum, type, limits, DISPLAY_CURRENCY_FULL),
      );
};

/** What keeps the participant from contributing this much; nothing when they can. */
export const errorOfContribution = (
  text: string,
  type: ContributionType,
  limits: ContributionConstraints,
  contributionInForce: SavingsPlanContribution | undefined,
): string | undefined => {
  const { value } = new UnparsedNumber(text);
  if (isStringNullOrEmpty(text)) {
    return rangeMessage(limits, type) || strings.txWorkflow_errorMessage_enterPositiveNumber;
  }
  if (value === null) {
    return strings.txWorkflow_errorMessage_enterPositiveNumber;
  }
  const amount = new Big(value);
  const { minimum, maximum } = boundsOf(limits, type);
  if ((minimum && amount.lt(minimum)) || (maximum && amount.gt(maximum))) {
    return rangeMessage(limits, type);
  }
  if (amount.lte(0) && !minimum) {
    return strings.txWorkflow_errorMessage_enterPositiveNumber;
  }

  const mostDecimals = decimalsOfContribution(limits, type);
  const decimals = getFractionalDigitsInBig(amount);
  if (mostDecimals === 0 && decimals > 0) {
    return strings.ptpm_enrolment_fractional_validation;
  }

  const currentNumber = currentAmount(contributionInForce, type);
  if (currentNumber !== undefined) {
    const current = new Big(currentNumber);
    const restriction = limits.contributionLevelRestrictions;
    if (restriction === 'CANNOT_INCREASE' && amount.gt(current)) {
      return formatString(
        strings.ptpm_enrolment_cannot_increase_validation,
        inWords(current, type, limits),
      );
    }
    if (restriction === 'CANNOT_DECREASE' && amount.lt(current)) {
      return formatString(
        strings.ptpm_enrolment_cannot_decrease_validation,
        inWords(current, type, limits),
      );
    }
  }
  return decimals > mostDecimals
    ? formatString(strings.ptpm_enrolment_invalid_number_of_decimals, mostDecimals)
    : undefined;
};
