/*
 * Loads what a participant can do now, in two steps that must keep their order. The summary is
 * fetched and stored first; the second step takes the grants that are offered by themselves out of
 * the store and asks which of them are held back. Both answers are stored by employee key.
 */
import { pathSegment } from '../../core/net/participantApi';
import { getRecord, requireLists } from '../../core/net/requests';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import { loaderByKey, rpcGenericActionCreator } from '../../core/store/rpcData';
import type { AppThunk } from '../../core/store/types';
import { getHeldBackGrantPKs } from '../exercise/exerciseApi';
import {
  RPC_HELD_BACK_GRANTS,
  RPC_TRANSACTABLE_SUMMARY,
  selectTransactableSummary,
} from './transactableSlice';
import { getSingleGrantPKs, type TransactableSummary } from './transactableSummary';

export const transactableSummary = async (
  launchData: OvPtpLaunchData,
  employeePK: string,
): Promise<TransactableSummary> => {
  const path = `ov-ptpapi/v1/participants/${pathSegment(employeePK)}/transactable-summary`;
  const summary = await getRecord<TransactableSummary>(launchData, path);
  return requireLists(summary, 'isotCreates', 'bsotElections');
};

const loadSummary = loaderByKey(RPC_TRANSACTABLE_SUMMARY, transactableSummary);

/** The summary offers grants that may have to wait for another one: asks which of them do. */
export const rpcHeldBackGrants =
  (isRefreshing = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { employeePK } = getState().ptp;
    // Without a loaded summary there are no keys, and nothing is asked.
    const keys = getSingleGrantPKs(selectTransactableSummary(getState())?.payload);
    // When no grant stands alone, an earlier answer stays in the store untouched.
    if (keys.length > 0) {
      await dispatch(
        rpcGenericActionCreator(
          RPC_HELD_BACK_GRANTS,
          employeePK,
          isRefreshing,
          getHeldBackGrantPKs,
          employeePK,
          keys,
        ),
      );
    }
  };

/** All that the participant can do now. */
export const rpcTransactableSummary =
  (employeePK: string, isRefreshing = false): AppThunk<Promise<void>> =>
  async dispatch => {
    // Awaited, since the next step reads the summary from the store.
    await dispatch(loadSummary(employeePK, isRefreshing));
    // Refreshes whatever the caller asked for: the employee key is the same as before, but the
    // grants in the new summary may differ.
    await dispatch(rpcHeldBackGrants(true));
  };
