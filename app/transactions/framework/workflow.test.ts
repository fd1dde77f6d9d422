import { applyMiddleware, createStore } from 'redux';

import { json, settle, signIn, startTestService, testLaunchData } from '../../core/net/testService';
import { jwtPost, USE_LEGACY_RESPONSE_CONVERTOR } from '../../core/net/requests';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import { createActionFunctionRunner } from '../../core/store/actionFunctions';
import type { AppAction, AppDispatch, RootState } from '../../core/store/types';
import { initialAppState, selectLoadOwner } from '../../start/rootReducer';
import { callSteps, stepsOf } from './steps';
import { getInitialRpcState, type TxRpcState } from './txRpcState';
import type { TxWorkflowState, WorkflowRecord } from './txWorkflowState';
import { createWorkflow } from './workflow';
import { createWorkflowSlice } from './workflowSlice';

interface SaleRecord extends WorkflowRecord {
  readonly employeePK: string;
  readonly fund: string | null;
  readonly disclaimerChecked: boolean;
  readonly rpcLaunch: TxRpcState<{ readonly funds: readonly string[] }>;
  readonly rpcVerify: TxRpcState;
  readonly rpcSubmit: TxRpcState;
}

const sale = createWorkflowSlice({
  prefix: 'SALE_',
  begin: (_start: null, employeePK) => ({
    employeePK,
    fund: null,
    disclaimerChecked: false,
    rpcLaunch: getInitialRpcState(),
    rpcVerify: getInitialRpcState(),
    rpcSubmit: getInitialRpcState(),
  }),
  getKnownSteps: ({ rpcLaunch, rpcVerify, rpcSubmit }: SaleRecord) =>
    stepsOf(
      () => callSteps('RPC_LAUNCH', rpcLaunch),
      () => rpcLaunch.payload && (rpcLaunch.payload.funds.length > 1 ? ['STEP_FUND'] : []),
      () => callSteps('RPC_VERIFY', rpcVerify),
      () => ['STEP_VERIFY'],
      () => callSteps('RPC_SUBMIT', rpcSubmit),
      () => ['STEP_COMPLETE'],
    ),
  calls: {
    RPC_LAUNCH: {
      record: 'rpcLaunch',
      takeOver: rawData => {
        const [fund = null, ...others] = rawData.rpcLaunch.payload?.funds ?? [];
        return others.length > 0 ? rawData : { ...rawData, fund };
      },
    },
    RPC_VERIFY: { record: 'rpcVerify' },
    RPC_SUBMIT: { record: 'rpcSubmit', actionName: 'RPC_SELL' },
  },
  setters: { SET_FUND: 'fund', SET_DISCLAIMER_CHECKED: 'disclaimerChecked' },
});

type Answer = Response | Promise<Response>;
type Answers = Readonly<Record<string, Answer | (() => Answer)>>;

/** A store of one sale, with the service's answers by call. */
const open = (answers: Answers) => {
  const { requests } = startTestService(({ path }) => {
    const answer = answers[path] ?? json(500);
    return typeof answer === 'function' ? answer() : answer;
  });
  signIn();
  const loaded: string[] = [];
  const ask = (path: string, body?: unknown) => (launchData: OvPtpLaunchData) =>
    jwtPost(launchData, path, body, USE_LEGACY_RESPONSE_CONVERTOR);
  type State = RootState & { readonly sale: TxWorkflowState<SaleRecord> };
  const workflow = createWorkflow(sale, {
    select: state => (state as State).sale,
    requests: {
      RPC_LAUNCH: ask('launch'),
      RPC_VERIFY: (launchData, { fund }) => ask('verify', { fund })(launchData),
      RPC_SUBMIT: (launchData, { fund }, password) => ask('sell', { fund, password })(launchData),
    },
    loadAfterwards: () => void loaded.push('history'),
  });
  const runner = createActionFunctionRunner(selectLoadOwner, initialAppState);
  const initial: State = {
    ...initialAppState,
    launch: { launchData: testLaunchData },
    sale: sale.reducer(undefined, { type: '' }),
  };
  const store = createStore<State, AppAction, { dispatch: AppDispatch }>(
    (state = initial, action) => ({
      ...state,
      sale: sale.reducer(state.sale, action),
    }),
    applyMiddleware(runner),
  );
  const record = () => store.getState().sale.rawData;
  const bodies = () => requests.map(({ path, body }) => [path, body && JSON.parse(body)]);
  return { workflow, dispatch: store.dispatch, record, loaded, bodies };
};

/** An answer that comes when the test says so. */
const later = () => {
  let arrive = (_response: Response) => {};
  const answer = new Promise<Response>(resolve => {
    arrive = resolve;
  });
  return { answer, arrive };
};

test('the only fund is taken over, and the calls run up to the next page', async () => {
  const { workflow, dispatch, record, bodies } = open({
    launch: json(200, { funds: ['A'] }),
    verify: json(200),
  });
  void dispatch(workflow.start(null));
  expect(record()?.currentStep).toBe('RPC_LAUNCH');
  await settle();
  expect(record()).toMatchObject({ currentStep: 'STEP_VERIFY', fund: 'A' });
  expect(bodies()).toEqual([
    ['launch', undefined],
    ['verify', { fund: 'A' }],
  ]);
});

