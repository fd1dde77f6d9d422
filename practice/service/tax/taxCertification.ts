/*
 * Plays the tax certification of an account: hands out its forms, checks what is entered, and
 * records a signed form. The fixed standings give the starting point, and a record kept for each
 * account holds the current standing and the last code sent. Checking a form changes nothing.
 * Certifying runs the same check plus those that matter only on signing, and stores the result
 * only if no objection is left. Where email is the second factor, a code must have been sent
 * before a form can be certified.
 */
import type {
  SecondFactor,
  TaxCertificationData,
  TaxCertificationEmailAddress,
  TaxValidationError,
} from '../../../app/tax/taxCertificationRecords';
import { today } from '../dates';
import { homeAddress } from '../transactions/destinations';
import { fieldOf, textOf } from '../record';
import { newCode } from '../security/verification';
import { keptForAccount } from '../world';
import type { Account } from '../world';

type FormCode = 'W9' | 'W8BEN';

/** How somebody's certification stands, and what is special about it. */
type Standing = {
  /**
   * Names the one form that is in force and its day. Signing the other form replaces it.
   */
  readonly certified?: { readonly on: FormCode; readonly date: string };
  /**
   * The reason shown to the participant. It sets the status only while `certified` is absent,
   * because taxCertificates looks at that first.
   */
  readonly decertifiedFor?: string;
  /**
   * Decides what certify demands beyond the form: the code sent by email, the date of birth, or
   * nothing.
   */
  readonly secondFactor: SecondFactor;
  readonly emailAddresses?: readonly TaxCertificationEmailAddress[];
  /**
   * Takes the place of the locale that is otherwise derived from the account's dialect.
   */
  readonly locale?: string;
  readonly hasUsIndicia?: boolean;
  /**
   * Sends the permanent address as null; the field itself stays in the form.
   */
  readonly hasNoAddress?: boolean;
  readonly allowedWorkflows?: TaxCertificationData['allowedWorkflows'];
};

/**
 * Keyed by `employeePK`. An account not listed has no standing, and taxCertificates returns
 * undefined for it.
 */
const STANDINGS: Readonly<Record<string, Standing>> = {
  '1013': {
    secondFactor: 'EMAIL_TOKEN',
    emailAddresses: [
      { maskedEmail: 'i****@larkmoor.example', unmaskedEmail: 'ines@larkmoor.example' },
      { maskedEmail: 'd*****@mail.example', unmaskedEmail: 'duarte@mail.example' },
    ],
  },
  '1071': { secondFactor: 'DATE_OF_BIRTH' },
  '1072': { secondFactor: 'NONE' },
  '1073': {
    decertifiedFor: 'Your last form has expired.',
    secondFactor: 'NONE',
    hasNoAddress: true,
    allowedWorkflows: [
      { certificationType: 'W8BEN', isOnlineCertificationAllowed: true },
      {
        certificationType: 'W9',
        isOnlineCertificationAllowed: false,
        offlineRequiredReason: 'your taxpayer number was refused too often',
      },
    ],
  },
  '1074': {
    certified: { on: 'W9', date: '2024-01-05' },
    secondFactor: 'NONE',
    locale: 'en-US',
    hasUsIndicia: true,
  },
};

/** Everybody was born on the same day. */
export const DATE_OF_BIRTH = '1984-03-12';

/**
 * Takes a reference to the shared table entry, so certify puts a new object in its place rather
 * than changing it. The cast widens the type, as a string is assigned later.
 */
const certificationOf = keptForAccount(({ identity }) => ({
  standing: STANDINGS[identity.employeePK],
  code: undefined as string | undefined,
}));

/**
 * Each new code overwrites the one before, so only the latest is accepted. The caller has to
 * deliver the returned code.
 */
export const sendTaxCode = (account: Account): string => {
  const code = newCode();
  certificationOf(account).code = code;
  return code;
};

/**
 * `electronicRecordsText` contains paragraph tags; the other texts are plain.
 */
