import { ovDeleteRequest, pathSegment } from '../../core/net/participantApi';
import { getRecord } from '../../core/net/requests';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import type { JsonMoney } from '../../core/values/money';

/** What the participant applied for, as the service words it. */
export interface SayeContractApplication {
  /** A page or a fragment of one. */
  readonly applicationHtml: string;
}

/** What the participant is invited to, as the service words it. */
export interface SayeContractInvitation {
  readonly invitationHtml: string;
}

/** The participant's application for a contract of one term. */
export interface SayeApplication {
  readonly contractApplicationPK?: string;
  readonly contractTermInYears: number;
  /** Each month. */
  readonly requestedAmount: JsonMoney;
  /** Whether a new application may take its place. */
  readonly allowChange: boolean;
}

/** An invitation to save for options. */
export interface EligibleSayeContract {
  readonly contractDefinitionPK: string;
  readonly contractDefinitionName: string;
  readonly contractInvitationPK?: string;
  readonly contractStartDate?: string;
  /** "INVITATION_ISSUED", "APPLICATIONS_OPEN" or "APPLICATIONS_CLOSED". */
  readonly status: string;
  readonly newApplicationsAllowed: boolean;
  /** When applications open and close. */
  readonly invitationStartDateTime?: string;
  readonly invitationStartTzName?: string;
  readonly invitationEndDateTime?: string;
  readonly invitationEndTzName?: string;
  /** What is on offer, in the order to be shown. */
  readonly terms?: readonly OfferedTerm[];
}

interface OfferedTerm {
  readonly contractTermInYears: number;
  readonly applications?: readonly SayeApplication[];
}

/** In the order of their terms. */
export const applicationsOf = ({
  terms = [],
}: Pick<EligibleSayeContract, 'terms'>): readonly SayeApplication[] =>
  terms.flatMap(({ applications = [] }) => applications);

export interface EligibleSayeContractList {
  readonly eligibleSayeContracts?: readonly EligibleSayeContract[];
}

const applicationPath = (contractApplicationPK: string): string =>
  `ov-ptpapi/v1/saye-contract-applications/${pathSegment(contractApplicationPK)}`;

/** Of a record that is but a text, nothing can be shown without it. */
const requireText = (text: string | undefined): string => {
  if (!text) {
    throw new Error('The answer holds no text');
  }
  return text;
};

export const sayeContractApplication = async (
  launchData: OvPtpLaunchData,
  contractApplicationPK: string,
): Promise<SayeContractApplication> => {
  const path = applicationPath(contractApplicationPK);
  const { applicationHtml } = await getRecord<Partial<SayeContractApplication>>(launchData, path);
  return { applicationHtml: requireText(applicationHtml) };
};

export const sayeContractInvitation = async (
  launchData: OvPtpLaunchData,
  contractInvitationPK: string,
): Promise<SayeContractInvitation> => {
  const path = `ov-ptpapi/v1/saye-contract-invitations/${pathSegment(contractInvitationPK)}`;
  const { invitationHtml } = await getRecord<Partial<SayeContractInvitation>>(launchData, path);
  return { invitationHtml: requireText(invitationHtml) };
};

export const eligibleSayeContracts = (
  launchData: OvPtpLaunchData,
  employeePK: string,
): Promise<EligibleSayeContractList> =>
  getRecord(
    launchData,
    `ov-ptpapi/v1/participants/${pathSegment(employeePK)}/eligible-saye-contracts`,
  );

export const cancelSayeContractApplication = async (
  launchData: OvPtpLaunchData,
  contractApplicationPK: string,
): Promise<Response> => ovDeleteRequest(launchData, applicationPath(contractApplicationPK));
