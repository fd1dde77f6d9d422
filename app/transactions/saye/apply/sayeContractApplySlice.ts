/*
 * Defines the state of one application from its start to its answer: the empty record, the two
 * calls with the place each answer is kept, and the setters for the term and the amount. The steps
 * come from the rules, so the order of pages is not repeated here.
 */
import { getInitialRpcState } from '../../framework/txRpcState';
import { createWorkflowSlice } from '../../framework/workflowSlice';
import { getKnownSteps, isClosedToNewOnes } from './sayeContractApplyRules';

interface SayeContractApplyStart {
  readonly contractDefinitionPK: string;
  readonly replaceContractApplicationPK: string | null;
}

export const sayeContractApplySlice = createWorkflowSlice({
  prefix: 'SAYE_CONTRACT_APPLY_',
  begin: (
    { contractDefinitionPK, replaceContractApplicationPK }: SayeContractApplyStart,
    employeePK,
  ) => ({
    replaceContractApplicationPK,
    employeePK,
    contractDefinitionPK,
    contractTermInYears: null,
    monthlyContributionAmount: null,
    rpcLaunch: getInitialRpcState(),
    rpcSubmit: getInitialRpcState(),
  }),
  getKnownSteps,
  calls: {
    RPC_LAUNCH: {
      record: 'rpcLaunch',
      takeOver: rawData => {
        const constraints = rawData.rpcLaunch.payload?.contributionConstraints;
        // A closed application is let through, because its page shows no limits. For an open one
        // the amount could not be validated.
        if (!constraints && !isClosedToNewOnes(rawData)) {
          throw new Error('Nothing tells how much can be saved');
        }
        // Handed back as it is, so a repeated launch does not wipe out what was entered.
        return rawData;
      },
    },
    RPC_SUBMIT: { record: 'rpcSubmit', actionName: 'RPC_APPLY' },
  },
  setters: {
    SET_TERM: 'contractTermInYears',
    SET_MONTHLY_CONTRIBUTION_AMOUNT: 'monthlyContributionAmount',
  },
});
