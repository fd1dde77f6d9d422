/** One field of a tax form, as the service describes it. */
export interface TaxCertificationFormField {
  readonly fieldId: string;
  readonly label: string;
  readonly value: unknown;
  readonly fieldType: string;
  readonly masked: boolean;
  readonly validationRules: readonly unknown[];
  readonly required: boolean;
  readonly editable: boolean;
  readonly options: readonly string[];
}

export type TaxMultiFactorAuthenticationType =
  | 'EMAIL_TOKEN'
  | 'DATE_OF_BIRTH'
  | 'NONE'
  | 'OFFLINE_REQUIRED';

/** Stands for a field that the service's form lacks. */
const emptyField = (fieldId: string): TaxCertificationFormField => ({
  fieldId,
  label: '',
  value: '',
  fieldType: 'TEXT',
  masked: false,
  validationRules: [],
  required: false,
  editable: false,
  options: [],
});

export const getInitialTaxCertificationFormState = () => ({
  w9: {
    fullName: emptyField('fullName'),
    permanentAddress: emptyField('permanentAddress'),
    taxIdentifier: emptyField('taxIdentifier'),
    itemTwo: emptyField('itemTwo'),
    agreeToElectronicSignature: emptyField('agreeToElectronicSignature'),
    agreementDate: emptyField('agreementDate'),
    multiFactorAuthenticationType: 'NONE' as TaxMultiFactorAuthenticationType,
  },
  w8: {
    fullName: emptyField('fullName'),
    permanentAddress: emptyField('permanentAddress'),
    dateOfBirth: emptyField('dateOfBirth'),
    countryOfCitizenship: emptyField('countryOfCitizenship'),
    mailingAddress: emptyField('mailingAddress'),
    taxIdentifier: emptyField('taxIdentifier'),
    foreignTaxIdentifier: emptyField('foreignTaxIdentifier'),
    foreignTaxIdentifierExemptionReason: emptyField('foreignTaxExemptionReason'),
    taxTreatyCountry: emptyField('taxTreatyCountry'),
    referenceNumber: emptyField('referenceNumber'),
    agreementDate: emptyField('agreementDate'),
    electronicSignature: emptyField('electronicSignature'),
    agreeToElectronicSignature: emptyField('agreeToElectronicSignature'),
    multiFactorAuthenticationType: 'NONE' as TaxMultiFactorAuthenticationType,
  },
  answers: {
    usPerson: false,
    bornInUs: undefined,
    renouncedUsCitizenship: undefined,
    subjectToUsTaxation: undefined,
  },
  multifactor: { selectedEmail: undefined, emailToken: undefined, dateOfBirth: undefined },
});

export type TaxCertificationFormState = ReturnType<typeof getInitialTaxCertificationFormState>;
