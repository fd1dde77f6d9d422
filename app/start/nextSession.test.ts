import { Alert, NativeModules, Platform } from 'react-native';

import { brandConfiguration } from '../core/brand/brandConfiguration';
import { type NavigationHandle, setCurrentNavigator } from '../core/navigation/navigation';
import { forgetJwt } from '../core/net/accessToken';
import { json, otherLaunchData, settle, signIn, startTestService } from '../core/net/testService';
import { setLaunchData } from '../core/session/launchSlice';
import { LOGOUT_ACTION } from '../core/session/logout';
import { setPtp } from '../core/session/ptpSlice';
import type { AppThunk } from '../core/store/types';
import { reviewChoice } from '../enrolment/award-choice/flexibleGrantElectionActions';
import type { FlexibleGrantElection } from '../enrolment/award-choice/flexibleGrantElectionApi';
import {
  flexibleGrantElectionOverviewRequest,
  setFlexibleGrantElectionAwardPercentages,
} from '../enrolment/award-choice/flexibleGrantElectionSlice';
import { selectAccount } from '../portfolio/accounts/linkedAccountActions';
import { onBiometricToggle } from '../security/biometrics/onBiometricToggle';
import { enableBiometrics } from '../security/biometrics/biometricTeaser';
import { platformBiometricToggle } from '../security/biometrics/platformBiometricToggle';
import { checkLoginRequirementsUpdateJwt } from '../security/checkLoginRequirementsUpdateJwt';
import { choosePortfolioCurrency } from '../settings/currency/changePortfolioCurrency';
import { partiallyValidateFormField, requestTaxCode } from '../tax/taxCertificationActions';
import { fillTaxForms, setTaxCertificationFlow } from '../tax/taxCertificationSlice';
import { attemptIsotCancel } from '../transactions/order-change/cancelExercise';
import { createTestStore, testAccount } from './testStore';

const election: FlexibleGrantElection = {
  employeePreGrantId: 1,
  setting: { grantElectionName: 'Annual Award', expiresOn: '2024-06-30' },
  flexibleEquityMix: { allowedAwards: [], totalUnits: 10 },
};
/** Of a page that is gone: it goes on to tell that it has the focus. */
const navigation = { isFocused: () => true } as NavigationHandle;
const taxPage = { navigation, route: { name: 'page' } };
const email = { maskedEmail: 'i***@example.com', unmaskedEmail: 'ines@example.com' };

/** A store with what the works below need, and how somebody else takes it over. */
const begin = () => {
  const alert = jest.spyOn(Alert, 'alert').mockReset();
  const navigate = jest.fn();
  setCurrentNavigator({ dispatch: navigate, goBack: jest.fn() });
  const store = createTestStore();
  store.dispatch(flexibleGrantElectionOverviewRequest.responseAction(election));
  store.dispatch(setFlexibleGrantElectionAwardPercentages([{ awardTypeId: 31, percentage: 100 }]));
  store.dispatch(
    fillTaxForms({ certificationForms: [], multiFactorAuthenticationRequirements: [] }),
  );
  store.dispatch(setTaxCertificationFlow('W-9'));
  signIn();
  const signInNext = () => {
    forgetJwt();
    store.dispatch(LOGOUT_ACTION);
    signIn('next', otherLaunchData);
    store.dispatch(setLaunchData(otherLaunchData));
    store.dispatch(setPtp(testAccount()));
  };
  const expectSilence = async (work: AppThunk<Promise<unknown> | undefined | void>) => {
    Promise.resolve(store.dispatch(work)).catch(() => {});
    await settle();
    expect(alert).not.toHaveBeenCalled();
    expect(navigate).not.toHaveBeenCalled();
  };
  return { signInNext, expectSilence };
};

afterEach(() => jest.restoreAllMocks());

test.each<[string, AppThunk<Promise<void> | undefined | void>, status?: number]>([
  ['an account is opened', selectAccount(testAccount(), () => {})],
  ['a sign-in is completed', checkLoginRequirementsUpdateJwt()],
  ['the currency changes', choosePortfolioCurrency('1', 'EUR')],
  ['a choice of awards is reviewed', reviewChoice(navigation)],
  ['an exercise is cancelled', attemptIsotCancel('7', () => {})],
  ['biometric sign-in is turned on', onBiometricToggle(true)],
  ['biometric sign-in is turned on without a PIN', onBiometricToggle(true), 200],
  ['a tax number is checked', partiallyValidateFormField('taxIdentifier', taxPage), 422],
  ['a code for a tax form is sent', requestTaxCode(taxPage, email), 200],
  ['no code for a tax form can be sent', requestTaxCode(taxPage, email)],
])('whoever signs in while %s hears and sees nothing of it', async (_, work, status = 500) => {
  jest.replaceProperty(brandConfiguration(), 'featureFlags', {
    ...brandConfiguration().featureFlags,
    transactionPin: true,
  });
  const { signInNext, expectSilence } = begin();
  const { requests } = startTestService(() => {
    signInNext();
    const errors = [{ fieldId: 'taxIdentifier', message: 'It must have nine digits.' }];
    return json(status, { data: { pinExists: false }, errors });
  });
  NativeModules.NativeHybridUtil.getClientSoftwareVersion = async () => '1.0';

  await expectSilence(work);
  expect(requests).toHaveLength(1);
});

test.each([
  ['ios', 'the phone looks at a face', enableBiometrics(() => {})],
  ['android', 'the phone looks for fingerprints', platformBiometricToggle(true)],
] as const)('%s: whoever signs in while %s is told nothing of it', async (phone, _, work) => {
  jest.replaceProperty(Platform, 'OS', phone);
  const { signInNext, expectSilence } = begin();
  jest.replaceProperty(NativeModules, 'NativeHybridTouchID', {
    requestAndSaveRefreshToken: (_flag: boolean, callback: (state: object) => void) => {
      signInNext();
      callback({ fingerprintEnabled: false, errorWhileEnabling: true });
    },
  });
  jest.replaceProperty(NativeModules, 'AndroidBiometrics', {
    isEnrolledAsync: async () => {
      signInNext();
      return false;
    },
  });
  await expectSilence(work);
});
