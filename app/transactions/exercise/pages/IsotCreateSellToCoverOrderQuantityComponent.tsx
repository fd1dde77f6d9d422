/*
 * Lets the user keep the number of shares sold to cover the costs or enter a larger one. Whether
 * it is increased has no flag of its own: increasedSellToCoverOrderQuantity is null for no
 * increase and an UnparsedNumber, even an empty one, for an increase. The choice and the number
 * field both report through the same onChange, and the value comes back in rawData to decide which
 * choice is marked and whether the field is shown.
 */
import { LayoutAnimation, StyleSheet, Text, View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import { formatExactNumber } from '../../../core/values/formatNumbers';
import { formatString } from '../../../core/values/formatString';
import { UnparsedNumber } from '../../../core/values/unparsed';
import { OvNumberInput } from '../../../ui/inputs/OvNumberInput';
import { OvSmallListSelect } from '../../../ui/choices/OvSmallListSelect';
import { findDictionaryValue } from '../../grant-description/findDictionaryValue';
import { TxPageHeader } from '../../framework/pages/TxPageHeader';
import { TxStyles } from '../../framework/TxStyles';
import { OrderRow } from '../../orders/OrderRow';
import { getOrderToSend } from '../exerciseOrder';
import type { IsotCreateRawData } from '../isotCreateRawData';
import { VolatilityWarning } from './VolatilityWarning';

const styles = StyleSheet.create({
  increase: { paddingLeft: 32, paddingRight: 16, paddingTop: 8 },
});

/**
 * These two keys live only inside the list below; the caller gets null or a number, not a key.
 */
const NO_CHANGE_TO_QUANTITY = 'NO_CHANGE_TO_QUANTITY';
const INCREASE_QUANTITY = 'INCREASE_QUANTITY';

type IsotCreateSellToCoverOrderQuantityComponentProps = {
  readonly rawData: IsotCreateRawData;
  /**
   * Null takes the increase back, whereas an empty number means that an increase is wanted but no
   * amount has been entered yet.
   */
  readonly onChange: (quantity: UnparsedNumber | null) => void;
};

/** More shares can be sold than the costs ask for, to be paid the rest. */
export const IsotCreateSellToCoverOrderQuantityComponent = ({
  rawData,
  onChange,
}: IsotCreateSellToCoverOrderQuantityComponentProps) => {
  // Tested for truth further down, which works because an object is truthy even when the number in
  // it is empty.
  const { increasedSellToCoverOrderQuantity: increased, rpcPostGrantSelectionData } = rawData;
  const params = rawData.rpcSellToCoverStyleQuantityParams.payload;
  // The base and the maximum come from this answer, so there is nothing to offer until it has a
  // payload.
  if (!params) {
    return null;
  }
  // Text for display only. The field's limit uses the unformatted maximum from the answer, and a
  // missing maximum becomes undefined, which sets no limit.
  const base = formatExactNumber(params.baseSellToCoverQuantity);
  const most = formatExactNumber(params.maxSellToCoverQuantity);
  const label = findDictionaryValue(
    rpcPostGrantSelectionData.payload?.dictionaryEntries,
    'EXERCISE_HEADING_ORDER_QUANTITY',
  );
  return (
    <View style={TxStyles.choicesContainer}>
      <TxPageHeader textTestID="isotIncreaseSharesSoldHeader">
        {strings.isotCreate_sellToCoverOrderQuantity_header}
      </TxPageHeader>
      <OvSmallListSelect
        choices={[
          {
            key: NO_CHANGE_TO_QUANTITY,
            label: [
              strings.isotCreate_sellToCoverOrderQuantity_dontIncrease,
              formatString(strings.isotCreate_sellToCoverOrderQuantity_dontIncreaseDetail, base),
            ].join('\n'),
          },
          {
            key: INCREASE_QUANTITY,
            label: strings.isotCreate_sellToCoverOrderQuantity_increase,
          },
        ]}
        onChange={key => {
          // Has to run before onChange, because it animates the next layout change, which is the
          // number field appearing or going away.
          LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
          // Choosing the increase starts with an empty number, so an amount typed before switching
          // to no change is not brought back.
          onChange(key === INCREASE_QUANTITY ? new UnparsedNumber() : null);
        }}
        selectedKey={increased ? INCREASE_QUANTITY : NO_CHANGE_TO_QUANTITY}
      />
      {increased && (
        <View style={styles.increase}>
          <OrderRow label={label}>
            <OvNumberInput
              accessibilityLabel={label}
              disallowNegative
              maxValue={params.maxSellToCoverQuantity ?? undefined}
              onChange={onChange}
              value={increased}
            />
          </OrderRow>
          <Text style={TxStyles.quantityInputAvailableAmountText}>
            {formatString(strings.isotCreate_sellToCoverOrderQuantity_increaseBlurb, base, most)}
          </Text>
        </View>
      )}
      {getOrderToSend(rawData)?.orderSubType === 'MARKET' && <VolatilityWarning />}
    </View>
  );
};
