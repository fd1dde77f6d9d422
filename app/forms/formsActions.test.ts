/*
 * Runs the form thunks against a test store and a test service. Each test opens the form on its
 * first page with a queue of answers to what it will send, presses Next or a button, and then
 * looks at the page in view, the requests, the alerts and the success callback. The queue is used
 * up in order, so the answers must be listed in the order of the requests.
 */
import { Alert } from 'react-native';

import type { NavigationHandle } from '../core/navigation/navigation';
import { json, settle, signIn, startTestService } from '../core/net/testService';
import { createTestStore } from '../start/testStore';
import { beginFormSchemaWorkflow, handleButtonAction, nextFormSchemaSection } from './formsActions';
import {
  PAYMENT_INSTRUCTIONS_WORKFLOW,
  previousFormSchemaSection,
  resetForm,
  setFormField,
  setFormSelectOption,
} from './formsSlice';

/**
 * The null members and the unknown one must all go back as they came.
 */
const field = {
  elementId: 'name',
  field: { value: null, comment: 'unknown', fieldErrors: null },
};
/**
 * The null between the options checks that choosing keeps the list whole.
 */
const choice = {
  elementId: 'way',
  field: { value: { options: [{ key: 'a', selected: true }, null, { key: 'b' }] } },
};

/**
 * Only the second page has no endpoint, so Next sends something from the first and the third. The
 * third is the last page, where Next hands the form in.
 */
const form = {
  formTitle: null,
  version: 7,
  sections: [
    { sectionId: 'one', elements: [field, choice], sectionEndpoint: 'one' },
    { sectionId: 'two', elements: null, sectionErrors: null },
    { sectionId: 'three', elements: [field], sectionEndpoint: 'three' },
  ],
};

/**
 * Members given here replace those of the form at the top level only.
 */
const answerWith = (more: object) => json(200, { data: { ...form, ...more } });

const withSection = (sectionId: string, more: object) => ({
  sections: form.sections.map(one => (one.sectionId === sectionId ? { ...one, ...more } : one)),
});

const alert = jest.spyOn(Alert, 'alert').mockImplementation();
// Tests read the first recorded call, so calls of an earlier test must not linger.
beforeEach(() => alert.mockClear());

/** On the first page, with the answers that the service has ready. */
const openForm = async (...answers: readonly (Response | Promise<Response>)[]) => {
  signIn();
  const waiting = [...answers];
  // Fetching the form does not use up an answer. A send beyond the queue gets a 500.
  const { requests } = startTestService(({ method }) =>
    method === 'GET' ? answerWith({}) : (waiting.shift() ?? json(500)),
  );
  const store = createTestStore();
  const onSuccess = jest.fn();
  await store.dispatch(beginFormSchemaWorkflow({ flow: PAYMENT_INSTRUCTIONS_WORKFLOW, onSuccess }));
  const page = () => store.getState().forms.schema.currentSection;
  // Reads the page at the moment of the call. The navigation may be empty, because it is used only
  // to close the modal after a form was handed in.
  const goOn = async () => store.dispatch(nextFormSchemaSection(page(), {} as NavigationHandle));
  // Moves the state from the first page to the third without sending anything, so no answer of the
  // queue is spent.
  const goToLastPage = () => {
    store.dispatch({ type: 'NEXT_SECTION_ACTION' });
    store.dispatch({ type: 'NEXT_SECTION_ACTION' });
  };
  return { store, requests, onSuccess, page, goOn, goToLastPage };
};

test('sends back the whole form, with what was filled in on the page in view', async () => {
  const { store, requests, page, goOn } = await openForm(answerWith({}));
  store.dispatch(setFormField('name', 'Anna'));
  // Choosing b takes the choice from a, as the expected body shows.
  store.dispatch(setFormSelectOption('way', 'b', true, false));
  await goOn();
  expect(JSON.parse(requests.at(-1)?.body ?? '')).toEqual({
    ...form,
    ...withSection('one', {
      elements: [
        { ...field, field: { ...field.field, value: 'Anna' } },
        {
          ...choice,
          field: {
            value: { options: [{ key: 'a', selected: false }, null, { key: 'b', selected: true }] },
          },
        },
      ],
    }),
  });
  // The second page goes nowhere by itself.
  await goOn();
  // Two presses of Next have led to the third page with a single POST, the one from the first
  // page.
  expect([page(), requests.filter(({ method }) => method === 'POST')]).toEqual([
    'three',
    [expect.anything()],
  ]);
});

