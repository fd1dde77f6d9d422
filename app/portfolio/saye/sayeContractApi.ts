import { ovWebViewSource } from '../../core/net/accessToken';
import { pathSegment } from '../../core/net/participantApi';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import { requestWithCurrencyQuery } from '../portfolioApi';
import type { SayeContract, SayeContractSummaryTxList } from './sayeContractRecords';

const contractPath = (sayeContractPK: string): string =>
  `ov-ptpapi/v1/saye-contracts/${pathSegment(sayeContractPK)}`;

/** By employee key. */
export const sayeContractSummaryTxList = requestWithCurrencyQuery<SayeContractSummaryTxList>(
  employeePK => `ov-ptpapi/v1/participants/${pathSegment(employeePK)}/saye-contract-summary-txs`,
);

export const sayeContract = requestWithCurrencyQuery<SayeContract>(contractPath);

export const sayeContractOptionCertificateWebViewSource = (
  launchData: OvPtpLaunchData,
  sayeContractPK: string,
) => ovWebViewSource(launchData, `${contractPath(sayeContractPK)}/option-certificate`);

export const sayeContractMaturityStatementWebViewSource = (
  launchData: OvPtpLaunchData,
  sayeContractPK: string,
) => ovWebViewSource(launchData, `${contractPath(sayeContractPK)}/maturity-statement`);
