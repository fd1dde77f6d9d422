/*
 * Holds the form being filled in and how the requests about it stand. Section moves and typed or
 * chosen values are worked out in formSchemaReducer, while three request reducers keep the start,
 * button and section requests apart from the form. A form goes in whole through setForm, which
 * leaves currentSection alone; a later nextSectionAction then looks the section up in that new
 * form. resetForm clears both halves and gives the next form a new run number.
 */
import { combineReducers } from 'redux';

import { RequestReducer, type RequestReducerState } from '../core/store/requestReducer';
import type { RootState } from '../core/store/types';
import type { AsSent, FormField, SentForm } from './formRecords';

export const NO_WORKFLOW_SET = 'NO_WORKFLOW_SET';
export const PAYMENT_INSTRUCTIONS_WORKFLOW = 'PAYMENT_INSTRUCTIONS_WORKFLOW';

export type FormFlow = typeof PAYMENT_INSTRUCTIONS_WORKFLOW;

export interface FormSchemaState {
  /** Tells this form from those filled in before: what comes back to one of them is too late. */
  readonly run: number;
  readonly form: SentForm;
  readonly currentFlow: FormFlow | typeof NO_WORKFLOW_SET;
  /** Empty before the first one is shown. */
  readonly currentSection: string;
  /**
   * Does nothing until it is set, so it can be called without a check.
   */
  readonly onWorkflowSuccess: () => void;
  readonly currentButtonRequestId: string | undefined;
}

interface FormsState {
  readonly schema: FormSchemaState;
  /** How the latest request of each kind stands. What it brought is the form itself. */
  readonly rawData: {
    readonly start: RequestReducerState<undefined>;
    readonly buttonAction: RequestReducerState<undefined>;
    readonly validateSection: RequestReducerState<undefined>;
  };
}

export const formStartRequest = new RequestReducer<undefined>('START_FORM_WORKFLOW');
export const buttonActionRequest = new RequestReducer<undefined>('FORM_BUTTON_ACTION_REQUEST');
export const sectionValidationRequest = new RequestReducer<undefined>('VALIDATE_FORM_SECTION');

const doNothing = () => {};

export const getInitialFormSchemaState = (run = 0): FormSchemaState => ({
  run,
  form: { formTitle: '', formType: '', sections: [], formComplete: false, formErrors: [] },
  currentFlow: NO_WORKFLOW_SET,
  currentSection: '',
  onWorkflowSuccess: doNothing,
  currentButtonRequestId: undefined,
});

export const setFlow = (flow: FormFlow) => ({ type: 'SET_FLOW', flow }) as const;

export const setForm = (form: SentForm) => ({ type: 'SET_FORM', form }) as const;

export const nextSectionAction = () => ({ type: 'NEXT_SECTION_ACTION' }) as const;

/** Each page says so when it closes. */
export const previousFormSchemaSection = () => ({ type: 'PREVIOUS_SECTION_ACTION' }) as const;

export const setFormField = (id: string, value: string) =>
  ({ type: 'SET_FORM_FIELD', id, value }) as const;

export const setFormSelectOption = (
  elementId: string,
  optionId: string,
  selected: boolean,
  canSelectMultiple: boolean,
) =>
  ({ type: 'SET_FORM_SELECT_OPTION', elementId, optionId, selected, canSelectMultiple }) as const;

/**
 * Kept outside the store, so that a reset of the store does not start the count again. It grows in
 * the action creator and not in the reducer, which stays pure: the first reset gives run 1, the
 * second run 2.
 */
let runs = 0;

/** Forgets all that was typed and answered. */
export const resetForm = () => ({ type: 'RESET_FORM', run: (runs += 1) }) as const;

export const setOnWorkflowSuccess = (onWorkflowSuccess: () => void) =>
  ({ type: 'SET_ON_WORKFLOW_SUCCESS', onWorkflowSuccess }) as const;

export const setCurrentButtonRequestId = (currentButtonRequestId: string | undefined) =>
  ({ type: 'SET_CURRENT_BUTTON_REQUEST_ID', currentButtonRequestId }) as const;

export const resetCurrentButtonRequestId = () => setCurrentButtonRequestId(undefined);

/**
 * Each creator returns its type as a literal, which lets the switch in formSchemaReducer know the
 * fields of each action. A new creator has to be added here before its case compiles.
 */
type FormSchemaAction = ReturnType<
  | typeof setFlow
  | typeof setForm
  | typeof nextSectionAction
  | typeof previousFormSchemaSection
  | typeof setFormField
  | typeof setFormSelectOption
  | typeof resetForm
  | typeof setOnWorkflowSuccess
  | typeof setCurrentButtonRequestId
