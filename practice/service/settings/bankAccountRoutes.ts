/*
 * Lists the bank accounts of a participant, removes one and changes the default way of being paid.
 * The state lies behind the functions of `bankAccounts`; these routes check the request, call them
 * and choose the status.
 */
import { fieldOf, textOf } from '../record';
import {
  bankAccountsOf,
  isDefault,
  paymentInstructionsOf,
  removeBankAccount,
  setDefaultMethod,
} from './bankAccounts';
import { bankAccountWordsIn } from './bankAccountWords';
import { json, notFound, refusal } from '../routes';
import type { Route } from '../routes';
import type { Account } from '../world';

const PAYMENT_INSTRUCTIONS = 'rest/participant/v2/payment-instructions';

/** One company pays everybody by itself. */
const isPaidByPayroll = ({ identity }: Account): boolean => identity.company === 'quillfern';

export const bankAccountRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: PAYMENT_INSTRUCTIONS,
    // Payment by the company does not hide the list; it turns off adding and sends a text that
    // says why.
    answer: ({ account }) =>
      json({
        data: {
          paymentInstructions: paymentInstructionsOf(account),
          addBankAccountsAllowed: !isPaidByPayroll(account),
          warningForCannotAddBankAccount: isPaidByPayroll(account)
            ? bankAccountWordsIn(account.dialect).payroll
            : undefined,
        },
      }),
  },
  {
    method: 'DELETE',
    path: `${PAYMENT_INSTRUCTIONS}/:id`,
    answer: ({ account, params }) => {
      const accounts = bankAccountsOf(account);
      // The id in the address is text, so the stored one is made text before comparing.
      const removed = accounts.find(({ id }) => String(id) === params.id);
      if (!removed) {
        return notFound();
      }
      // The default account cannot go while there are others; as the last one it can.
      if (accounts.length > 1 && isDefault(account, removed)) {
        const message = bankAccountWordsIn(account.dialect).defaultInUse;
        return json({ errors: [{ code: 'VALIDATION_ERROR', message }] }, 422);
      }
      removeBankAccount(account, removed);
      return json({});
    },
  },
  {
    method: 'PATCH',
    path: `${PAYMENT_INSTRUCTIONS}/:key`,
    answer: ({ account, params, body }) => {
      // The first change in the array is read and any after it are ignored. Its value has to be
      // the text 'true'; a boolean is refused with 400.
      const change = Array.isArray(body) ? body[0] : undefined;
      if (textOf(change, 'path') !== '/default' || fieldOf(change, 'value') !== 'true') {
        return refusal(400, 'UNKNOWN_CHANGE');
      }
      return setDefaultMethod(account, params.key ?? '') ? json({}) : notFound();
    },
  },
];
