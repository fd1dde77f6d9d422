import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import type { UnparsedNumber } from '../../core/values/unparsed';
import type { WithDelivery } from '../delivery/deliveryRecords';
import type { WithDirectionForm } from '../framework/directionFormCall';
import type { TxRpcState } from '../framework/txRpcState';
import type { WorkflowRecord } from '../framework/txWorkflowState';
import type { OrderRawData } from '../orders/orderRawData';
import type {
  IsotCreateLaunch,
  IsotOrderParams,
  IsotSubmitResult,
  IsotVerifyData,
  PostGrantSelectionData,
  SellToCoverStyleQuantityParams,
} from './isotCreateRecords';

/**
 * One exercise on its way: the participant's choices as they were made, and what the service has
 * answered. Which of the choices count is for the rules to say.
 */
export interface IsotCreateRawData extends WorkflowRecord, WithDelivery, WithDirectionForm {
  readonly employeePK: string;
  /** What the participant came for; which grants they exercise is their choice. */
  readonly employeeGrantPKs: readonly string[];
  readonly selectedEmployeeGrantPKs: readonly string[];
  /** Null until the participant chooses between the two prices. */
  readonly useAdjustedGrantPrice: boolean | null;
  readonly method: string | null;
  /** The quantities that were entered, by grant. */
  readonly employeeGrantMap: Readonly<Record<string, UnparsedNumber>>;
  readonly orderData: OrderRawData | null;
  /** Null while no more shares are to be sold than needed. */
  readonly increasedSellToCoverOrderQuantity: UnparsedNumber | null;
  readonly disclaimerChecked: boolean;
  readonly minimalPreClearanceDisclaimerChecked: boolean;
  readonly rpcLaunch: TxRpcState<IsotCreateLaunch>;
  readonly rpcPostGrantSelectionData: TxRpcState<PostGrantSelectionData>;
  readonly rpcOrderParams: TxRpcState<IsotOrderParams>;
  readonly rpcSellToCoverStyleQuantityParams: TxRpcState<SellToCoverStyleQuantityParams>;
  readonly rpcVerify: TxRpcState<IsotVerifyData>;
  readonly rpcSubmit: TxRpcState<IsotSubmitResult>;
}

/** The company's share, in which the grants are settled. */
export const getExercisedFund = ({
  rpcLaunch,
  rpcPostGrantSelectionData,
}: IsotCreateRawData): SimpleFundInfo | undefined =>
  rpcLaunch.payload?.simpleFundInfos?.find(
    ({ fundPK }) => fundPK === rpcPostGrantSelectionData.payload?.fundPK,
  );

/** The grants that the service offers for this exercise, in its order. */
export const getOfferedGrants = ({ rpcLaunch }: IsotCreateRawData) =>
  rpcLaunch.payload?.employeeGrants ?? [];
