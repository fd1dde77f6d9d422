import type {
  SCREEN_TX_HISTORY_DETAIL_SOT,
  SCREEN_TX_HISTORY_DETAIL_WITHDRAWAL,
} from '../../core/navigation/routeNames';

/** The row of the history list, when the transaction was chosen there. */
type ChosenTxListItem = { readonly txApiType: string } | null;

/** An exercise group, or without its key a release. */
export interface ShareTransactionRouteProps {
  readonly isotGroupPK: string | undefined;
  readonly bsotPK: string | undefined;
  readonly allowNavToStockCertificate: boolean;
  readonly txListItem: ChosenTxListItem;
}

declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_TX_HISTORY_DETAIL_SOT]: ShareTransactionRouteProps;
    [SCREEN_TX_HISTORY_DETAIL_WITHDRAWAL]: {
      readonly spfWithdrawalPK: string;
      readonly txListItem: ChosenTxListItem;
    };
  }
}
