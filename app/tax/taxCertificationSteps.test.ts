/*
 * Checks the order of the pages and the step shown in the header, with short page names in place
 * of full route names. Each row of the first table gives a page, the form in hand, overrides for
 * the service's data and for the W-8BEN entries, and the page expected next. The second table
 * checks the numbering of steps.
 */
import type { TaxCertificationData, TaxForm } from './taxCertificationRecords';
import { findNextTaxStep, getHeaderSubtitle } from './taxCertificationSteps';
import { buildTaxForms, EMPTY_MAILING_ADDRESS, type TaxCertificationFormState } from './taxForms';

/**
 * Here the permanent address is '' and not null, so the check for missing information passes. The
 * mailing address is an empty object, which counts as the same as the permanent one because no
 * line differs.
 */
const start = buildTaxForms({ certificationForms: [] });

/** Route names without what all of them have in common. */
const after = (
  page: string,
  form: TaxForm | undefined,
  data?: Partial<TaxCertificationData>,
  w8?: Partial<TaxCertificationFormState['w8']>,
) =>
  findNextTaxStep(
    `taxCertification${page}Screen`,
    form,
    { certificationForms: [], ...data },
    { ...start, w8: { ...start.w8, ...w8 } },
  )
    ?.replace('taxCertification', '')
    .replace('Screen', '');

/**
 * The offline requirement stands second on purpose: it has to block wherever it is in the list,
 * not just as the first entry.
 */
const offlineFactor = {
  multiFactorAuthenticationRequirements: [
    { type: 'EMAIL_TOKEN' as const },
    { type: 'OFFLINE_REQUIRED' as const },
  ],
};
/**
 * Without `isOnlineCertificationAllowed` the workflow counts as not allowed online.
 */
const onPaper = (certificationType: 'W9' | 'W8BEN') => ({
  allowedWorkflows: [{ certificationType }],
});
const usSigns = { hasUsIndicia: true };
/**
 * Null, unlike '', means that the service has the field but knows no address.
 */
const noAddress = { permanentAddress: null };

// The rows with several obstacles at once fix their order: workflow, second factor, US indicia,
// missing address. The last two hold up only the W-8BEN. Leaving the indicia page goes to the
// welcome page even with an offline factor, as the checks are not run again there.
test.each<[string, TaxForm | undefined, object, object, string | undefined]>([
  ['Start', undefined, {}, {}, undefined],
  ['UsPerson', undefined, {}, {}, 'PlaceOfBirthConfirmation'],
  ['PlaceOfBirthConfirmation', undefined, {}, {}, 'RenouncedCitizenship'],
  ['RenouncedCitizenship', undefined, {}, {}, 'SubjectToTaxation'],

  ['UsPerson', 'W-9', { ...offlineFactor, ...onPaper('W9') }, {}, 'WorkfowNotAllowedError'],
  ['UsPerson', 'W-9', onPaper('W8BEN'), {}, 'Welcome'],
  ['UsPerson', 'W-9', usSigns, noAddress, 'Welcome'],
  ['SubjectToTaxation', 'W-9', offlineFactor, {}, 'Missing2FARequirementsError'],
  [
    'PlaceOfBirthConfirmation',
    'W-8BEN',
    { ...offlineFactor, ...usSigns },
    noAddress,
    'Missing2FARequirementsError',
  ],
  ['SubjectToTaxation', 'W-8BEN', usSigns, noAddress, 'USIndiciaDetected'],
  ['SubjectToTaxation', 'W-8BEN', {}, noAddress, 'MissingInformationError'],
  ['SubjectToTaxation', 'W-8BEN', {}, {}, 'Welcome'],
  ['USIndiciaDetected', 'W-9', { ...offlineFactor, ...usSigns }, {}, 'Welcome'],

  ['Welcome', 'W-9', {}, {}, 'W9PermanentAddress'],
  ['W9PermanentAddress', 'W-9', {}, {}, 'W9TaxIdentifier'],
  ['W9TaxIdentifier', 'W-9', {}, {}, 'BackupWithholding'],
  ['BackupWithholding', 'W-9', {}, {}, 'W9Declaration'],
  ['W9Declaration', 'W-9', {}, {}, undefined],

  ['Welcome', 'W-8BEN', {}, {}, 'ForeignTaxIdentifierChoice'],
  [
    'ForeignTaxIdentifierChoice',
    'W-8BEN',
    {},
    { foreignTaxIdentifierExemptionReason: 'NONE' },
    'ForeignTaxIdentifier',
  ],
  ['ForeignTaxIdentifierChoice', 'W-8BEN', {}, {}, 'ExemptionReason'],
  ['ForeignTaxIdentifier', 'W-8BEN', {}, {}, 'W8PermanentAddress'],
  [
    'ExemptionReason',
    'W-8BEN',
    {},
    { foreignTaxIdentifierExemptionReason: 'LETTER_OF_EXPLANATION' },
    'LetterOfExplanation',
  ],
  [
    'ExemptionReason',
    'W-8BEN',
    {},
    { foreignTaxIdentifierExemptionReason: 'JURISDICTION' },
    'W8PermanentAddress',
  ],
  ['MailingAddressChoice', 'W-8BEN', {}, {}, 'W8DateOfBirth'],
  [
    'MailingAddressChoice',
    'W-8BEN',
    {},
    { mailingAddress: EMPTY_MAILING_ADDRESS },
    'MailingAddressCountry',
  ],
  [
    'MailingAddressCountry',
    'W-8BEN',
    {},
    { mailingAddress: { country: 'CA' } },
    'MailingAddressProvince',
  ],
  [
    'MailingAddressCountry',
    'W-8BEN',
    {},
    { mailingAddress: { country: 'GB' } },
    'MailingAddressInput',
  ],
  ['MailingAddressProvince', 'W-8BEN', {}, {}, 'MailingAddressInput'],
  ['MailingAddressInput', 'W-8BEN', {}, {}, 'W8DateOfBirth'],
  ['TaxTreatyChoice', 'W-8BEN', {}, {}, 'W8Declaration'],
])('after %s, on the form %p with %j and %j: %p', (page, form, data, w8, next) => {
  expect(after(page, form, data, w8)).toBe(next);
});

// ExemptionReason is the third page of its step but still shows step 2, since steps are counted
// and not pages. A page of the other form, or no form at all, gives an empty subtitle.
test.each<[TaxForm | undefined, string, string]>([
  ['W-9', 'Welcome', 'STEP 1 of 5'],
  ['W-8BEN', 'ExemptionReason', 'STEP 2 of 9'],
  ['W-8BEN', 'W8Declaration', 'STEP 9 of 9'],
  ['W-9', 'W8Declaration', ''],
  [undefined, 'Welcome', ''],
])('on the form %p, the page %s is "%s"', (form, page, subtitle) => {
  expect(getHeaderSubtitle(form, `taxCertification${page}Screen`)).toBe(subtitle);
});
