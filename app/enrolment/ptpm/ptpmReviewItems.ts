/*
 * Builds the lines of the review from the workflow and the plan. A stop lists what ends and the
 * ways back; an enrolment or a change lists the amount, what each pay brings, the purchase and
 * what happens in later periods. An item's line is a template followed by its values, which are
 * kept apart so that they can be emphasized when shown. Clauses whose values are missing drop out
 * of the sentence.
 */
import Big from 'big.js';

import {
  asLabel,
  blankAfterSentence,
  joinList,
  joinPhrases,
  withRemark,
} from '../../core/i18n/joining';
import { strings } from '../../core/i18n/strings';
import { formatLongJsonLocalDate } from '../../core/values/formatDates';
import { formatSentence, formatString } from '../../core/values/formatString';
import { toJsonMoney } from '../../core/values/money';
import { isNumberPresent } from '../../core/values/numbers';
import { isWithin } from '../../core/values/periods';
import { isObjectPresent, isStringPresent } from '../../core/values/valueTests';
import { contributionToSend, isEvergreen } from '../contributions/contributionRules';
import { formatContributionAmount, formerContribution } from '../contributions/contributionTexts';
import { agreed, warning, type ReviewItem } from '../contributions/reviewItems';
import { getDictionaryTerm, PLAN_UNIT_NAME_PLURAL, TOTAL_ANNUAL_CONTRIBUTION } from '../dictionary';
import type { PtpmEnrolmentOverview } from './ptpmEnrolmentOverview';
import {
  PTPM_CHANGE_WORKFLOW,
  PTPM_ENROL_WORKFLOW,
  PTPM_STOP_WORKFLOW,
  type PtpmWorkflowState,
} from './ptpmSlice';

/**
 * Shared by the entry page and the review, so both name the amount alike. An empty term also gives
 * way to the default.
 */
export const totalContributionLabel = ({ dictionary }: PtpmEnrolmentOverview): string =>
  getDictionaryTerm(dictionary, TOTAL_ANNUAL_CONTRIBUTION) ||
  strings.ptpm_enrolment_total_annual_contribution_label_default;

/** What each pay brings of an amount for the whole period; nothing for a share of the pay. */
const contributionPerPay = (
  { contributionAmount }: PtpmWorkflowState,
  { offeringSubscription, contributionConstraints }: PtpmEnrolmentOverview,
): string | undefined => {
  // A share of the pay is a plain number, while money is an object with amount and currency.
  const pays = offeringSubscription?.payPeriodsInOffering;
  if (typeof contributionAmount === 'number' || !isNumberPresent(pays)) {
    return undefined;
  }
  const { amount, currency } = contributionAmount;
  // Zero periods are treated as one, since Big throws on a division by zero.
  const exact = new Big(amount).div(pays || 1);
  // Without fractions the amount is rounded down, so the pays together never exceed the choice:
  // 500 over 26 pays is 19.23, shown as 19, and 26 times 19 is 494. With fractions, 120 over 26
  // stays 4.615… and is shown as 4.62.
  const each = contributionConstraints.fractionalContributionAllowed
    ? exact
    : exact.round(0, Big.roundDown);
  return formatContributionAmount(toJsonMoney(each.toFixed(), currency));
};

/**
 * An unanswered question about the maximum counts as no, because undefined is falsy.
 */
const whatFollows = (workflow: PtpmWorkflowState, overview: PtpmEnrolmentOverview): string => {
  if (!isEvergreen(overview)) {
    return strings.ptpm_enrolment_review_not_evergreen_warning_clause;
  }
  return workflow.keepAtMaximum
    ? strings.ptpm_enrolment_review_evergreen_maximized_currency_warning_clause
    : strings.ptpm_enrolment_review_evergreen_not_maximized_warning_clause;
};

