/*
 * Ties the steps of a sale or transfer to the React components that show them. The pages get the
 * record as rawData and report what is entered as actions, built by set and handed to change.
 * Steps about a single fund go through fundPage, which finds that fund from the step and binds its
 * key into the setters, so their components need not know where in the record an answer is kept.
 */
import type { ComponentType } from 'react';

import { deliveryPage } from '../delivery/pages/DeliveryPage';
import { DirectionFormPage } from '../framework/pages/TxDirectionFormComponent';
import { TxDisclaimerComponent } from '../framework/pages/TxDisclaimerComponent';
import { TxMinimalPreclearanceDisclaimerComponent } from '../framework/pages/TxMinimalPreclearanceDisclaimerComponent';
import type { FootersOf, PagesOf, WorkflowPageProps } from '../framework/WorkflowPage';
import { getFundOfStep } from './chosenFund';
import type { FundPageProps } from './pages/FundPageProps';
import { WithdrawalCompleteComponent } from './pages/WithdrawalCompleteComponent';
import { WithdrawalSellSharesChooseTypeComponent } from './pages/WithdrawalSellSharesChooseTypeComponent';
import { WithdrawalShareTotal } from './pages/WithdrawalShareTotal';
import { WithdrawalSpfChooseComponent } from './pages/WithdrawalSpfChooseComponent';
import { WithdrawalSpfOrderEntryComponent } from './pages/WithdrawalSpfOrderEntryComponent';
import { WithdrawalSpfQuantityEntryContent } from './pages/WithdrawalSpfQuantityEntryContent';
import { WithdrawalSpfQuantityEntryTrancheSelectionComponent } from './pages/WithdrawalSpfQuantityEntryTrancheSelectionComponent';
import { WithdrawalSpfSipQuantityEntryComponent } from './pages/WithdrawalSpfSipQuantityEntryComponent';
import { WithdrawalSpfTrancheSelectionModeComponent } from './pages/WithdrawalSpfTrancheSelectionModeComponent';
import { WithdrawalVerifyComponent } from './pages/WithdrawalVerifyComponent';
import { WithdrawalVerifyWarningDisplayComponent } from './pages/WithdrawalVerifyWarningDisplayComponent';
import type { WithdrawalRecord } from './withdrawalRecord';
import { getNeededDeliveryMethodFields } from './withdrawalSteps';
import { withdrawalSlice } from './withdrawalSlice';

const { set } = withdrawalSlice;

/** A page about the fund that its step names. */
const fundPage = (Page: ComponentType<FundPageProps>) => {
  // fundPage is called while the module loads, once for an entry, so a page keeps one component
  // identity. Wrapping during a render would give React a new component type each time, which
  // would remount the page and lose its focus and local state.
  const FundPage = (props: WorkflowPageProps<WithdrawalRecord>) => {
    const { rawData, step, change } = props;
    // The step carries its fund behind a bar: STEP_SPF_ORDER_ENTRY|1 and STEP_SPF_ORDER_ENTRY|2
    // show the same component, once for fund 1 and once for fund 2.
    const chosen = getFundOfStep(rawData, step);
    // The record keeps orders, quantities and selection modes in maps by this key, so an entry on
    // one fund's page leaves the other funds as they were. The preclearance tick goes without it,
    // being one answer for the whole withdrawal.
    const key = chosen.fund.savingsPlanFundPK;
    return (
      <Page
        {...props}
        chosen={chosen}
        setIsPreCleared={isPreCleared =>
          change(set('SET_MINIMAL_PRECLEARANCE_DISCLAIMER_CHECKED', isPreCleared))
        }
        setOrder={order => change(set('SET_ORDER_DATA', key, order))}
        setQuantities={quantities => change(set('SET_QUANTITY_DATA', key, quantities))}
        setSipQuantity={quantity => change(set('SET_SIP_QUANTITY_DATA', key, quantity))}
        setTrancheQuantity={(moneySource, tranche, quantity) =>
          change(set('SET_TRANCHE_QUANTITY', key, moneySource, tranche, quantity))
        }
        setTrancheSelectionMode={mode => change(set('SET_TRANCHE_SELECTION_MODE', key, mode))}
      />
    );
  };
  return FundPage;
};

export const withdrawalPages: PagesOf<typeof withdrawalSlice> = {
  // The text is read with optional chaining because the launch call has no payload until it is
  // answered, nor after a failure.
  STEP_MINIMAL_PRE_CLEARANCE: ({ rawData, change }) => (
    <TxMinimalPreclearanceDisclaimerComponent
      onChange={isChecked => change(set('SET_MINIMAL_PRECLEARANCE_DISCLAIMER_CHECKED', isChecked))}
      txDisclaimerHtml={rawData.rpcLaunch.payload?.minimalPreclearanceDisclaimerHtml}
    />
  ),
  // Choosing funds decides the kind of sale anew, even when the same funds are chosen, so it
  // undoes a type that was picked at STEP_SELL_SHARES_CHOOSE_TYPE.
  STEP_SPF_CHOOSE: ({ rawData, change }) => (
    <WithdrawalSpfChooseComponent
      onChange={keys => change(set('SET_SELECTED_SPFS', keys))}
      rawData={rawData}
    />
  ),
  STEP_SELL_SHARES_CHOOSE_TYPE: ({ rawData, change }) => (
    <WithdrawalSellSharesChooseTypeComponent
      onChange={mode => change(set('SET_WITHDRAWAL_MODE', mode))}
      withdrawalMode={rawData.withdrawalMode}
    />
  ),
  STEP_SPF_TRANCHE_SELECTION_MODE: fundPage(WithdrawalSpfTrancheSelectionModeComponent),
  STEP_SPF_QUANTITY_ENTRY_SIMPLE: fundPage(WithdrawalSpfQuantityEntryContent),
  STEP_SPF_QUANTITY_ENTRY_CASH: fundPage(WithdrawalSpfQuantityEntryContent),
  STEP_SPF_QUANTITY_ENTRY_TRANCHE_SELECTION: fundPage(
    WithdrawalSpfQuantityEntryTrancheSelectionComponent,
  ),
  STEP_SPF_QUANTITY_ENTRY_SIP: fundPage(WithdrawalSpfSipQuantityEntryComponent),
  STEP_SPF_ORDER_ENTRY: fundPage(WithdrawalSpfOrderEntryComponent),
  STEP_DELIVERY: deliveryPage(set, getNeededDeliveryMethodFields),
  STEP_DIRECTION_FORM: DirectionFormPage,
  STEP_VERIFY_WARNINGS_MESSAGES: WithdrawalVerifyWarningDisplayComponent,
  STEP_VERIFY: WithdrawalVerifyComponent,
  // This text comes with the answer to the verify call and not with the launch, so the step can
  // have something to show only after RPC_VERIFY.
  STEP_DISCLAIMER: ({ rawData, change }) => (
    <TxDisclaimerComponent
      isChecked={rawData.disclaimerChecked}
      onChange={isChecked => change(set('SET_DISCLAIMER_CHECKED', isChecked))}
      txDisclaimerHtml={rawData.rpcVerify.payload?.transactionDisclaimerHtml}
    />
  ),
  STEP_COMPLETE: WithdrawalCompleteComponent,
};

/**
 * Wrapped like the page above it, the footer finds its fund from the same step and record, so its
 * total follows what is typed there.
 */
export const withdrawalFooters: FootersOf<typeof withdrawalSlice> = {
  STEP_SPF_QUANTITY_ENTRY_TRANCHE_SELECTION: fundPage(WithdrawalShareTotal),
};
