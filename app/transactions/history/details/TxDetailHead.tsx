/*
 * Draws the top of a transaction's detail page in two forms, one for the loaded record and one for
 * the time before it. Both start with the same outside-broker label and header in the same
 * container and padding, so these parts keep their place when the record replaces the loading
 * head. The full form then adds the method, summary, fund name and order changes.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { SimpleFundInfo } from '../../../core/values/simpleFundInfo';
import { FundNameComponent } from '../../../portfolio/components/FundNameComponent';
import { CommonStyles } from '../../../ui/theme/styles';
import type { TxListItem } from '../list-item/txListItem';
import { TxListItemHeaderComponent } from '../list-item/TxListItemHeaderComponent';
import { TxListItemOrderChangeComponent } from '../list-item/TxListItemOrderChangeComponent';
import { TxListItemSummaryComponent } from '../list-item/TxListItemSummaryComponent';
import { TxOutsideBrokerLabelWithDisclaimer } from '../list-item/TxOutsideBrokerLabel';

// In line with the rows below, which have no chevron beside them either.
const styles = StyleSheet.create({ head: { paddingLeft: 12, paddingRight: 10 } });

type TxDetailHeadProps = {
  /**
   * The whole head depends on this: without it nothing is drawn, even if a method description or
   * fund info is given.
   */
  readonly listItem?: TxListItem;
  /**
   * Tested with a ternary and not with `&&`, because an empty string would otherwise end up as
   * bare text inside a `View`.
   */
  readonly methodDescription?: string;
  /**
   * Adds the fund name between the summary and the order changes; without it that line is left
   * out.
   */
  readonly simpleFundInfo?: SimpleFundInfo;
};

/** Which transaction it is, and what became of it. */
export const TxDetailHead = ({ listItem, methodDescription, simpleFundInfo }: TxDetailHeadProps) =>
  listItem && (
    <View style={[CommonStyles.txListItemContainer, styles.head]}>
      <TxOutsideBrokerLabelWithDisclaimer transaction={listItem} />
      <TxListItemHeaderComponent txListItem={listItem} />
      {methodDescription ? (
        <View style={CommonStyles.txListItemDetailRow}>
          <Text style={CommonStyles.txListItemDetailRowText}>{methodDescription}</Text>
        </View>
      ) : null}
      <TxListItemSummaryComponent txListItem={listItem} />
      {simpleFundInfo && <FundNameComponent simpleFundInfo={simpleFundInfo} />}
      <TxListItemOrderChangeComponent fullDetail txListItem={listItem} />
    </View>
  );

/** All that is known of it before its record is there. */
export const TxDetailLoadingHead = ({ txListItem }: { readonly txListItem: TxListItem }) => (
  <View style={[CommonStyles.txListItemContainer, styles.head]}>
    <TxOutsideBrokerLabelWithDisclaimer transaction={txListItem} />
    <TxListItemHeaderComponent txListItem={txListItem} />
  </View>
);
