import { CSC, OTP, TOTP, type VerificationMethod } from './idpMultifactorAuthSlice';
import { getAlertProperties } from './verificationAlert';

const INVALID = 'The code was invalid or it expired. Please try again.';

test.each<[string, VerificationMethod, boolean, string, string | RegExp, string[]]>([
  ['INVALID_TOTP', TOTP, false, '', INVALID, ['OK']],
  ['INVALID_OTP', OTP, false, '', INVALID, ['OK']],
  ['INVALID_OTP', CSC, false, 'Incorrect code', /ask the call center/, ['OK']],
  ['LOCKED_ACCOUNT', TOTP, false, 'Too many attempts', /unlock your account/, ['OK']],
  ['LOCKED_ACCOUNT', TOTP, true, 'Too many failed attempts', /full access/, ['OK']],
  ['IDP_GENERIC_ERROR', OTP, true, 'Oops!', /couldn’t verify you/, ['OK', 'Open Support Page']],
  ['EXTERNAL_SERVICE_ERROR', OTP, false, 'Oops!', /verify you/, ['OK', 'Open Support Page']],
  ['SOMETHING_NEW', OTP, false, '', /error processing your request/, ['OK']],
])('%s of %s, mid-session %s', (errorCode, method, isMidSession, title, message, buttons) => {
  const alert = getAlertProperties({ errorCode, method, isMidSession, onClose: jest.fn() });
  expect(alert.title).toBe(title);
  expect(alert.message).toEqual(expect.stringMatching(message));
  expect(alert.buttons.map(({ text }) => text)).toEqual(buttons);
});
