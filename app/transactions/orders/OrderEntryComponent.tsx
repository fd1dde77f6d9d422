/*
 * Lets a participant choose the type, quantity, price and last day of an order, and can show a
 * quote below. Each edit is merged into the order from the props and handed to the owner as a
 * whole new order, which comes back with the next render. Choosing a type may set the last day in
 * the same step. After the day has changed, an effect asks the owner to validate, and the
 * resulting errors return as props for the limit rows.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import type { JsonNumber } from '../../core/values/money';
import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import { UnparsedNumber } from '../../core/values/unparsed';
import type { Maybe } from '../../core/values/valueTests';
import { OvNumberInput } from '../../ui/inputs/OvNumberInput';
import { OvPicker } from '../../ui/inputs/OvPicker';
import { OvRoundCheckboxListSelect } from '../../ui/choices/OvRoundCheckboxListSelect';
import { Colors } from '../../ui/theme/colors';
import { CommonStyles } from '../../ui/theme/styles';
import { ExtendedShortQuoteComponent } from '../quotes/ExtendedShortQuoteComponent';
import { useShortQuote } from '../quotes/useShortQuote';
import { LimitOrderRows } from './LimitOrderRows';
import { isLimitOrder, type OrderSubType } from './orderAttributes';
import type { OrderError } from './orderErrors';
import { getDayNotOver, type LimitOrderSelectionData, type OrderRawData } from './orderRawData';
import { OrderRow } from './OrderRow';
import { getOrderSubTypeChoices, type OrderTextOverrides } from './orderSubTypeChoices';

const styles = StyleSheet.create({
  rows: { backgroundColor: Colors.contentBackground, padding: 16 },
});

type OrderEntryComponentProps = {
  readonly orderRawData: OrderRawData;
  readonly onChange: (orderRawData: OrderRawData) => void;
  readonly allowedOrderSubTypes: readonly OrderSubType[];
  readonly simpleFundInfo: SimpleFundInfo;
  /** Absent where only market orders are taken. */
  readonly limitOrderSelectionData: Maybe<LimitOrderSelectionData>;
  readonly showOrderQuantity?: boolean;
  readonly maxOrderQuantity?: JsonNumber;
  /** One row in place of a list with descriptions. */
  readonly showOrderTypeAsPicker?: boolean;
  readonly showQuote: boolean;
  readonly limitOrderGoodTillDateMessageOverride?: string;
  /** Asks the owner to validate what has just been entered. */
  readonly handleInlineErrorsValidation?: () => void;
  readonly inlineErrors?: readonly OrderError[];
  readonly textOverrides?: OrderTextOverrides;
};

