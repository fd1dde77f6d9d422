import { uptime } from '../../core/device/clock';
import { strings } from '../../core/i18n/strings';
import { renewJwt } from '../../core/net/accessToken';
import { beforeQueries } from '../../core/net/graphql';
import { isOutcomeUnknown } from '../../core/net/requests';
import { selectLaunchData, updateLaunchCurrency } from '../../core/session/launchSlice';
import { selectPtpEmployeePK } from '../../core/session/ptpSlice';
import { forWholeSession } from '../../core/store/actionFunctions';
import type { AppThunk } from '../../core/store/types';
import { setDisplayCurrency as storeDisplayCurrency } from '../../portfolio/portfolioActions';
import { selectDisplayCurrency } from '../../portfolio/portfolioSlice';
import { Alert } from '../../ui/messages/Alert';
import { setDisplayCurrency } from './displayCurrencyApi';

let choices = 0;
/** The number of the choice that each account has taken over, by employee key. */
const choiceInForce: Record<string, number> = {};

/** For so long the service may still take over a choice whose answer was lost, in milliseconds. */
const MAY_BE_LATE = 120_000;
/** When that was, by employee key, while the service may know another currency than the app. */
const lostAt: Record<string, number> = {};

/** The latest change, until it has gone through or failed. */
let underWay: Promise<void> | undefined;

/** No amounts wait longer for the service to take its currency over, in milliseconds. */
const PATIENCE = 10_000;

/** What the app shows is what the service has to know. Without that, amounts still tell their currency. */
const tellCurrencyInForce: AppThunk<Promise<void>> = async (dispatch, getState) => {
  const state = getState();
  const { employeePK } = state.ptp;
  if (employeePK in lostAt) {
    const currency = selectDisplayCurrency(state) ?? undefined;
    const told = underWay ?? dispatch(changePortfolioCurrency(employeePK, currency));
    let timer: ReturnType<typeof setTimeout> | undefined;
    const patience = new Promise<void>(resolve => {
      timer = setTimeout(resolve, PATIENCE);
    });
    await Promise.race([told?.catch(() => {}), patience]);
    clearTimeout(timer);
  }
};

const change =
  (employeePK: string, currencyCode: string | undefined): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isInView = () => selectPtpEmployeePK(getState()) === employeePK;
    const launchData = selectLaunchData(getState());
    if (!launchData) {
      return;
    }
    choices += 1;
    const choice = choices;
    const toldAt = uptime();
    let isTaken = false;
    try {
      await setDisplayCurrency(launchData, employeePK, currencyCode);
      isTaken = true;
      if (isInView()) {
        await renewJwt(launchData, employeePK);
      }
    } catch (failure) {
      if (isTaken || isOutcomeUnknown(failure)) {
        // The service has another currency than the app, or may yet take it over, even after a later choice.
        lostAt[employeePK] = uptime();
        beforeQueries(async () => dispatch(tellCurrencyInForce));
      }
      throw failure;
    }
    if (toldAt - (lostAt[employeePK] ?? 0) > MAY_BE_LATE) {
      delete lostAt[employeePK];
    }
    if (choice < (choiceInForce[employeePK] ?? 0)) {
      return;
    }
    choiceInForce[employeePK] = choice;
    if (isInView()) {
      dispatch(storeDisplayCurrency(employeePK, currencyCode));
    } else if (currencyCode) {
      dispatch(updateLaunchCurrency(employeePK, currencyCode));
    }
  };

/**
 * The service must know the currency, and the token carry it, before anything is loaded in it. Once
 * another account is in view the token is that one's: the currency waits until its own is chosen.
 * Of two quick choices the later one holds, as it does for the service, whichever is confirmed last.
 */
export const changePortfolioCurrency = (
  employeePK: string,
  currencyCode: string | undefined,
): AppThunk<Promise<void>> =>
  forWholeSession((dispatch, getState) => {
    const latest = change(employeePK, currencyCode)(dispatch, getState).finally(() => {
      if (underWay === latest) {
        underWay = undefined;
      }
    });
    underWay = latest;
    return latest;
  });

/** Also tells of a failure, for whoever has chosen. */
export const choosePortfolioCurrency = (
  employeePK: string,
  currencyCode: string | undefined,
): AppThunk<Promise<void>> =>
  forWholeSession(async dispatch => {
    try {
      await dispatch(changePortfolioCurrency(employeePK, currencyCode));
    } catch (failure) {
      Alert.alert(strings.general_error, strings.error_generic);
      throw failure;
    }
  });
