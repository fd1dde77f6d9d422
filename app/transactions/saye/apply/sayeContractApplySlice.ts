import { typedForm } from '../../../core/values/formatNumbers';
import { UnparsedMoney } from '../../../core/values/unparsed';
import { getInitialRpcState } from '../../framework/txRpcState';
import { createWorkflowSlice } from '../../framework/workflowSlice';
import {
  getKnownSteps,
  getOfferedTerms,
  getOnlyTerm,
  type SayeContractApplyRecord,
} from './sayeContractApplyRules';

interface SayeContractApplyStart {
  readonly contractDefinitionPK: string;
  readonly replaceContractApplicationPK: string | null;
}

/** A change begins with what was applied for. */
const takeParameters = (rawData: SayeContractApplyRecord): SayeContractApplyRecord => {
  const launch = rawData.rpcLaunch.payload;
  const replaced = launch?.initialData;
  const currency = launch?.contributionConstraints?.currency;
  const sameTerm = getOfferedTerms(launch).find(term => term === replaced?.contractTermInYears);
  return {
    ...rawData,
    contractTermInYears: sameTerm ?? getOnlyTerm(launch),
    monthlyContributionAmount: currency
      ? new UnparsedMoney(currency, typedForm(replaced?.monthlyContributionAmount.amount))
      : null,
  };
};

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
    RPC_LAUNCH: { record: 'rpcLaunch', takeOver: takeParameters },
    RPC_SUBMIT: { record: 'rpcSubmit', actionName: 'RPC_APPLY' },
  },
  setters: {
    SET_TERM: 'contractTermInYears',
    SET_MONTHLY_CONTRIBUTION_AMOUNT: 'monthlyContributionAmount',
  },
});
