import { ovWebViewSource } from '../../core/net/accessToken';
import { pathSegment } from '../../core/net/participantApi';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import { requestWithCurrencyQuery } from '../portfolioApi';

const contractPath = (sayeContractPK: string): string =>
  `ov-ptpapi/v1/saye-contracts/${pathSegment(sayeContractPK)}`;

/** Answers with the `SayeContractSummaryTxList` of an employee key. */
export const sayeContractSummaryTxList = requestWithCurrencyQuery(
  employeePK => `ov-ptpapi/v1/participants/${pathSegment(employeePK)}/saye-contract-summary-txs`,
);

/** Answers with a `SayeContract`. */
export const sayeContract = requestWithCurrencyQuery(contractPath);

export const sayeContractOptionCertificateWebViewSource = (
  launchData: OvPtpLaunchData,
  sayeContractPK: string,
) => ovWebViewSource(launchData, `${contractPath(sayeContractPK)}/option-certificate`);

export const sayeContractMaturityStatementWebViewSource = (
  launchData: OvPtpLaunchData,
  sayeContractPK: string,
) => ovWebViewSource(launchData, `${contractPath(sayeContractPK)}/maturity-statement`);
