/*
 * Builds the form for adding a bank account: a page for the country, one for the bank and one for
 * the way of paying. `readDraft` turns a form sent back into a `Draft`, and `formFor` draws all
 * three pages anew from that draft, the memory and any complaints. `partsFor` binds draft and
 * complaints to small builders, so the pages themselves need not look up old values or errors.
 * Element and section ids tie it together: they are the keys of the draft and the complaints, and
 * the ends of the addresses that buttons and pages post to.
 */
import {
  FIELD_VALUE_TYPE_COUNTRY,
  FIELD_VALUE_TYPE_CURRENCY,
  FORM_BUTTON_ACTION_FORM_REQUEST,
  FORM_BUTTON_STYLE_BORDERLESS,
  FORM_BUTTON_STYLE_NORMAL,
  FORM_ELEMENT_TYPE_BUTTON,
  FORM_ELEMENT_TYPE_FIELD,
  FORM_ELEMENT_TYPE_FOOTNOTE,
  FORM_ELEMENT_TYPE_HEADER,
  FORM_ELEMENT_TYPE_SUBHEADER,
  FORM_ELEMENT_TYPE_TEXT,
  FORM_ELEMENT_TYPE_WELL,
  FORM_FIELD_TYPE_INTEGER,
  FORM_FIELD_TYPE_MULTI_SELECT,
  FORM_FIELD_TYPE_SELECT,
  FORM_FIELD_TYPE_TEXT,
  FORM_FIELD_TYPE_TOGGLE_MULTI_SELECT,
  FORM_FIELD_TYPE_TOGGLE_SELECT,
} from '../../../app/forms/formRecords';
import type {
  FormDefinition,
  FormElement,
  FormField,
  FormFieldOption,
  FormSectionError,
} from '../../../app/forms/formRecords';
import { rawStrings_en_US } from '../../../app/strings/en_US';
import { FORM_LINK_TYPE_EXTERNAL, FORM_LINK_TYPE_INTERNAL } from '../../../app/ui/inputs/formLink';
import { VALIDATION_RULE_TYPE_REGEX } from '../../../app/ui/inputs/validationRules';
import { schemeOf } from './bankAccounts';
import type { CashMethod } from './bankAccounts';
import { bankAccountWordsIn } from './bankAccountWords';
import { homeCountry } from '../homeCountry';
import { wordsIn } from '../words';
import type { Account } from '../world';

/** The service keeps nothing of a form until its end: all that it knows comes back with each page. */
export const FORMS = 'rest/participant/v2/payment-instructions/forms';

/**
 * Takes the two-letter codes out of the keys of the app's own strings, so a country is offered
 * once it has a string there. Other keys give an empty array and vanish in `flatMap`.
 */
const COUNTRIES = Object.keys(rawStrings_en_US).flatMap(
  key => /^_CountryCode_([A-Z]{2})$/.exec(key)?.[1] ?? [],
);

/**
 * Used to preselect a currency: a country in this list gets the euro.
 */
const EURO_COUNTRIES: readonly string[] = ['AT', 'BE', 'DE', 'ES', 'FR', 'IE', 'IT', 'NL'];

/**
 * The code beside each currency goes out as `countryCode` and is also matched with the bank's
 * country to choose the preselected one. 'EU' stands for no single country and is matched through
 * `EURO_COUNTRIES`.
 */
const CURRENCIES: Readonly<Record<string, string>> = {
  USD: 'US',
  EUR: 'EU',
  GBP: 'GB',
  CAD: 'CA',
  AUD: 'AU',
  CHF: 'CH',
  JPY: 'JP',
  SEK: 'SE',
};

/** How a bank's number looks in its country. */
const CODES = {
  USA_ABA_NUMBER: { pattern: '^\\d{9}$', example: '011200365' },
  CANADIAN: { pattern: '^\\d{3}-\\d{5}$', example: '614-10202' },
  UK_SORT_CODE: { pattern: '^\\d\\d-?\\d\\d-?\\d\\d$', example: '20-45-77' },
  SWIFT_CODE: { pattern: '^[A-Z]{6}[A-Z0-9]{2}([A-Z0-9]{3})?$', example: 'MRDNCHGG' },
  BSB_CODE: { pattern: '^\\d{3}-?\\d{3}$', example: '062-184' },
} as const;

/**
 * Sent to the app as a rule and tested again when the last page comes in. Empty text passes, as do
 * up to 18 letters without accents, digits, underscores and spaces; a hyphen does not.
 */
export const MEMO = '^[\\w ]{0,18}$';

/** What the participant has filled in so far, by element. */
export type Draft = Readonly<Record<string, readonly string[] | undefined>>;

