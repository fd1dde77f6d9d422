import { renewJwt } from '../core/net/accessToken';
import { selectLaunchData } from '../core/session/launchSlice';
import type { AppThunk } from '../core/store/types';
import { setDisplayCurrency as storeDisplayCurrency } from '../portfolio/portfolioActions';
import { setDisplayCurrency } from './displayCurrencyApi';

/** The service must know the currency, and the token carry it, before anything is loaded in it. */
export const changePortfolioCurrency =
  (employeePK: string, currencyCode: string | undefined): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const launchData = selectLaunchData(getState());
    if (!launchData) {
      return;
    }
    await setDisplayCurrency(launchData, employeePK, currencyCode);
    await renewJwt(launchData, employeePK);
    dispatch(storeDisplayCurrency(employeePK, currencyCode));
  };
