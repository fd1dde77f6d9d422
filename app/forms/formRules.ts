/*
 * Answers questions about a form without changing it: whether a page is filled in, whether its
 * rules hold, what the service objects to, and whether a page is the last. The functions read
 * plain records from which nulls have been removed, since their defaults stand in for undefined
 * only. Both checks of a page start from the same list of required fields, so an optional field
 * never blocks.
 */
import { isObjectPresent, isPopulatedArray, isStringPresent } from '../core/values/valueTests';
import { resolveValidationRules } from '../ui/inputs/validationRules';
import {
  FORM_ERROR_TYPE_ERROR,
  FORM_ERROR_TYPE_WARNING,
  FORM_FIELD_TYPE_INTEGER,
  FORM_FIELD_TYPE_MULTI_SELECT,
  FORM_FIELD_TYPE_SELECT,
  FORM_FIELD_TYPE_TEXT,
  FORM_FIELD_TYPE_TOGGLE_MULTI_SELECT,
  FORM_FIELD_TYPE_TOGGLE_SELECT,
  type FormDefinition,
  type FormElement,
  type FormField,
  type FormFieldOption,
  type FormSection,
  type FormSectionError,
} from './formRecords';

/** What the participant typed, or the service filled in. */
export const textOfField = ({ value }: FormField): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

/** Nothing for a field that has no options to choose from. */
export const optionsOfField = ({ value }: FormField): readonly FormFieldOption[] | undefined =>
  typeof value === 'object' && isObjectPresent(value) ? (value.options ?? []) : undefined;

/**
 * A number counts as filled in even when it is 0, because it is tested as the text "0".
 */
const isMissing = (field: FormField): boolean => {
  switch (field.fieldType) {
    case FORM_FIELD_TYPE_TEXT:
    case FORM_FIELD_TYPE_INTEGER:
      return !isStringPresent(textOfField(field));
    case FORM_FIELD_TYPE_SELECT:
    case FORM_FIELD_TYPE_MULTI_SELECT:
    case FORM_FIELD_TYPE_TOGGLE_SELECT:
    case FORM_FIELD_TYPE_TOGGLE_MULTI_SELECT:
      // Without options the chain gives undefined, which the negation turns into missing.
      return !optionsOfField(field)?.some(({ selected }) => selected);
    // A type that the app does not know must not block, as the participant could not fill it in.
    default:
      return false;
  }
};

const requiredFields = (elements: readonly FormElement[] = []): readonly FormField[] =>
  elements.flatMap(({ field }) => (field?.required ? [field] : []));

export const areRequiredFieldsMissing = (elements?: readonly FormElement[]): boolean =>
  requiredFields(elements).some(isMissing);

/** Only what has to be filled in can keep the participant on the page. */
export const doesSectionHaveValidationErrors = ({ elements }: FormSection): boolean =>
  requiredFields(elements).some(
    field =>
      (field.fieldType === FORM_FIELD_TYPE_TEXT || field.fieldType === FORM_FIELD_TYPE_INTEGER) &&
      resolveValidationRules(textOfField(field), field.validationRules ?? []).length > 0,
  );

/** Why the service does not let the participant go on from a page. */
export type Objection =
  | { readonly kind: 'FORM' }
  | { readonly kind: 'SECTION'; readonly error: FormSectionError }
  | { readonly kind: 'FIELDS' };

/**
 * Form errors come first, then errors of the section, then errors at its fields. A section that is
 * not in the form gives no objection unless the form itself has errors.
 */
export const findObjection = (
  { formErrors, sections = [] }: FormDefinition,
  sectionId: string,
): Objection | undefined => {
  if (isPopulatedArray(formErrors)) {
    return { kind: 'FORM' };
  }
  const section = sections.find(one => one.sectionId === sectionId);
  if (isPopulatedArray(section?.sectionErrors)) {
    const { sectionErrors } = section;
    const firstOf = (type: string) => sectionErrors.find(({ errorType }) => errorType === type);
    // An error wins over a warning even when the warning was sent first.
    const error = firstOf(FORM_ERROR_TYPE_ERROR) ?? firstOf(FORM_ERROR_TYPE_WARNING);
    // Leaves here even when neither type was found, so a section error of another type hides the
    // errors at the fields.
    return error && { kind: 'SECTION', error };
  }
  return section?.elements?.some(({ field }) => isPopulatedArray(field?.fieldErrors))
    ? { kind: 'FIELDS' }
    : undefined;
};

/**
 * A form without sections counts as being on its last page, which lets a complete form come back
 * without any. An id that is not among the sections is not the last, so new pages can still be
 * opened.
 */
export const isLastSection = ({ sections }: FormDefinition, sectionId: string): boolean =>
  !isPopulatedArray(sections) || sections.at(-1)?.sectionId === sectionId;
