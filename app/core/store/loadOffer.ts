import type { OvPtpLaunchData } from '../session/launchData';
import { loadRequest } from './loadRequest';
import type { RequestReducer } from './requestReducer';
import { isRefusal } from './submitChange';
import type { AppThunk } from './types';

/**
 * Loads what the participant is asked to decide about. Where the service refuses that, it was settled
 * elsewhere, and the lists that go on asking are loaded afresh.
 */
export const loadOffer =
  <Data>(
    slice: RequestReducer<Data>,
    request: (launchData: OvPtpLaunchData) => Promise<NoInfer<Data>>,
    loadAfterRefusal: AppThunk,
  ): AppThunk<Promise<Data | undefined>> =>
  async dispatch =>
    dispatch(
      loadRequest(
        slice,
        async launchData => {
          try {
            return await request(launchData);
          } catch (failure) {
            if (isRefusal(failure)) {
              dispatch(loadAfterRefusal);
            }
            throw failure;
          }
        },
        'afresh',
      ),
    );
