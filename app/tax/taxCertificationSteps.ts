/*
 * Decides which page follows which in the tax certification, as pure functions of the route, the
 * form in hand, the service's data and the entries. The first questions lead to a form; entering
 * it passes a row of checks that may end on an error page instead. From there the table of steps
 * gives the order, with exceptions for steps that have several pages. The same table numbers the
 * steps in the header, so moving a page changes both.
 */
import { strings } from '../core/i18n/strings';
import {
  SCREEN_TAX_CERTIFICATION_2FA_DATE_OF_BIRTH,
  SCREEN_TAX_CERTIFICATION_2FA_EMAIL_SELECT,
  SCREEN_TAX_CERTIFICATION_BACKUP_WITHHOLDING,
  SCREEN_TAX_CERTIFICATION_CITIZENSHIP_COUNTRY,
  SCREEN_TAX_CERTIFICATION_EXEMPTION_REASON,
  SCREEN_TAX_CERTIFICATION_FOREIGN_TAX_IDENTIFIER,
  SCREEN_TAX_CERTIFICATION_FOREIGN_TAX_IDENTIFIER_CHOICE,
  SCREEN_TAX_CERTIFICATION_LETTER_OF_EXPLANATION,
  SCREEN_TAX_CERTIFICATION_MAILING_ADDRESS_CHOICE,
  SCREEN_TAX_CERTIFICATION_MAILING_ADDRESS_COUNTRY,
  SCREEN_TAX_CERTIFICATION_MAILING_ADDRESS_INPUT,
  SCREEN_TAX_CERTIFICATION_MAILING_ADDRESS_PROVINCE,
  SCREEN_TAX_CERTIFICATION_MISSING_2FA_REQUIREMENTS_ERROR,
  SCREEN_TAX_CERTIFICATION_MISSING_INFORMATION_ERROR,
  SCREEN_TAX_CERTIFICATION_PLACE_OF_BIRTH_CONFIRMATION,
  SCREEN_TAX_CERTIFICATION_RENOUNCED_CITIZENSHIP,
  SCREEN_TAX_CERTIFICATION_SUBJECT_TO_TAXATION,
  SCREEN_TAX_CERTIFICATION_TAX_TREATY_CHOICE,
  SCREEN_TAX_CERTIFICATION_US_INDICIA_DETECTED,
  SCREEN_TAX_CERTIFICATION_US_PERSON,
  SCREEN_TAX_CERTIFICATION_W8_DATE_OF_BIRTH,
  SCREEN_TAX_CERTIFICATION_W8_DECLARATION,
  SCREEN_TAX_CERTIFICATION_W8_PERMANENT_ADDRESS,
  SCREEN_TAX_CERTIFICATION_W8_TAX_IDENTIFIER,
  SCREEN_TAX_CERTIFICATION_W9_DECLARATION,
  SCREEN_TAX_CERTIFICATION_W9_PERMANENT_ADDRESS,
  SCREEN_TAX_CERTIFICATION_W9_TAX_IDENTIFIER,
  SCREEN_TAX_CERTIFICATION_WELCOME,
  SCREEN_TAX_CERTIFICATION_WORKFLOW_NOT_ALLOWED_ERROR,
} from '../core/navigation/routeNames';
import { formatString } from '../core/values/formatString';
import { getProvincesForCountry } from './countries';
import { TAX_FORM_CODES, type TaxCertificationData, type TaxForm } from './taxCertificationRecords';
import { isMailedToPermanentAddress, type TaxCertificationFormState as TaxForms } from './taxForms';

