import { strings } from '../../core/i18n/strings';
import { deliveryPage } from '../delivery/pages/DeliveryPage';
import { TxCompleteComponent } from '../framework/pages/TxCompleteComponent';
import { DirectionFormPage } from '../framework/pages/TxDirectionFormComponent';
import { TxDisclaimerComponent } from '../framework/pages/TxDisclaimerComponent';
import { TxErrorPageComponent } from '../framework/pages/TxErrorPageComponent';
import { TxMinimalPreclearanceDisclaimerComponent } from '../framework/pages/TxMinimalPreclearanceDisclaimerComponent';
import { TxVerifyWarningDisplayComponent } from '../framework/pages/TxVerifyWarningDisplayComponent';
import type { PagesOf } from '../framework/WorkflowPage';
import { adjustOrderParams } from './exerciseOrder';
import { getSelectedGrants, getUnblockedNqGrants } from './exerciseQuantities';
import { getNeededDeliveryMethodFields } from './isotCreateRules';
import { isotCreateSlice } from './isotCreateSlice';
import { getSelectableBlockedCsoNqPairs } from './linkedGrants';
import { TxCsoGrantRestrictedBanner, TxCsoNqUnlockedBanner } from './pages/CsoNqBanners';
import { IsotCreateEmployeeGrantChooseComponent } from './pages/IsotCreateEmployeeGrantChooseComponent';
import { IsotCreateMethodChooseComponent } from './pages/IsotCreateMethodChooseComponent';
import { IsotCreateOrderEntryComponent } from './pages/IsotCreateOrderEntryComponent';
import { IsotCreateQuantityEntryComponent } from './pages/IsotCreateQuantityEntryComponent';
import { IsotCreateSellToCoverOrderQuantityComponent } from './pages/IsotCreateSellToCoverOrderQuantityComponent';
import { IsotCreateUseAdjustedGrantPriceChooseComponent } from './pages/IsotCreateUseAdjustedGrantPriceChooseComponent';
import { IsotCreateVerifyComponent } from './pages/IsotCreateVerifyComponent';

const { set } = isotCreateSlice;

export const isotCreatePages: PagesOf<typeof isotCreateSlice> = {
  STEP_MINIMAL_PRE_CLEARANCE: ({ rawData, change }) => (
    <TxMinimalPreclearanceDisclaimerComponent
      onChange={isChecked => change(set('SET_MINIMAL_PRECLEARANCE_DISCLAIMER_CHECKED', isChecked))}
      txDisclaimerHtml={rawData.rpcLaunch.payload?.minimalPreclearanceDisclaimerHtml}
    />
  ),
  STEP_EMPLOYEE_GRANT_CHOOSE: ({ rawData, change }) => (
    <IsotCreateEmployeeGrantChooseComponent
      isotCreateLaunch={rawData.rpcLaunch.payload ?? {}}
      onChange={keys => change(set('SET_SELECTED_EMPLOYEE_GRANT_PKS', keys))}
      selectedEmployeeGrantPKs={rawData.selectedEmployeeGrantPKs}
    />
  ),
  STEP_ADJUSTED_GRANT_PRICE_CHOOSE: ({ rawData, change }) => (
    <IsotCreateUseAdjustedGrantPriceChooseComponent
      onChange={isAdjusted => change(set('SET_USE_ADJUSTED_GRANT_PRICE', isAdjusted))}
      rawData={rawData}
    />
  ),
  STEP_METHOD_CHOOSE: ({ rawData, change }) => (
    <IsotCreateMethodChooseComponent
      onChange={method => change(set('SET_METHOD', method))}
      rawData={rawData}
    />
  ),
  STEP_QUANTITY_ENTRY: ({ rawData, change }) => {
    const linkedCsoNqPairs = getSelectableBlockedCsoNqPairs(rawData);
    return (
      <IsotCreateQuantityEntryComponent
        grants={getSelectedGrants(rawData)}
        onChange={(key, quantity) => change(set('SET_EMPLOYEE_GRANT_RAW_DATA', key, quantity))}
        rawData={rawData}
      >
        {linkedCsoNqPairs.length > 0 && (
          <TxCsoGrantRestrictedBanner linkedCsoNqPairs={linkedCsoNqPairs} />
        )}
      </IsotCreateQuantityEntryComponent>
    );
  },
  STEP_NQ_QUANTITY_ENTRY: ({ rawData, change }) => (
    <IsotCreateQuantityEntryComponent
      grants={getUnblockedNqGrants(rawData)}
      onChange={(key, quantity) => change(set('SET_EMPLOYEE_GRANT_RAW_DATA', key, quantity))}
      rawData={rawData}
    >
      <TxCsoNqUnlockedBanner />
    </IsotCreateQuantityEntryComponent>
  ),
  STEP_ORDER_ENTRY: ({ rawData, change }) => (
    <IsotCreateOrderEntryComponent
      onChange={order => change(set('SET_ORDER_DATA', order))}
      rawData={rawData}
    />
  ),
  STEP_ORDER_ENTRY_IMPOSSIBLE_BECAUSE_UNDERWATER: ({ rawData }) => (
    <TxErrorPageComponent
      errorMessages={[adjustOrderParams(rawData).obstacle ?? '']}
      headerText={strings.general_errorOccurred}
    />
  ),
  STEP_DELIVERY: deliveryPage(set, getNeededDeliveryMethodFields),
  STEP_SELL_TO_COVER_ORDER_QUANTITY_ENTRY: ({ rawData, change }) => (
    <IsotCreateSellToCoverOrderQuantityComponent
      onChange={quantity => change(set('SET_INCREASED_SELL_TO_COVER_ORDER_QUANTITY', quantity))}
      rawData={rawData}
    />
  ),
  STEP_DIRECTION_FORM: DirectionFormPage,
  STEP_VERIFY_WARNINGS_MESSAGES: ({ rawData }) => (
    <TxVerifyWarningDisplayComponent
      globalWarningMessages={rawData.rpcVerify.payload?.globalWarningMessageHtmls}
      warningsIsHtml
    />
  ),
  STEP_VERIFY: IsotCreateVerifyComponent,
  STEP_DISCLAIMER: ({ rawData, change }) => (
    <TxDisclaimerComponent
      isChecked={rawData.disclaimerChecked}
      onChange={isChecked => change(set('SET_DISCLAIMER_CHECKED', isChecked))}
      txDisclaimerHtml={rawData.rpcLaunch.payload?.transactionDisclaimerHtml}
    />
  ),
  STEP_COMPLETE: ({ rawData, exitWorkflow }) => (
    <TxCompleteComponent
      completionHtml={rawData.rpcSubmit.payload?.completionHtml}
      exitWorkflow={exitWorkflow}
      header={strings.isotCreate_complete_header}
      referenceNumber={rawData.rpcSubmit.payload?.referenceNumber}
    />
  ),
};
