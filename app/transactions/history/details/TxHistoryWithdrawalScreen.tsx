/*
 * Shows one withdrawal or one real-time sale; the two have their own actions and their own records
 * in the store but are rendered alike. TxDetailRecordPage gets the matching action, key and
 * records and calls back with the loaded withdrawal. Rows, links and quantities are derived from
 * that record by helpers, and Amounts supplies the content inside TxDetailContent.
 */
import { getPassedNavigationProps, type ScreenProps } from '../../../core/navigation/navigation';
import type { SCREEN_TX_HISTORY_DETAIL_WITHDRAWAL } from '../../../core/navigation/routeNames';
import { useAppSelector } from '../../../core/store/hooks';
import { isObjectPresent } from '../../../core/values/valueTests';
import { OvKeyValueHeaderRow } from '../../../ui/rows/OvKeyValueHeaderRow';
import { TxBreakdownComponent } from '../../breakdown/TxBreakdownComponent';
import {
  rpcTxHistoryDetailWithdrawal,
  rpcTxHistoryDetailWithdrawalRealtimeTransaction,
} from '../txHistoryActions';
import { DetailRows } from './DetailRows';
import type { WithdrawalRead } from './detailRecords';
import { TxDetailContent } from './TxDetailContent';
import { TxDetailHead } from './TxDetailHead';
import { TxDetailRecordPage } from './TxDetailRecordPage';
import { withdrawalLinks, withdrawalQuantitySummary, withdrawalRows } from './withdrawalRows';

/**
 * The quantities and the breakdown of money are decided independently, so either can appear
 * without the other, or neither.
 */
const Amounts = ({ withdrawal }: { readonly withdrawal: WithdrawalRead }) => {
  // Without a summary the heading goes along with its rows, so it never stands alone. The
  // breakdown needs cash delivery instructions and a record that is not historical: a historical
  // one shows none even if it has such instructions.
  const quantity = withdrawalQuantitySummary(withdrawal);
  return (
    <>
      {quantity && (
        <>
          <OvKeyValueHeaderRow headerText={quantity.heading} />
          <DetailRows rows={quantity.rows} />
        </>
      )}
      {isObjectPresent(withdrawal.cashDeliveryInstructions) && !withdrawal.historical && (
        <TxBreakdownComponent txBreakdown={withdrawal.txBreakdown} />
      )}
    </>
  );
};

/** A withdrawal from a savings plan, or a sale of its shares in real time. */
export const TxHistoryWithdrawalScreen = ({
  route,
}: ScreenProps<typeof SCREEN_TX_HISTORY_DETAIL_WITHDRAWAL>) => {
  // The order's reference number for the links is taken from this list item, not from the loaded
  // record. Without a list item the links get undefined.
  const { spfWithdrawalPK, realtimeTransactionPK, txListItem } = getPassedNavigationProps(route);
  const {
    txHistoryDetailWithdrawalRpcDatas,
    txHistoryDetailWithdrawalRealtimeTransactionRpcDatas,
  } = useAppSelector(state => state.txHistory);

  // spfWithdrawalPK decides alone and wins if both keys are given. Action, key and records have to
  // switch together, or the key of a real-time sale would be paired with the withdrawals.
  return (
    <TxDetailRecordPage
      load={
        spfWithdrawalPK
          ? rpcTxHistoryDetailWithdrawal
          : rpcTxHistoryDetailWithdrawalRealtimeTransaction
      }
      recordKey={spfWithdrawalPK || realtimeTransactionPK}
      records={
        spfWithdrawalPK
          ? txHistoryDetailWithdrawalRpcDatas
          : txHistoryDetailWithdrawalRealtimeTransactionRpcDatas
      }
      txListItem={txListItem}
    >
      {(withdrawal, refreshControl) => (
        <TxDetailContent
          head={<TxDetailHead {...withdrawal} />}
          links={withdrawalLinks(withdrawal, txListItem?.orderReferenceNumber)}
          refreshControl={refreshControl}
          rows={withdrawalRows(withdrawal)}
          summary={withdrawal.summary}
        >
          <Amounts withdrawal={withdrawal} />
        </TxDetailContent>
      )}
    </TxDetailRecordPage>
  );
};
