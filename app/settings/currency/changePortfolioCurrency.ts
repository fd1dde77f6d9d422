import { strings } from '../../core/i18n/strings';
import { renewJwt } from '../../core/net/accessToken';
import { isUnsuccessfulResponse } from '../../core/net/requests';
import { selectLaunchData } from '../../core/session/launchSlice';
import { selectPtpEmployeePK } from '../../core/session/ptpSlice';
import { forWholeSession, whileInView } from '../../core/store/actionFunctions';
import { beginLoad } from '../../core/store/latestAnswers';
import { isRefusal } from '../../core/store/submitChange';
import type { AppThunk } from '../../core/store/types';
import { doubt } from '../../core/store/unknownOutcomes';
import { loadUnseen } from '../../core/store/unseenLoads';
import { setDisplayCurrency as storeDisplayCurrency } from '../../portfolio/portfolioActions';
import { getPortfolioTotals } from '../../portfolio/portfolioTotalsActions';
import { doubtDisplayCurrency, trustDisplayCurrency } from '../../portfolio/unheardCurrencies';
import { Alert } from '../../ui/messages/Alert';
import { setDisplayCurrency } from './displayCurrencyApi';

/**
 * The service must know the currency, and the token carry it, before anything is loaded in it. Once
 * another account is in view the token is that one's: the currency waits until its own is chosen.
 * Of two quick choices the later one holds, as it does for the service, whichever is confirmed last.
 */
export const changePortfolioCurrency = (
  employeePK: string,
  currencyCode: string | undefined,
): AppThunk<Promise<void>> =>
  forWholeSession(async (dispatch, getState) => {
    const isInView = () => selectPtpEmployeePK(getState()) === employeePK;
    const launchData = selectLaunchData(getState());
    if (!launchData) {
      return;
    }
    const choice = beginLoad(`DISPLAY_CURRENCY/${employeePK}`);
    try {
      await setDisplayCurrency(launchData, employeePK, currencyCode);
      if (isInView()) {
        await renewJwt(launchData, employeePK);
      }
    } catch (failure) {
      if (!isRefusal(failure)) {
        doubtDisplayCurrency(employeePK, currencyCode);
        dispatch(doubt());
        await loadUnseen(() => dispatch(getPortfolioTotals()));
      }
      throw failure;
    }
    if (choice.isOvertaken() || !isInView()) {
      // The totals of its account tell whether it holds: the service may have taken it over last.
      doubtDisplayCurrency(employeePK, currencyCode);
      return;
    }
    choice.overtakeOthers();
    if (!currencyCode) {
      // Totals in the company's currency no longer tell that somebody has chosen it.
      trustDisplayCurrency(employeePK);
    }
    dispatch(storeDisplayCurrency(employeePK, currencyCode));
  });

/** Also tells of a failure while the account is in view, unless it was only the answer that got lost. */
export const choosePortfolioCurrency =
  (employeePK: string, currencyCode: string | undefined): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      await dispatch(changePortfolioCurrency(employeePK, currencyCode));
    } catch (failure) {
      const isInForce = getState().portfolio.displayCurrencies[employeePK] === currencyCode;
      if (!isInForce || isUnsuccessfulResponse(failure)) {
        dispatch(whileInView(() => Alert.alert(strings.general_error, strings.error_generic)));
        throw failure;
      }
    }
  };
