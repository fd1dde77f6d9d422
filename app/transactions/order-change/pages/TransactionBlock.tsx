import { StyleSheet, View } from 'react-native';

import { ListRowSeparator } from '../../../ui/rows/ListRowSeparator';
import type { TxListItem } from '../../history/list-item/txListItem';
import { TxListItemHeaderComponent } from '../../history/list-item/TxListItemHeaderComponent';
import { TxListItemSummaryComponent } from '../../history/list-item/TxListItemSummaryComponent';

const styles = StyleSheet.create({ transaction: { padding: 16 } });

/** Which transaction it is about. */
export const TransactionBlock = ({ txListItem }: { readonly txListItem: TxListItem }) => (
  <>
    <View style={styles.transaction}>
      <TxListItemHeaderComponent txListItem={txListItem} />
      <TxListItemSummaryComponent txListItem={txListItem} />
    </View>
    <ListRowSeparator />
  </>
);
