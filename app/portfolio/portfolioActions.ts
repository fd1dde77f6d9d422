import { updateLaunchCurrency } from '../core/session/launchSlice';
import type { AppThunk } from '../core/store/types';
import { grantDetail, portfolioSummary, stockCertificateDetail } from './portfolioApi';
import type { DisplayCurrency } from './portfolioRecords';
import {
  displayCurrencyChanged,
  RPC_GRANT_DETAIL,
  RPC_PORTFOLIO_SUMMARY,
  RPC_STOCK_CERTIFICATE_DETAIL,
} from './portfolioSlice';
import { recordLoader } from './recordLoader';

export const rpcPortfolioSummary = recordLoader(RPC_PORTFOLIO_SUMMARY, portfolioSummary);
export const rpcGrantDetail = recordLoader(RPC_GRANT_DETAIL, grantDetail);
export const rpcStockCertificateDetail = recordLoader(
  RPC_STOCK_CERTIFICATE_DETAIL,
  stockCertificateDetail,
);

/** The one way to change a participant's display currency: every record held in the old one goes. */
export const setDisplayCurrency =
  (employeePK: string, newDisplayCurrency: DisplayCurrency): AppThunk =>
  (dispatch, getState) => {
    const { displayCurrencies } = getState().portfolio;
    if (employeePK in displayCurrencies && displayCurrencies[employeePK] === newDisplayCurrency) {
      // An open page waits for another currency before it fetches a record that is gone.
      return;
    }
    if (newDisplayCurrency) {
      dispatch(updateLaunchCurrency(employeePK, newDisplayCurrency));
    }
    dispatch(displayCurrencyChanged(employeePK, newDisplayCurrency));
  };
