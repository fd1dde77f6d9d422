/*
 * Drives the dialogs with a mocked phone alert and a clock moved by hand, and answers by calling
 * the handlers that the phone was given. The number of calls to the phone's alert tells whether a
 * dialog opened, was held back or opened again. The clock runs on from test to test, so only the
 * time between steps matters.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Alert as PhoneAlert } from 'react-native';

import { isDialogOpen, isViewSeen } from '../../core/navigation/tapsAndDialogs';
import { forgetJwt } from '../../core/net/accessToken';
import { otherLaunchData, signIn } from '../../core/net/testService';
import { Button } from '../buttons/Button';
import { Alert } from './Alert';

/**
 * Jest lifts the mock above the imports and lets its factory use outer variables only if their
 * names start with mock. The value is read at each call, so the tests can move it.
 */
let mockUptime = 0;
jest.mock('../../core/device/clock', () => ({ uptime: () => mockUptime }));

test('a slow phone asks one thing at a time, and one that forgets to answer is not waited for', () => {
  const ask = jest.spyOn(PhoneAlert, 'alert').mockImplementation();
  const onYes = jest.fn();
  render(<Button onPress={() => Alert.alert('Sure?', '', [{ onPress: onYes }])} text="Leave" />);
  const tapAfter = (milliseconds: number) => {
    mockUptime += milliseconds;
    fireEvent.press(screen.getByText('Leave'));
    return ask.mock.calls.length;
  };
  // The second and third taps, 200 and 1700 ms after the dialog opened, open no other while it is
  // unanswered.
  expect([tapAfter(1000), tapAfter(200), tapAfter(1500)]).toEqual([1, 1, 1]);

  ask.mock.lastCall?.[2]?.[0]?.onPress?.();
  expect(onYes).toHaveBeenCalledTimes(1);
  expect(tapAfter(0)).toBe(2);
  // The second dialog is never answered, yet a minute later a new one may open.
  expect(tapAfter(60_000)).toBe(3);
});

test('a tap that was meant for the page answers nothing: the dialog opens again', () => {
  const ask = jest.spyOn(PhoneAlert, 'alert').mockClear().mockImplementation();
  const onYes = jest.fn();
  const onDismiss = jest.fn();
  Alert.alert('Sure?', '', [{ onPress: onYes }], { cancelable: true, onDismiss });
  const answerAfter = (milliseconds: number, answer: 'press' | 'dismiss') => {
    mockUptime += milliseconds;
    const [, , buttons, options] = ask.mock.lastCall ?? [];
    (answer === 'press' ? buttons?.[0]?.onPress : options?.onDismiss)?.();
    return [ask.mock.calls.length, onYes.mock.calls.length, onDismiss.mock.calls.length];
  };
  // Each answer comes 200 ms after the latest opening. The first two run no handler and open the
  // dialog again; the third gets through.
  expect(answerAfter(200, 'press')).toEqual([2, 0, 0]);
  expect(answerAfter(200, 'dismiss')).toEqual([3, 0, 0]);
  expect(answerAfter(200, 'press')).toEqual([3, 1, 0]);
});

test('a question of the last session takes no taps, and nobody answers it in the next one', () => {
  const ask = jest.spyOn(PhoneAlert, 'alert').mockClear().mockImplementation();
  const onYes = jest.fn();
  signIn();
  mockUptime += 1000;
  Alert.alert('Sell?', '', [{ onPress: onYes }]);
  forgetJwt();
  signIn('next', otherLaunchData);
  mockUptime += 1000;
  // The question left from the ended session no longer counts as open, so it cannot block the page
  // of the next one.
  expect([isViewSeen(), isDialogOpen()]).toEqual([true, false]);
  ask.mock.lastCall?.[2]?.[0]?.onPress?.();
  expect(onYes).not.toHaveBeenCalled();
});