// The columns are the answer, the page in view afterwards and the title of the alert, if one is
// shown. A wrong field is told at the field, hence no alert. In the last row the first page is no
// longer in the form, so the form goes on to the new one.
test.each([
  ['no answer', json(500), 'one', 'Error'],
  ['an answer without a form', json(200, {}), 'one', 'Error'],
  ['an answer without pages', answerWith({ sections: [] }), 'one', 'Error'],
  [
    'a wrong field',
    answerWith(
      withSection('one', { elements: [{ elementId: 'x', field: { fieldErrors: [{}] } }] }),
    ),
    'one',
    undefined,
  ],
  [
    'an error',
    answerWith(withSection('one', { sectionErrors: [{ errorType: 'ERROR', title: 'Wrong' }] })),
    'one',
    'Wrong',
  ],
  ['other pages', answerWith({ sections: [{ sectionId: 'new' }] }), 'new', undefined],
])('%s', async (_what, answer, expectedPage, title) => {
  const { page, goOn } = await openForm(answer);
  await goOn();
  expect([page(), alert.mock.calls[0]?.[0]]).toEqual([expectedPage, title]);
});

test('an alert offers what the service says, and at least a way out', async () => {
  const warn = (...actionTypes: readonly string[]) =>
    answerWith(
      withSection('one', {
        sectionErrors: [
          {
            errorType: 'WARNING',
            actions: actionTypes.map(actionType => ({ actionType, label: actionType })),
          },
        ],
      }),
    );
  // The first answer holds only an unknown action and the second holds two dismissals, so both
  // edge cases of the buttons are met in turn.
  const { page, goOn } = await openForm(warn('LATER'), warn('DISMISS', 'DISMISS', 'NEXT_SECTION'));
  await goOn();
  expect(alert.mock.lastCall).toMatchObject(['', '', [{ text: 'OK' }], { cancelable: true }]);
  await goOn();
  const buttons = alert.mock.lastCall?.[2] ?? [];
  expect(buttons.map(({ style }) => style)).toEqual(['cancel', 'default', undefined]);
  // The first page is not the last, so going on after the warning opens the second.
  buttons[2]?.onPress?.();
  expect(page()).toBe('two');
});

// With the sections gone the current page counts as the last, so the form is taken as handed in.
test('a complete form needs no pages any more', async () => {
  const { onSuccess, goOn } = await openForm(answerWith({ formComplete: true, sections: null }));
  await goOn();
  expect([onSuccess.mock.calls.length, alert.mock.calls]).toEqual([1, []]);
});

// The same unreadable answer means two things. On the first page nothing was handed in, so it is a
// plain error. On the last page the service may have taken the form, so the success callback runs
// once although nobody knows.
test.each([
  ['one', 'Error', 0],
  ['three', '', 1],
])('a proxy that answers page "%s" is told by "%s"', async (sent, title, timesLoaded) => {
  const { onSuccess, goOn, goToLastPage, page } = await openForm(new Response('<html>'));
  if (sent === 'three') {
    goToLastPage();
  }
  await goOn();
  expect([page(), alert.mock.calls[0]?.[0], onSuccess.mock.calls.length]).toEqual([
    sent,
    title,
    timesLoaded,
  ]);
});

test('only a complete form is done, and no button completes it', async () => {
  // The body of a response can be read only once, so the second use needs a clone.
  const complete = answerWith({ formComplete: true });
  const { store, onSuccess, goOn, goToLastPage, page } = await openForm(
    answerWith({ formComplete: false }),
    complete.clone(),
    complete,
  );
  goToLastPage();
  await goOn();
  // The answer says that the form is complete, but it came from a button on the page and not from
  // Next, so the callback stays unused.
  await store.dispatch(handleButtonAction('x', { actionType: 'FORM_REQUEST', uri: 'x' }));
  expect([page(), onSuccess.mock.calls.length]).toEqual(['three', 0]);
  // The same answer to Next on the last page does complete the form.
  await goOn();
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

test.each([
  ['refuses it', answerWith({ formErrors: [{}] }), 0],
  ['takes the whole form', answerWith({ formComplete: true }), 1],
])('when the service %s after the form was closed', async (_what, answer, successes) => {
  // A promise runs its executor at once, so the resolver is in place before the form is opened,
  // and the test decides when the answer comes.
  let send = (_answer: Response) => {};
  const { store, requests, onSuccess, goOn, goToLastPage } = await openForm(
    new Promise(resolve => (send = resolve)),
  );
  goToLastPage();
  // Not awaited, because the answer is held back until the form has been closed.
  void goOn();
  // A second tap.
  void goOn();
  await settle();
  store.dispatch(resetForm());
  // Its pages tell so while they close.
  store.dispatch(previousFormSchemaSection());
  // Taken after the reset and the late step back, so that any change made by the answer would
  // show.
  const closed = store.getState().forms;
  send(answer);
  await settle();
  // Success is reported even after closing, since the service has taken the form, while a refusal
  // no longer concerns anyone.
  expect(onSuccess).toHaveBeenCalledTimes(successes);
  expect([store.getState().forms, alert.mock.calls]).toEqual([closed, []]);
  // The second tap found the first request under way and sent nothing.
  expect(requests.filter(({ method }) => method === 'POST')).toHaveLength(1);
});
