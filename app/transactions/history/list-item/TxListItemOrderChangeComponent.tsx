/*
 * Draws one coloured row for the change request of an entry, or nothing when the entry carries
 * none.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../ui/theme/colors';
import { CommonStyles } from '../../../ui/theme/styles';
import { getOrderChangeRequestDescription } from '../../order-change/orderChangeRequest';
import type { TxListItem } from './txListItem';

/**
 * The keys are looked up with the status of the request, so they must be spelled exactly like its
 * values. A status without a key here takes the PENDING colour.
 */
const styles = StyleSheet.create({
  PENDING: { color: Colors.bodyTextLight },
  REJECTED: { color: Colors.txFailureMessage },
  APPROVED: { color: Colors.txSuccessMessage },
});

/**
 * The flag is only handed on to getOrderChangeRequestDescription; the layout and the colour do not
 * depend on it.
 */
type TxListItemOrderChangeComponentProps = {
  readonly txListItem: TxListItem;
  /** With the order as it is to become. */
  readonly fullDetail: boolean;
};

/** What became of the last wish to change or cancel the order. */
export const TxListItemOrderChangeComponent = ({
  txListItem: { orderChangeRequest },
  fullDetail,
}: TxListItemOrderChangeComponentProps) =>
  orderChangeRequest ? (
    <View style={CommonStyles.txListItemDetailRow}>
      <Text
        style={[
          CommonStyles.txListItemDetailRowText,
          styles[orderChangeRequest.status] ?? styles.PENDING,
        ]}
      >
        {getOrderChangeRequestDescription(orderChangeRequest, fullDetail)}
      </Text>
    </View>
  ) : null;