/** What the service has to know again. The app only hands it back with all the rest. */
export type Memory = { readonly country?: string; readonly hasMoreMethods?: boolean };

/**
 * `memory` travels with the form to the app and back, since it is not kept here between two pages.
 */
export type BankAccountForm = FormDefinition & { readonly memory?: Memory };

const elementsOf = (form: FormDefinition): readonly FormElement[] =>
  (form.sections ?? []).flatMap(({ elements = [] }) => elements);

/**
 * A choice gives the keys of its selected options, perhaps none. Anything else gives exactly one
 * text, which is '' when the field has no value, so an untouched text field reads as [''] and an
 * untouched choice as [].
 */
const valuesOf = ({ value }: FormField): readonly string[] =>
  typeof value === 'object'
    ? (value.options ?? []).flatMap(({ key, selected }) => (selected ? [key] : []))
    : [String(value ?? '')];

/**
 * Elements without a field, such as titles and buttons, are passed over. The pages are merged into
 * one record, so element ids must be unique in the whole form: of two alike, the later would win.
 */
export const readDraft = (form: BankAccountForm): Draft =>
  Object.fromEntries(
    elementsOf(form).flatMap(({ elementId, field }) =>
      field ? [[elementId, valuesOf(field)] as const] : [],
    ),
  );

/** By element or section. */
type Complaints = {
  /**
   * Keyed by element id; the message shows at that field.
   */
  readonly fields?: Readonly<Record<string, string>>;
  /**
   * Keyed by section id, with one error for a page.
   */
  readonly sections?: Readonly<Record<string, FormSectionError>>;
  /**
   * Messages about the form as a whole, which end up in `formErrors`.
   */
  readonly form?: readonly string[];
};

/**
 * The pattern goes out as base64url text and not as it is written, so whoever reads the rule has
 * to decode it first.
 */
const rule = (pattern: string, errorMessage: string) => ({
  validationRuleType: VALIDATION_RULE_TYPE_REGEX,
  value: Buffer.from(pattern).toString('base64url'),
  errorMessage,
});

/**
 * `Intl` wants a hyphen where the dialect has an underscore: 'en_US' becomes 'en-US'. The code
 * itself is shown when there is no name for it. `of` throws a RangeError for text that is not
 * shaped like a region code.
 */
export const countryIn = ({ dialect }: Account, country: string): string =>
  new Intl.DisplayNames([dialect.replace('_', '-')], { type: 'region' }).of(country) ?? country;

const currencyIn = ({ dialect }: Account, currency: string): string =>
  new Intl.DisplayNames([dialect.replace('_', '-')], { type: 'currency' }).of(currency) ?? currency;

/** The usual one first. */
export const methodsFor = (
  country: string,
  hasMore: boolean,
): readonly [CashMethod, ...CashMethod[]] => {
  // The wire is added as a second way when more are asked for, but not where it is the usual one
  // already, so no method is listed twice. There is always a first one, on which the preselection
  // and the fallback at the end of the form rely.
  const { method } = schemeOf(country);
  return hasMore && method !== 'CASH_WIRE' ? [method, 'CASH_WIRE'] : [method];
};

/** What pages are made of, as it looks with what has been filled in. */
const partsFor = (draft: Draft, { fields = {}, sections = {} }: Complaints) => {
  // Has no `field`, so `readDraft` skips it when the form comes back.
  const shown = (elementId: string, elementType: string, value: string): FormElement => ({
    elementId,
    elementType,
    value,
  });
  // `more` may override `editable`, but `fieldErrors` comes last, so errors come from the
  // complaints alone.
  const field = (elementId: string, more: FormField): FormElement => ({
    elementId,
    elementType: FORM_ELEMENT_TYPE_FIELD,
    field: {
      editable: true,
      ...more,
      fieldErrors: fields[elementId] ? [{ errorMessage: fields[elementId] }] : [],
    },
  });
  // `more` is spread after the value, and its type leaves `value` out so that it cannot replace
  // what was filled in.
  const typed = (elementId: string, more: Omit<FormField, 'value'>) =>
    field(elementId, { value: draft[elementId]?.[0] ?? '', ...more });
  // What was chosen goes before the option's own `selected`, which counts only while the draft
  // lacks this element. An emptied choice is [] in the draft, so `includes` gives false and the
  // preselection does not come back.
  const select = (
    elementId: string,
    options: readonly FormFieldOption[],
    more: Omit<FormField, 'value'>,
    valueType = 'OPTION',
  ) =>
    field(elementId, {
      value: {
        valueType,
        options: options.map(option => ({
          ...option,
          selected: draft[elementId]?.includes(option.key) ?? option.selected ?? false,
        })),
      },
      ...more,
    });
  // The id is also the last part of the address, so a button works only if a form route has that
  // same path: 'atHome' or 'moreMethods'.
  const button = (elementId: string, label: string, style: string): FormElement => ({
    elementId,
    elementType: FORM_ELEMENT_TYPE_BUTTON,
    label,
    style,
    action: { actionType: FORM_BUTTON_ACTION_FORM_REQUEST, uri: `${FORMS}/${elementId}` },
  });
  // As with buttons, `sectionId` names the address the page is sent to and the key of its
  // complaint.
  const page = (sectionId: string, elements: readonly FormElement[], nextSectionText: string) => ({
    sectionId,
    sectionEndpoint: `${FORMS}/${sectionId}`,
    sectionErrors: sections[sectionId] ? [sections[sectionId]] : [],
    nextSectionText,
    elements,
  });

  return { shown, field, typed, select, button, page };
};

