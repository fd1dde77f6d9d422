import { Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import type { JsonNumber } from '../../core/values/money';
import type { Maybe } from '../../core/values/valueTests';
import { OvKeyValueHeaderRow } from '../../ui/components/OvKeyValueHeaderRow';
import { tID } from '../../ui/theme/testIds';
import { TxStyles } from '../framework/TxStyles';
import { formatGoodTill, formatOrder, isLimitOrder } from './orderAttributes';
import type { OrderRawData } from './orderRawData';

const unbroken = (text: string): string => text.replaceAll(' ', '\u00a0');

/** The order with its limit. A line breaks only between what it does and how long it is good. */
const orderText = (
  orderQuantity: JsonNumber,
  { orderSubType, limitPrice, goodTillDate }: OrderRawData,
): string => {
  const isLimit = isLimitOrder(orderSubType);
  const instruction = unbroken(formatOrder(orderQuantity, isLimit, limitPrice.value));
  return orderSubType && isLimit
    ? [instruction, unbroken(formatGoodTill(orderSubType, goodTillDate))].join('   ')
    : instruction;
};

type OrderVerifyComponentProps = {
  readonly orderQuantity: Maybe<JsonNumber>;
  readonly orderRawData: Maybe<OrderRawData>;
};

/** The order as a review shows it before it is sent. */
export const OrderVerifyComponent = ({ orderQuantity, orderRawData }: OrderVerifyComponentProps) =>
  orderQuantity && orderRawData ? (
    <>
      <OvKeyValueHeaderRow headerText={strings.txHistoryDetailSot_order} />
      <View style={TxStyles.orderVerifyBlock}>
        <View style={TxStyles.orderVerifyDataRow}>
          <Text style={TxStyles.orderVerifyDataRowText} testID={tID('orderVerifyText')}>
            {orderText(orderQuantity, orderRawData)}
          </Text>
        </View>
      </View>
    </>
  ) : null;
