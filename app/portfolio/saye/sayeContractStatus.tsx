/*
 * Words the state of a savings contract as React nodes and decides whether it belongs with the
 * expired or cancelled ones. The status picks the branch; maturity, suspension and option
 * quantities then refine it. `areAllOptions` serves both exports, comparing a quantity with the
 * number granted. The result is an array to be placed inside a text element, and it can be empty
 * when a value for the sentence is missing.
 */
import { Fragment, type ReactNode } from 'react';

import { blankAfterSentence } from '../../core/i18n/joining';
import { strings } from '../../core/i18n/strings';
import { formatJsonLocalDate } from '../../core/values/formatDates';
import { formatJsonMoney } from '../../core/values/formatNumbers';
import {
  areStringifiedNumbersEqual,
  isJsonNumberPositive,
  type JsonNumber,
} from '../../core/values/money';
import { withoutBreaks } from '../../core/values/formatString';
import { formatStringWithEmphasis } from '../../ui/theme/styledTemplates';
import type { SayeContractSummary } from './sayeContractRecords';

/**
 * Keeps a date such as "Mar 1, 2029" from being split over two lines.
 */
const dateText = (date: string): string => withoutBreaks(formatJsonLocalDate(date));

/** With its values in bold; it says nothing without them all. */
const sentence = (template: string, ...values: readonly string[]): ReactNode[] =>
  values.every(value => value) ? formatStringWithEmphasis(template, ...values) : [];

/** Whether nothing is left of the options; a contract may have none before its savings are done. */
const areAllOptions = (quantity: JsonNumber, { optionsGranted }: SayeContractSummary): boolean =>
  isJsonNumberPositive(optionsGranted) && areStringifiedNumbersEqual(quantity, optionsGranted);

/** Shown apart from the contracts on which there is still something to do. */
export const isExpiredOrCancelled = (summary: SayeContractSummary): boolean =>
  summary.expired || areAllOptions(summary.optionsCancelledOrExpired, summary);

/**
 * Shared by active and funded contracts once they have matured. The order matters: with 500
 * granted, 500 exercised and 500 pending, the contract reads as exercised. A partial exercise, say
 * 200 of 500, falls through to the sentence with both dates.
 */
const getMaturedDescription = (summary: SayeContractSummary): ReactNode[] => {
  if (areAllOptions(summary.optionsExercised, summary)) {
    return [strings.sayeContract_status_matured_maturedAndExercised];
  }
  if (areAllOptions(summary.optionsPendingExercise, summary)) {
    return [strings.sayeContract_status_matured_maturedAndPendingExercise];
  }
  return sentence(
    strings.sayeContract_status_matured_matured,
    dateText(summary.maturityDate),
    dateText(summary.expiryDate),
  );
};

/**
 * Builds up to three pieces. With 2 missed and 3 allowed all three appear; with none missed the
 * middle one is false, which React does not draw. The limit is tested against undefined, so an
 * allowance of 0 is still stated. The fragments carry keys because they are siblings in an array.
 */
const getSuspendedDescription = ({
  missedContributionsSoFar = 0,
  missedContributionsAllowed,
}: SayeContractSummary): ReactNode[] => [
  strings.sayeContract_status_active_suspendedContributions,
  missedContributionsSoFar > 0 && (
    <Fragment key="missedSoFar">
      {blankAfterSentence()}
      {formatStringWithEmphasis(
        strings.sayeContract_status_active_suspendedContributions_missedSoFar,
        missedContributionsSoFar,
      )}
    </Fragment>
  ),
  missedContributionsAllowed !== undefined && (
    <Fragment key="max">
      {blankAfterSentence()}
      {formatStringWithEmphasis(
        strings.sayeContract_status_active_suspendedContributions_max,
        missedContributionsAllowed,
      )}
    </Fragment>
  ),
];

/** Where the contract stands, in a sentence with its figures in bold. */
export const getContractStatusDescription = (summary: SayeContractSummary): ReactNode[] => {
  const { contractStatus, matured } = summary;
  switch (contractStatus) {
    case 'MIGRATING':
      return [strings.sayeContract_status_migrating];
    case 'ACTIVE':
      // Maturity is asked before suspension, so a matured contract whose contributions are
      // suspended still gets the matured sentence.
      if (matured) {
        return getMaturedDescription(summary);
      }
      return summary.contributionsSuspended
        ? getSuspendedDescription(summary)
        : sentence(
            strings.sayeContract_status_active_contributing,
            formatJsonMoney(summary.monthlyContributionAmount),
            dateText(summary.maturityDate),
          );
    case 'CANCELLED':
      return [strings.sayeContract_status_cancelled];
    // Suspension plays no part here; a funded contract only tells whether it has matured.
    case 'FUNDED':
      return matured
        ? getMaturedDescription(summary)
        : sentence(strings.sayeContract_status_funded_notMatured, dateText(summary.maturityDate));
    case 'CLOSED':
      // Exercised is tested before lapsed, and a mix of both, such as 200 exercised and 300
      // lapsed, gets the plain closing sentence.
      if (areAllOptions(summary.optionsExercised, summary)) {
        return [strings.sayeContract_status_closed_exercised];
      }
      return areAllOptions(summary.optionsCancelledOrExpired, summary)
        ? [strings.sayeContract_status_closed_cancelled]
        : [strings.sayeContract_status_closed];
    case 'CLOSED_SAVINGS_RETURNED':
      return [strings.sayeContract_status_closed_savings_returned];
    // A status without a case of its own is shown as the raw value, for example "ON_HOLD".
    default:
      return [contractStatus];
  }
};
