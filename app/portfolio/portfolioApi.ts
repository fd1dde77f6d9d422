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

/** Asks for amounts in the display currency, where the path does not name it. */
export const inCurrency = (path: string, displayCurrency: DisplayCurrency): string =>
  displayCurrency ? `${path}?displayCurrency=${encodeURIComponent(displayCurrency)}` : path;

/** Answers with a `YearlySummary`. */
export const portfolioYearlySummary = (
  launchData: OvPtpLaunchData,
  employeePK: string,
  displayCurrency: DisplayCurrency,
): Promise<Response> =>
  ovGetRequest(
    launchData,
    inCurrency(
      `ov-ptpapi/v1/participants/${pathSegment(employeePK)}/yearly-summary`,
      displayCurrency,
    ),
  );
