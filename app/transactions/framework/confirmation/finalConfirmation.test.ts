import { Alert, NativeModules, Platform } from 'react-native';

import { brandConfiguration } from '../../../core/brand/brandConfiguration';
import * as clock from '../../../core/device/clock';
import { settle, testLaunchData } from '../../../core/net/testService';
import { strings } from '../../../core/i18n/strings';
import { handlePasswordFailure, showFinalConfirmationPrompt } from './finalConfirmation';

type PromptButtons = readonly { readonly onPress?: (text?: string) => void }[];

/** The dialogs of an iPhone, each answered at once: with OK, or with what is typed next. */
const answerDialogs = (...typed: readonly string[]) => {
  const titles: string[] = [];
  const entries = [...typed];
  jest.spyOn(Alert, 'alert').mockImplementation((title, _message, buttons) => {
    titles.push(title);
    buttons?.at(-1)?.onPress?.();
  });
  jest.spyOn(Alert, 'prompt').mockImplementation((title, _message, buttons) => {
    titles.push(title);
    (buttons as PromptButtons).at(-1)?.onPress?.(entries.shift() ?? '');
  });
  return titles;
};

afterEach(() => jest.restoreAllMocks());

test.each([
  // [password type, login method, what the submission is given]
  ['NONE', 'PASSWORD', null],
  ['LOGIN_PASSWORD_IF_NOT_SSO', 'SSO', null],
  ['LOGIN_PASSWORD_IF_NOT_SSO', 'FINGERPRINT_AUTH', null],
  ['LOGIN_PASSWORD_IF_NOT_SSO', 'PASSWORD', 'secret'],
  ['TRANSACTION_PASSWORD', 'SSO', 'secret'],
  ['TRANSACTION_PASSWORD', 'FINGERPRINT_AUTH', 'secret'],
  [undefined, 'PASSWORD', 'secret'],
])('%s, signed in by %s', async (passwordType, loginMethod, password) => {
  answerDialogs('secret');
  NativeModules.NativeHybridTouchID = { promptForBiometricConfirmation: async () => true };
  const onConfirmed = jest.fn();
  showFinalConfirmationPrompt({ ...testLaunchData, loginMethod }, passwordType, onConfirmed);
  await Promise.resolve();
  await Promise.resolve();
  expect(onConfirmed.mock.calls).toEqual([[password]]);
});

test.each([
  ['is not recognised', { code: 'BIOMETRIC_GENERIC_ERROR' }, ['Touch ID Error']],
  ['thinks again', { code: 'BIOMETRIC_USER_CANCELLED' }, []],
  ['has a host that says nothing of why', undefined, []],
])('whoever %s submits nothing', async (_, failure, told) => {
  jest.replaceProperty(brandConfiguration().featureFlags, 'transactionVerifyWithBiometrics', true);
  NativeModules.NativeHybridTouchID = {
    promptForBiometricConfirmation: () => Promise.reject(failure),
  };
  const titles = answerDialogs();
  const onConfirmed = jest.fn();
  const launchData = { ...testLaunchData, loginMethod: 'FINGERPRINT_AUTH' };
  showFinalConfirmationPrompt(launchData, 'LOGIN_PASSWORD_IF_NOT_SSO', onConfirmed);
  await settle();
  expect(titles).toEqual(told);
  expect(onConfirmed).not.toHaveBeenCalled();
});

test('asks again until something is typed', () => {
  const titles = answerDialogs('', '', 'secret');
  const onConfirmed = jest.fn();
  handlePasswordFailure('TRANSACTION_PASSWORD', onConfirmed, 'INCORRECT_PW');
  expect(titles).toEqual([
    strings.txWorkflow_confirm_error_passwordIncorrect_title,
    strings.txWorkflow_confirm_error_passwordMissing_title,
    strings.txWorkflow_confirm_error_passwordMissing_title,
  ]);
  expect(onConfirmed.mock.calls).toEqual([['secret']]);
});

test.each(['LOCKED_PW', 'EXPIRED_PW'] as const)('%s is told and not tried again', failureType => {
  const titles = answerDialogs();
  const onConfirmed = jest.fn();
  handlePasswordFailure('TRANSACTION_PASSWORD', onConfirmed, failureType);
  expect(titles).toHaveLength(1);
  expect(onConfirmed).not.toHaveBeenCalled();
});

test("Android's own dialog hands over what was typed when its OK is pressed, and only then", () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const answers = [
    ['dismissed', undefined],
    ['clicked', 'cancel'],
    ['clicked', 'ok'],
  ];
  NativeModules.AlertWithPasswordAndroid = {
    buttonClicked: 'clicked',
    buttonNegative: 'cancel',
    buttonPositive: 'ok',
    showAlert: (_options: object, onAction: (...answer: unknown[]) => void) =>
      answers.forEach(answer => onAction(...answer, 'secret')),
  };
  const onConfirmed = jest.fn();
  showFinalConfirmationPrompt(testLaunchData, 'TRANSACTION_PASSWORD', onConfirmed);
  expect(onConfirmed.mock.calls).toEqual([['secret']]);
});

test("the second of two fast taps does not close Android's dialog for good", () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const showAlert = jest.fn();
  NativeModules.AlertWithPasswordAndroid = { showAlert };
  jest.spyOn(clock, 'uptime').mockReturnValue(0);
  showFinalConfirmationPrompt(testLaunchData, 'TRANSACTION_PASSWORD', jest.fn());
  showAlert.mock.lastCall?.[1]('dismissed');
  expect(showAlert).toHaveBeenCalledTimes(2);
});
