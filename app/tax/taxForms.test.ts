/*
 * Checks how the forms are built from the service's data and turned into request bodies. The
 * bodies are compared after a round trip through JSON, because members that are undefined
 * disappear there while '' and null stay.
 */
import type { PrefilledTaxForm } from './taxCertificationRecords';
import {
  buildTaxForms,
  convertW8FormDataToRequest,
  convertW9FormDataToRequest,
  EMPTY_MAILING_ADDRESS,
  isMailedToPermanentAddress,
} from './taxForms';

/**
 * The identifier, the type and the third line are there to show that requests leave them out.
 */
const home = { addressId: '7', type: 'HOME', addressLine1: '7 Mill Lane', addressLine3: 'North' };

/**
 * The tax identifier and item two are bait: buildTaxForms must not take them over.
 */
const prefilled = (value: unknown): PrefilledTaxForm['fields'] => [
  { fieldId: 'permanentAddress', value },
  { fieldId: 'taxIdentifier', value: '***-**-6789' },
  { fieldId: 'itemTwo', value: true },
];

/**
 * The W9 address has a null province and the other has none, which shows that null is sent on. Of
 * the two requirements the first, EMAIL_TOKEN, is used.
 */
const forms = buildTaxForms({
  certificationForms: [
    { formId: 'W9', fields: prefilled({ ...home, province: null }) },
    { formId: 'W8BEN', fields: prefilled(home) },
  ],
  multiFactorAuthenticationRequirements: [{ type: 'EMAIL_TOKEN' }, { type: 'OFFLINE_REQUIRED' }],
});

/** As it goes over the wire, where a member without a value is missing. */
const sent = (body: object) => JSON.parse(JSON.stringify(body));

// False and '' must both arrive as they are; a shortcut such as `|| undefined` would lose them.
test.each([
  ['exempt from backup withholding', true],
  ['subject to it', false],
  ['asked, but has not answered', ''],
] as const)('who is %s, declares item two as %p', (_, itemTwo) => {
  const body = sent(convertW9FormDataToRequest({ ...forms, w9: { ...forms.w9, itemTwo } }));
  expect(body.itemTwoApplies).toBe(itemTwo);
});

test('declares nothing that the service filled in and the participant was not asked', () => {
  expect(sent(convertW9FormDataToRequest(forms))).toEqual({
    agreeToCertify: true,
    itemTwoApplies: '',
    agreeToElectronicSignature: '',
    taxIdentifier: '',
    permanentAddress: { addressLine1: '7 Mill Lane', province: null },
    multiFactorAuthenticationType: 'EMAIL_TOKEN',
    certificationChannel: 'MOBILE',
  });
});

// A treaty country of one space counts as blank, and the empty province goes too, while the other
// empty fields stay as ''. The date in the multifactor input is ignored, since this form sends
// only its own.
test('leaves out what is blank where the service wants no empty member, and no second date of birth', () => {
  const body = convertW8FormDataToRequest({
    ...forms,
    w8: {
      ...forms.w8,
      taxTreatyCountry: ' ',
      mailingAddress: { ...EMPTY_MAILING_ADDRESS, addressLine2: 'Flat 4', province: '' },
    },
    multifactor: { emailToken: '123456', dateOfBirth: '1984-03-12' },
  });
  expect(sent(body)).toEqual({
    agreeToCertify: true,
    taxIdentifier: '',
    foreignTaxIdentifier: '',
    foreignTaxExemptionReason: '',
    agreeToElectronicSignature: '',
    electronicSignature: '',
    multiFactorAuthenticationType: 'EMAIL_TOKEN',
    multiFactorToken: '123456',
    permanentAddress: { addressLine1: '7 Mill Lane' },
    mailingAddress: {
      addressLine1: '',
      addressLine2: 'Flat 4',
      city: '',
      postalCode: '',
      country: '',
    },
    certificationChannel: 'MOBILE',
  });
});

// The type and the identifier may differ. A missing 'North' in the third line is enough to make
// the addresses differ.
test.each([
  ['copied', { ...home, type: 'MAIL', addressId: undefined }, true],
  ['copied without a line', { addressLine1: '7 Mill Lane' }, false],
  ['to be entered', EMPTY_MAILING_ADDRESS, false],
] as const)('a mailing address that is %s', (_, mailingAddress, isSame) => {
  expect(isMailedToPermanentAddress({ ...forms.w8, mailingAddress })).toBe(isSame);
});

// No field gives '', but a field without a usable address gives null, which later stops the
// W-8BEN.
test.each([
  ['without the field', [], ''],
  ['with null', prefilled(null), null],
  ['with an empty record', prefilled({}), null],
  ['with empty lines', prefilled({ ...home, addressLine1: null, addressLine3: null }), null],
])('a form %s has the permanent address %p', (_, fields, address) => {
  const { w8 } = buildTaxForms({ certificationForms: [{ formId: 'W8BEN', fields }] });
  expect(w8.permanentAddress).toBe(address);
});
