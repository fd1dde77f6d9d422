/*
 * Runs `getOfferingEvents` on a fresh store against a test service and reads the result through
 * `selectOfferingEvents`. The cases cover the variables sent, answers that must end as an error,
 * and two offerings whose answers arrive in reverse order.
 */
import { json, signIn, startTestService } from '../../core/net/testService';
import { selectOfferingEvents } from '../../enrolment/ptpm/offeringEventsSlice';
import { createTestStore } from '../../start/testStore';
import { getOfferingEvents } from './offeringEventsActions';

const event = { title: 'Contribution', details: '$5.00', date: '2024-05-03' };
const answerWith = (title: string) => ({
  data: { offering: { pastEvents: [{ ...event, title }] } },
});

beforeEach(() => signIn());

test('asks for the events of a plan without offerings, at the phone’s own time', async () => {
  const { requests } = startTestService(() => json(200, answerWith('Contribution')));
  const store = createTestStore();
  await store.dispatch(getOfferingEvents(81, undefined));
  // The ids travel as text, 81 as '81', and a missing subscription as an explicit null. The
  // pattern wants a numeric offset, so a time ending in Z would fail.
  expect(JSON.parse(requests[0]?.body ?? '').variables).toEqual({
    savingsPlanId: '81',
    offeringSubscriptionId: null,
    currentDate: expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d[+-]\d\d:\d\d$/),
  });
  expect(selectOfferingEvents(store.getState()).data).toEqual([{ ...event, eventType: 'PAST' }]);
});

// Three of the four answers have status 200: the body alone has to turn them into errors.
test.each([
  ['reports errors', 200, { ...answerWith('Contribution'), errors: [{ message: 'No' }] }],
  ['knows no such offering', 200, { data: { offering: null } }],
  ['sends no events', 200, { data: { offering: {} } }],
  ['fails', 500, {}],
])('fails when the service %s', async (_, status, answer) => {
  startTestService(() => json(status, answer));
  const store = createTestStore();
  await store.dispatch(getOfferingEvents(81, 501));
  expect(selectOfferingEvents(store.getState())).toMatchObject({ data: undefined, error: true });
});

test('the events of an offering never show in the one that was opened after it', async () => {
  let answerLate = () => {};
  startTestService(({ body = '' }) =>
    body.includes('"501"')
      ? new Promise(resolve => {
          answerLate = () => resolve(json(200, answerWith('first')));
        })
      : json(200, answerWith('second')),
  );
  const store = createTestStore();
  // Offering 500 is loaded first so that there are old events to clear; without it `data` would be
  // undefined anyway.
  await store.dispatch(getOfferingEvents(81, 500));
  const first = store.dispatch(getOfferingEvents(81, 501));
  expect(selectOfferingEvents(store.getState())).toMatchObject({
    data: undefined,
    isRefreshing: true,
  });
  await store.dispatch(getOfferingEvents(81, 502));
  // The answer for 501 is released after 502 has finished, and 'second' must survive it.
  answerLate();
  await first;
  expect(selectOfferingEvents(store.getState()).data).toMatchObject([{ title: 'second' }]);
});
