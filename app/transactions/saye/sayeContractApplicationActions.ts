/*
 * Pairs each cached record's action type with the request that fetches it. The loaders are
 * dispatched with a key, which goes to the request and also names the entry in the store.
 */
import { loaderByKey } from '../../core/store/rpcData';
import {
  eligibleSayeContracts,
  sayeContractApplication,
  sayeContractInvitation,
} from './sayeContractApplicationApi';
import {
  RPC_ELIGIBLE_SAYE_CONTRACTS,
  RPC_SAYE_CONTRACT_APPLICATION,
  RPC_SAYE_CONTRACT_INVITATION,
} from './sayeContractApplicationSlice';

export const rpcSayeContractApplication = loaderByKey(
  RPC_SAYE_CONTRACT_APPLICATION,
  sayeContractApplication,
);

export const rpcSayeContractInvitation = loaderByKey(
  RPC_SAYE_CONTRACT_INVITATION,
  sayeContractInvitation,
);

export const rpcEligibleSayeContracts = loaderByKey(
  RPC_ELIGIBLE_SAYE_CONTRACTS,
  eligibleSayeContracts,
);
