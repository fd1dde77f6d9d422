/*
 * Checks how default methods are found across accounts, and what deleting an account or changing
 * the default does with the answers of the service. A test service records the requests, so the
 * tests can compare the outcome of a change as well as the order of the calls, including the
 * reload that follows each change.
 */
import { json, settle, signIn, startTestService } from '../../core/net/testService';
import { createTestStore } from '../../start/testStore';
import { strings } from '../../core/i18n/strings';
import { deleteBankAccount, getBankAccounts, setBankAccountAsDefault } from './bankAccountsActions';
import { defaultBankAccountId, flatPaymentMethodsList } from './paymentMethods';

const method = (userBankReferenceId: string | number, isDefault?: boolean) => ({
  deliveryMethodCode: 'CASH_ACH',
  userBankReferenceId,
  isDefault,
});

test('the last of several default methods counts', () => {
  // Methods 11 and 31 are both marked as default, and 31 wins because it comes later. The account
  // without methods adds nothing to the flat list, and ids come out as strings whether they went
  // in as numbers or not.
  const data = {
    paymentInstructions: [
      { paymentInstructionId: 1, enabledDeliveryMethods: [method(11, true), method(12)] },
      { paymentInstructionId: '2' },
      { paymentInstructionId: 3, enabledDeliveryMethods: [method(31, true), method('32')] },
    ],
  };
  expect(defaultBankAccountId(data)).toBe('31');
  expect(flatPaymentMethodsList(data).map(one => one.userBankReferenceId)).toEqual([
    '11',
    '12',
    '31',
    '32',
  ]);
  expect([defaultBankAccountId(undefined), flatPaymentMethodsList({})]).toEqual(['', []]);
});

/**
 * The index in each message shows which of several equal codes was picked.
 */
const refusal = (...codes: readonly string[]) =>
  json(422, { errors: codes.map((code, index) => ({ code, message: `${code} ${index}` })) });

const { error_generic: generic } = strings;

// The last two columns are the texts expected after a deletion and after a change of the default,
// where undefined means it was done. Only the deletion reads the messages of a 422. Of the codes
// at 0 to 3, VALIDATION_ERROR stands at 0 and 2, so message 2 is the one shown.
test.each([
  ['changes it', json(200), undefined, undefined],
  ['changes it without a word', new Response(null, { status: 204 }), undefined, undefined],
  [
    'says why not',
    refusal('VALIDATION_ERROR', 'OTHER', 'VALIDATION_ERROR', 'OTHER'),
    'VALIDATION_ERROR 2',
    generic,
  ],
  ['gives another reason', refusal('OTHER'), generic, generic],
  ['gives no reason', json(422), generic, generic],
  ['fails', json(404), generic, generic],
])('the service %s', async (_what, answer, afterDeletion, afterDefaultChange) => {
  signIn();
  // The body of a Response can be read only once, and this answer serves four requests, hence the
  // clone.
  const { requests } = startTestService(() => answer.clone());
  const store = createTestStore();
  expect(await store.dispatch(deleteBankAccount(7))).toBe(afterDeletion);
  expect(await store.dispatch(setBankAccountAsDefault(7))).toBe(afterDefaultChange);
  expect(requests.find(({ method }) => method === 'PATCH')?.body).toBe(
    '[{"op":"replace","path":"/default","value":"true"}]',
  );
  // Whatever it said, somebody else may have changed them.
  await settle();
  // The reloads are not awaited by the changes themselves, so the list is complete only after
  // settle.
  expect(requests.map(({ method }) => method)).toEqual(['DELETE', 'GET', 'PATCH', 'GET']);
});

test('a service that is out of order takes no account away that is shown', async () => {
  signIn();
  startTestService(() => json(200, { data: { paymentInstructions: [] } }));
  const store = createTestStore();
  await store.dispatch(getBankAccounts());
  const { bankAccounts } = store.getState();

  // Starts a new list of requests, so the first load above is not counted below.
  const { requests } = startTestService(() => json(500));
  expect(await store.dispatch(deleteBankAccount(7))).toBe(generic);
  expect(await store.dispatch(setBankAccountAsDefault(7))).toBe(generic);
  await settle();
  // It may have changed them before it failed.
  expect(requests.map(({ method }) => method)).toEqual(['DELETE', 'GET', 'PATCH', 'GET']);
  expect(store.getState().bankAccounts).toEqual(bankAccounts);
});

test('where nobody knows whether an account was deleted, the accounts are loaded afresh', async () => {
  signIn();
  // A Response without a status counts as 200, so here only the unreadable body leaves the outcome
  // open. The promise rejects instead of giving a text, as neither success nor refusal is certain.
  const { requests } = startTestService(() => new Response('<html>'));
  await expect(createTestStore().dispatch(deleteBankAccount(7))).rejects.toEqual({
    type: 'OUTCOME_UNKNOWN',
  });
  await settle();
  expect(requests.map(({ method }) => method)).toEqual(['DELETE', 'GET']);
});
