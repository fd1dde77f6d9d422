import { ovWebViewSource } from '../../core/net/accessToken';
import { pathSegment } from '../../core/net/participantApi';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import { isObjectPresent } from '../../core/values/valueTests';
import { requestWithCurrencyQuery, withSummary } from '../portfolioApi';
import type { SayeContract, SayeContractSummaryTxList } from './sayeContractRecords';

const contractPath = (sayeContractPK: string): string =>
  `ov-ptpapi/v1/saye-contracts/${pathSegment(sayeContractPK)}`;

const requestSummaryTxList = requestWithCurrencyQuery<SayeContractSummaryTxList>(
  employeePK => `ov-ptpapi/v1/participants/${pathSegment(employeePK)}/saye-contract-summary-txs`,
);

/** By employee key. */
export const sayeContractSummaryTxList: typeof requestSummaryTxList = async (...args) => {
  const { summaryTxs = [] } = await requestSummaryTxList(...args);
  return { summaryTxs: summaryTxs.filter(({ summary }) => isObjectPresent(summary)) };
};

export const sayeContract = withSummary(requestWithCurrencyQuery<SayeContract>(contractPath));

export const sayeContractOptionCertificateWebViewSource = (
  launchData: OvPtpLaunchData,
  sayeContractPK: string,
) => ovWebViewSource(launchData, `${contractPath(sayeContractPK)}/option-certificate`);

export const sayeContractMaturityStatementWebViewSource = (
  launchData: OvPtpLaunchData,
  sayeContractPK: string,
) => ovWebViewSource(launchData, `${contractPath(sayeContractPK)}/maturity-statement`);