>;

/**
 * Sections that are null or have no id are left out, so positions here can differ from those in
 * form.sections.
 */
const sectionIdsOf = ({ sections }: SentForm): readonly string[] =>
  (sections ?? []).flatMap(section => section?.sectionId ?? []);

/** A section that the form no longer has leads to the first one. */
const resolveNextSection = ({ form, currentSection }: FormSchemaState): string => {
  const ids = sectionIdsOf(form);
  // For ids a and b: from a, index 0 + 1 gives b; from b, index 2 holds nothing and b stays; an
  // unknown id is at -1, so index 0 gives a. With no ids at all the section stays as it was.
  return ids[ids.indexOf(currentSection) + 1] ?? currentSection;
};

const resolvePreviousSection = ({ form, currentSection }: FormSchemaState): string => {
  const ids = sectionIdsOf(form);
  // The first section stays first, as Math.max stops at 0; an unknown one, -1 - 1 = -2, also ends
  // at 0. A form without section ids gives the empty text.
  return ids[Math.max(0, ids.indexOf(currentSection) - 1)] ?? '';
};

/** Changes a field of the section in view; another one may have an element of the same name. */
const changeField = (
  { form, currentSection }: FormSchemaState,
  elementId: string,
  change: (field: AsSent<FormField>) => AsSent<FormField>,
): SentForm => ({
  ...form,
  sections: form.sections?.map(section =>
    section?.sectionId === currentSection
      ? {
          ...section,
          elements: section.elements?.map(element =>
            element?.elementId === elementId
              ? { ...element, field: element.field && change(element.field) }
              : element,
          ),
        }
      : section,
  ),
});

const selectOption = (
  field: AsSent<FormField>,
  { optionId, selected, canSelectMultiple }: ReturnType<typeof setFormSelectOption>,
): AsSent<FormField> => {
  const { value } = field;
  // A text field keeps its value as a string and has no options. typeof null is also 'object',
  // hence the ?. before options.
  if (typeof value !== 'object' || !value?.options) {
    return field;
  }
  // Say US is selected and AU is pressed: with a single choice AU turns true and US false; with
  // several, US keeps its mark. Options that need no change stay the same objects.
  const options = value.options.map(option => {
    if (option?.key === optionId) {
      return { ...option, selected };
    }
    return option?.selected && !canSelectMultiple ? { ...option, selected: false } : option;
  });
  return { ...field, value: { ...value, options } };
};

export const formSchemaReducer = (
  state: FormSchemaState = getInitialFormSchemaState(),
  action: FormSchemaAction,
): FormSchemaState => {
  switch (action.type) {
    case 'SET_FLOW':
      return { ...state, currentFlow: action.flow };
    case 'SET_FORM':
      return { ...state, form: action.form };
    case 'NEXT_SECTION_ACTION':
      return { ...state, currentSection: resolveNextSection(state) };
    case 'PREVIOUS_SECTION_ACTION':
      return { ...state, currentSection: resolvePreviousSection(state) };
    case 'SET_FORM_FIELD': {
      const { id, value } = action;
      return { ...state, form: changeField(state, id, field => ({ ...field, value })) };
    }
    case 'SET_FORM_SELECT_OPTION':
      return {
        ...state,
        form: changeField(state, action.elementId, field => selectOption(field, action)),
      };
    case 'RESET_FORM':
      return getInitialFormSchemaState(action.run);
    case 'SET_ON_WORKFLOW_SUCCESS':
      return { ...state, onWorkflowSuccess: action.onWorkflowSuccess };
    case 'SET_CURRENT_BUTTON_REQUEST_ID':
      return { ...state, currentButtonRequestId: action.currentButtonRequestId };
    default:
      return state;
  }
};

const combinedReducer = combineReducers({
  schema: formSchemaReducer,
  rawData: combineReducers({
    start: formStartRequest.getReducer(),
    buttonAction: buttonActionRequest.getReducer(),
    validateSection: sectionValidationRequest.getReducer(),
  }),
});

/**
 * An undefined state makes each part fall back to its initial one, so the request states are
 * cleared along with the form. The action still reaches formSchemaReducer, which takes the new run
 * from it.
 */
export const formsReducer = (state: FormsState | undefined, action: FormSchemaAction): FormsState =>
  combinedReducer(action.type === 'RESET_FORM' ? undefined : state, action);

export const selectFormSchema = ({ forms }: RootState): FormSchemaState => forms.schema;

export const selectIsSectionSent = ({ forms }: RootState): boolean =>
  forms.rawData.validateSection.isRefreshing;
