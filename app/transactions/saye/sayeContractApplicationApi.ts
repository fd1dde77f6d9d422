import { pathSegment } from '../../core/net/participantApi';
import { getRecord } from '../../core/net/requests';
import type { OvPtpLaunchData } from '../../core/session/launchData';

/** What the participant applied for, as the service words it. */
export interface SayeContractApplication {
  /** A page or a fragment of one. */
  readonly applicationHtml: string;
}

export const sayeContractApplication = (
  launchData: OvPtpLaunchData,
  contractApplicationPK: string,
): Promise<SayeContractApplication> =>
  getRecord(
    launchData,
    `ov-ptpapi/v1/saye-contract-applications/${pathSegment(contractApplicationPK)}`,
  );
