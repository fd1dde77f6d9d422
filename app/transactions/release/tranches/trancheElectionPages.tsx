import { strings } from '../../../core/i18n/strings';
import { formatString } from '../../../core/values/formatString';
import { UnseenPageTitle } from '../../../ui/pages/PageTitle';
import { DeliveryPage } from '../../delivery/pages/DeliveryPage';
import { TxCompleteComponent } from '../../framework/pages/TxCompleteComponent';
import type { PagesOf } from '../../framework/WorkflowPage';
import {
  getChosenMethod,
  getMethodLabel,
  getNeededDeliveryMethodFields,
} from './trancheElectionRules';
import { trancheElectionSlice } from './trancheElectionSlice';
import { TrancheFractionalElections } from './TrancheFractionalElections';
import { TrancheReleaseElectionChooseReleaseMethod } from './TrancheReleaseElectionChooseReleaseMethod';

const { set } = trancheElectionSlice;

export const trancheElectionPages: PagesOf<typeof trancheElectionSlice> = {
  STEP_RELEASE_METHOD_CHOOSE: ({ rawData, change }) => (
    <>
      <UnseenPageTitle text={strings.trancheReleaseElections_txFullWorkflowTitle} />
      <TrancheReleaseElectionChooseReleaseMethod
        onChange={method => change(set('SET_RELEASE_METHOD', method))}
        rawData={rawData}
      />
    </>
  ),
  STEP_TRANCHE_FRACTIONAL_ELECTION_SUMMARY: TrancheFractionalElections,
  STEP_DELIVERY: ({ rawData, step, change }) => (
    <DeliveryPage
      cashWarning={strings.trancheReleaseElections_deliveryWarningMessage}
      deliveryInstructions={rawData.deliveryInstructions}
      neededFields={getNeededDeliveryMethodFields(rawData)}
      onChange={instructions => change(set('SET_DELIVERY_INSTRUCTIONS', instructions))}
      selectionData={
        rawData.rpcDeliveryInstructionsSelectionData.payload?.deliveryInstructions ?? {}
      }
      shareWarning={strings.trancheReleaseElections_deliveryWarningMessage}
      step={step}
    />
  ),
  STEP_COMPLETE: ({ rawData, exitWorkflow }) => {
    const method = getChosenMethod(rawData) ?? '';
    return (
      <TxCompleteComponent
        completionHtml={formatString(
          strings.trancheReleaseElections_chooseMethod,
          getMethodLabel(rawData.elections, method) ?? strings.general_unknown,
        )}
        exitWorkflow={exitWorkflow}
        header={strings.trancheReleaseElections_methodChosen}
      />
    );
  },
};
