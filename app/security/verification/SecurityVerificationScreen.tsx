import { Text } from 'react-native';

import { strings } from '../../core/i18n/strings';
import {
  getPassedNavigationProps,
  pushScreen,
  type ScreenProps,
} from '../../core/navigation/navigation';
import {
  MID_SESSION_IDP_MFA,
  type SCREEN_SECURITY_VERIFICATION,
} from '../../core/navigation/routeNames';
import { PrimaryButton } from '../../ui/buttons/buttonVariants';
import { tID } from '../../ui/theme/testIds';
import { VerificationPage, verificationStyles } from './VerificationPage';

/** Stands in front of a protected page, and tells why a code is asked for. */
export const SecurityVerificationScreen = ({
  route,
}: ScreenProps<typeof SCREEN_SECURITY_VERIFICATION>) => (
  <VerificationPage
    title={strings.securityVerificationScreen_title}
    titleTestID={tID('securityVerificationScreenTitle')}
  >
    <Text style={verificationStyles.paragraph} testID={tID('securityVerificationScreenMessage')}>
      {strings.securityVerificationScreen_message}
    </Text>
    <PrimaryButton
      onPress={() => pushScreen(MID_SESSION_IDP_MFA, getPassedNavigationProps(route))}
      testID="securityVerificationScreen-continueButton"
      text={strings.button_continue}
    />
  </VerificationPage>
);
