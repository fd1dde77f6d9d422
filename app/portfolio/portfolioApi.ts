import { pathSegment } from '../core/net/participantApi';
import { getRecord, requireLists } from '../core/net/requests';
import type { OvPtpLaunchData } from '../core/session/launchData';
import { isObjectPresent } from '../core/values/valueTests';
import type { StockCertificateDetail } from './certificates/stockCertificateRecords';
import type { GrantDetail } from './grants/grantRecords';
import type { DisplayCurrency, PortfolioSummary, YearlySummary } from './portfolioRecords';

/** Asks for a record by its key, with its amounts in the display currency. */
export type RecordRequest<Data> = (
  launchData: OvPtpLaunchData,
  key: string,
  displayCurrency: DisplayCurrency,
) => Promise<Data>;

const portfolioRequest =
  <Data>(path: string): RecordRequest<Data> =>
  (launchData, key, displayCurrency) => {
    const segments = displayCurrency ? [key, displayCurrency] : [key];
    return getRecord(launchData, [path, ...segments.map(pathSegment)].join('/'));
  };

const requestSummary = portfolioRequest<PortfolioSummary>(
  'ov-ptpapi/v1/portfolio/portfolioSummary',
);

/** By employee key. */
export const portfolioSummary: RecordRequest<PortfolioSummary> = async (...asked) =>
  requireLists(await requestSummary(...asked), 'chunks', 'simpleFundInfos');

export const grantDetail = portfolioRequest<GrantDetail>('ov-ptpapi/v1/portfolio/grantDetail');

/** For records that can say nothing without their summary: an answer that lacks it is none. */
export const withSummary =
  <Data extends { readonly summary: object }>(request: RecordRequest<Data>): RecordRequest<Data> =>
  async (launchData, key, displayCurrency) => {
    const record = await request(launchData, key, displayCurrency);
    if (!isObjectPresent(record.summary)) {
      throw new Error('The answer holds no summary');
    }
    return record;
  };

export const stockCertificateDetail = withSummary(
  portfolioRequest<StockCertificateDetail>('ov-ptpapi/v1/portfolio/stockCertificateDetail'),
);

/** For the paths that leave it to the query to name the display currency. */
export const requestWithCurrencyQuery =
  <Data>(pathOf: (key: string) => string): RecordRequest<Data> =>
  (launchData, key, displayCurrency) => {
    const query = displayCurrency ? `?displayCurrency=${encodeURIComponent(displayCurrency)}` : '';
    return getRecord(launchData, pathOf(key) + query);
  };

export const portfolioYearlySummary = requestWithCurrencyQuery<YearlySummary>(
  employeePK => `ov-ptpapi/v1/participants/${pathSegment(employeePK)}/yearly-summary`,
);
