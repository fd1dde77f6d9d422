/*
 * Sets the contract between the workflow and the pages that deal with a single fund. A page reads
 * everything from the chosen fund and reports changes through the setters, so it holds no copy of
 * the record.
 */
import type { UnparsedNumber } from '../../../core/values/unparsed';
import type { WorkflowPageProps } from '../../framework/WorkflowPage';
import type { OrderRawData } from '../../orders/orderRawData';
import type { ChosenFund } from '../chosenFund';
import type { SipQuantityRawData } from '../sipAllocation';
import type { LaunchTranche } from '../withdrawalAnswers';
import type { QuantityRawData, TrancheSelectionMode } from '../withdrawalQuantities';
import type { WithdrawalRecord } from '../withdrawalRecord';

/** What the pages are given that each chosen fund has. */
export interface FundPageProps extends WorkflowPageProps<WithdrawalRecord> {
  readonly chosen: ChosenFund;
  readonly setTrancheSelectionMode: (trancheSelectionMode: TrancheSelectionMode) => void;
  /**
   * Takes the quantities of the whole fund, whereas setTrancheQuantity changes one entry.
   */
  readonly setQuantities: (quantityRawData: QuantityRawData) => void;
  /**
   * Needs the money source too, because tranche quantities are grouped by source.
   */
  readonly setTrancheQuantity: (
    moneySource: string,
    tranche: LaunchTranche,
    quantity: UnparsedNumber,
  ) => void;
  readonly setSipQuantity: (sipQuantityRawData: SipQuantityRawData) => void;
  readonly setIsPreCleared: (isPreCleared: boolean) => void;
  readonly setOrder: (orderRawData: OrderRawData) => void;
}
