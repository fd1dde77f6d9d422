import { ovGetRequest, pathSegment } from '../core/net/participantApi';
import type { OvPtpLaunchData } from '../core/session/launchData';
import type { DisplayCurrency } from './portfolioRecords';

const recordRequest =
  (path: string) =>
  (
    launchData: OvPtpLaunchData,
    key: string,
    displayCurrency: DisplayCurrency,
  ): Promise<Response> => {
    const segments = displayCurrency ? [key, displayCurrency] : [key];
    return ovGetRequest(launchData, [path, ...segments.map(pathSegment)].join('/'));
  };

/** Answers with the `PortfolioSummary` of an employee key. */
export const portfolioSummary = recordRequest('ov-ptpapi/v1/portfolio/portfolioSummary');

/** Answers with a `GrantDetail`. */
export const grantDetail = recordRequest('ov-ptpapi/v1/portfolio/grantDetail');

/** Answers with a `StockCertificateDetail`. */
export const stockCertificateDetail = recordRequest(
  'ov-ptpapi/v1/portfolio/stockCertificateDetail',
);

/** Answers with a `YearlySummary`. */
export const portfolioYearlySummary = (
  launchData: OvPtpLaunchData,
  employeePK: string,
  displayCurrency: DisplayCurrency,
): Promise<Response> => {
  const query = displayCurrency ? `?displayCurrency=${encodeURIComponent(displayCurrency)}` : '';
  return ovGetRequest(
    launchData,
    `ov-ptpapi/v1/participants/${pathSegment(employeePK)}/yearly-summary${query}`,
  );
};
