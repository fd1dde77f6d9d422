import { ovGetRequest, pathSegment } from '../core/net/participantApi';
import type { OvPtpLaunchData } from '../core/session/launchData';
import type { DisplayCurrency } from './portfolioRecords';

/** Asks for a record by its key, with its amounts in the display currency. */
export type RecordRequest = (
  launchData: OvPtpLaunchData,
  key: string,
  displayCurrency: DisplayCurrency,
) => Promise<Response>;

const portfolioRequest =
  (path: string): RecordRequest =>
  (launchData, key, displayCurrency) => {
    const segments = displayCurrency ? [key, displayCurrency] : [key];
    return ovGetRequest(launchData, [path, ...segments.map(pathSegment)].join('/'));
  };

/** Answers with the `PortfolioSummary` of an employee key. */
export const portfolioSummary = portfolioRequest('ov-ptpapi/v1/portfolio/portfolioSummary');

/** Answers with a `GrantDetail`. */
export const grantDetail = portfolioRequest('ov-ptpapi/v1/portfolio/grantDetail');

/** Answers with a `StockCertificateDetail`. */
export const stockCertificateDetail = portfolioRequest(
  'ov-ptpapi/v1/portfolio/stockCertificateDetail',
);

/** For the paths that leave it to the query to name the display currency. */
export const requestWithCurrencyQuery =
  (pathOf: (key: string) => string): RecordRequest =>
  (launchData, key, displayCurrency) => {
    const query = displayCurrency ? `?displayCurrency=${encodeURIComponent(displayCurrency)}` : '';
    return ovGetRequest(launchData, pathOf(key) + query);
  };

/** Answers with the `YearlySummary` of an employee key. */
export const portfolioYearlySummary = requestWithCurrencyQuery(
  employeePK => `ov-ptpapi/v1/participants/${pathSegment(employeePK)}/yearly-summary`,
);