/** The pages of each step, in order. Only some participants see more than the first of a step. */
const FORM_STEPS = {
  'W-9': [
    [SCREEN_TAX_CERTIFICATION_WELCOME],
    [SCREEN_TAX_CERTIFICATION_W9_PERMANENT_ADDRESS],
    [SCREEN_TAX_CERTIFICATION_W9_TAX_IDENTIFIER],
    [SCREEN_TAX_CERTIFICATION_BACKUP_WITHHOLDING],
    [SCREEN_TAX_CERTIFICATION_W9_DECLARATION],
  ],
  'W-8BEN': [
    [SCREEN_TAX_CERTIFICATION_WELCOME],
    [
      SCREEN_TAX_CERTIFICATION_FOREIGN_TAX_IDENTIFIER_CHOICE,
      SCREEN_TAX_CERTIFICATION_FOREIGN_TAX_IDENTIFIER,
      SCREEN_TAX_CERTIFICATION_EXEMPTION_REASON,
    ],
    [SCREEN_TAX_CERTIFICATION_W8_PERMANENT_ADDRESS],
    [
      SCREEN_TAX_CERTIFICATION_MAILING_ADDRESS_CHOICE,
      SCREEN_TAX_CERTIFICATION_MAILING_ADDRESS_COUNTRY,
      SCREEN_TAX_CERTIFICATION_MAILING_ADDRESS_PROVINCE,
      SCREEN_TAX_CERTIFICATION_MAILING_ADDRESS_INPUT,
    ],
    [SCREEN_TAX_CERTIFICATION_W8_DATE_OF_BIRTH],
    [SCREEN_TAX_CERTIFICATION_CITIZENSHIP_COUNTRY],
    [SCREEN_TAX_CERTIFICATION_W8_TAX_IDENTIFIER],
    [SCREEN_TAX_CERTIFICATION_TAX_TREATY_CHOICE],
    [SCREEN_TAX_CERTIFICATION_W8_DECLARATION],
  ],
} as const satisfies Readonly<Record<TaxForm, readonly (readonly string[])[]>>;

/**
 * The union of all routes in the table, taken from its literal types, so a new page there needs no
 * change here.
 */
type FormRoute = (typeof FORM_STEPS)[TaxForm][number][number];

/**
 * Widens the two differently shaped tuples to one array type, so that the callers can search and
 * index either form alike.
 */
const stepsOf = (form: TaxForm): readonly (readonly FormRoute[])[] => FORM_STEPS[form];

/**
 * Counts from 0 and gives -1 for a page outside this form. The form is needed because the welcome
 * page belongs to both.
 */
const indexOfStep = (form: TaxForm, route: string): number =>
  stepsOf(form).findIndex(pages => pages.some(page => page === route));

export const getHeaderTitle = (form: TaxForm | undefined): string =>
  form ? formatString(strings.tax_certification_header_title, form) : '';

export const getHeaderSubtitle = (form: TaxForm | undefined, route: string): string => {
  // Questions and error pages are in no step, so they get -1 and an empty subtitle.
  const index = form ? indexOfStep(form, route) : -1;
  return form && index >= 0
    ? formatString(strings.tax_certification_header_subtitle, index + 1, stepsOf(form).length)
    : '';
};

/** The first page of a form, or what keeps the participant from certifying on it in the app. */
const enterForm = (form: TaxForm, data: TaxCertificationData | undefined, forms: TaxForms) => {
  // Data that has not loaded, or has no such lists, raises no obstacle.
  const { allowedWorkflows = [], multiFactorAuthenticationRequirements = [] } = data ?? {};
  const workflow = allowedWorkflows.find(one => one.certificationType === TAX_FORM_CODES[form]);
  // A form that the service does not list passes; one that is listed needs the flag to be true, so
  // a missing flag blocks it.
  if (workflow && !workflow.isOnlineCertificationAllowed) {
    return SCREEN_TAX_CERTIFICATION_WORKFLOW_NOT_ALLOWED_ERROR;
  }
  // One offline requirement anywhere in the list is enough, although the forms take their factor
  // from the first entry only.
  if (multiFactorAuthenticationRequirements.some(({ type }) => type === 'OFFLINE_REQUIRED')) {
    return SCREEN_TAX_CERTIFICATION_MISSING_2FA_REQUIREMENTS_ERROR;
  }
  // Comes before the address check, so a participant with both obstacles sees the indicia page.
  if (form === 'W-8BEN' && data?.hasUsIndicia) {
    return SCREEN_TAX_CERTIFICATION_US_INDICIA_DETECTED;
  }
  // Compares with null strictly: '' means that the service's form has no address field, and that
  // must not block.
  if (form === 'W-8BEN' && forms.w8.permanentAddress === null) {
    return SCREEN_TAX_CERTIFICATION_MISSING_INFORMATION_ERROR;
  }
  return SCREEN_TAX_CERTIFICATION_WELCOME;
};

/**
 * Handles the branches within a step first; a case that breaks goes on to the first page of the
 * next step.
 */
