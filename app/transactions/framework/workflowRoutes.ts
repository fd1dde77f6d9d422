import type {
  SCREEN_BSOT_ELECTION,
  SCREEN_ISOT_CREATE,
  SCREEN_SAYE_CONTRACT_APPLY,
  SCREEN_SAYE_CONTRACT_CANCEL,
  SCREEN_SAYE_RESUME_CONTRIBUTIONS,
  SCREEN_SAYE_SAVINGS_REFUND,
  SCREEN_SAYE_SUSPEND_CONTRIBUTIONS,
  SCREEN_TRANCHE_LEVEL_RELEASE_ELECTIONS,
  SCREEN_TRANSACTION_PIN,
  SCREEN_TX_ORDER_CANCEL,
  SCREEN_TX_ORDER_CHANGE,
  SCREEN_WITHDRAWAL_CREATE,
} from '../../core/navigation/routeNames';
import type { PropsOf } from '../../core/navigation/routeProps';
import type { Maybe } from '../../core/values/valueTests';
import type { TxListItem } from '../history/list-item/txListItem';

/** One release of one grant, offering or savings contract; sent back as the service wrote it. */
export interface SotOriginKey {
  readonly bsotEventPK?: Maybe<string>;
  readonly employeeGrantPK?: Maybe<string>;
  readonly employeeOfferingPK?: Maybe<string>;
  readonly contractPK?: Maybe<string>;
}

interface SayeContractRouteProps {
  readonly contractPK: string;
}

export type WithdrawalPreMode = 'SELL_SHARES' | 'TRANSFER_SHARES' | 'TRANSFER_CASH';

/** What each guided transaction begins with. */
interface WorkflowRouteProps {
  readonly [SCREEN_WITHDRAWAL_CREATE]: { readonly withdrawalPreMode: WithdrawalPreMode };
  readonly [SCREEN_ISOT_CREATE]: { readonly employeeGrantPKs: readonly string[] };
  readonly [SCREEN_BSOT_ELECTION]: { readonly sotOriginKeys: readonly SotOriginKey[] };
  readonly [SCREEN_TRANCHE_LEVEL_RELEASE_ELECTIONS]: Readonly<Record<string, never>>;
  readonly [SCREEN_TX_ORDER_CHANGE]: { readonly txListItem: TxListItem };
  readonly [SCREEN_TX_ORDER_CANCEL]: { readonly txListItem: TxListItem };
  readonly [SCREEN_SAYE_CONTRACT_APPLY]: {
    readonly contractDefinitionPK: string;
    /** The application that the new one takes the place of. */
    readonly replaceContractApplicationPK: string | null;
  };
  readonly [SCREEN_SAYE_CONTRACT_CANCEL]: SayeContractRouteProps;
  readonly [SCREEN_SAYE_SAVINGS_REFUND]: SayeContractRouteProps;
  readonly [SCREEN_SAYE_SUSPEND_CONTRIBUTIONS]: SayeContractRouteProps;
  readonly [SCREEN_SAYE_RESUME_CONTRIBUTIONS]: SayeContractRouteProps;
}

export type WorkflowRoute = keyof WorkflowRouteProps;

/** The workflow that opens once the participant has entered the PIN. */
export interface TransactionPinRouteProps {
  readonly nextRoute: WorkflowRoute;
  readonly nextPassProps: PropsOf<WorkflowRoute>;
  readonly nextTitle: string;
}

declare module '../../core/navigation/routeProps' {
  interface RouteProps extends WorkflowRouteProps {
    readonly [SCREEN_TRANSACTION_PIN]: TransactionPinRouteProps;
  }
}
