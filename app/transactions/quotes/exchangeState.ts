import { strings } from '../../core/i18n/strings';
import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import type { ExchangeOpeningInfo } from './quotesApi';
import type { FreshAnswer } from './useFreshAnswer';

const CLOSED_STATES: readonly unknown[] = [
  'NOT_A_BUSINESS_DAY',
  'BEFORE_MARKET_OPEN',
  'AFTER_MARKET_CLOSE',
  'LUNCH_BREAK',
];

/** Cash and what is not listed are sold at any time. */
export const isSoldOnExchange = ({ cash, privateStock, unitBased }: SimpleFundInfo): boolean =>
  !cash && !privateStock && !unitBased;

/** What the participant is told of the exchange, and what follows from it for an order. */
export const exchangeMessage = (
  { isError, answer }: FreshAnswer<ExchangeOpeningInfo>,
  allowedOrderSubTypes: readonly string[],
): { readonly text: string; readonly detail?: string } | null => {
  if (isError) {
    return { text: strings.exchangeState_error };
  }
  if (!CLOSED_STATES.includes(answer?.exchangeOpeningState)) {
    return null;
  }
  const canNameAPrice = allowedOrderSubTypes.some(
    subType => subType === 'LIMIT' || subType === 'LIMIT_GOOD_TILL_CANCEL',
  );
  return {
    text: strings.exchangeState_closed,
    detail: [
      strings.exchangeState_closedDetail1,
      strings.exchangeState_closedDetail2,
      ...(canNameAPrice ? [strings.exchangeState_closedDetail_limitOrderSuggestion] : []),
    ].join('\n\n'),
  };
};
