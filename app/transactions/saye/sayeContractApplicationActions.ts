import { loaderByKey } from '../../core/store/rpcData';
import { eligibleSayeContracts, sayeContractApplication } from './sayeContractApplicationApi';
import {
  RPC_ELIGIBLE_SAYE_CONTRACTS,
  RPC_SAYE_CONTRACT_APPLICATION,
} from './sayeContractApplicationSlice';

export const rpcSayeContractApplication = loaderByKey(
  RPC_SAYE_CONTRACT_APPLICATION,
  sayeContractApplication,
);

export const rpcEligibleSayeContracts = loaderByKey(
  RPC_ELIGIBLE_SAYE_CONTRACTS,
  eligibleSayeContracts,
);
