import type { WithDelivery } from '../delivery/deliveryRecords';
import type { WithDirectionForm } from '../framework/directionFormCall';
import type { TxRpcState } from '../framework/txRpcState';
import type { WorkflowRecord } from '../framework/txWorkflowState';
import type { OrderRawData } from '../orders/orderRawData';
import type { SipQuantityRawData } from './sipAllocation';
import type {
  WithdrawalCreateLaunch,
  WithdrawalCreateVerify,
  WithdrawalMode,
  WithdrawalReceipt,
} from './withdrawalAnswers';
import type { QuantityRawData, TrancheSelectionMode } from './withdrawalQuantities';

/** What the participant came for. */
export type WithdrawalPreMode = 'SELL_SHARES' | 'TRANSFER_SHARES' | 'TRANSFER_CASH';

type BySavingsPlanFund<Choice> = Readonly<Partial<Record<string, Choice>>>;

/**
 * One sale or transfer on its way. What was entered for a fund stays when it is deselected, and counts
 * again when it is chosen again.
 */
export interface WithdrawalRecord extends WorkflowRecord, WithDelivery, WithDirectionForm {
  readonly employeePK: string;
  readonly withdrawalPreMode: WithdrawalPreMode;
  /** Of a sale null until funds are chosen. */
  readonly withdrawalMode: WithdrawalMode | null;
  readonly needToPromptForSaleType: boolean;
  /** In the order in which they are offered. */
  readonly selectedSavingsPlanFundPKs: readonly string[];
  readonly spfTrancheSelectionModeMap: BySavingsPlanFund<TrancheSelectionMode>;
  readonly spfQuantityMap: BySavingsPlanFund<QuantityRawData>;
  readonly spfSipQuantityMap: BySavingsPlanFund<SipQuantityRawData>;
  readonly spfOrderMap: BySavingsPlanFund<OrderRawData>;
  readonly disclaimerChecked: boolean;
  readonly minimalPreClearanceDisclaimerChecked: boolean;
  readonly rpcLaunch: TxRpcState<WithdrawalCreateLaunch>;
  readonly rpcVerify: TxRpcState<WithdrawalCreateVerify>;
  readonly rpcSubmit: TxRpcState<WithdrawalReceipt>;
}
