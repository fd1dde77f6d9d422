import type { SimpleFundInfo } from '../core/values/simpleFundInfo';
import type { Maybe } from '../core/values/valueTests';

/**
 * The fund of a holding, a grant or a quote. When the service forgot to list it, a view leaves out
 * what depends on it and shows the rest.
 */
export const findListedFund = (
  simpleFundInfos: Maybe<readonly SimpleFundInfo[]>,
  fundPK: Maybe<string>,
): SimpleFundInfo | undefined => simpleFundInfos?.find(fund => fund.fundPK === fundPK);