type Parts = ReturnType<typeof partsFor>;

/**
 * Countries are sorted by their names in the participant's language, under the rules of that
 * language, and not by code. None is preselected: one is marked only when the draft has it, even
 * though `formFor` falls back on the home country for the other pages.
 */
const wherePage = (account: Account, { shown, select, button, page }: Parts) => {
  const words = bankAccountWordsIn(account.dialect);
  return page(
    'where',
    [
      shown('whereTitle', FORM_ELEMENT_TYPE_HEADER, words.where),
      shown('whereText', FORM_ELEMENT_TYPE_TEXT, words.whereText),
      button('atHome', words.atHome, FORM_BUTTON_STYLE_BORDERLESS),
      select(
        'country',
        COUNTRIES.map(key => ({ key, description: countryIn(account, key) })).sort((one, other) =>
          one.description.localeCompare(other.description, account.dialect.replace('_', '-')),
        ),
        { fieldType: FORM_FIELD_TYPE_SELECT, required: true },
        FIELD_VALUE_TYPE_COUNTRY,
      ),
    ],
    words.next,
  );
};

const bankPage = (account: Account, country: string, { shown, typed, select, page }: Parts) => {
  const words = bankAccountWordsIn(account.dialect);
  const { identifierType, hasIban } = schemeOf(country);
  const code = CODES[identifierType];
  // Shared by the number and its repetition. An IBAN has letters and so needs a text field: two
  // letters, then 13 to 32 letters, digits or spaces. One of 22 characters written in groups of
  // four has 5 spaces, so 25 follow the country and it passes. Elsewhere 6 to 12 digits are
  // wanted.
  const number = {
    fieldType: hasIban ? FORM_FIELD_TYPE_TEXT : FORM_FIELD_TYPE_INTEGER,
    required: true,
    validationRules: [
      hasIban
        ? rule('^[A-Z]{2}[A-Z0-9 ]{13,32}$', words.ibanFormat)
        : rule('^\\d{6,12}$', words.numberFormat),
    ],
  };
  // The repeated number drops the rules of the first, as it is compared with it when the page
  // comes in. The currency starts from the bank's country: DE is matched as 'EU' and marks EUR, US
  // marks USD, and a country that fits no entry marks nothing.
  return page(
    'bank',
    [
      shown(
        'bankTitle',
        FORM_ELEMENT_TYPE_HEADER,
        words.yourBank.replace('{0}', countryIn(account, country)),
      ),
      shown('bankNotice', FORM_ELEMENT_TYPE_WELL, words.onStatement),
      typed('bankName', {
        fieldType: FORM_FIELD_TYPE_TEXT,
        label: words.bankName,
        required: false,
      }),
      typed('code', {
        fieldType: FORM_FIELD_TYPE_TEXT,
        label: words[identifierType],
        required: true,
        link: {
          linkType: FORM_LINK_TYPE_INTERNAL,
          internalLinkTitle: words[identifierType],
          internalLinkBody: words.codeHelp.replace('{0}', code.example),
        },
        validationRules: [rule(code.pattern, words.codeFormat.replace('{0}', code.example))],
      }),
      typed('accountNumber', {
        ...number,
        label: hasIban ? words.iban : words.accountNumber,
        link: { linkType: FORM_LINK_TYPE_EXTERNAL, externalLink: 'https://example.com/accounts' },
      }),
      typed('sameNumber', {
        ...number,
        label: words.sameNumber,
        description: words.sameNumberText,
        validationRules: [],
      }),
      shown('currencyTitle', FORM_ELEMENT_TYPE_SUBHEADER, words.accountCurrency),
      select(
        'currency',
        Object.entries(CURRENCIES).map(([key, countryCode]) => ({
          key,
          description: currencyIn(account, key),
          countryCode,
          selected: countryCode === (EURO_COUNTRIES.includes(country) ? 'EU' : country),
        })),
        { fieldType: FORM_FIELD_TYPE_SELECT, required: true },
        FIELD_VALUE_TYPE_CURRENCY,
      ),
    ],
    words.next,
  );
};

