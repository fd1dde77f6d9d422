/*
 * Connects the list of savings contracts in the store with the screen that draws it.
 * `RefreshableRecord` gets the load action, the record and the employee's key, and hands back the
 * loaded list with a refresh control. That control is why `refreshControl` is left out of the
 * props accepted here.
 */
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import type { ChunkViewProps } from '../chunkViewProps';
import { loadPortfolio } from '../loadPortfolio';
import type { AwardTypeChunk } from '../portfolioRecords';
import { RefreshableRecord } from '../components/RefreshableRecord';
import { rpcSayeContractSummaryTxList } from './sayeContractActions';
import { SayeContractManagementLoadedScreen } from './SayeContractManagementLoadedScreen';
import { selectSayeContractSummaryTxList } from './sayeContractSlice';

/** The contracts of a savings-related share plan, which are loaded apart. */
export const SayeContractManagementScreen = (
  chunkView: Omit<ChunkViewProps<AwardTypeChunk>, 'refreshControl'>,
) => {
  const employeePK = useAppSelector(state => state.ptp.employeePK);
  const record = useAppSelector(selectSayeContractSummaryTxList);
  const dispatch = useAppDispatch();

  // A refresh dispatches `loadPortfolio` for the whole portfolio, not the `load` action of the
  // contracts.
  return (
    <RefreshableRecord
      load={rpcSayeContractSummaryTxList}
      onRefresh={() => dispatch(loadPortfolio(true))}
      record={record}
      recordKey={employeePK}
    >
      {(summaryTxList, refreshControl) => (
        <SayeContractManagementLoadedScreen
          {...chunkView}
          refreshControl={refreshControl}
          summaryTxList={summaryTxList}
        />
      )}
    </RefreshableRecord>
  );
};
