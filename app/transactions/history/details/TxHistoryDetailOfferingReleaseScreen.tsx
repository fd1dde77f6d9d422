/*
 * Connects the route of one offering release to its page. The key from navigation selects the
 * record in the store's map, `TxDetailRecordPage` takes care of the loading state, and the loaded
 * screen is rendered with the release and its refresh control.
 */
import { getPassedNavigationProps, type ScreenProps } from '../../../core/navigation/navigation';
import type { SCREEN_TX_HISTORY_DETAIL_OFFERING_RELEASE } from '../../../core/navigation/routeNames';
import { useAppSelector } from '../../../core/store/hooks';
import { rpcTxHistoryDetailOfferingRelease } from '../txHistoryActions';
import { TxDetailRecordPage } from './TxDetailRecordPage';
import { TxHistoryDetailOfferingReleaseLoadedScreen } from './TxHistoryDetailOfferingReleaseLoadedScreen';

export const TxHistoryDetailOfferingReleaseScreen = ({
  route,
}: ScreenProps<typeof SCREEN_TX_HISTORY_DETAIL_OFFERING_RELEASE>) => {
  // The list item is used twice: for the loading head, and again by the loaded screen, which takes
  // its head from here and not from the release.
  const { bsotPK, txListItem } = getPassedNavigationProps(route);
  const records = useAppSelector(state => state.txHistory.txHistoryDetailOfferingReleaseRpcDatas);

  return (
    <TxDetailRecordPage
      load={rpcTxHistoryDetailOfferingRelease}
      recordKey={bsotPK}
      records={records}
      txListItem={txListItem}
    >
      {(offeringRelease, refreshControl) => (
        <TxHistoryDetailOfferingReleaseLoadedScreen
          offeringRelease={offeringRelease}
          refreshControl={refreshControl}
          txListItem={txListItem}
        />
      )}
    </TxDetailRecordPage>
  );
};
