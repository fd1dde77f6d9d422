import { strings } from '../i18n/strings';
import type { OvPtpLaunchData } from '../session/launchData';
import type { RequestReducer } from './requestReducer';
import type { AppThunk } from './types';

/** Fills a request's slice with what the service answers, and gives it; after a failure nothing. */
export const loadRequest =
  <Data>(
    slice: RequestReducer<Data>,
    request: (launchData: OvPtpLaunchData) => Promise<Data>,
  ): AppThunk<Promise<Data | undefined>> =>
  async (dispatch, getState) => {
    dispatch(slice.requestAction());
    try {
      const { launchData } = getState().launch;
      if (!launchData) {
        throw new Error('Nobody is signed in');
      }
      const data = await request(launchData);
      dispatch(slice.responseAction(data));
      return data;
    } catch {
      dispatch(slice.errorAction(strings.error_generic));
      return undefined;
    }
  };
