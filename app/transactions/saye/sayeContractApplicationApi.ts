import { ovGetRequest, pathSegment } from '../../core/net/participantApi';
import type { OvPtpLaunchData } from '../../core/session/launchData';

/** What the participant applied for, as the service words it. */
export interface SayeContractApplication {
  /** A page or a fragment of one. */
  readonly applicationHtml: string;
}

/** Answers with a `SayeContractApplication`. */
export const sayeContractApplication = (
  launchData: OvPtpLaunchData,
  contractApplicationPK: string,
): Promise<Response> =>
  ovGetRequest(
    launchData,
    `ov-ptpapi/v1/saye-contract-applications/${pathSegment(contractApplicationPK)}`,
  );
