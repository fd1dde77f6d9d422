import { Alert, Platform } from 'react-native';

import {
  loginRequirementMessage,
  presentLoginRequirementAlert,
} from './presentLoginRequirementAlert';

test.each([
  ['ios', ['ZB_CONTACT_INFO_TOO_OLD', 'W8BEN'], /complete your tax certification.+ Plenford /],
  ['ios', ['SOMETHING_NEW', 'ZB_CONTACT_INFO_TOO_OLD'], /update your contact information/],
  // One edition certifies in the app, the other does not.
  ['ios', ['DEFAULT_US_CERTIFICATION'], /some steps/],
  ['android', ['DEFAULT_US_CERTIFICATION'], /complete your tax certification.+ Holdmere /],
] as const)('on %s %j asks to do it on the web', (phone, codes, message) => {
  jest.replaceProperty(Platform, 'OS', phone);
  expect(loginRequirementMessage(codes)).toMatch(message);
  jest.restoreAllMocks();
});

test.each([[['W8BEN']], [[{ loginRequirement: 'W8BEN' }]]])('tells what %j asks', requirements => {
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
  presentLoginRequirementAlert(requirements);
  expect(alert.mock.lastCall?.[1]).toMatch(/tax certification/);
});
