import { bsotElectionSlice } from './bsotElectionSlice';

const { begin, reducer, set, callActionType } = bsotElectionSlice;

const answerMethods = (defaultMethod: string) => {
  const type = callActionType('RPC_POST_ORIGIN_SELECTION_DATA');
  const methods = ['SELL_ALL', 'NO_TXS_WH'].map(method => ({ method, sentenceLabel: method }));
  return [
    { type, callId: 1, rpcActionType: 'REQUEST' },
    { type, callId: 1, rpcActionType: 'SUCCESS', status: 200, payload: { methods, defaultMethod } },
  ];
};

const methodAfter = (...actions: Parameters<typeof reducer>[1][]) => {
  const begun = reducer(undefined, begin({ sotOriginKeys: [] }, '1'));
  return actions.reduce(reducer, begun).rawData?.method;
};

test('a method that was chosen is still there on the way back; other origins have their own', () => {
  const origins = set('SET_SELECTED_SOT_ORIGIN_KEYS', [{ bsotEventPK: '7' }]);
  const chosen = [...answerMethods('SELL_ALL'), set('SET_METHOD', 'NO_TXS_WH')];
  expect(methodAfter(origins, ...chosen, ...answerMethods('SELL_ALL'))).toBe('NO_TXS_WH');
  expect(methodAfter(origins, ...chosen, origins, ...answerMethods('SELL_ALL'))).toBe('SELL_ALL');
});

test.each([
  ['RPC_LAUNCH', { electables: [] }],
  ['RPC_LAUNCH', {}],
  ['RPC_POST_ORIGIN_SELECTION_DATA', { methods: [] }],
] as const)('%s that offers nothing has failed', (call, payload) => {
  const type = callActionType(call);
  const begun = reducer(undefined, begin({ sotOriginKeys: [] }, '1'));
  const { rawData } = [
    { type, callId: 1, rpcActionType: 'REQUEST' },
    { type, callId: 1, rpcActionType: 'SUCCESS', status: 200, payload },
  ].reduce(reducer, begun);
  expect(rawData?.rpcLaunch.isError || rawData?.rpcPostOriginSelectionData.isError).toBe(true);
});
