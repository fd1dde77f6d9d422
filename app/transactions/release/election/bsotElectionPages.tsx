/*
 * Maps the steps of the election to the pages that draw them. Pages get their values from the
 * workflow's record and report input through `change` with an action of the slice, so they hold no
 * answers of their own here. Pages shared with other workflows are plugged in directly or built
 * from the slice's `set`.
 */
import { strings } from '../../../core/i18n/strings';
import { deliveryPage } from '../../delivery/pages/DeliveryPage';
import { TxCompleteComponent } from '../../framework/pages/TxCompleteComponent';
import { DirectionFormPage } from '../../framework/pages/TxDirectionFormComponent';
import { TxDisclaimerComponent } from '../../framework/pages/TxDisclaimerComponent';
import { TxVerifyWarningDisplayComponent } from '../../framework/pages/TxVerifyWarningDisplayComponent';
import type { PagesOf } from '../../framework/WorkflowPage';
import { getNeededDeliveryMethodFields, getSelectedElectables } from './bsotElectionRules';
import { bsotElectionSlice } from './bsotElectionSlice';
import { BsotElectionDeliverAsAdrChooseComponent } from './pages/BsotElectionDeliverAsAdrChooseComponent';
import { BsotElectionMethodChooseComponent } from './pages/BsotElectionMethodChooseComponent';
import { BsotElectionSotOriginChooseComponent } from './pages/BsotElectionSotOriginChooseComponent';
import { BsotElectionVerifyComponent } from './pages/BsotElectionVerifyComponent';

const { set } = bsotElectionSlice;

export const bsotElectionPages: PagesOf<typeof bsotElectionSlice> = {
  // Until the launch is answered the page gets an empty list. Its change replaces the whole
  // selection and also makes an earlier choice of method give way to the next default.
  STEP_SOT_ORIGIN_CHOOSE: ({ rawData, change }) => (
    <BsotElectionSotOriginChooseComponent
      electables={rawData.rpcLaunch.payload?.electables ?? []}
      onChange={keys => change(set('SET_SELECTED_SOT_ORIGIN_KEYS', keys))}
      selectedSotOriginKeys={rawData.selectedSotOriginKeys}
    />
  ),
  // The full electables are looked up from the selected keys, because the record stores keys
  // alone.
  STEP_METHOD_CHOOSE: ({ rawData, change }) => (
    <BsotElectionMethodChooseComponent
      onChange={method => change(set('SET_METHOD', method))}
      postOriginSelectionData={rawData.rpcPostOriginSelectionData.payload}
      selectedElectables={getSelectedElectables(rawData)}
      selectedMethod={rawData.method}
    />
  ),
  // Choosing a share type counts as the participant's own choice just as choosing a method does,
  // so a repeated answer does not put the default back.
  STEP_ADR_CHOOSE: ({ rawData, change }) => (
    <BsotElectionDeliverAsAdrChooseComponent
      deliverAsAdr={rawData.deliverAsAdr}
      onChange={deliverAsAdr => change(set('SET_DELIVER_AS_ADR', deliverAsAdr))}
      postOriginSelectionData={rawData.rpcPostOriginSelectionData.payload}
    />
  ),
  STEP_DELIVERY: deliveryPage(set, getNeededDeliveryMethodFields),
  STEP_DIRECTION_FORM: DirectionFormPage,
  // The messages arrive as HTML, which the component has to be told.
  STEP_VERIFY_WARNINGS_MESSAGES: ({ rawData }) => (
    <TxVerifyWarningDisplayComponent
      globalWarningMessages={rawData.rpcVerify.payload?.globalWarningMessageHtmls}
      warningsIsHtml
    />
  ),
  STEP_VERIFY: BsotElectionVerifyComponent,
  // The text shown is the one from the launch answer, and `getBsotElectionApiVal` sends that same
  // text back with the election.
  STEP_DISCLAIMER: ({ rawData, change }) => (
    <TxDisclaimerComponent
      isChecked={rawData.disclaimerChecked}
      onChange={isChecked => change(set('SET_DISCLAIMER_CHECKED', isChecked))}
      txDisclaimerHtml={rawData.rpcLaunch.payload?.transactionDisclaimerHtml}
    />
  ),
  // The receipt is read from the answer to the submission, so the reference number exists from
  // then on.
  STEP_COMPLETE: ({ rawData, exitWorkflow }) => (
    <TxCompleteComponent
      completionHtml={rawData.rpcSubmit.payload?.completionHtml}
      exitWorkflow={exitWorkflow}
      header={strings.bsotElection_complete_header}
      referenceNumber={rawData.rpcSubmit.payload?.referenceNumberBase}
    />
  ),
};
