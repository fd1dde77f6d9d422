export interface DocumentState {
  readonly hasError: boolean;
}

export const initialDocumentState: DocumentState = { hasError: false };

export const documentReducer = (state = initialDocumentState) => state;
