import { Alert, NativeModules } from 'react-native';

import { brandConfiguration } from '../core/brand/brandConfiguration';
import { type NavigationHandle, setCurrentNavigator } from '../core/navigation/navigation';
import { forgetJwt } from '../core/net/accessToken';
import { json, otherLaunchData, signIn, startTestService } from '../core/net/testService';
import { setLaunchData } from '../core/session/launchSlice';
import { LOGOUT_ACTION } from '../core/session/logout';
import { setPtp } from '../core/session/ptpSlice';
import type { AppThunk } from '../core/store/types';
import { reviewChoice } from '../enrolment/award-choice/flexibleGrantElectionActions';
import type { FlexibleGrantElection } from '../enrolment/award-choice/flexibleGrantElectionApi';
import {
  flexibleGrantElectionOverviewReducer,
  setFlexibleGrantElectionAwardPercentages,
} from '../enrolment/award-choice/flexibleGrantElectionSlice';
import { selectAccount } from '../portfolio/accounts/linkedAccountActions';
import { onBiometricToggle } from '../security/biometrics/onBiometricToggle';
import { checkLoginRequirementsUpdateJwt } from '../security/checkLoginRequirementsUpdateJwt';
import { choosePortfolioCurrency } from '../settings/currency/changePortfolioCurrency';
import { attemptIsotCancel } from '../transactions/order-change/cancelExercise';
import { createTestStore, testAccount } from './testStore';

const election: FlexibleGrantElection = {
  employeePreGrantId: 1,
  setting: { grantElectionName: 'Annual Award', expiresOn: '2024-06-30' },
  flexibleEquityMix: { allowedAwards: [], totalUnits: 10 },
};
/** Of a page that is gone: it goes on to tell that it has the focus. */
const navigation = { isFocused: () => true } as NavigationHandle;

test.each<[string, AppThunk<Promise<void> | undefined>, status?: number]>([
  ['an account is opened', selectAccount(testAccount(), () => {})],
  ['a sign-in is completed', checkLoginRequirementsUpdateJwt()],
  ['the currency changes', choosePortfolioCurrency('1', 'EUR')],
  ['a choice of awards is reviewed', reviewChoice(navigation)],
  ['an exercise is cancelled', attemptIsotCancel('7', () => {})],
  ['biometric sign-in is turned on', onBiometricToggle(true)],
  ['biometric sign-in is turned on without a PIN', onBiometricToggle(true), 200],
])('whoever signs in while %s hears and sees nothing of it', async (_, work, status = 500) => {
  jest.replaceProperty(brandConfiguration(), 'featureFlags', {
    ...brandConfiguration().featureFlags,
    transactionPin: true,
  });
  const alert = jest.spyOn(Alert, 'alert').mockReset();
  const navigate = jest.fn();
  setCurrentNavigator({ dispatch: navigate, goBack: jest.fn() });
  const store = createTestStore();
  store.dispatch(flexibleGrantElectionOverviewReducer.responseAction(election));
  store.dispatch(setFlexibleGrantElectionAwardPercentages([{ awardTypeId: 31, percentage: 100 }]));
  signIn();
  const { requests } = startTestService(() => {
    forgetJwt();
    store.dispatch(LOGOUT_ACTION);
    signIn('next', otherLaunchData);
    store.dispatch(setLaunchData(otherLaunchData));
    store.dispatch(setPtp(testAccount()));
    return json(status, { data: { pinExists: false } });
  });
  NativeModules.NativeHybridUtil.getClientSoftwareVersion = async () => '1.0';

  await store.dispatch(work)?.catch(() => {});

  expect(requests).toHaveLength(1);
  expect(alert).not.toHaveBeenCalled();
  expect(navigate).not.toHaveBeenCalled();
});
