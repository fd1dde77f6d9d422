import {
  clearCachedSayeContract,
  clearCachedSayeContractSummaryTxList,
  initialSayeContractState,
  RPC_SAYE_CONTRACT,
  RPC_SAYE_CONTRACT_SUMMARY_TX_LIST,
  sayeContractReducer,
} from './sayeContractSlice';

const answer = { rpcActionType: 'SUCCESS', payload: {} } as const;
const loaded = [
  { ...answer, type: RPC_SAYE_CONTRACT_SUMMARY_TX_LIST, key: '1' } as const,
  { ...answer, type: RPC_SAYE_CONTRACT, key: '71' } as const,
  { ...answer, type: RPC_SAYE_CONTRACT, key: '72' } as const,
].reduce(sayeContractReducer, initialSayeContractState);

test.each([
  [clearCachedSayeContract('71'), ['1', '72']],
  [clearCachedSayeContractSummaryTxList('1'), ['71', '72']],
])('%j leaves the records %j', (action, keys) => {
  const maps = Object.values(sayeContractReducer(loaded, action));
  const entries = maps.flatMap(map => Object.entries(map));
  expect(entries.flatMap(([key, entry]) => (entry ? [key] : []))).toEqual(keys);
});
