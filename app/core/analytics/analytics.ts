import { analyticsApplicationKey } from '../brand/buildSettings';
import { appUsesFeature, PENDO_ANALYTICS } from '../brand/featureFlags';
import { OvAnalytics, Pendo, sha256Lib } from '../host/hostModules';
import type { LoginResult, LoginResultPtp } from '../session/loginResult';
import type { AppThunk } from '../store/types';
import { isCompleteState, isErrorState, sanitizeStepName } from './steps';

export const CATEGORY_LINKED_ACCOUNTS_COUNT = 'Linked Accounts Count';
export const CATEGORY_FINGERPRINT_SETUP = 'Fingerprint Setup';
export const CATEGORY_TRANSACTIONS = 'Transactions';
export const CATEGORY_VIEW_TAB = 'View Tab';
export const CATEGORY_DASHBOARD_CHARTS = 'Dashboard Charts';

export const analyticsTrackEvent = (category: string, action: string): void =>
  OvAnalytics.trackEvent(category, action, {});

export const analyticsTrackDetailedEvent = (
  category: string,
  action: string,
  label: string,
): void => OvAnalytics.trackDetailedEvent(category, action, label, {});

export const fireAnalyticsViewTabEvent =
  (tabName: string): AppThunk =>
  () =>
    analyticsTrackEvent(CATEGORY_VIEW_TAB, tabName);

/** Reports the step that a guided transaction enters. */
export const triggerTransactionProgressEvent = (
  transactionType: string,
  step: string | null | undefined,
): void => {
  if (!step) {
    return;
  }
  if (isCompleteState(step)) {
    analyticsTrackEvent(CATEGORY_TRANSACTIONS, `${transactionType} Completed`);
    return;
  }
  analyticsTrackDetailedEvent(
    CATEGORY_TRANSACTIONS,
    `${transactionType} ${isErrorState(step) ? 'Error' : 'Next Step'}`,
    sanitizeStepName(step),
  );
};

/** Reports the step that a guided transaction leaves on its way back. */
export const triggerTransactionBacktrackEvent = (
  transactionType: string,
  leftStep: string | null | undefined,
  returnedToStep: string | null | undefined,
): void => {
  if (leftStep && returnedToStep) {
    analyticsTrackDetailedEvent(
      CATEGORY_TRANSACTIONS,
      `${transactionType} Backtrack`,
      sanitizeStepName(leftStep),
    );
  }
};

/** Whom the in-app analytics SDK reports on; nobody until it is started. */
let sdkParticipant: LoginResultPtp | undefined;

/** Starts the in-app analytics SDK, in editions that use it. Nothing depends on its success. */
export const setUpAndInitializePendo = async ({ ptps }: LoginResult): Promise<void> => {
  const ptp = ptps[0];
  if (!appUsesFeature(PENDO_ANALYTICS) || !ptp) {
    return;
  }
  sdkParticipant = ptp;
  try {
    const visitorId = await sha256Lib.sha256(ptp.formattedAccountNumber);
    // It cannot follow our navigation: screens and tabs reach it through `trackEvent`.
    await Pendo.setup(analyticsApplicationKey, { library: 'Other', navigation: null });
    await Pendo.startSession(
      visitorId,
      String(ptp.companyPK),
      {},
      { companyName: ptp.companyName },
    );
  } catch {
    // The app goes on without it.
  }
};

/** Tells the in-app analytics SDK which tab or screen opens. */
export const trackEvent = (name: string): void => {
  if (sdkParticipant) {
    const { originallyLoggedInPtp } = sdkParticipant;
    Pendo.track(name, { onScreen: name, originallyLoggedInPtp });
  }
};
