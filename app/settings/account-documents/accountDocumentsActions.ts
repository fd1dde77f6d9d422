import { loadRequest } from '../../core/store/loadRequest';
import type { AppThunk } from '../../core/store/types';
import { getDocumentsRequest } from './accountDocumentsApi';
import { documentsRequest } from './accountDocumentsSlice';

export const getDocuments = (): AppThunk<Promise<unknown>> =>
  loadRequest(documentsRequest, getDocumentsRequest);

/** The page that lists them may still be open; otherwise it asks when it opens. */
export const reloadDocuments = (): AppThunk => (dispatch, getState) => {
  if (getState().documents.data) {
    void dispatch(getDocuments());
  }
};
