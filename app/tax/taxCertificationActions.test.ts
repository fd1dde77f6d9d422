import { Alert } from 'react-native';

import { setCurrentNavigator, type NavigationHandle } from '../core/navigation/navigation';
import {
  SCREEN_TAX_CERTIFICATION_COMPLETE,
  SCREEN_TAX_CERTIFICATION_VALIDATION_ERRORS,
  SCREEN_TAX_CERTIFICATION_W8_DATE_OF_BIRTH,
  SCREEN_TAX_CERTIFICATION_CITIZENSHIP_COUNTRY,
  SCREEN_TAX_CERTIFICATION_W8_TAX_IDENTIFIER,
} from '../core/navigation/routeNames';
import { json, settle, signIn, startTestService } from '../core/net/testService';
import type { AppAction } from '../core/store/types';
import { createTestStore } from '../start/testStore';
import {
  answerTaxQuestion,
  endTaxCertificationWorkflow,
  partiallyValidateFormField,
  showTaxOutcome,
  submitTaxCertificationForm,
} from './taxCertificationActions';
import type { SecondFactor, TaxForm } from './taxCertificationRecords';
import {
  changeW8Form,
  changeW9Form,
  fillTaxForms,
  openTaxCertification,
  selectTaxCertification,
  selectTaxForms,
  setMultifactorInput,
  setTaxCertificationFlow,
  taxCertificationRequest,
} from './taxCertificationSlice';

/** A session in the middle of a form; what the participant sees next is an alert or another page. */
const start = (
  answer: () => Response | Promise<Response>,
  form: TaxForm,
  type: SecondFactor = 'NONE',
) => {
  const seen: unknown[] = [];
  jest.spyOn(Alert, 'alert').mockImplementation((title, message = '') => {
    seen.push(title + message);
  });
  setCurrentNavigator({
    dispatch: action => {
      const { payload } = typeof action === 'function' ? { payload: undefined } : action;
      seen.push(JSON.stringify(payload).match(/"name":"(\w+)"/)?.[1]);
    },
    goBack: () => undefined,
  });
  signIn();
  startTestService(answer);
  const store = createTestStore();
  store.dispatch(
    fillTaxForms({
      certificationForms: [],
      multiFactorAuthenticationRequirements: [{ type }],
    }),
  );
  store.dispatch(setTaxCertificationFlow(form));
  return { store, seen };
};

const errors = (...fieldIds: readonly string[]) => ({
  errors: fieldIds.map(fieldId => ({ fieldId, message: `Wrong ${fieldId}.` })),
});

const PROBLEM = "There was a problemThat didn't work, for some reason. Please try again.";

test.each<[number, object | null, SecondFactor, string]>([
  [200, {}, 'NONE', SCREEN_TAX_CERTIFICATION_COMPLETE],
  [204, {}, 'EMAIL_TOKEN', SCREEN_TAX_CERTIFICATION_COMPLETE],
  [422, errors(), 'NONE', PROBLEM],
  [422, {}, 'NONE', PROBLEM],
  [422, null, 'NONE', PROBLEM],
  [500, {}, 'NONE', PROBLEM],
  [422, errors('taxIdentifier'), 'NONE', SCREEN_TAX_CERTIFICATION_VALIDATION_ERRORS],
  [422, errors('taxIdentifier', 'multiFactorToken'), 'EMAIL_TOKEN', 'Wrong multiFactorToken.'],
  [422, errors('multiFactorToken'), 'NONE', SCREEN_TAX_CERTIFICATION_VALIDATION_ERRORS],
  [422, errors('dateOfBirth'), 'DATE_OF_BIRTH', 'Wrong dateOfBirth.'],
])('a signed form, answered with %i %j by %s, leads to %s', async (status, body, factor, next) => {
  const { store, seen } = start(
    () => (status === 204 ? new Response(null, { status }) : json(status, body)),
    'W-9',
    factor,
  );
  store.dispatch(showTaxOutcome(await store.dispatch(submitTaxCertificationForm())));
  expect(seen).toEqual([next]);
});

const lookedUp = (status: string) =>
  json(200, { data: { certificationForms: [], certificationStatus: { status }, locale: 'fr' } });

const UNKNOWN = { type: 'OUTCOME_UNKNOWN' };

test.each<[string, Response, unknown]>([
  ['is looked up', lookedUp('NOT_CERTIFIED'), UNKNOWN],
  ['was taken when they are certified by now', lookedUp('CERTIFIED'), []],
  ['stays in doubt where that fails', json(500), UNKNOWN],
])('a form that may have been taken %s', async (_, answer, outcome) => {
  const answers = [new Response('<html>'), answer];
  const { store } = start(() => answers.shift() ?? json(500), 'W-9');
  store.dispatch(taxCertificationRequest.responseAction({ certificationForms: [], locale: 'en' }));
  const submission = store.dispatch(submitTaxCertificationForm());
  expect(await submission.catch((failure: unknown) => failure)).toEqual(outcome);
  // The pages of the form go on with what they have.
  expect(selectTaxCertification(store.getState())?.locale).toBe('en');
});

