import type { Maybe } from '../core/values/valueTests';
import type { FormLink } from '../ui/inputs/formLink';
import type { FormValidationRule } from '../ui/inputs/validationRules';

/** The words in which the service describes a form. It may use others, which the app passes over. */

export const FORM_ELEMENT_TYPE_TEXT = 'FORM_ELEMENT_TEXT';
export const FORM_ELEMENT_TYPE_HEADER = 'FORM_ELEMENT_HEADER';
export const FORM_ELEMENT_TYPE_SUBHEADER = 'FORM_ELEMENT_SUBHEADER';
export const FORM_ELEMENT_TYPE_WELL = 'FORM_ELEMENT_WELL';
export const FORM_ELEMENT_TYPE_FOOTNOTE = 'FORM_ELEMENT_FOOTNOTE';
export const FORM_ELEMENT_TYPE_BUTTON = 'FORM_ELEMENT_BUTTON';
export const FORM_ELEMENT_TYPE_FIELD = 'FORM_ELEMENT_FIELD';

export const FORM_BUTTON_STYLE_NORMAL = 'NORMAL';
export const FORM_BUTTON_STYLE_BORDERLESS = 'BORDERLESS';

export const FORM_BUTTON_ACTION_FORM_REQUEST = 'FORM_REQUEST';

export const FORM_FIELD_TYPE_TEXT = 'FORM_FIELD_TEXT';
/** Its value is a text of digits, too. */
export const FORM_FIELD_TYPE_INTEGER = 'FORM_FIELD_INTEGER';
export const FORM_FIELD_TYPE_SELECT = 'FORM_FIELD_SELECT';
export const FORM_FIELD_TYPE_MULTI_SELECT = 'FORM_FIELD_MULTI_SELECT';
/** Never drawn, but required like any other: only Skip leads past an empty one. */
export const FORM_FIELD_TYPE_TOGGLE_SELECT = 'FORM_FIELD_TOGGLE_SELECT';
export const FORM_FIELD_TYPE_TOGGLE_MULTI_SELECT = 'FORM_FIELD_TOGGLE_MULTI_SELECT';

export const FIELD_VALUE_TYPE_COUNTRY = 'COUNTRY';
export const FIELD_VALUE_TYPE_CURRENCY = 'CURRENCY';

export const FORM_ERROR_TYPE_ERROR = 'ERROR';
export const FORM_ERROR_TYPE_WARNING = 'WARNING';

export const FORM_ACTION_TYPE_NEXT_SECTION = 'NEXT_SECTION';
export const FORM_ACTION_TYPE_DISMISS = 'DISMISS';
export const FORM_ACTION_TYPE_CONTACT_SUPPORT_AND_SIGN_OUT = 'CONTACT_SUPPORT_AND_SIGN_OUT';
export const FORM_ACTION_TYPE_CONTACT_SUPPORT = 'CONTACT_SUPPORT';
export const FORM_ACTION_TYPE_SIGN_OUT = 'SIGN_OUT';
export const FORM_ACTION_TYPE_LINK = 'LINK';

export interface FormFieldOption {
  readonly key: string;
  readonly description?: string;
  readonly selected?: boolean;
  /** An option that does not say can be changed. */
  readonly editable?: boolean;
  /** Of a currency: the country whose flag stands before it. */
  readonly countryCode?: string;
}

export interface FormOptionsValue {
  readonly valueType: string;
  readonly options?: readonly FormFieldOption[];
}

export interface FormErrorMessage {
  readonly errorMessage?: string;
}

export interface FormField {
  readonly fieldType: string;
  readonly label?: string;
  readonly link?: FormLink;
  readonly required?: boolean;
  readonly editable?: boolean;
  readonly masked?: { readonly maskedValue?: string; readonly unmaskedValue?: string };
  readonly description?: string;
  readonly validationRules?: readonly FormValidationRule[];
  readonly value?: string | number | FormOptionsValue;
  readonly fieldErrors?: readonly FormErrorMessage[];
}

export interface FormButtonAction {
  readonly actionType: string;
  readonly uri?: string;
}

export interface FormElement {
  readonly elementId: string;
  readonly elementType: string;
  readonly value?: string;
  readonly label?: string;
  readonly style?: string;
  readonly action?: FormButtonAction;
  readonly field?: FormField;
}

export interface FormSectionErrorAction {
  readonly actionType: string;
  readonly label?: string;
  readonly uri?: string;
}

export interface FormSectionError {
  readonly errorType: string;
  readonly title?: string;
  readonly errorMessage?: string;
  readonly actions?: readonly FormSectionErrorAction[];
}

/** One page of a form. */
export interface FormSection {
  readonly sectionId: string;
  readonly elements?: readonly FormElement[];
  /** Where the form goes from this page; without one the next page opens at once. */
  readonly sectionEndpoint?: string;
  readonly sectionErrors?: readonly FormSectionError[];
  readonly nextSectionText?: string;
  readonly skipSectionText?: string;
}

export interface FormDefinition {
  readonly formTitle?: string;
  readonly formType?: string;
  readonly sections?: readonly FormSection[];
  readonly formComplete?: boolean;
  readonly formErrors?: readonly FormErrorMessage[];
}

/**
 * A record as the service wrote it, with members that the app does not know and null for any that it
 * does: it goes back whole. `withoutNulls` gives what is shown of it.
 */
export type AsSent<Value> = Value extends readonly (infer Item)[]
  ? readonly Maybe<AsSent<Item>>[]
  : Value extends object
    ? { readonly [Member in keyof Value]: Maybe<AsSent<Value[Member]>> }
    : Value;

export type SentForm = AsSent<FormDefinition>;