const LEGAL_TEXT: TaxCertificationData['legalText'] = {
  usPersonDefinitionTitle: 'U.S. person',
  usPersonDefinitionText:
    'You are a U.S. person if you are a citizen of the United States, hold a green card, or have lived there long enough to be taxed as a resident.',
  tinDefinitionTitle: 'SSNs and ITINs',
  tinDefinitionText:
    'A Social Security Number, or an Individual Taxpayer Identification Number for those who cannot have one. Both have nine digits.',
  backupWithholdingDefinitionTitle: 'Backup withholding',
  backupWithholdingDefinitionText:
    'A tax that we must take from your proceeds when the IRS has told you that you are subject to it.',
  backupWithholdingTitle: 'Are you exempt from backup withholding?',
  backupWithholdingText:
    'You are exempt if the IRS has never told you that you are subject to backup withholding, or has told you that you no longer are. This is so for most people.',
  backupWithholdingConfirmationTitle: 'Subject to backup withholding',
  backupWithholdingConfirmationText:
    'I certify that the IRS has told me that I am subject to backup withholding.',
  electronicRecordsTitle: 'Electronic records',
  electronicRecordsText:
    '<p>[Zalbrook] keeps this form as an electronic record. Your name, typed or confirmed here, counts as your signature.</p><p>You can ask [Zalbrook] for a copy on paper at any time.</p>',
  affidavitTitle: 'Affidavit of Unchanged Status',
  affidavitText:
    'Under penalties of perjury, I declare that the information on this form has been true since I first held this account.',
  w9Declarations: [
    'I am a U.S. person.',
    'The reporting code for foreign accounts does not apply to me.',
  ],
  w8Declarations: [
    'I am the owner of the income to which this form relates.',
    'I am not a U.S. person.',
    'I will send a new form within 30 days if any of this becomes incorrect.',
  ],
};

/** The certificates of an account whose company has them done here. */
export const taxCertificates = (account: Account): TaxCertificationData | undefined => {
  // Undefined tells the route that this account has no certification here, which it answers with
  // 404.
  const { standing } = certificationOf(account);
  if (!standing) {
    return undefined;
  }
  const { certified, decertifiedFor, secondFactor, emailAddresses } = standing;
  // Both forms carry the same name and address. Only the form that is in force gets an agreement
  // date; the other has null.
  const form = (formId: FormCode) => ({
    formId,
    fields: [
      { fieldId: 'fullName', value: account.identity.name },
      {
        fieldId: 'permanentAddress',
        value: standing.hasNoAddress
          ? null
          : { addressId: 'home', type: 'HOME', addressLine3: null, ...homeAddress(account) },
      },
      { fieldId: 'agreementDate', value: certified?.on === formId ? certified.date : null },
    ],
  });
  return {
    certificationStatus: {
      status: certified ? 'CERTIFIED' : decertifiedFor ? 'DECERTIFIED' : 'NOT_CERTIFIED',
      certificationType: certified?.on,
      decertificationReason: decertifiedFor,
    },
    certificationForms: [form('W9'), form('W8BEN')],
    multiFactorAuthenticationRequirements: [{ type: secondFactor, emailAddresses }],
    allowedWorkflows: standing.allowedWorkflows,
    hasUsIndicia: standing.hasUsIndicia ?? false,
    locale: standing.locale ?? account.dialect.replace('_', '-'),
    mobileTaxCertificationEnabled: true,
    links: {
      w9Form: 'https://tax.example/w-9.pdf',
      w8Form: 'https://tax.example/w-8ben.pdf',
      w9IrsGuide: 'https://tax.example/about-w-9',
      w8IrsGuide: 'https://tax.example/about-w-8ben',
    },
    legalText: LEGAL_TEXT,
  };
};

/** The rules of a form: the field, whether it is wrong, and what is said then. */
const objectionsTo = (
  rules: readonly (readonly [fieldId: string, isWrong: boolean, message: string])[],
): readonly TaxValidationError[] =>
  rules.filter(([, isWrong]) => isWrong).map(([fieldId, , message]) => ({ fieldId, message }));

/**
 * Each hyphen is optional by itself, so "123-45-6789", "123456789" and "123-456789" pass, while
 * eight or ten digits do not.
 */
const isNineDigits = (text: string) => /^\d{3}-?\d{2}-?\d{4}$/.test(text);

