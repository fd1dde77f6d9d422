import { combineReducers } from 'redux';

import { analyticsReducer } from '../core/analytics/analyticsSlice';
import { navigationReducer } from '../core/navigation/navigationSlice';
import { resetNonStoreTransitioningFlag } from '../core/navigation/transitioningFlag';
import { launchReducer } from '../core/session/launchSlice';
import { LOGOUT_ACTION } from '../core/session/logout';
import { ptpReducer } from '../core/session/ptpSlice';
import { tabsReducer } from '../core/session/tabsSlice';
import type { AnswerInOldCurrency, LoadOwner } from '../core/store/actionFunctions';
import type { AppAction } from '../core/store/types';
import { doubtsReducer } from '../core/store/unknownOutcomes';
import {
  portfolioModelRequest,
  portfolioYearlySummaryRequest,
} from '../dashboard/charts/barChartsSlice';
import { dashboardReducer } from '../dashboard/dashboardSlice';
import { flexibleGrantElectionSliceReducer } from '../enrolment/award-choice/flexibleGrantElectionSlice';
import { grantAgreementSliceReducer } from '../enrolment/grant-agreement/grantAgreementSlice';
import { ptpmSliceReducer } from '../enrolment/ptpm/ptpmSlice';
import { savingsPlansSliceReducer } from '../enrolment/savingsPlansSlice';
import { us423SliceReducer } from '../enrolment/us423/us423Slice';
import { formsReducer } from '../forms/formsSlice';
import { messagesReducer } from '../messages/messagesSlice';
import { notificationsReducer } from '../messages/notificationsSlice';
import { linkedAccountReducer } from '../portfolio/accounts/linkedAccountSlice';
import { portfolioSegmentAggregatorReducer } from '../portfolio/portfolioSegmentsSlice';
import { initialPortfolioState, portfolioReducer } from '../portfolio/portfolioSlice';
import { portfolioTotalsRequest } from '../portfolio/portfolioTotalsSlice';
import {
  retailAccountEventsRequest,
  retailAccountsRequest,
  zbRetailAccountsReducer,
} from '../portfolio/retail/retailAccountsSlice';
import { sayeContractReducer } from '../portfolio/saye/sayeContractSlice';
import { permissionsSliceReducer } from '../push/permissionsSlice';
import { pushNotificationsSliceReducer } from '../push/pushNotificationsSlice';
import { authReducer } from '../security/authSlice';
import { deviceRegistrationReducer } from '../security/device-registration/deviceRegistrationSlice';
import { pinVerificationRequest } from '../security/pin/transactionPinSlice';
import { idpMultifactorAuthReducer } from '../security/verification/idpMultifactorAuthSlice';
import { documentsRequest } from '../settings/account-documents/accountDocumentsSlice';
import { documentReducer } from '../settings/account-documents/shownDocumentSlice';
import { bankAccountsReducer } from '../settings/bank-accounts/bankAccountsSlice';
import { ParticipantProfileReducer } from '../settings/profile/profileSlice';
import { settingsReducer } from '../settings/settingsSlice';
import { taxCertificationReducer } from '../tax/taxCertificationSlice';
import { isotCreateSlice } from '../transactions/exercise/isotCreateSlice';
import { transactableReducer } from '../transactions/launcher/transactableSlice';
import { txHistoryListSliceReducer } from '../transactions/history/txHistoryListSlice';
import { txHistoryReducer } from '../transactions/history/txHistorySlice';
import { txOrderChangeSlice } from '../transactions/order-change/txOrderChangeSlice';
import { bsotElectionSlice } from '../transactions/release/election/bsotElectionSlice';
import { sayeContractApplySlice } from '../transactions/saye/apply/sayeContractApplySlice';
import {
  sayeContractCancelSlice,
  sayeSavingsRefundSlice,
} from '../transactions/saye/closing/closingSlices';
import {
  sayeResumeContributionsSlice,
  sayeSuspendContributionsSlice,
} from '../transactions/saye/contributions/contributionsSlices';
import { trancheElectionSlice } from '../transactions/release/tranches/trancheElectionSlice';
import { sayeContractApplicationReducer } from '../transactions/saye/sayeContractApplicationSlice';
import { withdrawalSlice } from '../transactions/withdrawal/withdrawalSlice';

