/*
 * Decides which quantities a withdrawal accepts and words the error for those it refuses. The
 * rules rest on a step, the smallest unit that can go, which follows from the mode, the fund and
 * the currency. The functions for single values check a quantity against that step, against what
 * is held and against the fund's precision; the two validate functions run them over what was
 * entered and return page errors, tied to a field where one is to blame. An empty result means the
 * page may pass.
 */
import Big from 'big.js';

import { strings } from '../../core/i18n/strings';
import { getMinimumCurrencyUnit } from '../../core/values/currencies';
import { formatExactNumber } from '../../core/values/formatNumbers';
import { formatString } from '../../core/values/formatString';
import { cutNumStr, type JsonNumber } from '../../core/values/money';
import { getFractionalDigitsInBig } from '../../core/values/numbers';
import type { UnparsedNumber } from '../../core/values/unparsed';
import { decimalPlacesText, getDecimalPlacesError } from '../framework/decimalPlaces';
import type { PageError, PageErrors } from '../framework/pageErrors';
import type { ChosenFund } from './chosenFund';
import {
  isSale,
  isSipPlanType,
  type LaunchMoneySource,
  type LaunchTranche,
} from './withdrawalAnswers';
import { quantityOfSource, quantityOfTranche, trancheKey } from './withdrawalQuantities';

type FundRules = Pick<ChosenFund, 'withdrawalMode' | 'fund' | 'simpleFundInfo'>;

const FINEST_STEP = '0.000001';

/**
 * A realtime sale is in whole shares unless the fund allows fractions or is an incentive plan. A
 * bulk sale always uses the finest step, a transfer of shares whole ones, and a transfer of cash
 * the smallest unit of its currency, taken as USD if none is given.
 */
