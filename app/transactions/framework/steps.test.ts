import {
  getNextStep,
  getPriorStep,
  getProgressPercentage,
  isBackEnabled,
  isNextEnabled,
  progressWithFixedSteps,
} from './steps';

const sale = ['RPC_LAUNCH', 'STEP_METHOD', 'STEP_VERIFY', 'RPC_SUBMIT', 'STEP_COMPLETE'];
const failed = ['RPC_LAUNCH', 'STEP_METHOD', 'RPC_VERIFY', 'RPC_VERIFY_ERROR'];

test.each([
  // [steps, current, prior, next, progress, back, next enabled]
  [sale, 'RPC_LAUNCH', null, 'STEP_METHOD', 0, false, false],
  [sale, 'STEP_METHOD', null, 'STEP_VERIFY', 0, false, true],
  [sale, 'STEP_VERIFY', 'STEP_METHOD', 'RPC_SUBMIT', 0.5, true, true],
  [sale, 'RPC_SUBMIT', 'STEP_VERIFY', 'STEP_COMPLETE', 0.5, false, false],
  [sale, 'STEP_COMPLETE', 'STEP_VERIFY', null, 1, true, false],
  [failed, 'RPC_VERIFY', 'STEP_METHOD', 'RPC_VERIFY_ERROR', 0, false, false],
  [failed, 'RPC_VERIFY_ERROR', 'STEP_METHOD', null, 1, true, false],
  [sale, 'STEP_UNKNOWN', null, null, 0, false, false],
  [sale, null, null, null, 0, false, false],
])('%j at %s', (steps, current, prior, next, progress, canGoBack, canGoOn) => {
  expect([
    getPriorStep(steps, current),
    getNextStep(steps, current),
    getProgressPercentage(steps, current),
    isBackEnabled(steps, current),
    isNextEnabled(steps, current),
  ]).toEqual([prior, next, progress, canGoBack, canGoOn]);
});

test('steps with a fixed place leave the rest of the bar to the others', () => {
  const progress = progressWithFixedSteps({ RPC_LAUNCH: 0, STEP_METHOD: 0.25 }, 0.25, 0.75);
  expect(
    ['RPC_LAUNCH', 'STEP_METHOD', 'STEP_VERIFY', 'STEP_COMPLETE'].map(step => progress(sale, step)),
  ).toEqual([0, 0.25, 0.25, 1]);
});
