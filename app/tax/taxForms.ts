import { formatAddress } from '../core/values/formatAddress';
import { isStringNullOrEmpty } from '../core/values/valueTests';
import {
  TAX_FORM_CODES,
  type SecondFactor,
  type TaxCertificationAddress,
  type TaxCertificationData,
  type TaxForm,
} from './taxCertificationRecords';

/** Empty where the service's form has no such field; null where it knows no address. */
export type PermanentAddress = TaxCertificationAddress | '' | null;

/** Empty until the participant has answered. */
type Answer = boolean | '';

interface W9Form {
  readonly fullName: string;
  readonly permanentAddress: PermanentAddress;
  readonly taxIdentifier: string;
  /** True means exempt from backup withholding. */
  readonly itemTwo: Answer;
  readonly agreeToElectronicSignature: Answer;
}

interface W8Form {
  readonly fullName: string;
  readonly permanentAddress: PermanentAddress;
  readonly mailingAddress: TaxCertificationAddress;
  readonly dateOfBirth: string;
  readonly countryOfCitizenship: string;
  /** The countries to choose from; without any, all. */
  readonly citizenshipOptions: readonly string[];
  readonly taxIdentifier: string;
  readonly foreignTaxIdentifier: string;
  readonly foreignTaxIdentifierExemptionReason:
    | 'NONE'
    | 'JURISDICTION'
    | 'LETTER_OF_EXPLANATION'
    | '';
  readonly taxTreatyCountry: string;
  readonly electronicSignature: string;
  readonly agreeToElectronicSignature: Answer;
}

/** By what the participant proves who they are. */
interface MultifactorInput {
  readonly emailToken?: string;
  readonly dateOfBirth?: string;
}

/** Both forms side by side, so that another answer to the first questions finds the other one untouched. */
export interface TaxCertificationFormState {
  readonly w9: W9Form;
  readonly w8: W8Form;
  readonly multiFactorAuthenticationType: SecondFactor;
  readonly multifactor: MultifactorInput;
}

const fieldOf = (
  { certificationForms }: Pick<TaxCertificationData, 'certificationForms'>,
  form: TaxForm,
  fieldId: string,
) =>
  certificationForms
    .find(({ formId }) => formId === TAX_FORM_CODES[form])
    ?.fields?.find(field => field.fieldId === fieldId);

/** Somebody lives where a letter could go: a record of empty lines is no address. */
const isAddress = (value: unknown): value is TaxCertificationAddress =>
  typeof value === 'object' && formatAddress(value) !== '';

const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');

/**
 * The forms to begin with. Of what the service knows they hold only what is shown to be confirmed; all
 * else comes from the participant, so that nothing goes out that they have not said.
 */
export const buildTaxForms = (
  data: Pick<TaxCertificationData, 'certificationForms' | 'multiFactorAuthenticationRequirements'>,
): TaxCertificationFormState => {
  const whoAndWhere = (form: TaxForm) => {
    const address = fieldOf(data, form, 'permanentAddress');
    const knownAddress = isAddress(address?.value) ? address.value : null;
    return {
      fullName: textOf(fieldOf(data, form, 'fullName')?.value),
      permanentAddress: address ? knownAddress : ('' as const),
    };
  };

  return {
    w9: {
      ...whoAndWhere('W-9'),
      taxIdentifier: '',
      itemTwo: '',
      agreeToElectronicSignature: '',
    },
    w8: {
      ...whoAndWhere('W-8BEN'),
      mailingAddress: {},
      dateOfBirth: '',
      countryOfCitizenship: '',
      citizenshipOptions: fieldOf(data, 'W-8BEN', 'countryOfCitizenship')?.options ?? [],
      taxIdentifier: '',
      foreignTaxIdentifier: '',
      foreignTaxIdentifierExemptionReason: '',
      taxTreatyCountry: '',
      electronicSignature: '',
      agreeToElectronicSignature: '',
    },
    multiFactorAuthenticationType: data.multiFactorAuthenticationRequirements?.[0]?.type ?? 'NONE',
    multifactor: {},
  };
};

/** On which day the participant certified on a form. */
export const getAgreementDate = (data: TaxCertificationData, form: TaxForm): string =>
  textOf(fieldOf(data, form, 'agreementDate')?.value);

/** As it stands for an address that is still to be entered. */
export const EMPTY_MAILING_ADDRESS: TaxCertificationAddress = {
  addressLine1: '',
  city: '',
  postalCode: '',
  country: '',
  type: 'MAIL',
};

const COMPARED = [
  'addressLine1',
  'addressLine2',
  'addressLine3',
  'city',
  'province',
  'postalCode',
  'country',
] as const;

export const isMailedToPermanentAddress = ({ permanentAddress, mailingAddress }: W8Form): boolean =>
  COMPARED.every(line => (permanentAddress || {})[line] === mailingAddress[line]);

const blankAsMissing = (text: string | null | undefined): string | undefined =>
  isStringNullOrEmpty(text) ? undefined : (text ?? undefined);

const KEPT_BY_SERVICE = ['addressId', 'type', 'addressLine3'];

const addressToSend = (address: PermanentAddress): object =>
  Object.fromEntries(
    Object.entries(address || {}).filter(([member]) => !KEPT_BY_SERVICE.includes(member)),
  );

// A member without a value is left out of the JSON.

export const convertW9FormDataToRequest = ({
  w9,
  multiFactorAuthenticationType,
  multifactor,
}: TaxCertificationFormState) => ({
  agreeToCertify: true,
  itemTwoApplies: w9.itemTwo,
  agreeToElectronicSignature: w9.agreeToElectronicSignature,
  taxIdentifier: w9.taxIdentifier,
  permanentAddress: addressToSend(w9.permanentAddress),
  multiFactorAuthenticationType,
  multiFactorToken: multifactor.emailToken || undefined,
  certificationChannel: 'MOBILE',
  dateOfBirth: multifactor.dateOfBirth || undefined,
});

/** This form asks for the date of birth itself. */
export const convertW8FormDataToRequest = ({
  w8,
  multiFactorAuthenticationType,
  multifactor,
}: TaxCertificationFormState) => ({
  agreeToCertify: true,
  dateOfBirth: blankAsMissing(w8.dateOfBirth),
  countryOfCitizenship: blankAsMissing(w8.countryOfCitizenship),
  taxIdentifier: w8.taxIdentifier,
  foreignTaxIdentifier: w8.foreignTaxIdentifier,
  foreignTaxExemptionReason: w8.foreignTaxIdentifierExemptionReason,
  taxTreatyCountry: blankAsMissing(w8.taxTreatyCountry),
  agreeToElectronicSignature: w8.agreeToElectronicSignature,
  electronicSignature: w8.electronicSignature,
  multiFactorAuthenticationType,
  multiFactorToken: multifactor.emailToken || undefined,
  permanentAddress: addressToSend(w8.permanentAddress),
  mailingAddress: addressToSend({
    ...w8.mailingAddress,
    province: blankAsMissing(w8.mailingAddress.province),
  }),
  certificationChannel: 'MOBILE',
});

/** What is sent of the form that the participant has chosen, to be checked as to be accepted. */
export const convertFormDataToRequest = (form: TaxForm, forms: TaxCertificationFormState): object =>
  form === 'W-9' ? convertW9FormDataToRequest(forms) : convertW8FormDataToRequest(forms);
