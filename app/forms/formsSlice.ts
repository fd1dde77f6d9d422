import { combineSlices } from '../core/store/combineSlices';
import { RequestReducer, type RequestReducerState } from '../core/store/requestReducer';

export interface FormsState {
  readonly schema: {
    readonly form: {
      readonly formTitle: string;
      readonly formType: string;
      readonly sections: readonly unknown[];
      readonly formComplete: boolean;
      readonly formErrors: readonly unknown[];
    };
    readonly currentFlow: string;
    readonly currentSection: string;
    readonly onWorkflowSuccess: () => void;
    readonly currentButtonRequestId: string | undefined;
  };
  readonly rawData: {
    readonly start: RequestReducerState<unknown>;
    readonly buttonAction: RequestReducerState<unknown>;
    readonly validateSection: RequestReducerState<unknown>;
    readonly submit: RequestReducerState<unknown>;
  };
}

export const NO_WORKFLOW_SET = 'NO_WORKFLOW_SET';

export const startFormSchemaWorkflow = new RequestReducer('START_FORM_WORKFLOW');
export const buttonActionRequest = new RequestReducer('FORM_BUTTON_ACTION_REQUEST');
export const validateFormSchemaSection = new RequestReducer('VALIDATE_FORM_SECTION');
export const submitFullFormSchema = new RequestReducer('SUBMIT_FORM');

const initialFormSchemaState: FormsState['schema'] = {
  form: { formTitle: '', formType: '', sections: [], formComplete: false, formErrors: [] },
  currentFlow: NO_WORKFLOW_SET,
  currentSection: '',
  onWorkflowSuccess: () => {},
  currentButtonRequestId: undefined,
};

export const formsReducer = combineSlices<FormsState>({
  schema: (state = initialFormSchemaState) => state,
  rawData: combineSlices<FormsState['rawData']>({
    start: startFormSchemaWorkflow.getReducer(),
    buttonAction: buttonActionRequest.getReducer(),
    validateSection: validateFormSchemaSection.getReducer(),
    submit: submitFullFormSchema.getReducer(),
  }),
});
