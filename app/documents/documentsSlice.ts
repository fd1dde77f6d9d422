/*
 * Makes the reducer that getDocuments gives to loadRequest, along with the request itself.
 */
import { RequestReducer } from '../core/store/requestReducer';

export const getDocumentsReducer = new RequestReducer('GET_DOCUMENTS');
