import { Fragment, type ReactNode } from 'react';

import { strings } from '../../core/i18n/strings';
import { formatJsonLocalDate, formatJsonLocalDateTime } from '../../core/values/formatDates';
import { formatJsonMoney } from '../../core/values/formatNumbers';
import type { Maybe } from '../../core/values/valueTests';
import { SayeHeader } from '../../portfolio/saye/SayeContractSummaryHeader';
import { formatStringWithEmphasis } from '../../ui/theme/styledTemplates';
import {
  applicationsOf,
  type EligibleSayeContract,
  type SayeApplication,
} from './sayeContractApplicationApi';

const PARAGRAPH = '\n\n';

const formatMoment = (dateTime: Maybe<string>, timeZone: Maybe<string>): string =>
  [formatJsonLocalDateTime(dateTime), timeZone].filter(text => text).join(' ');

export const describeApplication = ({ contractTermInYears, requestedAmount }: SayeApplication) =>
  formatStringWithEmphasis(
    strings.eligibleSayeContract_applied,
    contractTermInYears,
    formatJsonMoney(requestedAmount),
  );

/** Whether applications are open, and what the participant has applied for. */
export const getEligibleSayeContractStatus = (contract: EligibleSayeContract): ReactNode => {
  const applications = applicationsOf(contract);
  const end = formatMoment(contract.invitationEndDateTime, contract.invitationEndTzName);
  switch (contract.status) {
    case 'INVITATION_ISSUED':
      return formatStringWithEmphasis(
        strings.eligibleSayeContract_status_invitationIssued,
        formatMoment(contract.invitationStartDateTime, contract.invitationStartTzName),
      );
    case 'APPLICATIONS_OPEN':
      return [
        ...applications.map((application, index) => (
          <Fragment key={index}>
            {describeApplication(application)}
            {PARAGRAPH}
          </Fragment>
        )),
        formatStringWithEmphasis(
          applications.length > 0
            ? strings.eligibleSayeContract_status_applicationsOpen_hasApplications
            : strings.eligibleSayeContract_status_applicationsOpen_noApplications,
          end,
        ),
      ];
    case 'APPLICATIONS_CLOSED':
      return [
        strings.eligibleSayeContract_status_applicationsClosed,
        ...applications.map((application, index) => (
          <Fragment key={index}>
            {PARAGRAPH}
            {describeApplication(application)}
          </Fragment>
        )),
      ];
    default:
      return null;
  }
};

export const EligibleSayeContractSummary = ({
  eligibleSayeContract,
}: {
  readonly eligibleSayeContract: EligibleSayeContract;
}) => (
  <SayeHeader
    name={eligibleSayeContract.contractDefinitionName}
    note={formatJsonLocalDate(eligibleSayeContract.contractStartDate)}
    status={getEligibleSayeContractStatus(eligibleSayeContract)}
  />
);
