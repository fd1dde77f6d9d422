/*
 * Turns what is known of a grant into rows for the grant list and the release election. Both
 * functions take the common GrantOfTransaction shape and pass prices through priceUnlessZero. The
 * market price is kept apart, so the grant list can do without it.
 */
import { strings } from '../../../core/i18n/strings';
import { formatJsonLocalDate } from '../../../core/values/formatDates';
import { formatJsonMoneyAsPerShareAmount } from '../../../core/values/formatNumbers';
import { isJsonMoneyZero, type JsonMoney } from '../../../core/values/money';
import { isStringPresent, type Maybe } from '../../../core/values/valueTests';
import type { GrantOfTransaction } from './detailRecords';
import { type DetailRow, filledRows } from './DetailRows';

/**
 * A price of zero becomes an empty text, so that it does not read as a real price of 0.
 */
const priceUnlessZero = (price: Maybe<JsonMoney>): string =>
  isJsonMoneyZero(price) ? '' : formatJsonMoneyAsPerShareAmount(price);

/** A grant by its name, or else by its number. */
export const grantRows = (grant: GrantOfTransaction): readonly DetailRow[] =>
  filledRows(
    isStringPresent(grant.grantName)
      ? { label: strings.grant_grantName, value: grant.grantName }
      : { label: strings.grant_grantNumber, value: grant.grantNumber?.trim() },
    { label: strings.grant_grantDate, value: formatJsonLocalDate(grant.grantDate) },
    { label: strings.grant_grantPrice, value: priceUnlessZero(grant.grantPriceUsed) },
  );

/**
 * hideMarketPrice outranks the value: with it set, even a price that came along gives no row.
 */
export const marketPriceAtGrantRows = (grant: GrantOfTransaction): readonly DetailRow[] =>
  grant.hideMarketPrice
    ? []
    : filledRows({
        label: strings.txHistoryDetailSot_grant_marketPriceAtTimeOfGrant,
        value: priceUnlessZero(grant.marketPriceAtTimeOfGrant),
      });
