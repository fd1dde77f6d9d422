import Big from 'big.js';

import { strings } from '../../core/i18n/strings';
import { getMinimumCurrencyUnit } from '../../core/values/currencies';
import { formatJsonNumber } from '../../core/values/formatNumbers';
import { formatString } from '../../core/values/formatString';
import type { JsonNumber } from '../../core/values/money';
import { getFractionalDigitsInBig } from '../../core/values/numbers';
import type { UnparsedNumber } from '../../core/values/unparsed';
import { decimalPlacesText, getDecimalPlacesError } from '../framework/decimalPlaces';
import type { PageError, PageErrors } from '../framework/pageErrors';
import type { ChosenFund } from './chosenFund';
import { isSipPlanType } from './withdrawalAnswers';
import { quantityOfSource, quantityOfTranche, trancheKey } from './withdrawalQuantities';

type FundRules = Pick<ChosenFund, 'withdrawalMode' | 'fund' | 'simpleFundInfo'>;

const FINEST_STEP = '0.000001';

export const getQuantityStep = ({
  withdrawalMode,
  fund,
  simpleFundInfo: { currency = 'USD' },
}: FundRules): JsonNumber => {
  switch (withdrawalMode) {
    case 'SELL_SHARES_REALTIME':
      return fund.fractionalAllowed || isSipPlanType(fund.savingsPlanType) ? FINEST_STEP : '1';
    case 'SELL_SHARES_BULK':
      return FINEST_STEP;
    case 'TRANSFER_SHARES':
      return '1';
    case 'TRANSFER_CASH':
      return getMinimumCurrencyUnit(currency).amount;
  }
};

/** Shares may have to be whole; a sale on the exchange may still take all that there is. */
export const getFractionError = (
  quantity: JsonNumber,
  maximum: JsonNumber,
  rules: FundRules,
): string | undefined => {
  const step = getQuantityStep(rules);
  const maySellAll = rules.withdrawalMode === 'SELL_SHARES_REALTIME';
  if (new Big(quantity).mod(step).eq(0) || (maySellAll && new Big(quantity).eq(maximum))) {
    return undefined;
  }
  if (step === '1') {
    return maySellAll
      ? strings.txWorkflow_errorMessage_quantityMustBeWholeOrAll
      : strings.txWorkflow_errorMessage_enterWholeNumber;
  }
  return maySellAll
    ? formatString(strings.txWorkflow_errorMessage_quantityMustBeDivisibleOrAll, step)
    : decimalPlacesText(getFractionalDigitsInBig(new Big(step)));
};

/** Companies count the shares of a plan to so many decimal places. */
export const getPrecisionError = (
  quantity: JsonNumber,
  { fund: { companyDecimalPrecision } }: Pick<FundRules, 'fund'>,
): string | undefined =>
  typeof companyDecimalPrecision === 'number'
    ? getDecimalPlacesError(quantity, companyDecimalPrecision)
    : undefined;

/** Whether there is less than that. */
const getLimitError = (quantity: JsonNumber, maximum: JsonNumber): string | undefined => {
  if (new Big(quantity).lt(0)) {
    return strings.txWorkflow_errorMessage_enterPositiveNumber;
  }
  return new Big(quantity).gt(maximum)
    ? formatString(
        strings.txWorkflow_errorMessage_quantityMaximumAvailableOrLess,
        formatJsonNumber(maximum),
      )
    : undefined;
};

const isEntered = ({ isValid, value }: UnparsedNumber): boolean =>
  !isValid || (value !== null && !new Big(value).eq(0));

/** What cannot be read as a number needs no further rule. */
const errorOf = (
  { isValid, value }: UnparsedNumber,
  findError: (quantity: JsonNumber) => string | undefined,
): string | undefined =>
  isValid && value !== null
    ? findError(value)
    : strings.txWorkflow_errorMessage_enterPositiveNumber;

/** What the participant typed for each money source of a fund. */
export const validateSpfQuantity = (chosen: ChosenFund): PageErrors => {
  const { fund, quantityRawData, withdrawalMode } = chosen;
  const moneySources = fund.moneySources ?? [];
  const entries = moneySources
    .map(source => ({ source, ...quantityOfSource(quantityRawData, source.moneySource) }))
    .filter(({ quantity }) => isEntered(quantity));

  if (entries.length === 0) {
    const message = strings.txWorkflow_errorMessage_enterMissingQuantity;
    const [onlyOne, ...others] = moneySources;
    return [
      message,
      ...(onlyOne && others.length === 0 ? [{ message, field: onlyOne.moneySource }] : []),
    ];
  }
  const hasPrecision = !!fund.fractionalAllowed && withdrawalMode !== 'TRANSFER_SHARES';
  return entries.flatMap(({ source, quantity }) => {
    const maximum = source.withdrawableIncludingRestricted;
    const message = errorOf(
      quantity,
      value =>
        getLimitError(value, maximum) ??
        (hasPrecision ? getPrecisionError(value, chosen) : undefined) ??
        getFractionError(value, maximum, chosen),
    );
    return message ? { message, field: source.moneySource } : [];
  });
};

/** What the participant typed for each acquisition; their sum has to be whole, not each of them. */
export const validateSpfQuantityByTranche = (chosen: ChosenFund): PageErrors => {
  const { fund, quantityRawData } = chosen;
  const entries = (fund.moneySources ?? []).map(source => {
    const entry = quantityOfSource(quantityRawData, source.moneySource);
    const tranches = (source.sortedTranches ?? [])
      .map(tranche => ({ tranche, quantity: quantityOfTranche(entry, tranche) }))
      .filter(({ quantity }) => isEntered(quantity));
    return { source, total: entry.quantity.value, tranches };
  });
  if (entries.every(({ tranches }) => tranches.length === 0)) {
    return [strings.txWorkflow_errorMessage_enterMissingQuantity];
  }
  return entries.flatMap(({ source, total, tranches }): readonly PageError[] => {
    const ofTranches = tranches.flatMap(({ tranche, quantity }) => {
      const message = errorOf(
        quantity,
        value =>
          getLimitError(value, tranche.quantity) ??
          (fund.fractionalAllowed ? getPrecisionError(value, chosen) : undefined) ??
          getDecimalPlacesError(value),
      );
      return message ? { message, field: trancheKey(source.moneySource, tranche) } : [];
    });
    const ofTotal =
      total && getFractionError(total, source.withdrawableIncludingRestricted, chosen);
    return ofTranches.length > 0 || !ofTotal ? ofTranches : [{ message: ofTotal }];
  });
};
