import { strings } from '../../core/i18n/strings';
import { setCurrentNavigator } from '../../core/navigation/navigation';
import {
  SCREEN_US423_CHANGE_CONTRIBUTIONS_SUCCESS,
  SCREEN_US423_ENROLMENT_REVIEW,
  SCREEN_US423_ENROLMENT_SUCCESS,
} from '../../core/navigation/routeNames';
import { setNonStoreTransitioningFlag } from '../../core/navigation/transitioningFlag';
import { json, settle, signIn, startTestService } from '../../core/net/testService';
import { createTestStore } from '../../start/testStore';
import { getUs423EnrolmentOverview, startUs423Flow, us423Enrolment } from '../us423/us423Actions';
import {
  setUs423Flow,
  US423_NQ_CHANGE_FLOW,
  US423_NQ_ENROL_FLOW,
  US423_NQ_UNSPECIFIED_FLOW,
} from '../us423/us423Slice';

const plan = {
  askedAt: '2026-03-02T10:00:00Z',
  planName: 'Share Plan',
  planEnrollmentLevel: 'OFFERING',
  enrollmentStatus: 'ENROLLED',
  changeContribution: 'ALLOWED',
  contributionCurrency: 'USD',
  maximumEmployeeContribution: '500.00 USD',
  immediateChange: { possible: true },
  links: [{ rel: 'edit', type: 'PATCH', uri: '/change' }],
};

const enroll = { rel: 'enroll', type: 'PUT', uri: '/joining' };

/** As it is when asked for once more, with a link for one try. */
const sameByNow = {
  askedAt: '2026-03-02T10:01:07Z',
  links: [{ rel: 'edit', type: 'PATCH', uri: '/change?signature=2' }],
};

const route = { savingsPlanId: 1, offeringSubscriptionId: 2 };

const watchNavigator = (): readonly string[] => {
  const opened: string[] = [];
  setCurrentNavigator({
    dispatch: action => {
      opened.push(JSON.stringify(action));
    },
    goBack: () => undefined,
  });
  return opened;
};

/** A change of contributions, sent by who has opened the plan as it was. */
const submit = async (answer: Response, planByNow: object) => {
  const opened = watchNavigator();
  signIn();
  const store = createTestStore();
  startTestService(() => json(200, { data: plan }));
  await store.dispatch(getUs423EnrolmentOverview(US423_NQ_UNSPECIFIED_FLOW, route));
  const overview = us423Enrolment.selectOverview(store.getState())!;
  store.dispatch(startUs423Flow(US423_NQ_CHANGE_FLOW, overview));

  startTestService(({ method }) =>
    method === 'GET' ? json(200, { data: { ...plan, ...planByNow } }) : answer,
  );
  const refusal = await store.dispatch(us423Enrolment.submit(overview));
  await settle();
  // What is shown and what would be sent again are still of one offer.
  expect(us423Enrolment.selectOverview(store.getState())).toEqual(
    refusal?.hasPlanChanged === false ? { ...plan, ...planByNow } : overview,
  );
  return { store, refusal, opened };
};

test.each<[string, object, boolean]>([
  ['offers what it did', sameByNow, false],
  ['takes less', { maximumEmployeeContribution: '400.00 USD' }, true],
  ['has taken an earlier change', { currentContribution: { contributionAmount: 5 } }, true],
  ['offers it otherwise', { immediateChange: null, nextOfferingChange: {} }, true],
  ['offers it no more', { links: [] }, true],
  ['asks for an assurance', { showInsiderAcknowledgement: true }, true],
])('a refusal by a plan that %s by now changes nothing beneath the review', async (...row) => {
  const [, planByNow, hasPlanChanged] = row;
  const { refusal } = await submit(json(422, { message: 'Too late.' }), planByNow);
  expect(refusal).toEqual({ reason: 'Too late.', hasPlanChanged });
});

test.each<[string, object, boolean]>([
  ['has taken it', { enrollmentStatus: 'ENROLLED' }, false],
  ['takes less', { links: [enroll], maximumEmployeeContribution: '400.00 USD' }, true],
  ['takes nobody', {}, true],
])('a joining refused without a reason by a plan that %s by now', async (...row) => {
  const [, planByNow, isToldApart] = row;
  const eligible = { ...plan, enrollmentStatus: 'ELIGIBLE' };
  signIn();
  const store = createTestStore();
  startTestService(() => json(200, { data: { ...eligible, links: [enroll] } }));
  await store.dispatch(getUs423EnrolmentOverview(US423_NQ_ENROL_FLOW, route));
  const overview = us423Enrolment.selectOverview(store.getState())!;

  startTestService(({ method }) =>
    method === 'GET' ? json(200, { data: { ...eligible, ...planByNow } }) : json(422),
  );
  expect(await store.dispatch(us423Enrolment.submit(overview))).toEqual({
    reason: isToldApart ? strings.error_generic : '',
    hasPlanChanged: true,
  });
});

test.each<[string, string, object | undefined]>([
  ['made it before', '0.00 USD', undefined],
  ['made another one', '5.00 USD', { reason: strings.error_generic, hasPlanChanged: true }],
])('a change by a service that fails and has %s', async (_, contributionAmount, told) => {
  const currentContribution = { contributionType: 'CURRENCY', contributionAmount };
  const { store, refusal } = await submit(json(500), { currentContribution });
  expect(refusal).toEqual(told);
  // What was made cannot be cancelled any more.
  expect(store.getState().us423.rawData.submitContributions.data).toBe(told ? undefined : true);
});

test('a change that is taken at the second try is told as such', async () => {
  const { store, opened } = await submit(json(422), sameByNow);
  const { requests } = startTestService(() => json(200, {}));
  const overview = us423Enrolment.selectOverview(store.getState())!;
  expect(await store.dispatch(us423Enrolment.submit(overview))).toBeUndefined();
  expect(requests[0]?.path).toBe('rest/participant/change?signature=2');
  store.dispatch(us423Enrolment.next(SCREEN_US423_ENROLMENT_REVIEW));
  expect(opened.at(-1)).toContain(SCREEN_US423_CHANGE_CONTRIBUTIONS_SUCCESS);
});

test('who has joined late is told so also when they have just come back to the first page', async () => {
  const opened = watchNavigator();
  signIn();
  const store = createTestStore();
  startTestService(() => json(200, { data: { ...plan, links: [enroll] } }));
  await store.dispatch(getUs423EnrolmentOverview(US423_NQ_ENROL_FLOW, route));

  startTestService(() => json(200, { data: plan }));
  setNonStoreTransitioningFlag(true);
  void store.dispatch(us423Enrolment.lookAgain({ isFocused: () => true }));
  await settle();
  setNonStoreTransitioningFlag(false);
  await settle();
  expect(opened.at(-1)).toContain(SCREEN_US423_ENROLMENT_SUCCESS);
});

test('an older look replaces no newer one', async () => {
  signIn();
  const store = createTestStore();
  const answers: ((answer: Response) => void)[] = [];
  startTestService(() => new Promise(resolve => answers.push(resolve)));
  const look = async () => {
    void store.dispatch(us423Enrolment.lookAgain({ isFocused: () => true }));
    await settle();
  };
  store.dispatch(setUs423Flow(US423_NQ_UNSPECIFIED_FLOW, { opened: route }));
  await look();
  await look();
  answers[1]?.(json(200, { data: { ...plan, enrollmentStatus: 'SUSPENDED' } }));
  await settle();
  answers[0]?.(json(200, { data: plan }));
  await settle();
  expect(us423Enrolment.selectOverview(store.getState())?.enrollmentStatus).toBe('SUSPENDED');
});
