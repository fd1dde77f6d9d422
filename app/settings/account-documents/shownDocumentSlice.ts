export interface DocumentFileInfo {
  /** Where it comes from: below the participant's part of the service. */
  readonly url: string;
  /** Where it lies on the phone. */
  readonly path: string;
  readonly mimeType: string;
  readonly displayName: string;
  /** The whole file, if it is an HTML text. */
  readonly htmlContent?: string;
}

/** The one document that is being read. */
export interface DocumentState {
  readonly hasError: boolean;
  readonly fileInfo?: DocumentFileInfo;
}

export const initialDocumentState: DocumentState = { hasError: false };

export const documentLoaded = (payload: DocumentFileInfo) =>
  ({ type: 'GET_DOCUMENT_SUCCESS', payload }) as const;

export const documentFailed = () => ({ type: 'GET_DOCUMENT_ERROR' }) as const;

export const resetDocumentState = () => ({ type: 'RESET_DOCUMENT' }) as const;

type DocumentAction = ReturnType<
  typeof documentLoaded | typeof documentFailed | typeof resetDocumentState
>;

export const documentReducer = (
  state: DocumentState = initialDocumentState,
  action: DocumentAction,
): DocumentState => {
  switch (action.type) {
    case 'GET_DOCUMENT_SUCCESS':
      return { hasError: false, fileInfo: action.payload };
    case 'GET_DOCUMENT_ERROR':
      return { hasError: true };
    case 'RESET_DOCUMENT':
      return initialDocumentState;
    default:
      return state;
  }
};
