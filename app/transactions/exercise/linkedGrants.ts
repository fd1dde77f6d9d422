import { isJsonNumberPositive, isJsonNumberZero } from '../../core/values/money';
import { UnparsedNumber } from '../../core/values/unparsed';
import { getOfferedGrants, type IsotCreateRawData } from './isotCreateRawData';
import type { IsotEmployeeGrant } from './isotCreateRecords';

// In Canada, non-qualified (NQ) options of a grant can be exercised only once all vested tax-advantaged
// ones (CSO) of the grant linked to them are, or together with these.

export interface LinkedCsoNqPair {
  readonly csoGrant: IsotEmployeeGrant;
  readonly nqGrant: IsotEmployeeGrant;
}

export const isNqGrantUnderCsoRestriction = ({
  restrictedByCsoEeGrantPk,
}: IsotEmployeeGrant): boolean => !!restrictedByCsoEeGrantPk;

/** The NQ grants whose CSO grant takes part. While an exercise of that one is pending, there is none. */
export const getSelectableBlockedCsoNqPairs = (
  rawData: IsotCreateRawData,
): readonly LinkedCsoNqPair[] => {
  const grants = getOfferedGrants(rawData);
  return grants.filter(isNqGrantUnderCsoRestriction).flatMap(nqGrant => {
    const csoGrant = grants.find(
      ({ employeeGrantPK }) => employeeGrantPK === nqGrant.restrictedByCsoEeGrantPk,
    );
    return csoGrant &&
      rawData.selectedEmployeeGrantPKs.includes(csoGrant.employeeGrantPK) &&
      isJsonNumberZero(csoGrant.pendingQuantity)
      ? { csoGrant, nqGrant }
      : [];
  });
};

/** The service writes the quantity as it is typed: "1000", and not "1000.0". */
const isFullyExercised = (
  { employeeGrantMap }: IsotCreateRawData,
  { employeeGrantPK, availableQuantityVested }: IsotEmployeeGrant,
): boolean => {
  const quantity = employeeGrantMap[employeeGrantPK]?.value;
  return !!quantity && quantity === availableQuantityVested;
};

/** The NQ grants that can take part by what has been entered for their CSO grants. */
export const getUnblockedNqGrantPks = (rawData: IsotCreateRawData): readonly string[] =>
  getSelectableBlockedCsoNqPairs(rawData)
    .filter(
      ({ csoGrant, nqGrant }) =>
        isFullyExercised(rawData, csoGrant) && csoGrant.multiSelectKey === nqGrant.multiSelectKey,
    )
    .map(({ nqGrant }) => nqGrant.employeeGrantPK);

/** Whoever lowers the quantity of a CSO grant has to enter those of its NQ grants anew. */
export const clearBlockedQuantities = (rawData: IsotCreateRawData): IsotCreateRawData => {
  const { employeeGrantMap } = rawData;
  const blocked = getSelectableBlockedCsoNqPairs(rawData)
    .filter(({ csoGrant }) => !isFullyExercised(rawData, csoGrant))
    .map(({ nqGrant }) => nqGrant.employeeGrantPK)
    .filter(key => isJsonNumberPositive(employeeGrantMap[key]?.value));
  const cleared = Object.fromEntries(blocked.map(key => [key, new UnparsedNumber('0')]));
  return { ...rawData, employeeGrantMap: { ...employeeGrantMap, ...cleared } };
};
