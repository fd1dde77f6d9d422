/*
 * Starts the requests behind the settings: the overview, the tax certification workflow and the
 * profile, the last two only where the app uses that feature. Exchange agreements are not among
 * them; they have their own action, one per account and code.
 */
import { appUsesFeature, PROFILE_DISPLAY, TAX_CERTIFICATION } from '../core/brand/featureFlags';
import { loaderByKey, rpcGenericActionCreator } from '../core/store/rpcData';
import type { AppThunk } from '../core/store/types';
import { startTaxCertificationWorkflow } from '../tax/taxCertificationActions';
import { getParticipantProfile } from './profile/profileActions';
import { exchangeAgreement, settingsOverview } from './settingsApi';
import {
  exchangeAgreementKey,
  RPC_EXCHANGE_AGREEMENT,
  RPC_SETTINGS_OVERVIEW,
  type ExchangeAgreementCode,
} from './settingsSlice';

export const rpcSettingsOverview = loaderByKey(RPC_SETTINGS_OVERVIEW, settingsOverview);

/** All that the settings of the account in view show. */
export const loadSettings =
  (isRefreshing = false): AppThunk =>
  (dispatch, getState) => {
    // Nothing is awaited, so the requests run side by side and the thunk returns before they end.
    // `isRefreshing` reaches the overview alone.
    void dispatch(rpcSettingsOverview(getState().ptp.employeePK, isRefreshing));
    if (appUsesFeature(TAX_CERTIFICATION)) {
      void dispatch(startTaxCertificationWorkflow());
    }
    if (appUsesFeature(PROFILE_DISPLAY)) {
      void dispatch(getParticipantProfile());
    }
  };

/**
 * `employeePK` and the code are passed twice: joined as the key of the record, and singly as
 * arguments for `exchangeAgreement`.
 */
export const rpcExchangeAgreement = (
  employeePK: string,
  agreementCode: ExchangeAgreementCode,
  isRefreshing = false,
) =>
  rpcGenericActionCreator(
    RPC_EXCHANGE_AGREEMENT,
    exchangeAgreementKey(employeePK, agreementCode),
    isRefreshing,
    exchangeAgreement,
    employeePK,
    agreementCode,
  );
