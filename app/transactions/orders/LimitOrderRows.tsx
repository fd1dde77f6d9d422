/*
 * Renders the price row of a limit order and, unless it is good till cancelled, the row of its
 * last day. It keeps no copy of the order: edits go to the owner as partial changes, and the
 * errors come back as props. The one state of its own is the price as it stood when the field was
 * last left, which decides whether the message about a low price shows. Leaving the price field
 * also asks the owner to check the order.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { formatJsonLocalDate } from '../../core/values/formatDates';
import { formatString } from '../../core/values/formatString';
import { toDateText } from '../../core/values/localDates';
import type { Maybe } from '../../core/values/valueTests';
import errorIcon from '../../images/icon/error.png';
import { AnnouncedView } from '../../ui/messages/AnnouncedView';
import { ErrorMessageWithIcon } from '../../ui/messages/ErrorMessageWithIcon';
import { OvDateInput } from '../../ui/inputs/OvDateInput';
import { OvMoneyInput } from '../../ui/inputs/OvMoneyInput';
import { WarningIconTypes, WarningMessageView } from '../../ui/messages/WarningMessageView';
import { Branding, Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { ovTypography } from '../../ui/theme/typography';
import type { ShortQuote } from '../quotes/quotesApi';
import { isLimitOrder } from './orderAttributes';
import {
  doesLimitPriceContainWarning,
  getGoodTillDateError,
  getLimitPriceError,
  type OrderError,
} from './orderErrors';
import type { LimitOrderSelectionData, OrderRawData } from './orderRawData';
import { OrderRow } from './OrderRow';

const styles = StyleSheet.create({
  footer: { ...ovTypography('Tiny'), color: Colors.bodyText, paddingBottom: 8, textAlign: 'right' },
});

type LimitOrderRowsProps = {
  readonly orderRawData: OrderRawData;
  readonly currency: string;
  readonly limits: LimitOrderSelectionData;
  readonly quote: Maybe<ShortQuote>;
  readonly limitPriceLabel?: string;
  readonly goodTillDateMessage?: string;
  readonly errors: readonly OrderError[];
  /** Asks the owner for the errors of the order as it stands. */
  readonly onCheck?: () => void;
  /**
   * Carries just the fields that were edited, so the owner has to merge them into the order it
   * holds.
   */
  readonly onChange: (change: Partial<OrderRawData>) => void;
};

/**
 * An offset of zero counts like a missing one and gives the text for day orders. An offset of 60
 * puts "60" into the other text.
 */
const goodTillFooter = ({ maxGoodTillDateOffset }: LimitOrderSelectionData): string =>
  maxGoodTillDateOffset
    ? formatString(
        strings.order_goodTillDateFooterText_maxNumberOfGoodTillDays,
        String(maxGoodTillDateOffset),
      )
    : strings.order_goodTillDateFooterText_dayOrderOnly;

/** The price that an order asks for, and until when. */
export const LimitOrderRows = ({
  orderRawData: { orderSubType, limitPrice, goodTillDate },
  currency,
  limits,
  quote,
  limitPriceLabel = strings.order_limitPrice,
  goodTillDateMessage = goodTillFooter(limits),
  errors,
  onCheck,
  onChange,
}: LimitOrderRowsProps) => {
  // Whoever still types a price is not yet told that it is low.
  const [settledPrice, setSettledPrice] = useState(limitPrice);
  // This exit has to stay below the state above, because React needs the same hooks in the same
  // order at each render. While the component stays mounted, the settled price therefore survives
  // a change to a market order and back.
  if (!isLimitOrder(orderSubType)) {
    return null;
  }
  // If several errors of one type are listed, the last one is shown. Without one the message is
  // undefined.
  const messageOf = (type: OrderError['errorType']) =>
    errors.filter(({ errorType }) => errorType === type).at(-1)?.errorMessage;
  const isForOneDay = orderSubType === 'LIMIT_ONE_DAY';
  // The dates are compared as texts, which gives calendar order as long as both are written year
  // first with padded months and days: "2027-01-05" comes after "2027-01-04".
  const isNotToday = !!goodTillDate && goodTillDate > toDateText();
  // A one-day order has a footer only if its day is still to come; for today the value is false
  // and no text is rendered. The message passed in by the owner is not used for one-day orders.
  const footer = isForOneDay
    ? isNotToday && strings.order_oneDayLimitOrderFooterText
    : goodTillDateMessage;

  return (
    <>
      <OrderRow label={limitPriceLabel}>
        <OvMoneyInput
          accessibilityLabel={limitPriceLabel}
          currency={currency}
          hasWarning={doesLimitPriceContainWarning(limitPrice, quote)}
          onBlur={() => {
            onCheck?.();
            // From here on the warning message judges this price, until the field is left again.
            // The mark on the field itself follows each keystroke, so the two can differ while
            // somebody types.
            setSettledPrice(limitPrice);
          }}
          onChange={price => onChange({ limitPrice: price })}
          validator={price => getLimitPriceError(price, limits) !== ''}
          value={limitPrice}
        />
      </OrderRow>
      <ErrorMessageWithIcon imageSource={errorIcon} message={messageOf('limitPriceError')} />
      {doesLimitPriceContainWarning(settledPrice, quote) && (
        <AnnouncedView message={strings.order_warningMessage_limitPrice_limitPriceBelowMarketPrice}>
          <WarningMessageView
            iconTintColor={Branding.warning.dark.background}
            iconType={WarningIconTypes.infoCircle}
            message={strings.order_warningMessage_limitPrice_limitPriceBelowMarketPrice}
          />
        </AnnouncedView>
      )}
      {orderSubType !== 'LIMIT_GOOD_TILL_CANCEL' && (
        <>
          <OrderRow label={strings.order_goodTillDate}>
            {isForOneDay || !limits.goodTillDateEditable ? (
              formatJsonLocalDate(goodTillDate)
            ) : (
              <OvDateInput
                accessibilityLabel={strings.order_goodTillDate}
                maxValue={limits.maxGoodTillDate}
                minValue={limits.minGoodTillDate}
                onChange={date => onChange({ goodTillDate: date })}
                validator={date => getGoodTillDateError(date, limits) !== ''}
                value={goodTillDate ?? undefined}
              />
            )}
          </OrderRow>
          {!isForOneDay && limits.goodTillDateEditable && (
            <ErrorMessageWithIcon
              imageSource={errorIcon}
              message={messageOf('goodTillDateError')}
            />
          )}
          {footer && (
            <Text style={styles.footer} testID={tID('limitOrdersDisclaimer')}>
              {footer}
            </Text>
          )}
        </>
      )}
    </>
  );
};
