import type { OvPtpLaunchData } from '../core/session/launchData';
import { rpcGenericActionCreator } from '../core/store/rpcData';
import type { DisplayCurrency } from './portfolioRecords';

type RecordRequest = (
  launchData: OvPtpLaunchData,
  key: string,
  displayCurrency: DisplayCurrency,
) => Promise<Response>;

/** An action function that loads a record into the cache, in the given currency. */
export const recordLoader =
  (type: string, request: RecordRequest) =>
  (key: string, displayCurrency: DisplayCurrency, isRefreshing = false) =>
    rpcGenericActionCreator(type, key, isRefreshing, request, key, displayCurrency);
