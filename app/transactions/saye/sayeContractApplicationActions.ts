import { rpcGenericActionCreator } from '../../core/store/rpcData';
import { sayeContractApplication } from './sayeContractApplicationApi';
import { RPC_SAYE_CONTRACT_APPLICATION } from './sayeContractApplicationSlice';

export const rpcSayeContractApplication = (contractApplicationPK: string, isRefreshing = false) =>
  rpcGenericActionCreator(
    RPC_SAYE_CONTRACT_APPLICATION,
    contractApplicationPK,
    isRefreshing,
    sayeContractApplication,
    contractApplicationPK,
  );
