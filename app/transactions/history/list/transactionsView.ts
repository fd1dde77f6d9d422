import {
  didRequestReducerReceiveError,
  isRequestReducerLoading,
  isRequestReducerLoadingWithoutErrors,
  type RequestReducerState,
} from '../../../core/store/requestReducer';
import {
  didRpcDataReceiveError,
  isRpcDataLoadingWithoutErrors,
  type RpcData,
} from '../../../core/store/rpcData';

type Request = RequestReducerState<unknown>;

/** Where all that the tab shows comes from. */
export interface TransactionsSources {
  /** The cards: what can be done now, savings contracts, invitations to save. */
  readonly records: readonly (RpcData | null | undefined)[];
  /** Tasks and savings plans. */
  readonly requests: readonly Request[];
  readonly history: Request;
  /** A later page does not hide those that are there. */
  readonly isHistoryEmpty: boolean;
  /** Absent in an edition without accounts at the firm. */
  readonly retailAccounts: Request | undefined;
}

type TransactionsView = 'LOADING' | 'ERROR' | 'PARTLY_FAILED' | 'LOADED';

/** The tab waits for its sources, and gives up when all have failed but the accounts at the firm. */
export const chooseTransactionsView = ({
  records,
  requests,
  history,
  isHistoryEmpty,
  retailAccounts,
}: TransactionsSources): TransactionsView => {
  const awaited = [
    ...requests,
    ...(isHistoryEmpty ? [history] : []),
    ...(retailAccounts ? [retailAccounts] : []),
  ];
  if (
    records.some(isRpcDataLoadingWithoutErrors) ||
    awaited.some(isRequestReducerLoadingWithoutErrors)
  ) {
    return 'LOADING';
  }
  const failures = [
    ...records.map(didRpcDataReceiveError),
    ...[history, ...requests].map(didRequestReducerReceiveError),
  ];
  // With these alone there is nothing to do here. Where they have failed too, a card tells of it.
  const hasRetailAccounts = !retailAccounts || !isRequestReducerLoading(retailAccounts);
  if (failures.every(hasFailed => hasFailed) && hasRetailAccounts) {
    return 'ERROR';
  }
  return failures.some(hasFailed => hasFailed) ? 'PARTLY_FAILED' : 'LOADED';
};
