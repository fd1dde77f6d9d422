/*
 * Loads and shows one exercise or one release on the same page. TxDetailRecordPage receives the
 * action, the key and the store's records, and hands the loaded detail with a refresh control to
 * the render function, which spreads it over head, rows, links, summary and breakdown.
 */
import { getPassedNavigationProps, type ScreenProps } from '../../../core/navigation/navigation';
import type { SCREEN_TX_HISTORY_DETAIL_SOT } from '../../../core/navigation/routeNames';
import { useAppSelector } from '../../../core/store/hooks';
import { TxBreakdownComponent } from '../../breakdown/TxBreakdownComponent';
import { rpcTxHistoryDetailBsot, rpcTxHistoryDetailIsot } from '../txHistoryActions';
import { sotLinks, sotRows } from './sotRows';
import { TxDetailContent } from './TxDetailContent';
import { TxDetailHead } from './TxDetailHead';
import { TxDetailRecordPage } from './TxDetailRecordPage';

/** An exercise or a release. */
export const TxHistoryDetailSotScreen = ({
  route,
}: ScreenProps<typeof SCREEN_TX_HISTORY_DETAIL_SOT>) => {
  const { isotGroupPK, bsotPK, allowNavToStockCertificate, txListItem } =
    getPassedNavigationProps(route);
  const { txHistoryDetailIsotRpcDatas, txHistoryDetailBsotRpcDatas } = useAppSelector(
    state => state.txHistory,
  );

  // The three choices by isotGroupPK must agree, and it wins if both keys are set. With
  // isotGroupPK undefined and bsotPK 'a/7', the BSOT action is passed and a/7 belongs to the BSOT
  // records; a mixed choice would pair a key with the wrong set.
  return (
    <TxDetailRecordPage
      load={isotGroupPK ? rpcTxHistoryDetailIsot : rpcTxHistoryDetailBsot}
      recordKey={isotGroupPK || bsotPK}
      records={isotGroupPK ? txHistoryDetailIsotRpcDatas : txHistoryDetailBsotRpcDatas}
      txListItem={txListItem}
    >
      {(detail, refreshControl) => (
        <TxDetailContent
          disclaimerHtml={detail.transactionDisclaimerHtml}
          head={<TxDetailHead {...detail} />}
          links={sotLinks(detail, txListItem?.orderReferenceNumber)}
          refreshControl={refreshControl}
          rows={sotRows(detail, allowNavToStockCertificate)}
          summary={detail.summary}
        >
          <TxBreakdownComponent txBreakdown={detail.txBreakdown} />
        </TxDetailContent>
      )}
    </TxDetailRecordPage>
  );
};
