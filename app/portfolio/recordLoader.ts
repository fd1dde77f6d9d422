import { type CachedRecords, rpcGenericActionCreator } from '../core/store/rpcData';
import type { RecordRequest } from './portfolioApi';
import type { DisplayCurrency } from './portfolioRecords';

/** An action function that loads a record into the cache, in the given currency. */
export const recordLoader =
  <Type extends keyof CachedRecords>(type: Type, request: RecordRequest<CachedRecords[Type]>) =>
  (key: string, displayCurrency: DisplayCurrency, isRefreshing = false) =>
    rpcGenericActionCreator(type, key, isRefreshing, request, key, displayCurrency);