const refused = json(422, { errorMessages: ['Closed'] });

test.each<[string, Answers, string, readonly string[]]>([
  ['a failure', { launch: json(500) }, 'RPC_LAUNCH_ERROR', []],
  ['an answer without a record', { launch: json(200, null) }, 'RPC_LAUNCH_ERROR', []],
  ['an answer without its funds', { launch: json(200, {}) }, 'RPC_LAUNCH_ERROR', []],
  ['a refusal', { launch: refused }, 'RPC_LAUNCH_VALIDATION_ERROR', ['history']],
  ['what is not on offer any more', { launch: json(404) }, 'RPC_LAUNCH_ERROR', ['history']],
  [
    'a refusal of what was chosen',
    { launch: json(200, { funds: ['A'] }), verify: refused.clone() },
    'RPC_VERIFY_VALIDATION_ERROR',
    ['history'],
  ],
])('%s ends the road with its page', async (_, answers, step, loadedAfresh) => {
  const { workflow, dispatch, record, loaded } = open(answers);
  await dispatch(workflow.start(null));
  await settle();
  expect(record()?.currentStep).toBe(step);
  expect(loaded).toEqual(loadedAfresh);
});

test('an answer to a run that was left neither fills the next one nor goes on in it', async () => {
  const first = later();
  const { workflow, dispatch, record, bodies } = open({ launch: first.answer });
  void dispatch(workflow.start(null));
  await settle();
  dispatch(workflow.end());
  dispatch(workflow.begin(null, '1'));
  first.arrive(json(200, { funds: ['old'] }));
  await settle();
  expect(record()).toMatchObject({ currentStep: null, fund: null });
  expect(bodies()).toHaveLength(1);
});

const ready = async (answers: Answers) => {
  const opened = open({ launch: json(200, { funds: [null, 'A'] }), verify: json(200), ...answers });
  await opened.dispatch(opened.workflow.start(null));
  await settle();
  opened.dispatch(sale.set('SET_DISCLAIMER_CHECKED', true));
  return opened;
};

test('a refused password leads back to the page before, as it was left', async () => {
  const { workflow, dispatch, record, loaded } = await ready({
    sell: json(422, { failureType: 'INCORRECT_PW' }),
  });
  const onPasswordFailure = jest.fn();
  await dispatch(workflow.submit('wrong', onPasswordFailure));
  expect(onPasswordFailure).toHaveBeenCalledWith('INCORRECT_PW');
  expect(record()).toMatchObject({ currentStep: 'STEP_VERIFY', disclaimerChecked: true });
  dispatch(workflow.moveToPriorStep());
  expect(record()?.disclaimerChecked).toBe(false);
  expect(loaded).toEqual([]);
});

test('a refusal of an unknown kind tells what the service says', async () => {
  const refusal = { failureType: 'PW_NOT_SET', errorMessages: ['Set a password first.'] };
  const { workflow, dispatch, record } = await ready({ sell: json(422, refusal) });
  await dispatch(workflow.submit('secret', jest.fn()));
  expect(record()).toMatchObject({
    currentStep: 'RPC_SUBMIT_VALIDATION_ERROR',
    rpcSubmit: { unprocessablePayload: refusal },
  });
});

test('two submissions at once are one, and an answer that cannot be read is a success', async () => {
  const { workflow, dispatch, record, loaded, bodies } = await ready({
    sell: new Response('', { status: 200 }),
  });
  void dispatch(workflow.submit('secret'));
  void dispatch(workflow.submit('secret'));
  await settle();
  expect(record()?.currentStep).toBe('STEP_COMPLETE');
  expect(loaded).toEqual(['history']);
  expect(bodies().slice(2)).toEqual([['sell', { fund: 'A', password: 'secret' }]]);
});

test.each<[string, Response, boolean, readonly string[]]>([
  ['the service has failed', json(500), true, ['history']],
  ['the shares were sold elsewhere', json(404), false, ['history']],
  ['a proxy has answered', new Response('<html>', { status: 200 }), true, ['history']],
])('where %s, an error says whether the sale may have gone through', async (...row) => {
  const [, sell, mayBeSold, loadedAfresh] = row;
  const { workflow, dispatch, record, loaded } = await ready({ sell });
  await dispatch(workflow.submit('secret'));
  const sold = record();
  expect(sold?.currentStep).toBe('RPC_SUBMIT_ERROR');
  expect(sold && workflow.getFailedCall(sold, 'RPC_SUBMIT_ERROR')?.isOutcomeUnknown).toBe(
    mayBeSold,
  );
  expect(loaded).toEqual(loadedAfresh);
});

