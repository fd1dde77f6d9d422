/*
 * Holds the state of a tax certification as three parts: how the participant got to a form, the
 * raw state of the service requests, and what is entered on both forms. Screens dispatch the plain
 * actions below, and the flow and form reducers answer them by copying what changes. Opening a
 * certification is the one action that both of these reducers handle, so they start over together.
 * The selectors read the result from `state.taxCertification`, so the combined reducer has to be
 * mounted under that key.
 */
import { combineReducers } from 'redux';

import { RequestReducer } from '../core/store/requestReducer';
import type { RootState } from '../core/store/types';
import type {
  TaxCertificationAddress,
  TaxCertificationData,
  TaxForm,
  TaxValidationError,
} from './taxCertificationRecords';
import { buildTaxForms, type TaxCertificationFormState } from './taxForms';

interface TaxCertificationFlowState {
  /** Started from the settings, not asked for at sign-in. */
  readonly reCertifying: boolean;
  /** The form that the first questions have led to. */
  readonly currentFlow: TaxForm | undefined;
  /** The first form that was sent and got no answer, as it was signed. */
  readonly unansweredForm?: string;
}

export const taxCertificationRequest = new RequestReducer<TaxCertificationData>(
  'START_TAX_CERTIFICATION',
);
export const taxCertificationValidationRequest = new RequestReducer<readonly TaxValidationError[]>(
  'PARTIAL_TAX_CERTIFICATION_VALIDATION',
);
export const emailTokenRequest = new RequestReducer<true>('REQUEST_EMAIL_TOKEN');

/** Begins anew: without a chosen form, and with nothing that was entered before. */
export const openTaxCertification = (reCertifying: boolean) =>
  ({ type: 'OPEN_TAX_CERTIFICATION', reCertifying }) as const;

export const setTaxCertificationFlow = (flow: TaxForm | undefined) =>
  ({ type: 'SET_TAX_CERTIFICATION_FLOW', flow }) as const;

export const keepUnansweredTaxForm = (signedForm: string) =>
  ({ type: 'KEEP_UNANSWERED_TAX_FORM', signedForm }) as const;

export const fillTaxForms = (data: TaxCertificationData) =>
  ({ type: 'FILL_TAX_FORMS', data }) as const;

export const changeW9Form = (changes: Partial<TaxCertificationFormState['w9']>) =>
  ({ type: 'CHANGE_W9_FORM', changes }) as const;

export const changeW8Form = (changes: Partial<TaxCertificationFormState['w8']>) =>
  ({ type: 'CHANGE_W8_FORM', changes }) as const;

export const changeMailingAddress = (changes: Partial<TaxCertificationAddress>) =>
  ({ type: 'CHANGE_W8_MAILING_ADDRESS', changes }) as const;

export const setMultifactorInput = (multifactor: TaxCertificationFormState['multifactor']) =>
  ({ type: 'SET_TAX_MULTIFACTOR_INPUT', multifactor }) as const;

const initialFlow: TaxCertificationFlowState = { reCertifying: false, currentFlow: undefined };

const flowReducer = (
  state: TaxCertificationFlowState = initialFlow,
  action: ReturnType<
    typeof openTaxCertification | typeof setTaxCertificationFlow | typeof keepUnansweredTaxForm
  >,
): TaxCertificationFlowState => {
  // combineReducers hands every action to every reducer, so actions meant for the form or the
  // requests arrive here too and must leave the state as it is.
  switch (action.type) {
    case 'OPEN_TAX_CERTIFICATION':
      // Spreading the initial flow, not the current state, is what drops the chosen form and any
      // unanswered one.
      return { ...initialFlow, reCertifying: action.reCertifying };
    case 'SET_TAX_CERTIFICATION_FLOW':
      // A flow of undefined goes back to the first questions; the unanswered form survives a
      // change of form.
      return { ...state, currentFlow: action.flow };
    case 'KEEP_UNANSWERED_TAX_FORM':
      // The first one wins: with "A" already kept, a later "B" is ignored until the certification
      // is opened again.
      return { ...state, unansweredForm: state.unansweredForm ?? action.signedForm };
    default:
      return state;
  }
};

/**
 * Built from no service forms, so both permanent addresses are '' rather than null, and the second
 * factor is 'NONE'.
 */
const initialForm = buildTaxForms({ certificationForms: [] });

const formReducer = (
  state: TaxCertificationFormState = initialForm,
  action: ReturnType<
    | typeof openTaxCertification
    | typeof fillTaxForms
    | typeof changeW9Form
    | typeof changeW8Form
    | typeof changeMailingAddress
    | typeof setMultifactorInput
  >,
): TaxCertificationFormState => {
  switch (action.type) {
    case 'OPEN_TAX_CERTIFICATION':
      return initialForm;
    case 'FILL_TAX_FORMS':
      // Replaces the whole form state, including anything typed so far and the multifactor input,
      // so it has to come before the participant's changes.
      return buildTaxForms(action.data);
    case 'CHANGE_W9_FORM':
      // A shallow merge: fields that are not named stay, while a permanent address in the changes
      // replaces the old one entirely.
      return { ...state, w9: { ...state.w9, ...action.changes } };
    case 'CHANGE_W8_FORM':
      return { ...state, w8: { ...state.w8, ...action.changes } };
    case 'CHANGE_W8_MAILING_ADDRESS': {
      // Merges one level deeper than CHANGE_W8_FORM, which would swap the whole address. With {
      // city: 'Leeds', country: 'GB' } in the state, the change { city: 'York' } keeps the
      // country.
      const mailingAddress = { ...state.w8.mailingAddress, ...action.changes };
      return { ...state, w8: { ...state.w8, mailingAddress } };
    }
    case 'SET_TAX_MULTIFACTOR_INPUT':
      // Replaced, not merged: setting only a date of birth removes an email token that was entered
      // before.
      return { ...state, multifactor: action.multifactor };
    default:
      return state;
  }
};

export const taxCertificationReducer = combineReducers({
  flow: flowReducer,
  rawData: combineReducers({
    start: taxCertificationRequest.getReducer(),
    partialValidation: taxCertificationValidationRequest.getReducer(),
    emailToken: emailTokenRequest.getReducer(),
  }),
  form: formReducer,
});

/** The participant's certification; it fails to load where none is offered. */
export const selectTaxCertificationRequest = (state: RootState) =>
  state.taxCertification.rawData.start;

export const selectTaxCertification = (state: RootState) =>
  selectTaxCertificationRequest(state).data;

/**
 * Also false while nothing has loaded, or when the data has no certification status.
 */
export const selectIsTaxCertified = (state: RootState): boolean =>
  selectTaxCertification(state)?.certificationStatus?.status === 'CERTIFIED';

export const selectIsReCertifying = (state: RootState) => state.taxCertification.flow.reCertifying;

/** The form in hand; nothing while the first questions run. */
export const selectTaxForm = (state: RootState) => state.taxCertification.flow.currentFlow;

export const selectUnansweredTaxForm = (state: RootState) =>
  state.taxCertification.flow.unansweredForm;

export const selectTaxForms = (state: RootState) => state.taxCertification.form;

export const selectIsValidatingTaxForm = (state: RootState) =>
  state.taxCertification.rawData.partialValidation.isRefreshing;

export const selectTaxCodeRequest = (state: RootState) => state.taxCertification.rawData.emailToken;
