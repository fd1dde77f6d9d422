import Big from 'big.js';

import { strings } from '../../core/i18n/strings';
import { formatString } from '../../core/values/formatString';
import {
  isJsonNumberNegative,
  isJsonNumberPositive,
  isJsonNumberZero,
  type JsonNumber,
} from '../../core/values/money';
import type { Maybe } from '../../core/values/valueTests';
import { getDecimalPlacesError } from '../framework/decimalPlaces';
import { getOfferedGrants, type IsotCreateRawData } from './isotCreateRawData';
import type { IsotEmployeeGrant, IsotMethod } from './isotCreateRecords';
import { getUnblockedNqGrantPks, isNqGrantUnderCsoRestriction } from './linkedGrants';

export const isSettledInCash = (
  { cashSarPrimary }: IsotEmployeeGrant,
  method: Maybe<string>,
): boolean => method === 'CASH_SETTLED_SAR' || !!cashSarPrimary;

/** Only whoever holds the shares can exercise before the vesting. */
export const isEarlyExercise = (grant: IsotEmployeeGrant, method: Maybe<string>): boolean =>
  !!grant.realTimeEarlyExercisable && method === 'HOLD' && !isSettledInCash(grant, method);

export const getAvailableQuantityVested = (
  grant: IsotEmployeeGrant,
  method: Maybe<string>,
): JsonNumber =>
  (isSettledInCash(grant, method)
    ? grant.cashSarAvailableQuantity
    : grant.availableQuantityVested) || '0';

export const getAvailableQuantity = (
  grant: IsotEmployeeGrant,
  method: Maybe<string>,
): JsonNumber => {
  const vested = getAvailableQuantityVested(grant, method);
  return isEarlyExercise(grant, method)
    ? new Big(vested).plus(grant.availableQuantityUnvested || 0).toFixed()
    : vested;
};

/** The grants that the participant has chosen, in the service's order. */
export const getSelectedGrants = (rawData: IsotCreateRawData): readonly IsotEmployeeGrant[] =>
  getOfferedGrants(rawData).filter(
    grant =>
      !isNqGrantUnderCsoRestriction(grant) &&
      rawData.selectedEmployeeGrantPKs.includes(grant.employeeGrantPK),
  );

export const getUnblockedNqGrants = (rawData: IsotCreateRawData): readonly IsotEmployeeGrant[] => {
  const unblocked = getUnblockedNqGrantPks(rawData);
  return getOfferedGrants(rawData).filter(({ employeeGrantPK }) =>
    unblocked.includes(employeeGrantPK),
  );
};

/** The methods with something to exercise. */
export const getOfferedMethods = (rawData: IsotCreateRawData): readonly IsotMethod[] => {
  const selected = getSelectedGrants(rawData);
  return (rawData.rpcPostGrantSelectionData.payload?.methods ?? []).filter(({ method }) =>
    selected.some(grant => isJsonNumberPositive(getAvailableQuantity(grant, method))),
  );
};

/** The method chosen, as long as it is offered. */
export const getMethodOption = (rawData: IsotCreateRawData): IsotMethod | undefined =>
  getOfferedMethods(rawData).find(({ method }) => method === rawData.method);

export interface GrantQuantity {
  readonly grant: IsotEmployeeGrant;
  readonly quantity: JsonNumber;
}

/** What is exercised, in the service's order. Of a savings contract that is always all. */
export const getGrantQuantities = (rawData: IsotCreateRawData): readonly GrantQuantity[] => {
  const isContract = rawData.rpcPostGrantSelectionData.payload?.saye;
  const method = getMethodOption(rawData)?.method;
  const taking = [...getSelectedGrants(rawData), ...getUnblockedNqGrants(rawData)];
  return getOfferedGrants(rawData).flatMap(grant => {
    const quantity = isContract
      ? getAvailableQuantity(grant, method)
      : rawData.employeeGrantMap[grant.employeeGrantPK]?.value;
    return taking.includes(grant) && quantity && isJsonNumberPositive(quantity)
      ? { grant, quantity }
      : [];
  });
};

const FRACTION_STEP = /^0\.(0{0,5}1)$/;

const stepMessage = (step: JsonNumber): string => {
  if (step === '1') {
    return strings.txWorkflow_errorMessage_quantityMustBeWhole;
  }
  const [, fraction] = FRACTION_STEP.exec(step) ?? [];
  return fraction
    ? formatString(
        strings.txWorkflow_errorMessage_quantityMustHaveAtMostFractionalDigits,
        String(fraction.length),
      )
    : formatString(strings.txWorkflow_errorMessage_quantityMustBeDivisible, step);
};

/** Why a quantity cannot be exercised. */
export const validateQuantityRules = (
  quantity: JsonNumber,
  available: JsonNumber,
  { quantityForcedToAll, quantityStep }: IsotMethod,
): readonly string[] => {
  const amount = new Big(quantity);
  const isOffStep =
    !!quantityStep && !isJsonNumberZero(quantityStep) && !amount.mod(quantityStep).eq(0);
  // All that there is can go, unless only whole shares can.
  const isAll = amount.eq(available) && (!!quantityForcedToAll || quantityStep !== '1');
  const fractionError = isOffStep ? stepMessage(quantityStep) : getDecimalPlacesError(quantity);
  return [
    ...(amount.gt(available) ? [strings.txWorkflow_errorMessage_quantityGreaterThanAvailable] : []),
    ...(quantityForcedToAll && !amount.eq(available) && !amount.eq(0)
      ? [strings.txWorkflow_errorMessage_quantityMustBeAllFromGrants]
      : []),
    ...(fractionError && !isAll ? [fractionError] : []),
  ];
};

export const validateQuantityEntry = (
  rawData: IsotCreateRawData,
  grants = getSelectedGrants(rawData),
): readonly string[] => {
  const option = getMethodOption(rawData);
  const entries = grants.flatMap(grant => {
    const entered = rawData.employeeGrantMap[grant.employeeGrantPK];
    return entered ? { grant, entered } : [];
  });
  const perGrant = entries.flatMap(({ grant, entered: { value } }) =>
    value && !isJsonNumberZero(value)
      ? [
          ...(isJsonNumberNegative(value)
            ? [strings.txWorkflow_errorMessage_negativeQuantity]
            : []),
          ...(option
            ? validateQuantityRules(value, getAvailableQuantity(grant, option.method), option)
            : []),
        ]
      : [],
  );
  // What is wrong with several grants is said once.
  const messages = [...new Set(perGrant)];
  if (entries.some(({ entered }) => !entered.isValid)) {
    return [...messages, strings.txWorkflow_errorMessage_invalidQuantity];
  }
  return entries.some(({ entered: { value } }) => value && !isJsonNumberZero(value))
    ? messages
    : [...messages, strings.txWorkflow_errorMessage_missingQuantity];
};