const payPage = (
  account: Account,
  draft: Draft,
  { country, hasMoreMethods }: Required<Memory>,
  { shown, field, typed, select, button, page }: Parts,
) => {
  const words = bankAccountWordsIn(account.dialect);
  const ways = wordsIn(account.dialect);
  // Masked below to the last four characters: '12345678' shows as '•••• 5678'. The whole number
  // goes along for unmasking. It is missing until the bank page has been filled in, and then
  // counts as empty.
  const accountNumber = draft.accountNumber?.[0] ?? '';
  // Holder and number are for reading only and have ids of their own, so they do not overwrite
  // `accountNumber` in the draft. The currencies offered are those chosen on the bank page, and
  // the first method is the one preselected.
  return {
    ...page(
      'pay',
      [
        shown('payTitle', FORM_ELEMENT_TYPE_HEADER, words.howPaid),
        field('holder', {
          fieldType: FORM_FIELD_TYPE_TEXT,
          editable: false,
          label: words.holder,
          value: account.identity.name,
        }),
        field('givenNumber', {
          fieldType: FORM_FIELD_TYPE_TEXT,
          editable: false,
          label: schemeOf(country).hasIban ? words.iban : words.accountNumber,
          masked: {
            maskedValue: `•••• ${accountNumber.slice(-4)}`,
            unmaskedValue: accountNumber,
          },
        }),
        shown('methodsTitle', FORM_ELEMENT_TYPE_SUBHEADER, words.paymentMethods),
        select(
          'methods',
          methodsFor(country, hasMoreMethods).map((key, index) => ({
            key,
            description: ways[key],
            selected: index === 0,
          })),
          { fieldType: FORM_FIELD_TYPE_MULTI_SELECT, required: true },
        ),
        button('moreMethods', words.moreMethods, FORM_BUTTON_STYLE_NORMAL),
        shown('currenciesTitle', FORM_ELEMENT_TYPE_SUBHEADER, words.bankTakes),
        select(
          'currencies',
          (draft.currency ?? []).map(key => ({ key, description: currencyIn(account, key) })),
          { fieldType: FORM_FIELD_TYPE_SELECT, editable: false },
        ),
        shown('noticesTitle', FORM_ELEMENT_TYPE_SUBHEADER, words.notices),
        select(
          'notices',
          [
            { key: 'SENT', description: words.whenSent },
            { key: 'CHANGED', description: words.whenChanged, selected: true, editable: false },
          ],
          { fieldType: FORM_FIELD_TYPE_TOGGLE_MULTI_SELECT },
        ),
        // The app passes over fields of this type.
        select('advice', [{ key: 'YES' }], { fieldType: FORM_FIELD_TYPE_TOGGLE_SELECT }),
        typed('memo', {
          fieldType: FORM_FIELD_TYPE_TEXT,
          label: words.memo,
          required: false,
          validationRules: [rule(MEMO, words.memoText)],
        }),
        shown('payNote', FORM_ELEMENT_TYPE_FOOTNOTE, words.footnote),
      ],
      words.add,
    ),
    skipSectionText: words.useUsual,
  };
};

/** The whole form with what has been filled in, and with what is wrong with it. */
export const formFor = (
  account: Account,
  draft: Draft,
  { hasMoreMethods = false }: Memory = {},
  complaints: Complaints = {},
): BankAccountForm => {
  // One set of builders serves all three pages, so each finds its own values and errors by id.
  const parts = partsFor(draft, complaints);
  // Without a chosen country, as on the first request, the later pages are drawn for the home
  // country.
  const country = draft.country?.[0] ?? homeCountry(account);
  // The country is worked out anew from the draft; of the memory handed in, just `hasMoreMethods`
  // is read. The 'where' route compares the remembered country with the next choice to notice a
  // change.
  const memory = { country, hasMoreMethods };
  // Not complete until the route of the last page overrides `formComplete`.
  return {
    formTitle: bankAccountWordsIn(account.dialect).title,
    formType: 'PAYMENT_INSTRUCTION',
    sections: [
      wherePage(account, parts),
      bankPage(account, country, parts),
      payPage(account, draft, memory, parts),
    ],
    formComplete: false,
    formErrors: (complaints.form ?? []).map(errorMessage => ({ errorMessage })),
    memory,
  };
};
