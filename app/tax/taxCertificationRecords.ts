import type { Address } from '../core/values/formatAddress';

/** The two forms of the US tax authority, as participants know them: for U.S. persons, and for others. */
export type TaxForm = 'W-9' | 'W-8BEN';

/** The same, as the service writes them. */
type TaxFormCode = 'W9' | 'W8BEN';

export const TAX_FORM_CODES: Readonly<Record<TaxForm, TaxFormCode>> = {
  'W-9': 'W9',
  'W-8BEN': 'W8BEN',
};

/** How the service wants to know who certifies. */
export type SecondFactor = 'EMAIL_TOKEN' | 'DATE_OF_BIRTH' | 'NONE' | 'OFFLINE_REQUIRED';

export interface TaxCertificationEmailAddress {
  /** The one to show. */
  readonly maskedEmail: string;
  readonly unmaskedEmail: string;
}

export interface TaxCertificationAddress extends Address {
  readonly addressId?: string;
  readonly type?: 'HOME' | 'MAIL';
}

interface TaxCertificationFormField {
  readonly fieldId: string;
  /** A text, a truth value or an address. */
  readonly value?: unknown;
  /** The countries to choose from; only the citizenship has them. */
  readonly options?: readonly string[] | null;
}

/** What the service knows of the participant, to be confirmed or changed. */
export interface PrefilledTaxForm {
  readonly formId: TaxFormCode;
  readonly fields?: readonly TaxCertificationFormField[] | null;
}

/** Texts of the service, which knows what the law wants to be said. */
interface LegalText {
  readonly usPersonDefinitionTitle?: string;
  readonly usPersonDefinitionText?: string;
  readonly tinDefinitionTitle?: string;
  readonly tinDefinitionText?: string;
  readonly backupWithholdingDefinitionTitle?: string;
  readonly backupWithholdingDefinitionText?: string;
  readonly backupWithholdingTitle?: string;
  readonly backupWithholdingText?: string;
  readonly backupWithholdingConfirmationTitle?: string;
  readonly backupWithholdingConfirmationText?: string;
  readonly electronicRecordsTitle?: string;
  /** HTML */
  readonly electronicRecordsText?: string;
  readonly affidavitTitle?: string;
  readonly affidavitText?: string;
  readonly w9Declarations?: readonly string[];
  readonly w8Declarations?: readonly string[];
}

export interface TaxCertificationData {
  readonly certificationStatus?: {
    readonly status?: 'CERTIFIED' | 'NOT_CERTIFIED' | 'DECERTIFIED';
    readonly certificationType?: TaxFormCode;
    readonly decertificationReason?: string;
  };
  readonly certificationForms: readonly PrefilledTaxForm[];
  readonly multiFactorAuthenticationRequirements?: readonly {
    readonly type: SecondFactor;
    readonly reason?: string;
    readonly emailAddresses?: readonly TaxCertificationEmailAddress[];
  }[];
  /** A form that is not named can be certified in the app. */
  readonly allowedWorkflows?: readonly {
    readonly certificationType: TaxFormCode;
    readonly isOnlineCertificationAllowed?: boolean;
    readonly offlineRequiredReason?: string;
  }[];
  /** The service holds signs that they are a U.S. person. */
  readonly hasUsIndicia?: boolean;
  /** "fr-CA" */
  readonly locale?: string;
  /** Whether they may certify again in the app. */
  readonly mobileTaxCertificationEnabled?: boolean;
  readonly links?: {
    readonly w9Form?: string;
    readonly w8Form?: string;
    readonly w9IrsGuide?: string;
    readonly w8IrsGuide?: string;
  };
  readonly legalText?: LegalText;
}

/** Why the service refuses a form. */
export interface TaxValidationError {
  /** The member of the request that is wrong. */
  readonly fieldId: string;
  readonly message: string;
}
