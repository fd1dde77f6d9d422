/*
 * Checks that clearing one cached record leaves the others in place, in its own map and in the
 * other one.
 */
import {
  clearCachedSayeContract,
  clearCachedSayeContractSummaryTxList,
  initialSayeContractState,
  RPC_SAYE_CONTRACT,
  RPC_SAYE_CONTRACT_SUMMARY_TX_LIST,
  sayeContractReducer,
} from './sayeContractSlice';
import { testContract } from './testSayeContract';

const contract = {
  type: RPC_SAYE_CONTRACT,
  rpcActionType: 'SUCCESS',
  payload: testContract(),
} as const;
/**
 * Runs three successful responses through the reducer: one list under "1", two contracts under
 * "71" and "72".
 */
const loaded = [
  {
    type: RPC_SAYE_CONTRACT_SUMMARY_TX_LIST,
    rpcActionType: 'SUCCESS',
    key: '1',
    payload: {},
  } as const,
  { ...contract, key: '71' },
  { ...contract, key: '72' },
].reduce(sayeContractReducer, initialSayeContractState);

test.each([
  [clearCachedSayeContract('71'), ['1', '72']],
  [clearCachedSayeContractSummaryTxList('1'), ['71', '72']],
])('%j leaves the records %j', (action, keys) => {
  // A cleared key stays in its map with null, so only keys with an entry count.
  const maps = Object.values(sayeContractReducer(loaded, action));
  const entries = maps.flatMap(map => Object.entries(map));
  expect(entries.flatMap(([key, entry]) => (entry ? [key] : []))).toEqual(keys);
});
