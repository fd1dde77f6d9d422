import { selectLaunchData, updateLaunchCurrency } from '../core/session/launchSlice';
import type { AppThunk } from '../core/store/types';
import { displayCurrencyChanged, type DisplayCurrency } from './portfolioSlice';
import { clearAllCachedSayeContract } from './sayeContractSlice';

/** The one way to change a participant's display currency: every record held in the old one goes. */
export const setDisplayCurrency =
  (employeePK: string, newDisplayCurrency: DisplayCurrency): AppThunk =>
  (dispatch, getState) => {
    if (newDisplayCurrency && selectLaunchData(getState())) {
      dispatch(updateLaunchCurrency(employeePK, newDisplayCurrency));
    }
    dispatch(displayCurrencyChanged(employeePK, newDisplayCurrency));
    dispatch(clearAllCachedSayeContract());
  };
