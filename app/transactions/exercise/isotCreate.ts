import { ovPostJsonRequest } from '../../core/net/participantApi';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import { loadAfter } from '../../core/store/loadAfter';
import { createWorkflow } from '../framework/workflow';
import { createLaunch, EXERCISE_PATH } from './exerciseApi';
import type { IsotCreateRawData } from './isotCreateRawData';
import { getIsotCreateApiVal, getSelectedBaseParams } from './isotCreateRules';
import { isotCreateSlice } from './isotCreateSlice';

const askAboutExercise =
  (operation: string) => (launchData: OvPtpLaunchData, rawData: IsotCreateRawData) =>
    ovPostJsonRequest(launchData, `${EXERCISE_PATH}/${operation}`, getIsotCreateApiVal(rawData));

/** The participant turns options or rights into shares or money. */
export const isotCreate = createWorkflow(isotCreateSlice, {
  select: state => state.isotCreate,
  transactionType: () => 'Exercise',
  requests: {
    RPC_LAUNCH: (launchData, { employeePK, employeeGrantPKs }) =>
      createLaunch(launchData, employeePK, employeeGrantPKs),
    RPC_POST_GRANT_SELECTION_DATA: (launchData, rawData) =>
      ovPostJsonRequest(
        launchData,
        `${EXERCISE_PATH}/create-post-grant-selection-data`,
        getSelectedBaseParams(rawData),
      ),
    RPC_ORDER_PARAMS: askAboutExercise('create-order-params'),
    RPC_SELL_TO_COVER_STYLE_QUANTITY_PARAMS: askAboutExercise(
      'create-sell-to-cover-style-quantity-params',
    ),
    RPC_DELIVERY_INSTRUCTIONS_SELECTION_DATA: askAboutExercise(
      'create-delivery-instructions-selection-data',
    ),
    RPC_DIRECTION_FORM: askAboutExercise('create-direction-form'),
    RPC_VERIFY: askAboutExercise('create-verify'),
    RPC_SUBMIT: (launchData, rawData, password) =>
      ovPostJsonRequest(launchData, EXERCISE_PATH, {
        isotCreate: getIsotCreateApiVal(rawData),
        password,
      }),
  },
  loadAfterwards: loadAfter('EXERCISE'),
});
