/*
 * Requests the opening state of a fund's exchange and its real-time quote, and gives the shapes of
 * both answers. Keys go through pathSegment before they enter a path, and a failed request reaches
 * the caller as a rejected promise.
 */
import { pathSegment } from '../../core/net/participantApi';
import { getRecord } from '../../core/net/requests';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import type { JsonMoney, JsonNumber } from '../../core/values/money';
import type { Maybe } from '../../core/values/valueTests';

export interface ExchangeOpeningInfo {
  /**
   * A plain string, as exchangeMessage picks out the closed states it knows and treats another
   * value, or none, as nothing to tell.
   */
  readonly exchangeOpeningState?: Maybe<string>;
}

/** The price of a fund as it is now. */
export interface ShortQuote {
  /** The company's own fair market value in place of a market price. */
  readonly fmv?: boolean;
  /**
   * Holds the fair market value itself when fmv is set.
   */
  readonly last?: JsonMoney;
  readonly fmvLastUpdateDate?: string;
  readonly change?: JsonMoney;
  readonly percentChange?: JsonNumber;
  readonly bid?: JsonMoney;
  readonly ask?: JsonMoney;
  readonly dayHigh?: JsonMoney;
  readonly dayLow?: JsonMoney;
  readonly volume?: JsonNumber;
}

export const exchangeOpeningInfo = (
  launchData: OvPtpLaunchData,
  fundPK: string,
): Promise<ExchangeOpeningInfo> =>
  getRecord(launchData, `ov-ptpapi/v1/funds/${pathSegment(fundPK)}/exchange-opening-info`);

export const shortQuoteRealtime = (
  launchData: OvPtpLaunchData,
  employeePK: string,
  fundPK: string,
): Promise<ShortQuote> =>
  getRecord(
    launchData,
    `ov-ptpapi/v1/quote/short-quote-realtime/${pathSegment(employeePK)}/${pathSegment(fundPK)}`,
  );
