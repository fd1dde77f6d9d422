import type { SCREEN_TX_HISTORY_DETAIL_SOT } from '../../core/navigation/routeNames';

declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    /** An exercise group, or without its key a release. */
    [SCREEN_TX_HISTORY_DETAIL_SOT]: {
      readonly isotGroupPK: string | undefined;
      readonly bsotPK: string | undefined;
      readonly allowNavToStockCertificate: boolean;
      /** The row of the history list, when the transaction was chosen there. */
      readonly txListItem: { readonly txApiType: string } | null;
    };
  }
}
