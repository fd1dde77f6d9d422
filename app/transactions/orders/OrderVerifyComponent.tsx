import { Text, View } from 'react-native';

import { asLabel } from '../../core/i18n/joining';
import { strings } from '../../core/i18n/strings';
import { formatJsonMoneyAsPerShareAmount } from '../../core/values/formatNumbers';
import { withoutBreaks } from '../../core/values/formatString';
import type { JsonNumber } from '../../core/values/money';
import type { Maybe } from '../../core/values/valueTests';
import { OvKeyValueHeaderRow } from '../../ui/rows/OvKeyValueHeaderRow';
import { amountWidth, roomInCard } from '../../ui/theme/amountWidth';
import { tID } from '../../ui/theme/testIds';
import { FontMetrics } from '../../ui/theme/typography';
import { TxStyles } from '../framework/TxStyles';
import { formatGoodTill, formatOrder, isLimitOrder, type OrderAttributes } from './orderAttributes';

/** Of what no line has room for, the phone would break a price or a date. */
const inOnePiece = (text: string): string =>
  amountWidth(text, FontMetrics.optionsCellFontSize) <= roomInCard() ? withoutBreaks(text) : text;

/** The order with its limit. A line breaks between what it does and how long it is good, if it can. */
const orderText = (
  orderQuantity: Maybe<JsonNumber>,
  { orderSubType, limitPrice, goodTillDate }: OrderAttributes,
): string => {
  const isLimit = isLimitOrder(orderSubType);
  const withoutQuantity = isLimit
    ? asLabel(strings.order_limitPrice) + formatJsonMoneyAsPerShareAmount(limitPrice)
    : strings.order_marketOrder;
  const instruction = inOnePiece(
    orderQuantity ? formatOrder(orderQuantity, isLimit, limitPrice) : withoutQuantity,
  );
  return isLimit
    ? [instruction, inOnePiece(formatGoodTill(orderSubType, goodTillDate))].join('   ')
    : instruction;
};

type OrderVerifyComponentProps = {
  /** The service does not always tell how many shares it will sell. */
  readonly orderQuantity: Maybe<JsonNumber>;
  /** As it will be sent. */
  readonly orderAttributes: Maybe<OrderAttributes>;
};

/** The order on the page that reviews a transaction. */
export const OrderVerifyComponent = ({
  orderQuantity,
  orderAttributes,
}: OrderVerifyComponentProps) =>
  orderAttributes ? (
    <>
      <OvKeyValueHeaderRow headerText={strings.txHistoryDetailSot_order} />
      <View style={TxStyles.orderVerifyBlock}>
        <View style={TxStyles.orderVerifyDataRow}>
          <Text style={TxStyles.orderVerifyDataRowText} testID={tID('orderVerifyText')}>
            {orderText(orderQuantity, orderAttributes)}
          </Text>
        </View>
      </View>
    </>
  ) : null;
