/*
 * Caches applications, invitations and lists of eligible contracts in the store, each in a map of
 * its own. The loaders dispatch actions of three types, and the reducer hands each to the shared
 * cache reducer with the name of its map. The selectors look up one entry by key. A list of
 * eligible contracts can also be cleared, for one employee at a time.
 */
import { reducerForCachedRpcGet, type RpcAction, type RpcDataMap } from '../../core/store/rpcData';
import type { RootState } from '../../core/store/types';
import type {
  EligibleSayeContractList,
  SayeContractApplication,
  SayeContractInvitation,
} from './sayeContractApplicationApi';

export interface SayeContractApplicationState {
  /** By application key. */
  readonly sayeContractApplicationRpcDatas: RpcDataMap<SayeContractApplication>;
  /** By invitation key. */
  readonly sayeContractInvitationRpcDatas: RpcDataMap<SayeContractInvitation>;
  /** By employee key. */
  readonly eligibleSayeContractsRpcDatas: RpcDataMap<EligibleSayeContractList>;
}

/**
 * Empty maps, so a lookup gives undefined until something is loaded under that key.
 */
export const initialSayeContractApplicationState: SayeContractApplicationState = {
  sayeContractApplicationRpcDatas: {},
  sayeContractInvitationRpcDatas: {},
  eligibleSayeContractsRpcDatas: {},
};

/**
 * The constants keep their literal types, which lets them serve as keys of `CachedRecords` and
 * tell the actions apart in the reducer.
 */
export const RPC_SAYE_CONTRACT_APPLICATION = 'RPC_SAYE_CONTRACT_APPLICATION';
export const RPC_SAYE_CONTRACT_INVITATION = 'RPC_SAYE_CONTRACT_INVITATION';
export const RPC_ELIGIBLE_SAYE_CONTRACTS = 'RPC_ELIGIBLE_SAYE_CONTRACTS';

/**
 * Tells the shared cache code which record belongs to which action type. A further cached record
 * needs an entry here as well as a map and a case in the reducer.
 */
declare module '../../core/store/rpcData' {
  interface CachedRecords {
    [RPC_SAYE_CONTRACT_APPLICATION]: SayeContractApplication;
    [RPC_SAYE_CONTRACT_INVITATION]: SayeContractInvitation;
    [RPC_ELIGIBLE_SAYE_CONTRACTS]: EligibleSayeContractList;
  }
}

/**
 * `as const` keeps `type` a literal, without which the switch could not narrow the action to the
 * one that has `employeePK`.
 */
export const clearCachedEligibleSayeContracts = (employeePK: string) =>
  ({ type: 'CLEAR_CACHED_ELIGIBLE_SAYE_CONTRACTS', employeePK, isSignOfLoad: true }) as const;

export const sayeContractApplicationReducer = (
  state: SayeContractApplicationState = initialSayeContractApplicationState,
  action:
    | RpcAction<typeof RPC_SAYE_CONTRACT_APPLICATION>
    | RpcAction<typeof RPC_SAYE_CONTRACT_INVITATION>
    | RpcAction<typeof RPC_ELIGIBLE_SAYE_CONTRACTS>
    | ReturnType<typeof clearCachedEligibleSayeContracts>,
): SayeContractApplicationState => {
  switch (action.type) {
    case RPC_SAYE_CONTRACT_APPLICATION:
      return reducerForCachedRpcGet(state, 'sayeContractApplicationRpcDatas', action);
    case RPC_SAYE_CONTRACT_INVITATION:
      return reducerForCachedRpcGet(state, 'sayeContractInvitationRpcDatas', action);
    case RPC_ELIGIBLE_SAYE_CONTRACTS:
      return reducerForCachedRpcGet(state, 'eligibleSayeContractsRpcDatas', action);
    // Sets the entry to null and leaves its key in the map, so a cleared list reads as null and
    // one never loaded as undefined. Clearing "1" leaves the list of "2" as it is. The maps are
    // copied and not changed in place, so that what selects from them sees a new object.
    case 'CLEAR_CACHED_ELIGIBLE_SAYE_CONTRACTS':
      return {
        ...state,
        eligibleSayeContractsRpcDatas: {
          ...state.eligibleSayeContractsRpcDatas,
          [action.employeePK]: null,
        },
      };
    // Returns the same object, so that an action of another kind causes no change.
    default:
      return state;
  }
};

/**
 * Gives the whole entry, with its error state and payload, and not the bare record. The reducer
 * has to be mounted as `sayeContractApplication` for this to find it.
 */
export const selectSayeContractApplication = (state: RootState, contractApplicationPK: string) =>
  state.sayeContractApplication.sayeContractApplicationRpcDatas[contractApplicationPK];

/**
 * Takes the invitation's own key, not that of the contract definition.
 */
export const selectSayeContractInvitation = (state: RootState, contractInvitationPK: string) =>
  state.sayeContractApplication.sayeContractInvitationRpcDatas[contractInvitationPK];

/** What the participant in view is invited to. */
export const selectEligibleSayeContracts = (state: RootState) =>
  state.sayeContractApplication.eligibleSayeContractsRpcDatas[state.ptp.employeePK];