/** Every slice of the app, in the folder of the feature that owns it. */
const reducers = {
  auth: authReducer,
  linkedAccount: linkedAccountReducer,
  ptp: ptpReducer,
  launch: launchReducer,
  portfolio: portfolioReducer,
  portfolioYearlySummary: portfolioYearlySummaryRequest.getReducer(),
  portfolioTotals: portfolioTotalsRequest.getReducer(),
  portfolioSegments: portfolioSegmentAggregatorReducer,
  zbRetailAccounts: zbRetailAccountsReducer,
  portwayAccounts: retailAccountsRequest.getReducer(),
  retailAccountEvents: retailAccountEventsRequest.getReducer(),
  transactable: transactableReducer,
  txHistoryList: txHistoryListSliceReducer,
  txHistory: txHistoryReducer,
  messages: messagesReducer,
  sayeContract: sayeContractReducer,
  sayeContractApplication: sayeContractApplicationReducer,
  sayeContractApply: sayeContractApplySlice.reducer,
  sayeContractCancel: sayeContractCancelSlice.reducer,
  sayeSavingsRefund: sayeSavingsRefundSlice.reducer,
  sayeSuspendContributions: sayeSuspendContributionsSlice.reducer,
  sayeResumeContributions: sayeResumeContributionsSlice.reducer,
  settings: settingsReducer,
  withdrawal: withdrawalSlice.reducer,
  bsotElection: bsotElectionSlice.reducer,
  isotCreate: isotCreateSlice.reducer,
  txOrderChange: txOrderChangeSlice.reducer,
  profile: ParticipantProfileReducer,
  dashboard: dashboardReducer,
  notifications: notificationsReducer,
  analytics: analyticsReducer,
  transactionPin: pinVerificationRequest.getReducer(),
  tabs: tabsReducer,
  taxCertification: taxCertificationReducer,
  trancheReleaseElection: trancheElectionSlice.reducer,
  bankAccounts: bankAccountsReducer,
  forms: formsReducer,
  navigation: navigationReducer,
  doubts: doubtsReducer,
  grantAgreement: grantAgreementSliceReducer,
  documents: documentsRequest.getReducer(),
  document: documentReducer,
  ptpm: ptpmSliceReducer,
  savingsPlans: savingsPlansSliceReducer,
  us423: us423SliceReducer,
  flexibleGrantElection: flexibleGrantElectionSliceReducer,
  idpMultifactorAuth: idpMultifactorAuthReducer,
  pushNotifications: pushNotificationsSliceReducer,
  permissions: permissionsSliceReducer,
  deviceRegistration: deviceRegistrationReducer,
  portfolioModel: portfolioModelRequest.getReducer(),
};

type Reducers = typeof reducers;

export type RootState = { readonly [Key in keyof Reducers]: ReturnType<Reducers[Key]> };

const combinedReducer = combineReducers(reducers);

export const initialAppState: RootState = combinedReducer(undefined, { type: 'INITIALISE' });

/** What outlives a change of account; everything else is about the account just left. */
const startAfresh = (state: RootState): RootState => ({
  ...initialAppState,
  auth: state.auth,
  launch: state.launch,
  ptp: state.ptp,
  linkedAccount: state.linkedAccount,
  portfolio: { ...initialPortfolioState, displayCurrencies: state.portfolio.displayCurrencies },
  analytics: state.analytics,
  tabs: state.tabs,
  navigation: state.navigation,
  doubts: state.doubts,
  idpMultifactorAuth: state.idpMultifactorAuth,
  permissions: state.permissions,
  deviceRegistration: state.deviceRegistration,
});

/** The slices that hold amounts in the display currency. */
const inDisplayCurrency = (state: RootState) => ({
  portfolio: state.portfolio,
  portfolioYearlySummary: state.portfolioYearlySummary,
  portfolioTotals: state.portfolioTotals,
  portfolioSegments: state.portfolioSegments,
  portfolioModel: state.portfolioModel,
  portwayAccounts: state.portwayAccounts,
  zbRetailAccounts: state.zbRetailAccounts,
  dashboard: state.dashboard,
  sayeContract: state.sayeContract,
});

/** Whose data the app shows, and in which currency. */
export const selectLoadOwner = ({ launch, ptp, portfolio }: RootState): LoadOwner => ({
  session: launch.launchData?.session,
  employeePK: ptp.employeePK,
  displayCurrency: portfolio.displayCurrencies[ptp.employeePK],
});

type RootAction = AppAction & AnswerInOldCurrency;

export const rootReducer = (state: RootState | undefined, action: RootAction): RootState => {
  if (!state || action.type === LOGOUT_ACTION.type) {
    resetNonStoreTransitioningFlag();
    return combinedReducer(undefined, action);
  }
  if (action.type === 'SET_PTP' || action.type === 'CLEAR_PTP') {
    return combinedReducer(startAfresh(state), action);
  }
  const next = combinedReducer(state, action);
  if (action.isInOldCurrency) {
    return { ...next, ...inDisplayCurrency(state) };
  }
  const hasNewCurrency =
    selectLoadOwner(next).displayCurrency !== selectLoadOwner(state).displayCurrency;
  return hasNewCurrency
    ? { ...next, ...inDisplayCurrency(initialAppState), portfolio: next.portfolio }
    : next;
};
