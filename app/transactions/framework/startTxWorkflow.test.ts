/*
 * Checks where startTxWorkflow leads: straight to the transaction, to the PIN page first, or
 * nowhere. A mock navigator records the navigation that is dispatched, with its route and props.
 * Flags, launch data and access are set before the thunk is dispatched, because the route depends
 * on them.
 */
import { brandConfiguration } from '../../core/brand/brandConfiguration';
import { setCurrentNavigator } from '../../core/navigation/navigation';
import { SCREEN_SAYE_CONTRACT_CANCEL } from '../../core/navigation/routeNames';
import { testLaunchData } from '../../core/net/testService';
import { setLaunchData } from '../../core/session/launchSlice';
import { setAllowedToTransact, setHasHigherAccess } from '../../security/authSlice';
import { createAppStore } from '../../start/appStore';
import { startTxWorkflow } from './startTxWorkflow';

/**
 * Without a PIN the title joins the caller's own props as titleOverride.
 */
const workflow = {
  name: 'sayeContractCancel',
  params: { props: { contractPK: '71', titleOverride: 'Cancel' } },
};
/**
 * By way of the PIN page, the transaction's route, props and title travel along under names of
 * their own, and the title also heads the PIN page.
 */
const pin = {
  name: 'transactionPin',
  params: {
    props: {
      nextRoute: 'sayeContractCancel',
      nextPassProps: { contractPK: '71' },
      nextTitle: 'Cancel',
      titleOverride: 'Cancel',
    },
  },
};

// Only the first row meets all three conditions for the PIN: fingerprint sign-in, the feature in
// use and no higher access yet. Each other row changes one of them.
test.each([
  ['FINGERPRINT_AUTH', true, false, pin],
  ['FINGERPRINT_AUTH', true, true, workflow],
  ['FINGERPRINT_AUTH', false, false, workflow],
  ['SSO', true, false, workflow],
])('signed in by %s, PIN in use %s, entered %s', (loginMethod, usesPin, hasHigherAccess, route) => {
  // Keeps the brand's other flags, so that transactionPin alone is set by the row.
  jest.replaceProperty(brandConfiguration(), 'featureFlags', {
    ...brandConfiguration().featureFlags,
    transactionPin: usesPin,
  });
  const dispatch = jest.fn();
  setCurrentNavigator({ dispatch, goBack: jest.fn() });
  const store = createAppStore();
  store.dispatch(setLaunchData({ ...testLaunchData, loginMethod }));
  store.dispatch(setHasHigherAccess(hasHigherAccess));

  store.dispatch(startTxWorkflow(SCREEN_SAYE_CONTRACT_CANCEL, 'Cancel', { contractPK: '71' }));

  // Compares just the route's name and params; other fields of the action are ignored.
  expect(dispatch).toHaveBeenCalledWith(
    expect.objectContaining({ payload: expect.objectContaining(route) }),
  );
  // Puts the brand's flags back for the tests that follow.
  jest.restoreAllMocks();
});

test('who may not transact gets into no transaction', () => {
  const dispatch = jest.fn();
  setCurrentNavigator({ dispatch, goBack: jest.fn() });
  const store = createAppStore();
  store.dispatch(setAllowedToTransact(false));
  store.dispatch(startTxWorkflow(SCREEN_SAYE_CONTRACT_CANCEL, 'Cancel', { contractPK: '71' }));
  expect(dispatch).not.toHaveBeenCalled();
});
