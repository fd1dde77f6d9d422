import Big from 'big.js';

import { strings } from '../../core/i18n/strings';
import { formatString } from '../../core/values/formatString';
import type { JsonNumber } from '../../core/values/money';
import { getFractionalDigitsInBig, MOST_FRACTION_DIGITS } from '../../core/values/numbers';

export const decimalPlacesText = (places: number): string =>
  places === 0
    ? strings.txWorkflow_errorMessage_enterWholeNumber
    : formatString(strings.txWorkflow_errorMessage_decimalPrecision, places);

/** What is finer than the pages show would be sent unseen. */
export const getDecimalPlacesError = (
  value: JsonNumber,
  places = MOST_FRACTION_DIGITS,
): string | undefined =>
  getFractionalDigitsInBig(new Big(value)) > places ? decimalPlacesText(places) : undefined;
