/*
 * Connects the route of one election to the shared detail layout. The key and list item come from
 * navigation and the records from the store; `TxDetailRecordPage` brings these together with the
 * loader and calls the render function with the loaded election, from which the head, rows, links
 * and breakdown are built.
 */
import { getPassedNavigationProps, type ScreenProps } from '../../../core/navigation/navigation';
import type { SCREEN_TX_HISTORY_DETAIL_BSOT_ELECTION } from '../../../core/navigation/routeNames';
import { useAppSelector } from '../../../core/store/hooks';
import { TxBreakdownComponent } from '../../breakdown/TxBreakdownComponent';
import { rpcTxHistoryDetailBsotElection } from '../txHistoryActions';
import { bsotElectionRows } from './bsotElectionRows';
import { deliveryLinks } from './detailLinks';
import { TxDetailContent } from './TxDetailContent';
import { TxDetailHead } from './TxDetailHead';
import { TxDetailRecordPage } from './TxDetailRecordPage';

export const TxHistoryBsotElectionScreen = ({
  route,
}: ScreenProps<typeof SCREEN_TX_HISTORY_DETAIL_BSOT_ELECTION>) => {
  const { bsotElectionPK, txListItem } = getPassedNavigationProps(route);
  // Selects the whole map and leaves the lookup by key to `TxDetailRecordPage`, so the screen
  // renders again whenever the map is replaced.
  const records = useAppSelector(state => state.txHistory.txHistoryDetailBsotElectionRpcDatas);

  // The list item from navigation serves only the loading head. The loaded head spreads the
  // election and so takes its `listItem`, method and fund info from the record itself.
  return (
    <TxDetailRecordPage
      load={rpcTxHistoryDetailBsotElection}
      recordKey={bsotElectionPK}
      records={records}
      txListItem={txListItem}
    >
      {(election, refreshControl) => (
        <TxDetailContent
          disclaimerHtml={election.transactionDisclaimerHtml}
          head={<TxDetailHead {...election} />}
          links={deliveryLinks(election)}
          refreshControl={refreshControl}
          rows={bsotElectionRows(election)}
          summary={election.summary}
        >
          <TxBreakdownComponent txBreakdown={election.txBreakdown} />
        </TxDetailContent>
      )}
    </TxDetailRecordPage>
  );
};
