/*
 * Checks how the slice treats choices when answers arrive again, and which requests the workflow
 * then sends. Most tests feed actions straight to the reducer: `answer` stands for a finished
 * call, and `set` for the participant. The last test runs the real workflow on a store against a
 * test service.
 */
import { json, settle, signIn, startTestService } from '../../../core/net/testService';
import { createTestStore } from '../../../start/testStore';
import { bsotElection } from './bsotElection';
import { bsotElectionSlice } from './bsotElectionSlice';

const { begin, reducer, set, callActionType } = bsotElectionSlice;

/**
 * Makes the request and the success of one call. Both carry the same `callId`, which marks them as
 * belonging together.
 */
const answer = (call: Parameters<typeof callActionType>[0], payload: object) => {
  const common = { type: callActionType(call), callId: 1 };
  return [
    { ...common, rpcActionType: 'REQUEST' },
    { ...common, rpcActionType: 'SUCCESS', status: 200, payload },
  ];
};

const answerMethods = (defaultMethod: string) => {
  const methods = ['SELL_ALL', 'NO_TXS_WH'].map(method => ({ method, sentenceLabel: method }));
  return answer('RPC_POST_ORIGIN_SELECTION_DATA', { methods, defaultMethod });
};

/**
 * Starts a fresh election, plays the actions in order and returns the method that is left.
 */
const methodAfter = (...actions: Parameters<typeof reducer>[1][]) => {
  const begun = reducer(undefined, begin({ sotOriginKeys: [] }, '1'));
  return actions.reduce(reducer, begun).rawData?.method;
};

// A repeated answer leaves NO_TXS_WH in place, although its default is SELL_ALL. Setting the
// origins again drops the choice even when they are the same ones, so the default comes through.
test('a method that was chosen is still there on the way back; other origins have their own', () => {
  const origins = set('SET_SELECTED_SOT_ORIGIN_KEYS', [{ bsotEventPK: '7' }]);
  const chosen = [...answerMethods('SELL_ALL'), set('SET_METHOD', 'NO_TXS_WH')];
  expect(methodAfter(origins, ...chosen, ...answerMethods('SELL_ALL'))).toBe('NO_TXS_WH');
  expect(methodAfter(origins, ...chosen, origins, ...answerMethods('SELL_ALL'))).toBe('SELL_ALL');
});

// Origins 6 and 8 were selected before the launch is answered again. If 7, 8 and 9 are left, 8
// stays selected and keeps the chosen method. If just 9 is left, it is selected by itself, but the
// method chosen for others gives way to the default.
test.each([
  ['one of several vests', ['7', '8', '9'], ['8'], 'NO_TXS_WH'],
  ['the last one but another', ['9'], ['9'], 'SELL_ALL'],
])('%s that was released meanwhile is elected for no more', (_, left, selected, method) => {
  const keyOf = (bsotEventPK: string) => ({ bsotEventPK });
  const electables = left.map(key => ({ sotOriginKey: keyOf(key) }));
  const { rawData } = [
    set('SET_SELECTED_SOT_ORIGIN_KEYS', ['6', '8'].map(keyOf)),
    ...answerMethods('SELL_ALL'),
    set('SET_METHOD', 'NO_TXS_WH'),
    ...answer('RPC_LAUNCH', { electables }),
    ...answerMethods('SELL_ALL'),
  ].reduce(reducer, reducer(undefined, begin({ sotOriginKeys: [] }, '1')));
  expect(rawData).toMatchObject({ selectedSotOriginKeys: selected.map(keyOf), method });
});

// An empty list and a missing one are treated alike for the launch.
test.each([
  ['RPC_LAUNCH', { electables: [] }],
  ['RPC_LAUNCH', {}],
  ['RPC_POST_ORIGIN_SELECTION_DATA', { methods: [] }],
] as const)('%s that offers nothing has failed', (call, payload) => {
  const begun = reducer(undefined, begin({ sotOriginKeys: [] }, '1'));
  const { rawData } = answer(call, payload).reduce(reducer, begun);
  expect(rawData?.rpcLaunch.isError || rawData?.rpcPostOriginSelectionData.isError).toBe(true);
});

test('nothing is asked again any more for who has left the first page meanwhile', async () => {
  // One answer serves all the calls, as it holds both the electables and the methods. With a
  // single origin and a default method, the workflow gets on without any input.
  const { requests } = startTestService(() =>
    json(200, {
      electables: [{ sotOriginKey: { bsotEventPK: '7' } }],
      methods: [{ method: 'TRANSACT_LATER' }],
      defaultMethod: 'TRANSACT_LATER',
    }),
  );
  signIn();
  const store = createTestStore();
  await store.dispatch(bsotElection.start({ sotOriginKeys: [] }));
  await settle();
  // Forgets the requests made while starting, so that the later ones can be compared by
  // themselves.
  requests.length = 0;
  // Neither call is awaited, so the delivery call begins while the launch is still under way.
  void store.dispatch(bsotElection.lookAgain());
  void store.dispatch(bsotElection.runCall('RPC_DELIVERY_INSTRUCTIONS_SELECTION_DATA'));
  await settle();
  // The origin call is missing from the list: the new launch answer does not set it off again once
  // the workflow has moved on to the delivery call.
  expect(requests.map(({ path }) => path.split('/').at(-1))).toEqual([
    'elect-launch',
    'elect-delivery-instructions-selection-data',
    'elect-verify',
  ]);
});
