import { ovWebViewSource } from '../../core/net/accessToken';
import { ovGetRequest, pathSegment } from '../../core/net/participantApi';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import { inCurrency } from '../portfolioApi';
import type { DisplayCurrency } from '../portfolioRecords';

const contractPath = (sayeContractPK: string): string =>
  `ov-ptpapi/v1/saye-contracts/${pathSegment(sayeContractPK)}`;

/** Answers with a `SayeContractSummaryTxList`. */
export const sayeContractSummaryTxList = (
  launchData: OvPtpLaunchData,
  employeePK: string,
  displayCurrency: DisplayCurrency,
): Promise<Response> =>
  ovGetRequest(
    launchData,
    inCurrency(
      `ov-ptpapi/v1/participants/${pathSegment(employeePK)}/saye-contract-summary-txs`,
      displayCurrency,
    ),
  );

/** Answers with a `SayeContract`. */
export const sayeContract = (
  launchData: OvPtpLaunchData,
  sayeContractPK: string,
  displayCurrency: DisplayCurrency,
): Promise<Response> =>
  ovGetRequest(launchData, inCurrency(contractPath(sayeContractPK), displayCurrency));

export const sayeContractOptionCertificateWebViewSource = (
  launchData: OvPtpLaunchData,
  sayeContractPK: string,
) => ovWebViewSource(launchData, `${contractPath(sayeContractPK)}/option-certificate`);

export const sayeContractMaturityStatementWebViewSource = (
  launchData: OvPtpLaunchData,
  sayeContractPK: string,
) => ovWebViewSource(launchData, `${contractPath(sayeContractPK)}/maturity-statement`);
