import { useAppSelector } from '../../core/store/hooks';
import type { ChunkViewProps } from '../chunkViewProps';
import type { AwardTypeChunk } from '../portfolioRecords';
import { RefreshableRecord } from '../components/RefreshableRecord';
import { rpcSayeContractSummaryTxList } from './sayeContractActions';
import { SayeContractManagementLoadedScreen } from './SayeContractManagementLoadedScreen';
import { selectSayeContractSummaryTxList } from './sayeContractSlice';

/** The contracts of a savings-related share plan. They are loaded apart, with a refresh control of their own. */
export const SayeContractManagementScreen = (
  chunkView: Omit<ChunkViewProps<AwardTypeChunk>, 'refreshControl'>,
) => {
  const employeePK = useAppSelector(state => state.ptp.employeePK);
  const record = useAppSelector(selectSayeContractSummaryTxList);

  return (
    <RefreshableRecord load={rpcSayeContractSummaryTxList} record={record} recordKey={employeePK}>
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
