/*
 * Draws the order step of an exercise purely from rawData and holds no copy of the order: an edit
 * leaves through onChange and shows once a later rawData carries it. adjustOrderParams supplies
 * the allowed order types, the limits and the messages, while getEnteredOrder supplies the order
 * to be edited. The flag isThreshold splits the page: cash settled rights get wording about a
 * price threshold, other methods get the exchange warning and a heading about the sale. Coming
 * back to the app asks for the order parameters again.
 */
import { Text, View } from 'react-native';

import { useReturnToApp } from '../../../core/device/useReturnToApp';
import { strings } from '../../../core/i18n/strings';
import { useAppDispatch } from '../../../core/store/hooks';
import { formatExactNumber } from '../../../core/values/formatNumbers';
import { formatString } from '../../../core/values/formatString';
import { findSimpleFundInfo } from '../../../core/values/simpleFundInfo';
import { formatStringWithEmphasis } from '../../../ui/theme/styledTemplates';
import { tID } from '../../../ui/theme/testIds';
import { TxPageHeader } from '../../framework/pages/TxPageHeader';
import { TxStyles } from '../../framework/TxStyles';
import { OrderEntryComponent } from '../../orders/OrderEntryComponent';
import { formatGoodTill } from '../../orders/orderAttributes';
import type { OrderRawData } from '../../orders/orderRawData';
import type { OrderTextOverrides } from '../../orders/orderSubTypeChoices';
import { ExchangeStateWarningComponent } from '../../quotes/ExchangeStateWarningComponent';
import { adjustOrderParams, getEnteredOrder, getOrderCurrency } from '../exerciseOrder';
import { getMethodOption } from '../exerciseQuantities';
import { isotCreate } from '../isotCreate';
import type { IsotCreateRawData } from '../isotCreateRawData';

/** Rights are not sold: an order says at which price they are exercised. */
const thresholdTexts = (priceName: string): OrderTextOverrides => {
  // Both limit variants start from this object. The good-till-cancelled one spreads it and then
  // sets its own description, so a new label here reaches both, while a new description reaches
  // only LIMIT.
  const threshold = {
    label: formatString(strings.isotCreate_cashSarThresholdPricing_limitOrder, priceName),
    description: strings.isotCreate_cashSarThresholdPricing_limitOrder_description,
  };
  return {
    MARKET: {
      label: formatString(strings.isotCreate_cashSarThresholdPricing_marketOrder, priceName),
      description: '',
    },
    LIMIT: threshold,
    LIMIT_GOOD_TILL_CANCEL: {
      ...threshold,
      description: formatGoodTill('LIMIT_GOOD_TILL_CANCEL', null),
    },
    limitPriceLabel: strings.isotCreate_cashSarThresholdPricing_thresholdPrice,
  };
};

type IsotCreateOrderEntryComponentProps = {
  readonly rawData: IsotCreateRawData;
  /**
   * Takes order data as a value of its own. The caller has to bring it back through rawData, or
   * the fields go on showing the old order.
   */
  readonly onChange: (orderData: OrderRawData) => void;
};

export const IsotCreateOrderEntryComponent = ({
  rawData,
  onChange,
}: IsotCreateOrderEntryComponentProps) => {
  const dispatch = useAppDispatch();
  // Which orders are taken depends on whether the exchange is open.
  useReturnToApp(() => void dispatch(isotCreate.askAgain('RPC_ORDER_PARAMS')));

  const { rpcLaunch, rpcPostGrantSelectionData, rpcOrderParams } = rawData;
  // Without an order the choices are left out, but the messages and the heading are still drawn.
  const order = getEnteredOrder(rawData);
  // An empty object stands in for a missing payload, here and for the order parameters, so the
  // reads below give undefined instead of throwing. The page then shows no quote and no share
  // amount.
  const offer = rpcPostGrantSelectionData.payload ?? {};
  const orderParams = rpcOrderParams.payload ?? {};
  // The currency comes after the spread so that it wins over one found with the fund. Spreading
  // also makes this an object even when no fund is found, in which case it holds the currency
  // alone.
  const fund = {
    ...findSimpleFundInfo(rpcLaunch.payload?.simpleFundInfos, offer.fundPK),
    currency: getOrderCurrency(rawData),
  };
  // The exchange warning and the order entry both read their allowed order types from this one
  // result, so they cannot disagree about what may be chosen.
  const adjusted = adjustOrderParams(rawData);
  // As long as no method is known this is false, and the page falls back to the wording for a
  // sale.
  const isThreshold = getMethodOption(rawData)?.methodStyle === 'CASH_SETTLED_SAR_STYLE';

  return (
    <View>
      {adjusted.infoMessage && (
        <View style={TxStyles.infoMessage}>
          <Text style={TxStyles.infoMessageText} testID={tID('pageHeaderInfoMessageTextLeft')}>
            {adjusted.infoMessage}
          </Text>
        </View>
      )}
      {!isThreshold && (
        <ExchangeStateWarningComponent
          allowedOrderSubTypes={adjusted.allowedOrderSubTypes}
          simpleFundInfo={fund}
        />
      )}
      <TxPageHeader testID="pageHeaderInfo">
        {isThreshold ? (
          strings.isotCreate_cashSarThresholdPricing_heading
        ) : (
          <>
            {orderParams.numSharesSold && (
              <>
                {formatStringWithEmphasis(
                  strings.order_headerAmount,
                  formatExactNumber(orderParams.numSharesSold),
                  fund.shortName || fund.longName,
                )}
                {'\n\n'}
              </>
            )}
            {strings.order_headerOrderType}
          </>
        )}
      </TxPageHeader>
      {order && (
        <View style={TxStyles.choicesContainer}>
          <OrderEntryComponent
            allowedOrderSubTypes={adjusted.allowedOrderSubTypes}
            limitOrderGoodTillDateMessageOverride={adjusted.goodTillDateMessage}
            limitOrderSelectionData={adjusted.limitOrderSelectionData}
            onChange={onChange}
            orderRawData={order}
            showQuote={!!offer.fmvDisplayedDuringExercise}
            simpleFundInfo={fund}
            textOverrides={
              isThreshold
                ? thresholdTexts(offer.cashSarMarketPriceCaptureDescription ?? '')
                : undefined
            }
          />
        </View>
      )}
    </View>
  );
};
