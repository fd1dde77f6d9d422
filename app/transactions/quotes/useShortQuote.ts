/*
 * Makes one question of launch data, employee and fund and returns the state and refresh of
 * useFreshAnswer for it; a change in one of the three is a new question.
 */
import { useCallback } from 'react';

import { selectLaunchData } from '../../core/session/launchSlice';
import { useAppSelector } from '../../core/store/hooks';
import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import { shortQuoteRealtime } from './quotesApi';
import { useFreshAnswer } from './useFreshAnswer';

/** The price of a fund as it is now. Cash has none. */
export const useShortQuote = ({ fundPK, cash }: SimpleFundInfo) => {
  const launchData = useAppSelector(selectLaunchData);
  const employeePK = useAppSelector(state => state.ptp.employeePK);
  // Without launch data it rejects, which shows as an error instead of loading without end.
  const ask = useCallback(
    () => (launchData ? shortQuoteRealtime(launchData, employeePK, fundPK) : Promise.reject()),
    [launchData, employeePK, fundPK],
  );
  return useFreshAnswer(cash ? undefined : ask);
};
