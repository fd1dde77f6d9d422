/*
 * Checks what a participant is told after trying to cancel an exercise, and what is loaded
 * afterwards. Each row runs the thunk against a test service and compares the alert and the
 * requests sent.
 */
import { Alert } from 'react-native';

import { json, settle, signIn, startTestService } from '../../core/net/testService';
import { rpcSayeContract } from '../../portfolio/saye/sayeContractActions';
import { createTestStore } from '../../start/testStore';
import { attemptIsotCancel } from './cancelExercise';

/**
 * Told when the service gives no reason, and when the key is unusable.
 */
const UNABLE = ['Error', 'Unable to cancel transaction'];

// Each row holds a name, the key of the exercise, the answer to the deletion, and the title and
// message expected in the alert.
test.each<[string, string | undefined, Response, readonly string[]]>([
  [
    'done, without a word',
    '7',
    new Response('', { status: 200 }),
    ['Cancel successful', 'Transaction has been successfully cancelled'],
  ],
  [
    'refused',
    '7',
    json(422, { errorMessages: ['Too late.', 'Sorry.'] }),
    ['Error', 'Too late.\nSorry.'],
  ],
  ['refused without a reason', '7', json(422, { errorMessages: [] }), UNABLE],
  ['refused without a word', '7', new Response('', { status: 422 }), UNABLE],
  ['of what was settled elsewhere', '7', json(404), UNABLE],
  ['failed', '7', json(500), UNABLE],
  [
    'that a proxy has answered',
    '7',
    new Response('<html>', { status: 200 }),
    ['', expect.stringContaining('look at your transactions')],
  ],
  ['without a key', undefined, json(200), UNABLE],
  ['with a key that leads elsewhere', '..', json(200), UNABLE],
])('a cancellation %s', async (_, isotGroupPK, answer, told) => {
  // The alert is replaced by a mock, so none of its buttons is ever pressed.
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  signIn();
  // Loads are answered with a failure, which is enough here: what counts is that they were sent.
  const { requests } = startTestService(({ method }) => (method === 'DELETE' ? answer : json(500)));
  const onCancelled = jest.fn();
  const store = createTestStore();
  // Its page may still be open.
  await store.dispatch(rpcSayeContract('9', undefined));
  // Emptied in place, as the service goes on recording into this array. The cancellation is then
  // the first entry.
  requests.length = 0;

  await store.dispatch(attemptIsotCancel(isotGroupPK, onCancelled));
  // The loads are not awaited by the thunk, so they need time to be sent.
  await settle();

  expect(alert.mock.calls.map(([title, message]) => [title, message])).toEqual([told]);
  const [cancellation, ...loads] = requests.map(({ method, path }) => `${method} ${path}`);
  expect(cancellation).toBe(isotGroupPK === '7' ? 'DELETE ov-ptpapi/v1/isots/7' : undefined);
  // The options may be those of a savings contract, which offers them again. Whoever was refused may have
  // come too late, and a service that fails may have done it before.
  const contracts = [
    'GET ov-ptpapi/v1/participants/1/saye-contract-summary-txs',
    'GET ov-ptpapi/v1/saye-contracts/9',
  ];
  expect(loads.filter(load => load.includes('/saye-contract'))).toEqual(
    isotGroupPK === '7' ? contracts : [],
  );
  // Not even after a success, because the message has not been dismissed.
  expect(onCancelled).not.toHaveBeenCalled();
  alert.mockRestore();
});
