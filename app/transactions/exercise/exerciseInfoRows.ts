/*
 * Builds the rows that describe a grant at three moments: before a quantity is asked for, beside
 * its field, and on the review. A grant with saye set gets its contract rows alone; for others,
 * short lists are joined in display order. The helpers return an empty list when there is nothing
 * to tell, so callers can spread them without a test. The price choice has three states, null
 * meaning undecided, and it steers both the price rows and the gain.
 */
import { strings } from '../../core/i18n/strings';
import { formatJsonLocalDate } from '../../core/values/formatDates';
import {
  formatJsonMoney,
  formatJsonMoneyAsPerShareAmount,
  formatJsonNumber,
} from '../../core/values/formatNumbers';
import { isJsonMoneyEqual, type JsonMoney, type JsonNumber } from '../../core/values/money';
import type { Maybe } from '../../core/values/valueTests';
import { getContractRows } from '../grant-description/offeredGrant';
import type { GrantInfoRow } from '../grant-description/SotGrantDescriptionComponent';
import { isSettledInCash } from './exerciseQuantities';
import type { IsotCreateLaunch, IsotEmployeeGrant } from './isotCreateRecords';

const contractRows = (grant: IsotEmployeeGrant) =>
  getContractRows(grant, grant.dictionaryValueAvailableForExercise, grant.availableQuantityVested);

/**
 * A missing quantity gives no row at all, so a label never appears without its value.
 */
const quantityRow = (label: Maybe<string>, quantity: Maybe<JsonNumber>): readonly GrantInfoRow[] =>
  quantity ? [{ label, value: formatJsonNumber(quantity) }] : [];

const expiryRow = ({
  dictionaryValueExpireCancelDate,
  expireCancelDate,
}: IsotEmployeeGrant): readonly GrantInfoRow[] =>
  expireCancelDate
    ? [{ label: dictionaryValueExpireCancelDate, value: formatJsonLocalDate(expireCancelDate) }]
    : [];

/**
 * Compares amounts as money and not as text: an adjusted price of 10.00 beside a grant price of 10
 * counts as one price.
 */
const hasTwoPrices = ({ grantPrice, adjustedGrantPrice }: IsotEmployeeGrant): boolean =>
  !!adjustedGrantPrice && !isJsonMoneyEqual(adjustedGrantPrice, grantPrice);

/** Both prices until one is chosen. */
const priceRows = (
  grant: IsotEmployeeGrant,
  useAdjustedGrantPrice: boolean | null,
  showBothPrices = false,
): readonly GrantInfoRow[] => {
  // The warning follows the grant and not the price, so both rows are highlighted when it is
  // underwater.
  const row = (label: Maybe<string>, price: Maybe<JsonMoney>): GrantInfoRow => ({
    label,
    value: formatJsonMoneyAsPerShareAmount(price),
    warningHighlight: !!grant.underwater,
  });
  const original = row(strings.grant_grantPrice, grant.grantPrice);
  // With a single price the choice is ignored: even where the adjusted one is chosen, the row
  // keeps the original label.
  if (!hasTwoPrices(grant)) {
    return [original];
  }
  const adjusted = row(grant.dictionaryValueAdjustedGrantPrice, grant.adjustedGrantPrice);
  // Asking for both prices overrules a choice already made, but only affects these rows; the gain
  // still follows the choice.
  if (useAdjustedGrantPrice === null || showBothPrices) {
    return [original, adjusted];
  }
  return [useAdjustedGrantPrice ? adjusted : original];
};

const gainRow = (
  { privateCompany }: IsotCreateLaunch,
  grant: IsotEmployeeGrant,
  useAdjustedGrantPrice: boolean | null,
  method: Maybe<string>,
): readonly GrantInfoRow[] => {
  // Comes before the other cases, so a gain settled in cash is withheld here too.
  if (privateCompany || !grant.fmvDisplayedDuringExercise) {
    return [];
  }
  const row = (gain: Maybe<JsonMoney>, more: Partial<GrantInfoRow> = {}) =>
    gain
      ? [{ label: grant.dictionaryValueEstimatedGain, value: formatJsonMoney(gain), ...more }]
      : [];
  // Settlement in cash has a gain of its own, whichever price is chosen: the tests expect 14 here,
  // not the adjusted 200.
  if (isSettledInCash(grant, method)) {
    return row(grant.cashSarEstimatedGain);
  }
  const { estimatedGainUsingAdjustedGrantPrice: adjustedGain } = grant;
  // An explicit choice stands, false included, which is why this is ?? and not ||. Undecided, the
  // adjusted gain is taken if there are two prices and that gain is known: 200 in the tests, but
  // 50, the original gain, once the adjusted one is null.
  return (useAdjustedGrantPrice ?? (hasTwoPrices(grant) && !!adjustedGain))
    ? row(adjustedGain)
    : row(grant.estimatedGain, { rowType: 'estimatedGain' });
};

/** What is told of a grant before its quantity is asked for. */
export const getPreQuantityInfoRows = (
  launch: IsotCreateLaunch,
  grant: IsotEmployeeGrant,
  useAdjustedGrantPrice: boolean | null = null,
  method: string | null = null,
  showBothPrices = false,
): readonly GrantInfoRow[] => {
  // Returns before the launch, price choice or method is looked at; none of them affects such a
  // grant.
  if (grant.saye) {
    return contractRows(grant);
  }
  const availableLabel = grant.dictionaryValueAvailableForExercise;
  // Settlement in cash replaces the vested quantity and also leaves out the unvested one, which
  // otherwise appears only if the grant is realTimeEarlyExercisable.
  return [
    ...priceRows(grant, useAdjustedGrantPrice, showBothPrices),
    ...(isSettledInCash(grant, method)
      ? quantityRow(availableLabel, grant.cashSarAvailableQuantity)
      : [
          ...quantityRow(availableLabel, grant.availableQuantityVested),
          ...(grant.realTimeEarlyExercisable
            ? quantityRow(
                grant.dictionaryValueAvailableForExerciseUnvested,
                grant.availableQuantityUnvested,
              )
            : []),
        ]),
    ...gainRow(launch, grant, useAdjustedGrantPrice, method),
    ...expiryRow(grant),
  ];
};

/** What is told of a grant beside the field for its quantity. */
export const getQuantityEntryInfoRows = (
  grant: IsotEmployeeGrant,
  useAdjustedGrantPrice: boolean | null,
): readonly GrantInfoRow[] =>
  grant.saye
    ? contractRows(grant)
    : [...priceRows(grant, useAdjustedGrantPrice), ...expiryRow(grant)];

/** What is told of a grant on the review. */
export const getVerifyInfoRows = (
  grant: IsotEmployeeGrant,
  useAdjustedGrantPrice: boolean,
  quantity: JsonNumber,
): readonly GrantInfoRow[] =>
  grant.saye
    ? contractRows(grant)
    : [
        ...priceRows(grant, useAdjustedGrantPrice),
        ...quantityRow(strings.txHistoryDetailSot_quantityRequested, quantity),
      ];