const contributionItems = (
  workflow: PtpmWorkflowState,
  overview: PtpmEnrolmentOverview,
): readonly ReviewItem[] => {
  const { planName, offering, currentContribution, exchangeName, dictionary } = overview;
  // Only a change mentions the former amount, and it stays out when the amount is the same: 120
  // after 100 reads "was USD$100.00", 100 after 100 has no remark.
  const before =
    workflow.workflowType === PTPM_CHANGE_WORKFLOW
      ? formerContribution(currentContribution, workflow.contributionAmount)
      : '';
  const each = contributionPerPay(workflow, overview);
  // The {0} stays in the text on purpose; the chosen amount is supplied as the line's value below.
  // Without dates and pay periods, only the label and this placeholder remain.
  const clauses = joinList(
    asLabel(totalContributionLabel(overview)) +
      withRemark(
        '{0}',
        formatSentence(strings.ptpm_enrolment_review_previous_contributions_clause, before),
      ),
    formatSentence(strings.ptpm_enrolment_review_pay_period_contributions_clause, each),
    formatSentence(
      strings.ptpm_enrolment_review_effective_contributions_clause,
      formatLongJsonLocalDate(offering?.offeringStart),
      formatLongJsonLocalDate(offering?.offeringEnd),
    ),
  );

  return [
    ...(workflow.workflowType === PTPM_ENROL_WORKFLOW
      ? [agreed([strings.ptpm_enrolment_review_plan_name_clause, planName])]
      : []),
    agreed(
      [strings.ptpm_enrolment_review_contributions_clause_prompt],
      [clauses, formatContributionAmount(workflow.contributionAmount)],
    ),
    ...(isStringPresent(exchangeName)
      ? [
          agreed([
            formatString(
              strings.ptpm_enrolment_review_purchase_clause,
              getDictionaryTerm(dictionary, PLAN_UNIT_NAME_PLURAL) ||
                strings.ptpm_enrolment_default_share_units_plural,
              exchangeName,
            ),
          ]),
        ]
      : []),
    warning([whatFollows(workflow, overview)]),
  ];
};

/** Whether and until when the participant can take part again. */
const waysBack = ({ offering, nextOffering }: PtpmEnrolmentOverview): readonly ReviewItem[] => {
  // The last day still counts as open: on June 10 a window ending June 10 allows a return, one
  // ending June 9 does not.
  const isOpen = isWithin(offering?.enrollmentWindowStart, offering?.enrollmentWindowEnd);
  const current = isOpen
    ? formatString(
        strings.ptpm_enrolment_review_stop_change_your_mind,
        formatLongJsonLocalDate(offering?.enrollmentWindowEnd),
      )
    : strings.ptpm_enrolment_review_stop_you_may_not_be_able_to_reenrol;

  if (isObjectPresent(nextOffering)) {
    const { status, enrollmentStart, enrollmentEnd } = nextOffering;
    // Checked before the dates of the next period. Someone already enrolled there has to stop once
    // more, and an open window would otherwise lead to an invitation to enrol.
    if (status === 'ENROLLED') {
      return [
        warning([current]),
        warning([
          `{0}${blankAfterSentence()}${strings.ptpm_review_stop_need_to_stop_next_period}`,
          strings.ptpm_review_stop_enrolled_in_next_offering,
        ]),
      ];
    }
    if (isWithin(enrollmentStart, enrollmentEnd)) {
      return [
        warning([current]),
        warning([
          formatString(
            strings.ptpm_review_stop_can_still_enrol_in_next_period,
            formatLongJsonLocalDate(enrollmentEnd),
          ),
        ]),
      ];
    }
  }
  // Also reached when a next period exists but is neither joined nor open. The waiting period is
  // mentioned only if the current window is closed too.
  return [
    warning([current]),
    ...(isOpen ? [] : [warning([strings.ptpm_enrolment_review_stop_waiting_period])]),
  ];
};

/**
 * The second part is passed as the value of {0}, which puts it in the middle of the sentence with
 * emphasis.
 */
const stopItems = (overview: PtpmEnrolmentOverview): readonly ReviewItem[] => [
  agreed([
    joinPhrases(
      strings.ptpm_enrolment_review_stop_you_are_stopping_part_1,
      '{0}',
      formatSentence(
        strings.ptpm_enrolment_review_stop_you_are_stopping_part_3,
        formatLongJsonLocalDate(overview.offering?.offeringStart),
        formatLongJsonLocalDate(overview.offering?.offeringEnd),
      ),
    ),
    strings.ptpm_enrolment_review_stop_you_are_stopping_part_2,
  ]),
  ...waysBack(overview),
];

/**
 * The result of contributionToSend is spread last and so overrides the raw choice. With a maximum
 * of 500, a choice of 120 that still carries keepAtMaximum is reviewed as staying the same, not as
 * maximized.
 */
export const ptpmReviewItems = (
  workflow: PtpmWorkflowState,
  overview: PtpmEnrolmentOverview,
): readonly ReviewItem[] =>
  workflow.workflowType === PTPM_STOP_WORKFLOW
    ? stopItems(overview)
    : contributionItems(
        {
          ...workflow,
          ...contributionToSend(overview, overview.contributionConstraints, workflow),
        },
        overview,
      );