const getQuantityStep = ({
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

const stepDigits = (rules: FundRules): number =>
  getFractionalDigitsInBig(new Big(getQuantityStep(rules)));

/** The most that can go: a sale takes all that there is, a transfer no part of a share or of a cent. */
export const getMaximum = (held: JsonNumber, rules: FundRules): JsonNumber =>
  isSale(rules.withdrawalMode) ? held : cutNumStr(held, stepDigits(rules));

/** Shares may have to be whole; a sale may still take all that there is. */
const fitsStep = (quantity: JsonNumber, held: JsonNumber | Big, rules: FundRules): boolean =>
  new Big(quantity).mod(getQuantityStep(rules)).eq(0) ||
  (isSale(rules.withdrawalMode) && new Big(quantity).eq(held));

const getFractionError = (
  quantity: JsonNumber,
  held: JsonNumber,
  rules: FundRules,
): string | undefined => {
  // With a step of 1 and 10.75 held, a sale accepts 10 and also 10.75, which is everything, but
  // refuses 10.5. A transfer refuses 10.75 too.
  if (fitsStep(quantity, held, rules)) {
    return undefined;
  }
  // Only a realtime sale has messages that mention selling all; the other modes are told how many
  // decimal places are allowed.
  if (rules.withdrawalMode !== 'SELL_SHARES_REALTIME') {
    return decimalPlacesText(stepDigits(rules));
  }
  const step = getQuantityStep(rules);
  return step === '1'
    ? strings.txWorkflow_errorMessage_quantityMustBeWholeOrAll
    : formatString(strings.txWorkflow_errorMessage_quantityMustBeDivisibleOrAll, step);
};

/** Companies count the shares of a plan to so many decimal places. */
const getPrecisionError = (
  quantity: JsonNumber,
  { fractionalAllowed, companyDecimalPrecision }: FundRules['fund'],
): string | undefined =>
  fractionalAllowed && typeof companyDecimalPrecision === 'number'
    ? getDecimalPlacesError(quantity, companyDecimalPrecision)
    : undefined;

/** Whether there is less than that. */
const getLimitError = (
  quantity: JsonNumber,
  held: JsonNumber,
  maximum = held,
): string | undefined => {
  if (new Big(quantity).lt(0)) {
    return strings.txWorkflow_errorMessage_enterPositiveNumber;
  }
  // The comparison is with what is held, but the message names the maximum. In a transfer of
  // shares with 10.75 held, typing 11 is refused with 10 as the most; typing 10.5 passes here and
  // is caught by the step instead.
  return new Big(quantity).gt(held)
    ? formatString(
        strings.txWorkflow_errorMessage_quantityMaximumAvailableOrLess,
        formatExactNumber(maximum),
      )
    : undefined;
};

/** Why so much of a money source cannot go. */
export const getSourceError = (
  quantity: JsonNumber,
  { withdrawableIncludingRestricted: held }: LaunchMoneySource,
  rules: FundRules,
): string | undefined => {
  // Selling everything skips the precision rule, since what is held may have more digits than the
  // fund allows for a part.
  const isPartOfSale = isSale(rules.withdrawalMode) && !new Big(quantity).eq(held);
  // The first error found wins, so a quantity that is too large is reported as such even if its
  // decimals are wrong as well.
  return (
    getLimitError(quantity, held, getMaximum(held, rules)) ??
    (isPartOfSale ? getPrecisionError(quantity, rules.fund) : undefined) ??
    getFractionError(quantity, held, rules)
  );
};

/** Why so much of an acquisition cannot go: one that goes as a whole may be of any number of digits. */
export const getTrancheError = (
  quantity: JsonNumber,
  { quantity: held }: LaunchTranche,
  { fund }: Pick<FundRules, 'fund'>,
): string | undefined =>
  new Big(quantity).eq(held)
    ? undefined
    : (getLimitError(quantity, held) ??
      getPrecisionError(quantity, fund) ??
      getDecimalPlacesError(quantity));

/** Why so much of an incentive plan cannot go. */
export const getSipError = (
  quantity: JsonNumber,
  maximum: Big,
  rules: FundRules,
): string | undefined => {
  // Tests the step only, not the sign or the size of the quantity. Taking the full maximum is
  // accepted for a sale whatever its decimals.
  if (fitsStep(quantity, maximum, rules)) {
    return undefined;
  }
  const step = getQuantityStep(rules);
  return step === '1'
    ? strings.txWorkflow_errorMessage_quantityMustBeWhole
    : formatString(strings.txWorkflow_errorMessage_quantityMustBeDivisible, step);
};

/**
 * Text that cannot be read counts as entered, so that it leads to an error instead of being passed
 * over as blank. A blank field and a zero count as not entered.
 */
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
  const { fund, quantityRawData } = chosen;
  const moneySources = fund.moneySources ?? [];
  const entries = moneySources
    .map(source => ({ source, ...quantityOfSource(quantityRawData, source.moneySource) }))
    .filter(({ quantity }) => isEntered(quantity));

  if (entries.length === 0) {
    const message = strings.txWorkflow_errorMessage_enterMissingQuantity;
    // With a single money source the message is also given for its field, so that the field can be
    // marked; with several, no one field is to blame and only the general message is returned.
    const [onlyOne, ...others] = moneySources;
    return [
      message,
      ...(onlyOne && others.length === 0 ? [{ message, field: onlyOne.moneySource }] : []),
    ];
  }
  // Fields left blank are not in the entries, so one filled source is enough and the others raise
  // no error.
  return entries.flatMap(({ source, quantity }) => {
    const message = errorOf(quantity, value => getSourceError(value, source, chosen));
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
    // The total is read from the stored entry, not added up here, so whatever changes a quantity
    // of an acquisition has to keep it up to date.
    return { source, total: entry.quantity.value, tranches };
  });
  // The general message appears only if nothing is entered in any money source; a source without
  // entries is fine next to one that has some.
  if (entries.every(({ tranches }) => tranches.length === 0)) {
    return [strings.txWorkflow_errorMessage_enterMissingQuantity];
  }
  const mustBeWhole = getQuantityStep(chosen) === '1';
  return entries.flatMap(({ source, total, tranches }): readonly PageError[] => {
    const ofTranches = tranches.flatMap(({ tranche, quantity }) => {
      const message = errorOf(quantity, value => getTrancheError(value, tranche, chosen));
      return message ? { message, field: trancheKey(source.moneySource, tranche) } : [];
    });
    // Checked for each money source on its own: 1.5 and 2.5 make 4 and pass, while 1.5 and 2 make
    // 3.5, which passes only in a sale when 3.5 is all that is held. A missing total is not
    // checked.
    const ofTotal =
      mustBeWhole &&
      total &&
      getFractionError(total, source.withdrawableIncludingRestricted, chosen);
    // Errors of single acquisitions come first, as the total means little until they are put
    // right. An error of the total names no field, because no single one causes it.
    return ofTranches.length > 0 || !ofTotal ? ofTranches : [{ message: ofTotal }];
  });
};
