/*
 * Holds the request state of the document categories, which `getDocuments` loads.
 */
import { RequestReducer } from '../../core/store/requestReducer';
import type { DocumentCategory } from './accountDocumentsApi';

export const documentsRequest = new RequestReducer<readonly DocumentCategory[]>('GET_DOCUMENTS');
