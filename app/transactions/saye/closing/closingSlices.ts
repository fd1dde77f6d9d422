/*
 * Creates the state slices for cancelling a contract and for refunding its savings, which differ
 * only in their prefix and kind. Both start with empty answers, and the launch answer supplies the
 * delivery defaults.
 */
import { takeDeliveryDefaults } from '../../delivery/deliveryDefaults';
import { getInitialRpcState } from '../../framework/txRpcState';
import { createWorkflowSlice } from '../../framework/workflowSlice';
import { type ClosingRecord, DELIVERED, getKnownSteps } from './closingRules';

/**
 * The defaults come from the selection data of the launch, so they can be taken only with its
 * answer.
 */
const takeDefaultDelivery = takeDeliveryDefaults<ClosingRecord>(
  rawData => rawData.rpcLaunch.payload?.deliveryInstructionsSelectionData,
  () => DELIVERED,
);

const createClosingSlice = (prefix: `${string}_`, kind: ClosingRecord['kind']) =>
  createWorkflowSlice({
    prefix,
    // The instructions start empty and the disclaimer unchecked. `kind` is fixed here, and no
    // setter changes it.
    begin: ({ contractPK }: { readonly contractPK: string }) => ({
      kind,
      contractPK,
      deliveryInstructions: {},
      disclaimerChecked: false,
      rpcLaunch: getInitialRpcState(),
      rpcVerify: getInitialRpcState(),
      rpcSubmit: getInitialRpcState(),
    }),
    getKnownSteps,
    calls: {
      RPC_LAUNCH: { record: 'rpcLaunch', takeOver: takeDefaultDelivery },
      RPC_VERIFY: { record: 'rpcVerify' },
      RPC_SUBMIT: { record: 'rpcSubmit' },
    },
    setters: {
      SET_DELIVERY_INSTRUCTIONS: 'deliveryInstructions',
      SET_DISCLAIMER_CHECKED: 'disclaimerChecked',
    },
  });

/**
 * Derived from the factory, so that the pages and workflows follow when its calls or setters
 * change.
 */
export type ClosingSlice = ReturnType<typeof createClosingSlice>;

export const sayeContractCancelSlice = createClosingSlice('SAYE_CONTRACT_CANCEL_', 'CANCEL');

export const sayeSavingsRefundSlice = createClosingSlice('SAYE_SAVINGS_REFUND_', 'REFUND');
