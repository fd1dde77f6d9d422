/*
 * Builds the header options of a transaction page, with a button for the change that is currently
 * on offer. The list item arrives in the route's props, the button swaps it for a newer one from
 * the store if there is one, and offeredChange supplies the label and the action to dispatch. When
 * nothing is on offer, no button is drawn.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { strings } from '../../../core/i18n/strings';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { DetailTransactionButton } from '../../../ui/navigation/DetailTransactionButton';
import { getHeaderWithTitleOrOverride } from '../../../ui/navigation/headers';
import type { ScreenOptionsInput } from '../../../ui/navigation/OvNativeStackNavigator';
import type { TxListItem } from '../list-item/txListItem';
import type { TxHistoryState } from '../txHistorySlice';
import { offeredChange } from './offeredChange';

/** As its record tells it now: the list may have been loaded before an order was filled. */
const newestListItem = (
  {
    txHistoryDetailIsotRpcDatas: exercises,
    txHistoryDetailWithdrawalRealtimeTransactionRpcDatas: sales,
  }: TxHistoryState,
  txListItem: TxListItem,
): TxListItem => {
  const { isotGroupPK, realtimeTransactionPK } = txListItem;
  // An exercise record is preferred to a sale, and a key whose record is not loaded simply moves
  // on to the next choice. A record without a list item ends the search and leaves the item from
  // the list.
  const record =
    exercises[isotGroupPK ?? '']?.payload ?? sales[realtimeTransactionPK ?? '']?.payload;
  return record?.listItem ?? txListItem;
};

const ChangeButton = ({ txListItem }: { readonly txListItem: TxListItem }) => {
  const dispatch = useAppDispatch();
  // The selector hands back an existing object rather than a new one, so the button renders again
  // when the record changes, not on each store update.
  const newest = useAppSelector(state => newestListItem(state.txHistory, txListItem));
  const change = offeredChange(newest);
  return (
    change && <DetailTransactionButton onPress={() => dispatch(change.start)} text={change.label} />
  );
};

/** Over a transaction that was opened from the list stands what may be done to it. */
export const getTransactionDetailsHeader = ({
  route,
}: Pick<ScreenOptionsInput, 'route'>): NativeStackNavigationOptions => {
  // Missing params or props and a null item all end up without a button.
  const { txListItem }: { readonly txListItem?: TxListItem | null } = route.params?.props ?? {};
  return {
    ...getHeaderWithTitleOrOverride(route, strings.txScreen_transactions),
    // Set after the spread, so it replaces a headerRight from there. The button is a component
    // because its hooks could not be called in this plain function.
    headerRight: () => txListItem && <ChangeButton txListItem={txListItem} />,
  };
};