const refused = errors('taxIdentifier').errors;

test.each<[string, readonly AppAction[], Response, unknown]>([
  ['the same', [], json(422, errors('taxIdentifier')), []],
  ['the same, after a way back', [changeW9Form({ itemTwo: '' })], json(500), []],
  ['the same with another code', [setMultifactorInput({ emailToken: '2' })], json(500), []],
  [
    'a corrected one',
    [changeW9Form({ taxIdentifier: '2' })],
    json(422, errors('taxIdentifier')),
    refused,
  ],
  ['a corrected one, out of order', [changeW9Form({ taxIdentifier: '2' })], json(500), undefined],
  ['a corrected one, lost too', [changeW9Form({ taxIdentifier: '2' })], json(504), UNKNOWN],
  [
    'the other form',
    [setTaxCertificationFlow('W-8BEN')],
    json(422, errors('taxIdentifier')),
    refused,
  ],
])('after a form that was taken late, %s is told of as it is', async (_, changes, answer, told) => {
  const answers = [json(504), lookedUp('NOT_CERTIFIED'), answer];
  const { store } = start(() => answers.shift() ?? lookedUp('CERTIFIED'), 'W-9', 'EMAIL_TOKEN');
  const submit = () =>
    store.dispatch(submitTaxCertificationForm()).catch((failure: unknown) => failure);
  expect(await submit()).toEqual(UNKNOWN);
  changes.forEach(change => store.dispatch(change));
  expect(await submit()).toEqual(told);
});

test.each<[number, object, boolean, string | undefined]>([
  [200, {}, true, SCREEN_TAX_CERTIFICATION_CITIZENSHIP_COUNTRY],
  [500, {}, true, SCREEN_TAX_CERTIFICATION_CITIZENSHIP_COUNTRY],
  [422, errors('taxIdentifier'), true, SCREEN_TAX_CERTIFICATION_CITIZENSHIP_COUNTRY],
  [422, errors('dateOfBirth', 'taxIdentifier'), true, 'Wrong dateOfBirth.'],
  [422, errors('dateOfBirth', 'dateOfBirth'), true, '• Wrong dateOfBirth.\n\n• Wrong dateOfBirth.'],
  [422, errors('dateOfBirth'), false, undefined],
  [200, {}, false, undefined],
])('a date answered with %i %j, on a page in view: %p, leads to %p', async (...row) => {
  const [status, body, isFocused, next] = row;
  const { store, seen } = start(() => json(status, body), 'W-8BEN');
  const navigation = { isFocused: () => isFocused } as NavigationHandle;
  const page = { navigation, route: { name: SCREEN_TAX_CERTIFICATION_W8_DATE_OF_BIRTH } };
  await Promise.all([
    store.dispatch(partiallyValidateFormField('dateOfBirth', page)),
    store.dispatch(partiallyValidateFormField('dateOfBirth', page)),
  ]);
  expect(seen).toEqual(next === undefined ? [] : [next]);
});

test('of two fast taps on different answers, the first one counts', () => {
  const { store, seen } = start(() => json(200, {}), 'W-8BEN');
  const page = {
    navigation: { isFocused: () => seen.length === 0 } as NavigationHandle,
    route: { name: SCREEN_TAX_CERTIFICATION_CITIZENSHIP_COUNTRY },
  };
  store.dispatch(answerTaxQuestion(page, changeW8Form({ countryOfCitizenship: 'DE' })));
  store.dispatch(answerTaxQuestion(page, changeW8Form({ countryOfCitizenship: 'GH' })));
  expect(selectTaxForms(store.getState()).w8.countryOfCitizenship).toBe('DE');
  expect(seen).toEqual([SCREEN_TAX_CERTIFICATION_W8_TAX_IDENTIFIER]);
});

test.each<[string, () => Response | Promise<Response>]>([
  ['is asked for more at sign-in', () => json(200, { data: ['EXCHANGE_AGREEMENT_NYSE'] })],
  ['has no connection', () => Promise.reject(new Error('No connection'))],
  ['gets no answer', () => new Promise(() => {})],
])('who has certified again gets back to the settings, also who %s', async (_, answer) => {
  // A request without an answer would wait longer than the test.
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  const { store, seen } = start(answer, 'W-9');
  store.dispatch(openTaxCertification(true));
  const close = jest.fn();
  const modal = {
    canGoBack: () => true,
    dispatch: close,
    getState: () => ({ key: 'main', type: 'stack' }),
  };
  const navigation = { getParent: () => modal } as unknown as NavigationHandle;
  const page = { navigation, route: { name: SCREEN_TAX_CERTIFICATION_COMPLETE } };

  void store.dispatch(endTaxCertificationWorkflow(page));
  await settle();
  expect(close).toHaveBeenCalledTimes(1);
  expect(seen).toEqual([]);
  jest.useRealTimers();
});