/** Where the participant shapes a sell order, with the market beside it. The owner keeps the order. */
export const OrderEntryComponent = ({
  orderRawData,
  onChange,
  allowedOrderSubTypes,
  simpleFundInfo,
  limitOrderSelectionData,
  showOrderQuantity = false,
  maxOrderQuantity,
  showOrderTypeAsPicker = false,
  showQuote,
  limitOrderGoodTillDateMessageOverride,
  handleInlineErrorsValidation,
  inlineErrors = [],
  textOverrides,
}: OrderEntryComponentProps) => {
  // Asked for even if showQuote is false, since the limit rows compare the entered price with it.
  const quote = useShortQuote(simpleFundInfo);
  const { orderSubType, orderQuantity, goodTillDate } = orderRawData;
  // Merges into the order of this render. Two calls in a row from the same render would both start
  // from the old order, and the second would undo the first, so fields that belong together must
  // go into one call.
  const change = (changes: Partial<OrderRawData>) => onChange({ ...orderRawData, ...changes });

  // Runs once, after the first render, and clears a type that is not on offer, so that the
  // participant has to choose again. A list of types that shrinks later is not checked here.
  const forgetUnavailableType = useEffectEvent(() => {
    if (orderSubType && !allowedOrderSubTypes.includes(orderSubType)) {
      change({ orderSubType: null });
    }
  });
  useEffect(() => forgetUnavailableType(), []);

  // Starts with the day the order came with, so the first run of the effect finds no difference
  // and nobody sees errors before changing something.
  const checkedDate = useRef(goodTillDate);
  // Validation waits for the effect because the owner has the new day only after its own update.
  // Called straight from the change handler, it could still judge the old order. A day that was
  // set by choosing another type is checked in this way too.
  const checkDate = useEffectEvent(() => {
    if (checkedDate.current !== goodTillDate) {
      checkedDate.current = goodTillDate;
      handleInlineErrorsValidation?.();
    }
  });
  useEffect(() => checkDate(), [goodTillDate]);

  const chooseSubType = (key: string) => {
    // The inputs hand back a plain string. Looking it up in the list gives a properly typed value,
    // and a key that is not on offer changes nothing.
    const chosen = allowedOrderSubTypes.find(subType => subType === key);
    if (!chosen) {
      return;
    }
    // Has to come before the change, as it animates the next layout, in which rows may appear or
    // vanish.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    // Type and day go out together. With a default of 2027-01-05, an order till 2027-01-20 that
    // becomes a one-day order gets 2027-01-05; turned back into a LIMIT order it keeps that day,
    // unless it is before the first one allowed. The earlier 2027-01-20 is not restored. Without
    // limit data the day stays untouched.
    change({
      orderSubType: chosen,
      ...(limitOrderSelectionData && {
        // An order for one day is good on the day that the service names.
        goodTillDate:
          chosen === 'LIMIT_ONE_DAY'
            ? limitOrderSelectionData.defaultGoodTillDate
            : getDayNotOver(goodTillDate, limitOrderSelectionData),
      }),
    });
  };

  const choices = getOrderSubTypeChoices(
    allowedOrderSubTypes,
    showOrderTypeAsPicker,
    textOverrides,
  );
  // Without this test a market order chosen from the list would leave an empty padded block when
  // no quantity is asked for.
  const hasRows = showOrderQuantity || showOrderTypeAsPicker || isLimitOrder(orderSubType);

  return (
    <View>
      {!showOrderTypeAsPicker && (
        <View style={CommonStyles.contentContainer}>
          <OvRoundCheckboxListSelect
            choices={choices}
            onChange={chooseSubType}
            selectedKey={orderSubType}
          />
        </View>
      )}
      {hasRows && (
        <View style={styles.rows}>
          {showOrderQuantity && (
            <OrderRow label={strings.order_orderQuantity}>
              <OvNumberInput
                accessibilityLabel={strings.order_orderQuantity}
                disallowNegative
                disallowZero
                maxValue={maxOrderQuantity}
                onChange={quantity => change({ orderQuantity: quantity })}
                value={orderQuantity ?? new UnparsedNumber()}
              />
            </OrderRow>
          )}
          {showOrderTypeAsPicker && (
            <OrderRow isFieldWide label={strings.order_orderSubType}>
              <OvPicker
                accessibilityLabel={strings.order_orderSubType}
                items={choices}
                onChange={chooseSubType}
                value={orderSubType ?? undefined}
              />
            </OrderRow>
          )}
          {limitOrderSelectionData && (
            <LimitOrderRows
              currency={simpleFundInfo.currency ?? 'USD'}
              errors={inlineErrors}
              goodTillDateMessage={limitOrderGoodTillDateMessageOverride}
              limitPriceLabel={textOverrides?.limitPriceLabel}
              limits={limitOrderSelectionData}
              onChange={change}
              onCheck={handleInlineErrorsValidation}
              orderRawData={orderRawData}
              quote={quote.answer}
            />
          )}
        </View>
      )}
      {showQuote && <ExtendedShortQuoteComponent quote={quote} simpleFundInfo={simpleFundInfo} />}
    </View>
  );
};
