import type { Maybe } from './valueTests';

/** A fund as the service lists it beside the records that name it by its key. */
export type SimpleFundInfo = {
  readonly fundPK: string;
  readonly shortName: string;
  readonly longName: string;
  readonly cash: boolean;
  readonly unitBased: boolean;
  readonly privateStock?: boolean;
  /** Of a cash fund. */
  readonly currency?: string;
};

/** The service lists every fund that its answer names, so a missing one is an error. */
export const findSimpleFundInfo = (
  simpleFundInfos: Maybe<readonly SimpleFundInfo[]>,
  fundPK: Maybe<string>,
): SimpleFundInfo => {
  if (!fundPK) throw new Error('Missing fund');
  if (!simpleFundInfos) throw new Error('Missing simpleFundInfos');
  const fund = simpleFundInfos.find(info => info.fundPK === fundPK);
  if (!fund) throw new Error(`Cannot find fund: ${fundPK}`);
  return fund;
};
