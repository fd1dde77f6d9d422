import { combineSlices } from '../core/store/combineSlices';
import { RequestReducer, type RequestReducerState } from '../core/store/requestReducer';
import {
  getInitialTaxCertificationFormState,
  type TaxCertificationFormState,
} from './taxCertificationForm';

export interface TaxCertificationState {
  readonly flow: {
    readonly reCertifying: boolean;
    readonly currentFlow: 'W-9' | 'W-8BEN' | undefined;
    readonly workflowEnabled: boolean;
  };
  readonly rawData: {
    readonly start: RequestReducerState<unknown>;
    readonly partialValidation: RequestReducerState<unknown>;
    readonly submitW9: RequestReducerState<unknown>;
    readonly submitW8: RequestReducerState<unknown>;
    readonly end: RequestReducerState<unknown>;
    readonly emailToken: RequestReducerState<unknown>;
  };
  readonly form: TaxCertificationFormState;
  readonly validationErrors: {
    readonly errors: readonly { readonly fieldId: string; readonly message: string }[];
  };
}

export const startTaxCertificationReducer = new RequestReducer('START_TAX_CERTIFICATION');
export const partialTaxValidationReducer = new RequestReducer(
  'PARTIAL_TAX_CERTIFICATION_VALIDATION',
);
export const submitW9Reducer = new RequestReducer('SUBMIT_W9_TAX_CERTIFICATION');
export const submitW8Reducer = new RequestReducer('SUBMIT_W8_TAX_CERTIFICATION');
export const endTaxCertificationReducer = new RequestReducer('END_TAX_CERTIFICATION');
export const requestEmailTokenReducer = new RequestReducer('REQUEST_EMAIL_TOKEN');

const initialFlow: TaxCertificationState['flow'] = {
  reCertifying: false,
  currentFlow: undefined,
  workflowEnabled: true,
};
const initialForm = getInitialTaxCertificationFormState();
const initialValidationErrors: TaxCertificationState['validationErrors'] = { errors: [] };

export const taxCertificationReducer = combineSlices<TaxCertificationState>({
  flow: (state = initialFlow) => state,
  rawData: combineSlices<TaxCertificationState['rawData']>({
    start: startTaxCertificationReducer.getReducer(),
    partialValidation: partialTaxValidationReducer.getReducer(),
    submitW9: submitW9Reducer.getReducer(),
    submitW8: submitW8Reducer.getReducer(),
    end: endTaxCertificationReducer.getReducer(),
    emailToken: requestEmailTokenReducer.getReducer(),
  }),
  form: (state = initialForm) => state,
  validationErrors: (state = initialValidationErrors) => state,
});
