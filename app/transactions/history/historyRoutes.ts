import type {
  SCREEN_TX_HISTORY_DETAIL_BSOT_ELECTION,
  SCREEN_TX_HISTORY_DETAIL_OFFERING_RELEASE,
  SCREEN_TX_HISTORY_DETAIL_SOT,
  SCREEN_TX_HISTORY_DETAIL_WITHDRAWAL,
} from '../../core/navigation/routeNames';
import type { TxListItem } from './list-item/txListItem';

interface DetailRouteProps {
  /** The row of the history list, when the transaction was chosen there. */
  readonly txListItem: TxListItem | null;
}

/** An exercise group, or without its key a release. */
export interface ShareTransactionRouteProps extends DetailRouteProps {
  readonly isotGroupPK: string | undefined;
  readonly bsotPK: string | undefined;
  /** Not when the transaction was opened from the certificate itself. */
  readonly allowNavToStockCertificate: boolean;
}

/** A withdrawal from a savings plan, or without its key a realtime sale. */
export interface WithdrawalRouteProps extends DetailRouteProps {
  readonly spfWithdrawalPK: string | undefined;
  readonly realtimeTransactionPK?: string;
}

declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_TX_HISTORY_DETAIL_SOT]: ShareTransactionRouteProps;
    [SCREEN_TX_HISTORY_DETAIL_WITHDRAWAL]: WithdrawalRouteProps;
    [SCREEN_TX_HISTORY_DETAIL_BSOT_ELECTION]: DetailRouteProps & {
      readonly bsotElectionPK: string | undefined;
    };
    [SCREEN_TX_HISTORY_DETAIL_OFFERING_RELEASE]: DetailRouteProps & {
      readonly bsotPK: string | undefined;
    };
  }
}
