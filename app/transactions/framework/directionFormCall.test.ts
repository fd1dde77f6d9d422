import type { AppAction } from '../../core/store/types';
import { isotCreateSlice } from '../exercise/isotCreateSlice';
import { bsotElectionSlice } from '../release/election/bsotElectionSlice';
import { withdrawalSlice } from '../withdrawal/withdrawalSlice';
import type { TxRpcState } from './txRpcState';
import type { TxWorkflowState } from './txWorkflowState';

type Begun = TxWorkflowState<{ readonly rpcDirectionForm: TxRpcState }>;

const hasFailed = <State extends Begun>(
  reducer: (state: State | undefined, action: AppAction) => State,
  begin: AppAction,
  type: string,
  directionFormHtml: string | undefined,
) =>
  [
    { type, callId: 1, rpcActionType: 'REQUEST' },
    { type, callId: 1, rpcActionType: 'SUCCESS', status: 200, payload: { directionFormHtml } },
  ].reduce(reducer, reducer(undefined, begin)).rawData?.rpcDirectionForm.isError;

test.each([
  ['<p>Form</p>', false],
  [' ', true],
  [undefined, true],
])('nobody goes on with a form that reads %j', (html, isError) => {
  const [exercise, election, withdrawal] = [isotCreateSlice, bsotElectionSlice, withdrawalSlice];
  expect([
    hasFailed(
      exercise.reducer,
      exercise.begin({ employeeGrantPKs: [] }, '1'),
      exercise.callActionType('RPC_DIRECTION_FORM'),
      html,
    ),
    hasFailed(
      election.reducer,
      election.begin({ sotOriginKeys: [] }, '1'),
      election.callActionType('RPC_DIRECTION_FORM'),
      html,
    ),
    hasFailed(
      withdrawal.reducer,
      withdrawal.begin({ withdrawalPreMode: 'SELL_SHARES' }, '1'),
      withdrawal.callActionType('RPC_DIRECTION_FORM'),
      html,
    ),
  ]).toEqual([isError, isError, isError]);
});