test('a sale that may have gone through stays one, also when the next try is refused', async () => {
  const answers = [new Response('<html>', { status: 200 }), json(422)];
  const offers = [{ funds: ['A'] }, {}];
  const { workflow, dispatch, record } = await ready({
    launch: () => json(200, offers.shift()),
    sell: () => answers.shift()!,
  });
  expect(record()?.isPerhapsDone).toBeFalsy();
  await dispatch(workflow.submit('secret'));
  dispatch(workflow.moveToPriorStep());
  expect(record()).toMatchObject({ currentStep: 'STEP_VERIFY', isPerhapsDone: true });
  await dispatch(workflow.submit('secret'));
  expect(record()).toMatchObject({
    currentStep: 'RPC_SUBMIT_VALIDATION_ERROR',
    isPerhapsDone: true,
  });
  // There may be nothing left to sell, which is no mere error then.
  dispatch(workflow.goBack());
  await settle();
  const asked = record();
  expect(asked?.currentStep).toBe('RPC_LAUNCH_ERROR');
  expect(asked && workflow.getFailedCall(asked, 'RPC_LAUNCH_ERROR')?.isOutcomeUnknown).toBe(true);
});

test('nothing is sold while somebody is asked whether to leave', async () => {
  const { workflow, dispatch, record, bodies } = await ready({ sell: json(200) });
  dispatch(workflow.beginToLeave());
  await dispatch(workflow.submit('secret'));
  expect(record()?.currentStep).toBe('STEP_VERIFY');
  expect(bodies()).toHaveLength(2);
  dispatch(workflow.stay());
  await dispatch(workflow.submit('secret'));
  expect(record()?.currentStep).toBe('STEP_COMPLETE');
});

test.each<[string, Response, object, readonly string[]]>([
  [
    'that may be made',
    new Response('<html>', { status: 200 }),
    { currentStep: 'STEP_FUND', fund: 'B', disclaimerChecked: false },
    ['launch'],
  ],
  ['that was refused', json(403), { currentStep: 'STEP_VERIFY' }, []],
])('the way back from a sale %s', async (_, sell, to, asked) => {
  const { workflow, dispatch, record, bodies } = open({
    launch: () => json(200, { funds: ['A', 'B'] }),
    verify: json(200),
    sell,
  });
  await dispatch(workflow.start(null));
  dispatch(sale.set('SET_FUND', 'B'));
  await dispatch(workflow.runCall('RPC_VERIFY'));
  dispatch(sale.set('SET_DISCLAIMER_CHECKED', true));
  await dispatch(workflow.submit());
  const { length } = bodies();
  dispatch(workflow.goBack());
  await settle();
  expect(record()).toMatchObject(to);
  expect(
    bodies()
      .slice(length)
      .map(([path]) => path),
  ).toEqual(asked);
});

test.each<[string, object, object]>([
  ['the same', { funds: ['A', 'B'] }, { currentStep: 'STEP_FUND', fund: 'B' }],
  [
    'something else',
    { funds: ['B', 'C'] },
    { currentStep: 'STEP_FUND', rpcLaunch: { payload: { funds: ['B', 'C'] } } },
  ],
  ['nothing to choose', { funds: ['A'] }, { currentStep: 'STEP_VERIFY', fund: 'A' }],
  ['nothing left', {}, { currentStep: 'RPC_LAUNCH_ERROR' }],
])('who looks again on the first page finds %s', async (_, launch, found) => {
  const offers = [{ funds: ['A', 'B'] }];
  const { workflow, dispatch, record } = open({
    launch: () => json(200, offers.shift() ?? launch),
    verify: json(200),
  });
  await dispatch(workflow.start(null));
  dispatch(sale.set('SET_FUND', 'B'));
  void dispatch(workflow.lookAgain());
  await settle();
  expect(record()).toMatchObject(found);
});

test('after a refusal the way back leads to what there is by now', async () => {
  const offers = [{ funds: ['A', 'B'] }, { funds: ['B', 'C'] }];
  const { workflow, dispatch, record } = open({
    launch: () => json(200, offers.shift()),
    verify: json(422),
  });
  await dispatch(workflow.start(null));
  dispatch(sale.set('SET_FUND', 'B'));
  await dispatch(workflow.runCall('RPC_VERIFY'));
  dispatch(workflow.goBack());
  await settle();
  const rpcLaunch = { payload: { funds: ['B', 'C'] } };
  expect(record()).toMatchObject({ currentStep: 'STEP_FUND', fund: 'B', rpcLaunch });
});

test('beneath a review nothing changes, also where it is the first page', async () => {
  const { workflow, dispatch, bodies } = await ready({});
  await dispatch(workflow.lookAgain());
  expect(bodies().map(([path]) => path)).toEqual(['launch', 'verify']);
});

test('what a submission changed is loaded also when nobody waits for its answer', async () => {
  const sold = later();
  const { workflow, dispatch, record, loaded } = await ready({ sell: sold.answer });
  void dispatch(workflow.submit());
  await settle();
  dispatch(workflow.end());
  sold.arrive(json(200));
  await settle();
  expect(loaded).toEqual(['history']);
  expect(record()).toBeNull();
});
