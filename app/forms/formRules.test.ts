/*
 * Pins down three rules about a form: what counts as missing, when a validation rule holds the
 * participant back, and which objection of the service is told first. Each table row gives only
 * what differs from a required text field or a bare section, and the helpers supply the rest.
 */
import type { FormElement, FormField, FormSection, FormSectionError } from './formRecords';
import {
  areRequiredFieldsMissing,
  doesSectionHaveValidationErrors,
  findObjection,
} from './formRules';

/**
 * Declares the type alone; the function itself comes from the runtime.
 */
declare const btoa: (text: string) => string;

/**
 * The row's members are spread last, so they can replace the type and the required flag.
 */
const element = (field: Partial<FormField>): FormElement => ({
  elementId: 'e',
  elementType: 'FORM_ELEMENT_FIELD',
  field: { fieldType: 'FORM_FIELD_TEXT', required: true, ...field },
});

const chosen = (selected: boolean) => ({ valueType: '', options: [{ key: 'a', selected }] });

test.each<[string, Partial<FormField>, boolean]>([
  ['blanks', { value: '  ' }, true],
  ['a number', { value: 0 }, false],
  ['nothing in a field that may stay empty', { required: false }, false],
  ['no choice', { fieldType: 'FORM_FIELD_MULTI_SELECT', value: chosen(false) }, true],
  ['no options', { fieldType: 'FORM_FIELD_SELECT' }, true],
  ['a choice', { fieldType: 'FORM_FIELD_TOGGLE_MULTI_SELECT', value: chosen(true) }, false],
  ['no choice that is never drawn', { fieldType: 'FORM_FIELD_TOGGLE_SELECT' }, true],
  ['a field that the app does not know', { fieldType: 'FORM_FIELD_DATE' }, false],
])('%s: is something missing?', (_what, field, isMissing) => {
  expect(areRequiredFieldsMissing([element(field)])).toBe(isMissing);
});

/**
 * The pattern is handed over in Base64, and at least one digit is needed to match it.
 */
const digits = [
  { validationRuleType: 'REGEX', value: btoa('^\\d+$'), errorMessage: 'Digits only' },
];

// An absent text is checked as an empty one, so it breaks the digits rule as well. Optional fields
// and choices are not checked against their rules at all.
test.each<[string, Partial<FormField>, boolean]>([
  ['a wrong text', { value: 'a', validationRules: digits }, true],
  ['an absent text', { validationRules: digits }, true],
  [
    'a wrong text that is optional',
    { value: 'a', validationRules: digits, required: false },
    false,
  ],
  [
    'a choice with rules',
    { fieldType: 'FORM_FIELD_SELECT', value: chosen(true), validationRules: digits },
    false,
  ],
])('%s: does a rule keep the participant there?', (_what, field, isWrong) => {
  // The first element has no field, to show that plain elements are passed over.
  const section = {
    sectionId: 's',
    elements: [{ ...element({}), field: undefined }, element(field)],
  };
  expect(doesSectionHaveValidationErrors(section)).toBe(isWrong);
});

const error = (errorType: string): FormSectionError => ({ errorType, title: errorType });
const wrongField = [element({ fieldErrors: [{ errorMessage: 'No' }] })];

// The last column holds the title for a section error, and the kind for any other objection.
test.each<[string, Partial<FormSection>, string | undefined]>([
  ['nothing', {}, undefined],
  ['a field', { elements: wrongField }, 'FIELDS'],
  ['an error after a warning', { sectionErrors: [error('WARNING'), error('ERROR')] }, 'ERROR'],
  [
    'a warning',
    { sectionErrors: [error('NOTE'), error('WARNING')], elements: wrongField },
    'WARNING',
  ],
  [
    'a note, which hides what is wrong with a field',
    { sectionErrors: [error('NOTE')], elements: wrongField },
    undefined,
  ],
])('the service objects to %s', (_what, section, told) => {
  const sections = [{ sectionId: 's', ...section }];
  const objection = findObjection({ sections }, 's');
  expect(objection?.kind === 'SECTION' ? objection.error.title : objection?.kind).toBe(told);
  expect(findObjection({ sections }, 'gone')).toBeUndefined();
  // An empty record among the form errors is enough, and it comes before whatever the section
  // holds.
  expect(findObjection({ sections, formErrors: [{}] }, 's')?.kind).toBe('FORM');
});
