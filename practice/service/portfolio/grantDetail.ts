/*
 * Builds the details of one grant as a list of labelled values and a record of its activity.
 * Quantities come from grantQuantities and the worth of a unit from unitWorth, and money is
 * converted to the currency of the telling. A row that does not apply is left out by spreading an
 * empty list.
 */
import { activityRecord } from './activity';
import { convert } from '../exchangeRates';
import { fundCurrency, simpleFundInfo } from '../funds';
import { grantQuantities, hasEnded, unitWorth } from './grants';
import type { CurrentAwardType, CurrentGrant } from './grants';
import { grantHappenings } from './happenings';
import { jsonMoney, money, times } from '../money';
import type { Telling } from './portfolioChunks';

export const grantDetail = (awardType: CurrentAwardType, grant: CurrentGrant, telling: Telling) => {
  const { currency, words, valuationsVisible } = telling;
  const { granted, vested, used, available, outstanding } = grantQuantities(grant);
  // Counts the outstanding units, vested or not. An option whose price is above that of the share
  // is worth zero, and so is a grant that has ended.
  const worth = convert(times(unitWorth(grant), outstanding), currency);
  // Without a price, or with a price of 0, this is falsy and the row for it is left out.
  const price = grant.price && convert(money(grant.price, fundCurrency(grant.fund)), currency);
  // The vested share is rounded to four decimals, so 1 of 3 gives 33.3333. It needs a grant of
  // more than zero units, as big.js throws when dividing by zero.
  return {
    awardTypeName: awardType.name,
    simpleFundInfo: simpleFundInfo(grant.fund),
    summaryData: [
      { labelText: words.status, valueText: hasEnded(grant) ? words.ended : words.active },
      { labelText: words.grantDate, valueLocalDate: grant.date },
      ...(price
        ? [
            {
              labelText: words.grantPrice,
              valueMoney: jsonMoney(price),
              valueMoneyIsPerUnitAmount: true,
            },
          ]
        : []),
      { labelText: words.granted, valueNumberFP: granted.toFixed() },
      { labelText: words.vestings, valueInteger: grant.vests.length },
      {
        labelText: words.vested,
        valuePercentage: vested.times(100).div(granted).round(4).toFixed(),
      },
      { labelText: words.used, valueNumberFP: used.toFixed() },
      { labelText: words.available, valueNumberFP: available.toFixed() },
      { labelText: words.outstanding, valueNumberFP: outstanding.toFixed() },
      ...(valuationsVisible
        ? [{ labelText: words.estimatedValue, valueMoney: jsonMoney(worth) }]
        : []),
      ...(grant.endsOn ? [{ labelText: words.expiryDate, valueLocalDate: grant.endsOn }] : []),
    ],
    activity: activityRecord(awardType, grantHappenings(awardType, grant), currency, words),
  };
};