const nextPage = (form: TaxForm, route: string, { w8 }: TaxForms) => {
  switch (route) {
    case SCREEN_TAX_CERTIFICATION_FOREIGN_TAX_IDENTIFIER_CHOICE:
      // An answer still empty also goes to the exemption reasons, as only 'NONE' asks for an
      // identifier.
      return w8.foreignTaxIdentifierExemptionReason === 'NONE'
        ? SCREEN_TAX_CERTIFICATION_FOREIGN_TAX_IDENTIFIER
        : SCREEN_TAX_CERTIFICATION_EXEMPTION_REASON;
    case SCREEN_TAX_CERTIFICATION_EXEMPTION_REASON:
      // The page for the letter is in no step, so the header shows no number on it.
      if (w8.foreignTaxIdentifierExemptionReason === 'LETTER_OF_EXPLANATION') {
        return SCREEN_TAX_CERTIFICATION_LETTER_OF_EXPLANATION;
      }
      break;
    case SCREEN_TAX_CERTIFICATION_MAILING_ADDRESS_CHOICE:
      // EMPTY_MAILING_ADDRESS differs from a known address, so the address is then asked for; a
      // copied one skips the other pages of this step.
      if (!isMailedToPermanentAddress(w8)) {
        return SCREEN_TAX_CERTIFICATION_MAILING_ADDRESS_COUNTRY;
      }
      break;
    case SCREEN_TAX_CERTIFICATION_MAILING_ADDRESS_COUNTRY:
      // The province page appears only for countries with a list: 'CA' leads to it, 'GB' straight
      // to the address lines.
      return getProvincesForCountry(w8.mailingAddress.country).length > 0
        ? SCREEN_TAX_CERTIFICATION_MAILING_ADDRESS_PROVINCE
        : SCREEN_TAX_CERTIFICATION_MAILING_ADDRESS_INPUT;
    // Needs its own case, or the general rule below would leave the step and skip the address
    // lines.
    case SCREEN_TAX_CERTIFICATION_MAILING_ADDRESS_PROVINCE:
      return SCREEN_TAX_CERTIFICATION_MAILING_ADDRESS_INPUT;
  }
  const index = indexOfStep(form, route);
  // From the mailing address input, in step index 3, this gives index 4, the date of birth. Past
  // the declaration there is no step, hence undefined.
  return index < 0 ? undefined : stepsOf(form)[index + 1]?.[0];
};

/** They decide between the forms: an answer leads to one, or else to the next question. */
const QUESTIONS = [
  { page: SCREEN_TAX_CERTIFICATION_US_PERSON, yes: 'W-9', no: undefined },
  { page: SCREEN_TAX_CERTIFICATION_PLACE_OF_BIRTH_CONFIRMATION, yes: undefined, no: 'W-8BEN' },
  { page: SCREEN_TAX_CERTIFICATION_RENOUNCED_CITIZENSHIP, yes: undefined, no: 'W-9' },
  { page: SCREEN_TAX_CERTIFICATION_SUBJECT_TO_TAXATION, yes: 'W-9', no: 'W-8BEN' },
] as const;

/**
 * Undefined means that the answer settles nothing yet, or that the route is no question.
 */
export const formByAnswer = (route: string, answer: 'yes' | 'no'): TaxForm | undefined =>
  QUESTIONS.find(({ page }) => page === route)?.[answer];

/** The page after this one, up to the declaration; what follows that one, the service decides. */
export const findNextTaxStep = (
  route: string,
  form: TaxForm | undefined,
  data: TaxCertificationData | undefined,
  forms: TaxForms,
) => {
  const question = QUESTIONS.findIndex(({ page }) => page === route);
  if (!form) {
    // Without the guard, a page that is no question would have index -1 and lead to the first
    // question.
    return question < 0 ? undefined : QUESTIONS[question + 1]?.page;
  }
  // As soon as a form is known, the remaining questions are skipped and the checks for that form
  // run.
  if (question >= 0) {
    return enterForm(form, data, forms);
  }
  // Goes on without enterForm, which would send a W-8BEN with US indicia back to this same page.
  return route === SCREEN_TAX_CERTIFICATION_US_INDICIA_DETECTED
    ? SCREEN_TAX_CERTIFICATION_WELCOME
    : nextPage(form, route, forms);
};

/** The page that asks who certifies, before a signed form goes to the service. */
export const findFactorPage = (
  form: TaxForm | undefined,
  { multiFactorAuthenticationType }: TaxForms,
) => {
  // Undefined means that no extra page is needed. The type is the first requirement from the
  // service, or 'NONE' without any.
  switch (multiFactorAuthenticationType) {
    case 'EMAIL_TOKEN':
      return SCREEN_TAX_CERTIFICATION_2FA_EMAIL_SELECT;
    case 'DATE_OF_BIRTH':
      // The other form holds the date itself.
      return form === 'W-9' ? SCREEN_TAX_CERTIFICATION_2FA_DATE_OF_BIRTH : undefined;
    case 'NONE':
    case 'OFFLINE_REQUIRED':
      return undefined;
  }
};
