/*
 * Fetches the summary of the linked accounts and switches the session from one account to another.
 * `selectAccount` exchanges the token first, then writes what the answer says into the launch
 * data, and sets the new `ptp` last. When something throws, the failure is reduced to a `Refusal`
 * by `readRefusal`, and `alertOf` picks the message for it.
 */
import { OvAnalytics } from '../../core/host/hostModules';
import { strings } from '../../core/i18n/strings';
import { isUnsuccessfulResponse } from '../../core/net/requests';
import {
  selectLaunchData,
  updateLoginRequirements,
  updateMfaOptions,
  updateSessionId,
  updateUuid,
} from '../../core/session/launchSlice';
import type { LoginResultPtp } from '../../core/session/loginResult';
import { setPtp } from '../../core/session/ptpSlice';
import { forWholeSession, whileInView } from '../../core/store/actionFunctions';
import { rpcGenericActionCreator } from '../../core/store/rpcData';
import type { AppThunk, RootState } from '../../core/store/types';
import { presentLoginRequirementAlert } from '../../security/presentLoginRequirementAlert';
import { Alert } from '../../ui/messages/Alert';
import { portfolio, switchLinkedAccount } from './linkedAccountApi';
import { RPC_LINKED_PORTFOLIO_SUMMARY } from './linkedAccountSlice';
import { setDisplayCurrency } from '../portfolioActions';
import type { DisplayCurrency } from '../portfolioRecords';

export const rpcLinkedPortfolioSummary = (isRefreshing = false) =>
  forWholeSession(
    rpcGenericActionCreator(RPC_LINKED_PORTFOLIO_SUMMARY, '', isRefreshing, portfolio),
  );

/** Why the service refused the account. */
interface Refusal {
  readonly code?: string;
  readonly loginRequirements?: Parameters<typeof presentLoginRequirementAlert>[0];
}

const readRefusal = async (failure: unknown): Promise<Refusal> => {
  // Only a 403 is read for a reason. Other statuses, and errors that are no response at all, give
  // an empty refusal and so the general alert.
  if (!isUnsuccessfulResponse(failure) || failure.response.status !== 403) {
    return {};
  }
  try {
    // A body of JSON `null` parses without an error, so it is turned into an empty object for
    // `alertOf` to destructure.
    return (await failure.response.json()) ?? {};
  } catch {
    // A body that is no JSON must not hide the refusal itself; it falls back to the general alert.
    return {};
  }
};

const alertOf = ({ code, loginRequirements = [] }: Refusal): void => {
  if (code === 'HAS_REQUIRED_LOGIN_REQUIREMENTS') {
    presentLoginRequirementAlert(loginRequirements);
  } else if (code === 'MOBILE_APP_DISABLED_BY_COMPANY') {
    Alert.alert(strings.login_error_useBrowser_title, strings.login_error_appAccessUnavailable);
  } else {
    Alert.alert(strings.general_error, strings.error_network);
  }
};

/** The account's own, unless the participant has switched conversion off for it in this session. */
const currencyFor = (
  { employeePK, defaultDisplayCurrency }: LoginResultPtp,
  { portfolio: { displayCurrencies } }: RootState,
): DisplayCurrency =>
  employeePK in displayCurrencies && !displayCurrencies[employeePK]
    ? undefined
    : defaultDisplayCurrency;

/**
 * Makes another account the session's account; selecting it comes last, since that opens the app.
 * A refusal is told after `onRefused` has freed the list.
 */
export const selectAccount =
  (chosen: LoginResultPtp, onRefused: () => void): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const launchData = selectLaunchData(getState());
    if (!launchData) {
      return;
    }
    try {
      const account = await switchLinkedAccount(launchData, Number.parseInt(chosen.employeePK, 10));
      // Read again because the session may have ended during the request; then nothing of the
      // answer is stored.
      const current = selectLaunchData(getState());
      if (!current) {
        return;
      }
      // Its currency may have been changed since the tap.
      const ptp =
        current.allLinkedPtps.find(({ employeePK }) => employeePK === chosen.employeePK) ?? chosen;

      // What the answer leaves out stays: without it nobody could prove who they are.
      const { mfaOptions, uuid, zbSessionId } = launchData.loginResult;
      dispatch(updateMfaOptions(account.mfaOptions ?? mfaOptions));
      // Unlike the other fields, missing requirements clear the list: those of the previous
      // account are not carried over.
      dispatch(updateLoginRequirements(account.loginRequirements ?? []));
      dispatch(updateUuid(account.uuid ?? uuid));
      dispatch(updateSessionId(account.zbSessionId ?? zbSessionId));
      OvAnalytics.switchAccount(ptp.companyName);
      // With CAD as the account's own currency, a stored `undefined` gives `undefined`, while no
      // entry at all gives CAD.
      dispatch(setDisplayCurrency(ptp.employeePK, currencyFor(ptp, getState())));
      dispatch(setPtp(ptp));
    } catch (failure) {
      // Awaited before the list is freed, so the rows stay locked until the reason is known.
      const refusal = await readRefusal(failure);
      onRefused();
      dispatch(whileInView(() => alertOf(refusal)));
    }
  };
