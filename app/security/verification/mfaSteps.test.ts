import { brandConfiguration } from '../../core/brand/brandConfiguration';
import { getIdpMfaSteps, getNextMfaStep } from './mfaSteps';

const TOTP = 'idpMfaTotpScreen';
const ALL_OTHERS = 'idpMfaAllOtherOptionsScreen';
const OTHERS = 'idpMfaOtherOptionsScreen';
const PHONE = 'idpMfaCallOrTextScreen';
const CSC = 'idpMfaCscOtpScreen';
const CONTACT = 'idpMfaContactUsScreen';

test.each([
  [['OTP', 'CSC', 'TOTP'], true, [TOTP, ALL_OTHERS, PHONE, CSC, CONTACT]],
  [['TOTP'], true, [TOTP, ALL_OTHERS, CONTACT]],
  [['CSC', 'OTP'], true, [PHONE, CSC, CONTACT]],
  [['PIGEON'], true, [CONTACT]],
  [['CSC', 'OTP', 'TOTP'], false, [TOTP, OTHERS, CONTACT]],
  [['CSC', 'OTP'], false, [CONTACT]],
])('%j, with other ways than the app: %s', (options, hasOtherWays, steps) => {
  jest.replaceProperty(brandConfiguration(), 'featureFlags', {
    ...brandConfiguration().featureFlags,
    idpMultiFactorAuthV1_1: hasOtherWays,
  });
  expect(getIdpMfaSteps({ options })).toEqual(steps);
  jest.restoreAllMocks();
});

test('without any options, and after the last step, the participant is told whom to call', () => {
  expect(getIdpMfaSteps(undefined)).toEqual([CONTACT]);
  const steps = getIdpMfaSteps({ options: ['TOTP'] });
  expect(
    ([TOTP, ALL_OTHERS, CONTACT, CSC] as const).map(step => getNextMfaStep(step, steps)),
  ).toEqual([ALL_OTHERS, CONTACT, CONTACT, CONTACT]);
});
