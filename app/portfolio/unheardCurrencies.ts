import { atSessionEnd } from '../core/session/sessionInForce';
import type { AppThunk } from '../core/store/types';
import { setDisplayCurrency } from './portfolioActions';
import type { DisplayCurrency } from './portfolioRecords';
import { selectDisplayCurrency } from './portfolioSlice';
import { selectPortfolioTotalsRequest } from './portfolioTotalsSlice';

/** The choices that the service may have taken over although nobody heard of it, by employee key. */
const unheardChoices = new Map<string, readonly DisplayCurrency[]>();

export const doubtDisplayCurrency = (employeePK: string, choice: DisplayCurrency): void => {
  unheardChoices.set(employeePK, [...(unheardChoices.get(employeePK) ?? []), choice]);
  atSessionEnd(() => unheardChoices.clear());
};

export const trustDisplayCurrency = (employeePK: string): void => {
  unheardChoices.delete(employeePK);
};

/**
 * The app names the currency of all amounts but the totals: these come in the one that the service knows.
 * When that is an unheard choice, it holds for the app, too.
 */
export const followTotals = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const { employeePK } = state.ptp;
  const choices = unheardChoices.get(employeePK);
  const currency = selectPortfolioTotalsRequest(state).data?.totalValue?.currency;
  if (!choices || !currency || currency === selectDisplayCurrency(state)) {
    return;
  }
  // Without a choice they come in the company's.
  const taken = choices.includes(currency) ? currency : undefined;
  if (choices.includes(taken)) {
    dispatch(setDisplayCurrency(employeePK, taken));
  }
};
