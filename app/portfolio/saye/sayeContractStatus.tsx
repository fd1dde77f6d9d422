import { Fragment, type ReactNode } from 'react';

import { strings } from '../../core/i18n/strings';
import { formatJsonLocalDate } from '../../core/values/formatDates';
import { formatJsonMoney } from '../../core/values/formatNumbers';
import { areStringifiedNumbersEqual } from '../../core/values/money';
import { formatStringWithEmphasis } from '../../ui/components/styledTemplates';
import type { SayeContractSummary } from './sayeContractRecords';

/** Shown apart from the contracts on which there is still something to do. */
export const isExpiredOrCancelled = ({
  expired,
  optionsCancelledOrExpired,
  optionsGranted,
}: SayeContractSummary): boolean =>
  expired || areStringifiedNumbersEqual(optionsCancelledOrExpired, optionsGranted);

const getMaturedDescription = (summary: SayeContractSummary): ReactNode[] => {
  const { optionsGranted, optionsExercised, optionsPendingExercise } = summary;
  if (areStringifiedNumbersEqual(optionsExercised, optionsGranted)) {
    return [strings.sayeContract_status_matured_maturedAndExercised];
  }
  if (areStringifiedNumbersEqual(optionsPendingExercise, optionsGranted)) {
    return [strings.sayeContract_status_matured_maturedAndPendingExercise];
  }
  return formatStringWithEmphasis(
    strings.sayeContract_status_matured_matured,
    formatJsonLocalDate(summary.maturityDate),
    formatJsonLocalDate(summary.expiryDate),
  );
};

const getSuspendedDescription = ({
  missedContributionsSoFar,
  missedContributionsAllowed,
}: SayeContractSummary): ReactNode[] => [
  strings.sayeContract_status_active_suspendedContributions,
  ' ',
  missedContributionsSoFar > 0 && (
    <Fragment key="missedSoFar">
      {formatStringWithEmphasis(
        strings.sayeContract_status_active_suspendedContributions_missedSoFar,
        String(missedContributionsSoFar),
      )}{' '}
    </Fragment>
  ),
  <Fragment key="max">
    {formatStringWithEmphasis(
      strings.sayeContract_status_active_suspendedContributions_max,
      String(missedContributionsAllowed),
    )}
  </Fragment>,
];

/** Where the contract stands, in a sentence with its figures in bold. */
export const getContractStatusDescription = (summary: SayeContractSummary): ReactNode[] => {
  const { contractStatus, matured, optionsGranted } = summary;
  switch (contractStatus) {
    case 'MIGRATING':
      return [strings.sayeContract_status_migrating];
    case 'ACTIVE':
      if (matured) {
        return getMaturedDescription(summary);
      }
      return summary.contributionsSuspended
        ? getSuspendedDescription(summary)
        : formatStringWithEmphasis(
            strings.sayeContract_status_active_contributing,
            formatJsonMoney(summary.monthlyContributionAmount),
            formatJsonLocalDate(summary.maturityDate),
          );
    case 'CANCELLED':
      return [strings.sayeContract_status_cancelled];
    case 'FUNDED':
      return matured
        ? getMaturedDescription(summary)
        : formatStringWithEmphasis(
            strings.sayeContract_status_funded_notMatured,
            formatJsonLocalDate(summary.maturityDate),
          );
    case 'CLOSED':
      if (areStringifiedNumbersEqual(summary.optionsExercised, optionsGranted)) {
        return [strings.sayeContract_status_closed_exercised];
      }
      return areStringifiedNumbersEqual(summary.optionsCancelledOrExpired, optionsGranted)
        ? [strings.sayeContract_status_closed_cancelled]
        : [strings.sayeContract_status_closed];
    case 'CLOSED_SAVINGS_RETURNED':
      return [strings.sayeContract_status_closed_savings_returned];
    default:
      return [contractStatus];
  }
};
