/*
 * Turns the order kinds a transaction allows into choices of key, label and details, in the order
 * given. An override comes first for both texts; without one, a picker gets the name and other
 * places the description as label. The switches have no default, so under strict checks a new kind
 * does not compile until it has its texts.
 */
import { getOrderSubTypeDescription } from '../../core/i18n/codeTexts';
import { strings } from '../../core/i18n/strings';
import type { OrderSubType } from './orderAttributes';

/** Texts of a transaction whose orders are called otherwise; an empty one leaves the usual out. */
export type OrderTextOverrides = {
  readonly [SubType in OrderSubType]?: {
    readonly label?: string;
    readonly description?: string;
  };
} & { readonly limitPriceLabel?: string };

const descriptionOf = (subType: OrderSubType): string => {
  switch (subType) {
    case 'MARKET':
      return strings.order_marketOrderDescription;
    case 'LIMIT':
      return strings.order_limitOrderDescription;
    case 'LIMIT_GOOD_TILL_CANCEL':
      return strings.order_limitTillCancelDescription;
    case 'LIMIT_ONE_DAY':
      return strings.order_oneDayLimitOrderDescription;
  }
};

/** What an order is called where no description stands beside it. */
export const getOrderSubTypeName = (subType: OrderSubType): string => {
  switch (subType) {
    case 'MARKET':
    case 'LIMIT_GOOD_TILL_CANCEL':
      return getOrderSubTypeDescription(subType);
    case 'LIMIT':
      return strings.order_limitOrder;
    case 'LIMIT_ONE_DAY':
      return strings.order_oneDayLimitOrder;
  }
};

/**
 * Overrides are read with ??, so an empty text wins and only an absent one falls back. For MARKET
 * and LIMIT_GOOD_TILL_CANCEL isPicker changes nothing, as their name is their description.
 */
export const getOrderSubTypeChoices = (
  allowedOrderSubTypes: readonly OrderSubType[],
  isPicker: boolean,
  overrides: OrderTextOverrides = {},
) =>
  allowedOrderSubTypes.map(key => ({
    key,
    label:
      overrides[key]?.label ??
      (isPicker ? getOrderSubTypeName(key) : getOrderSubTypeDescription(key)),
    details: overrides[key]?.description ?? descriptionOf(key),
  }));
