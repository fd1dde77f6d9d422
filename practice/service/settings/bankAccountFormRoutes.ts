/*
 * Takes the bank account form through its pages, from an empty one to a stored account. The first
 * request gets a blank form; after that each page or button posts the whole form, which
 * `formRoute` turns into a draft and a memory. Each answer is the form drawn again, with
 * complaints where the input does not do. Nothing is stored until 'pay' finds no fault with memo
 * and number and calls `addBankAccount`.
 */
import {
  FORM_ACTION_TYPE_CONTACT_SUPPORT,
  FORM_ACTION_TYPE_CONTACT_SUPPORT_AND_SIGN_OUT,
  FORM_ACTION_TYPE_DISMISS,
  FORM_ACTION_TYPE_LINK,
  FORM_ACTION_TYPE_NEXT_SECTION,
  FORM_ACTION_TYPE_SIGN_OUT,
  FORM_ERROR_TYPE_ERROR,
  FORM_ERROR_TYPE_WARNING,
} from '../../../app/forms/formRecords';
import type { FormSectionError } from '../../../app/forms/formRecords';
import { countryIn, formFor, FORMS, MEMO, methodsFor, readDraft } from './bankAccountForm';
import type { BankAccountForm, Draft, Memory } from './bankAccountForm';
import { addBankAccount, schemeOf } from './bankAccounts';
import { bankAccountWordsIn } from './bankAccountWords';
import { homeCountry } from '../homeCountry';
import { json } from '../routes';
import type { Route } from '../routes';
import type { Account } from '../world';

const UNPAYABLE_COUNTRIES: readonly string[] = ['CU', 'IR', 'SY'];

const SUSPICIOUS_COUNTRY = 'KP';

/** Any bank's number is right but those that begin so. */
const NO_BANK = '000';

/** An account whose number ends so is closed. */
const CLOSED = '0000';

/**
 * The first case that fits wins. The suspicious country comes first and offers no way to pick
 * another one, the unpayable ones may be dismissed, and a country paid by wire gets a mere warning
 * with an action to go on. Undefined means no objection.
 */
const objectionToCountry = (account: Account, country: string): FormSectionError | undefined => {
  const words = bankAccountWordsIn(account.dialect);
  const dismissal = { actionType: FORM_ACTION_TYPE_DISMISS, label: words.otherCountry };
  if (country === SUSPICIOUS_COUNTRY) {
    return {
      errorType: FORM_ERROR_TYPE_ERROR,
      title: words.needsCheck,
      errorMessage: words.needsCheckText,
      actions: [
        {
          actionType: FORM_ACTION_TYPE_CONTACT_SUPPORT_AND_SIGN_OUT,
          label: words.askUsAndSignOut,
        },
        { actionType: FORM_ACTION_TYPE_SIGN_OUT, label: words.signOut },
      ],
    };
  }
  if (UNPAYABLE_COUNTRIES.includes(country)) {
    return {
      errorType: FORM_ERROR_TYPE_ERROR,
      title: words.notPayable,
      errorMessage: words.notPayableText.replace('{0}', countryIn(account, country)),
      actions: [dismissal, { actionType: FORM_ACTION_TYPE_CONTACT_SUPPORT, label: words.askUs }],
    };
  }
  if (schemeOf(country).method === 'CASH_WIRE') {
    return {
      errorType: FORM_ERROR_TYPE_WARNING,
      title: words.byWire,
      errorMessage: words.byWireText.replace('{0}', countryIn(account, country)),
      actions: [
        { actionType: FORM_ACTION_TYPE_NEXT_SECTION, label: words.goOn },
        dismissal,
        {
          actionType: FORM_ACTION_TYPE_LINK,
          label: words.readMore,
          uri: 'https://example.com/wires',
        },
      ],
    };
  }
  return undefined;
};

/** Each page, and each button on one, sends the form to an address of its own. */
const formRoute = (
  path: string,
  answer: (account: Account, draft: Draft, memory: Memory | undefined) => BankAccountForm,
): Route => ({
  method: 'POST',
  path: `${FORMS}/${path}`,
  // A form without memory is fine, as `formFor` then uses its defaults.
  answer: ({ account, body }) => {
    const form = body as BankAccountForm;
    return json({ data: answer(account, readDraft(form), form.memory) });
  },
});

/**
 * Takes the first value without any white space, so 'DE12 3456' and 'DE123456' are the same
 * number. A missing one gives '', which is why callers fall back with `||` and not `??`.
 */
const typedIn = (draft: Draft, id: string): string => draft[id]?.[0]?.replace(/\s/g, '') ?? '';

export const bankAccountFormRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: FORMS,
    answer: ({ account }) => json({ data: formFor(account, {}) }),
  },
  formRoute('atHome', account => formFor(account, { country: [homeCountry(account)] })),
  formRoute('where', (account, draft, memory) => {
    // The remembered country is the one the form was last drawn for. The same choice again keeps
    // the bank's details; another starts a draft with nothing but the country. The form is drawn
    // for the new country even if there is an objection.
    const country = typedIn(draft, 'country');
    const objection = objectionToCountry(account, country);
    // What was filled in about a bank elsewhere is of no use.
    return formFor(account, memory?.country === country ? draft : { country: [country] }, memory, {
      sections: objection && { where: objection },
    });
  }),
  formRoute('bank', (account, draft, memory) => {
    const words = bankAccountWordsIn(account.dialect);
    const isSame = typedIn(draft, 'accountNumber') === typedIn(draft, 'sameNumber');
    // Both complaints can show at once. A condition that is false spreads to nothing, so no key is
    // left for a field that is right.
    return formFor(account, draft, memory, {
      fields: {
        ...(typedIn(draft, 'code').startsWith(NO_BANK) && { code: words.noSuchBank }),
        ...(!isSame && { sameNumber: words.otherNumber }),
      },
    });
  }),
  formRoute('moreMethods', (account, draft) => formFor(account, draft, { hasMoreMethods: true })),
  formRoute('pay', (account, draft, memory) => {
    const words = bankAccountWordsIn(account.dialect);
    const memo = draft.memo?.[0];
    const accountNumber = typedIn(draft, 'accountNumber');
    // An empty memo is skipped, since it need not be given. A bad one is refused before anything
    // is stored.
    if (memo && !new RegExp(MEMO).test(memo)) {
      return formFor(account, draft, memory, { fields: { memo: words.memoText } });
    }
    // This complaint belongs to no single field: '12340000' brings up two messages for the whole
    // form.
    if (accountNumber.endsWith(CLOSED)) {
      return formFor(account, draft, memory, { form: [words.closedAccount, words.checkNumber] });
    }
    const country = typedIn(draft, 'country') || homeCountry(account);
    // The wire counts as offered here even if the button for more methods was never pressed.
    const offered = methodsFor(country, true);
    // Filtering what is offered, and not what was sent, drops unknown methods and keeps the usual
    // one in front. If nothing is left, the usual one is taken.
    const chosen = offered.filter(method => draft.methods?.includes(method));
    addBankAccount(account, {
      holder: account.identity.name,
      bank: {
        country,
        currency: typedIn(draft, 'currency') || 'USD',
        name: draft.bankName?.[0],
        code: typedIn(draft, 'code'),
        accountNumber,
      },
      methods: chosen.length > 0 ? chosen : [offered[0]],
      memo: memo || undefined,
    });
    // Reached only after the account has been added; `formComplete` must follow the spread, which
    // brings a false of its own.
    return { ...formFor(account, draft, memory), formComplete: true };
  }),
];