/** What is wrong with a form, field by field, however much of it is filled in. */
export const checkForm = (form: FormCode, body: unknown): readonly TaxValidationError[] => {
  // A missing number is treated like an empty one, so the rules below can work on text.
  const identifier = textOf(body, 'taxIdentifier') ?? '';
  // A W9 needs the number in any case. A W8BEN may leave it out, but one that is given must have
  // nine digits too.
  const isIdentifierNeeded = form === 'W9' || identifier !== '';
  // Only an address in the US is held to a ZIP code of exactly five digits: "02110" passes,
  // "02110-1234" and a missing code do not.
  const mailing = fieldOf(body, 'mailingAddress');
  // Its length counts only when the exemption reason is "NONE": then "AB12" is refused, "AB123"
  // passes, and a missing number fails as too short.
  const foreignIdentifier = textOf(body, 'foreignTaxIdentifier') ?? '';

  // The rules are independent, and one field may draw two objections: a W9 with "000-12" is told
  // both about nine digits and about the zeros, "000-12-3456" only about the zeros. The date of
  // birth is checked here for W8BEN alone; for a W9 certify does it, if that is the second factor.
  return objectionsTo([
    [
      'taxIdentifier',
      isIdentifierNeeded && !isNineDigits(identifier),
      'Your taxpayer number must have nine digits.',
    ],
    [
      'taxIdentifier',
      identifier.startsWith('000'),
      'A taxpayer number never begins with three zeros.',
    ],
    [
      'foreignTaxIdentifier',
      textOf(body, 'foreignTaxExemptionReason') === 'NONE' && foreignIdentifier.length < 5,
      'Your foreign tax identifying number is too short.',
    ],
    [
      'mailingAddress',
      textOf(mailing, 'country') === 'US' && !/^\d{5}$/.test(textOf(mailing, 'postalCode') ?? ''),
      'The ZIP code of your mailing address must have five digits.',
    ],
    [
      'dateOfBirth',
      form === 'W8BEN' && textOf(body, 'dateOfBirth') !== DATE_OF_BIRTH,
      "The date of birth you entered doesn't match our records.",
    ],
  ]);
};

/** Passes the check of a single field, and is refused all the same once it is signed for. */
const UNKNOWN_IDENTIFIER = '999999999';

/**
 * Repeats the whole form check before its own rules, so a form never validated beforehand is still
 * checked in full. An empty list means that it was accepted. The number "999-99-9999" passes
 * checkForm and is refused here, after its hyphens are taken out.
 */
export const certify = (
  account: Account,
  form: FormCode,
  body: unknown,
): readonly TaxValidationError[] => {
  const certification = certificationOf(account);
  // The code may still be undefined. The rule for the token therefore tests for that first;
  // otherwise a body without a token would equal a code that was never sent.
  const { standing, code } = certification;
  // Without a standing there is no factor, and neither the code nor the W9's date of birth is
  // asked for.
  const factor = standing?.secondFactor;
  const errors = [
    ...checkForm(form, body),
    ...objectionsTo([
      [
        'taxIdentifier',
        textOf(body, 'taxIdentifier')?.replaceAll('-', '') === UNKNOWN_IDENTIFIER,
        'The IRS does not know your taxpayer number.',
      ],
      [
        'itemTwo',
        form === 'W9' && typeof fieldOf(body, 'itemTwoApplies') !== 'boolean',
        'Tell whether you are exempt from backup withholding.',
      ],
      [
        'countryOfCitizenship',
        form === 'W8BEN' && !textOf(body, 'countryOfCitizenship'),
        'Your country of citizenship is missing.',
      ],
      [
        'agreeToElectronicSignature',
        fieldOf(body, 'agreeToElectronicSignature') !== true,
        'You must agree to electronic records.',
      ],
      [
        'multiFactorToken',
        factor === 'EMAIL_TOKEN' && (!code || textOf(body, 'multiFactorToken') !== code),
        'This code is wrong, or it has expired.',
      ],
      [
        'dateOfBirth',
        form === 'W9' &&
          factor === 'DATE_OF_BIRTH' &&
          textOf(body, 'dateOfBirth') !== DATE_OF_BIRTH,
        "The date of birth you entered doesn't match our records.",
      ],
    ]),
  ];
  // Refused attempts leave both standing and code alone, so the same code can be tried again with
  // a corrected form. Success clears it, so one code serves for one certification. The spread
  // keeps the second factor and the other traits.
  if (standing && errors.length === 0) {
    certification.standing = { ...standing, certified: { on: form, date: today() } };
    certification.code = undefined;
  }
  return errors;
};
