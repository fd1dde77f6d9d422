import { Text } from 'react-native';

import { strings } from '../../core/i18n/strings';
import {
  getPassedNavigationProps,
  pushScreen,
  type ScreenProps,
} from '../../core/navigation/navigation';
import {
  SCREEN_IDP_ALL_OTHER_OPTIONS,
  SCREEN_IDP_CONTACT_US,
  type SCREEN_IDP_OTHER_OPTIONS,
} from '../../core/navigation/routeNames';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { PrimaryButton } from '../../ui/buttons/buttonVariants';
import { getIsMfaAtMidSession, nextMfaStep } from './mfaSteps';
import { VerificationPage, verificationStyles } from './VerificationPage';

type OtherOptionsProps = {
  readonly introduction: string;
  readonly buttonText: string;
  readonly buttonTestID?: string;
  readonly onPress: () => void;
};

const OtherOptions = ({ introduction, buttonText, buttonTestID, onPress }: OtherOptionsProps) => (
  <VerificationPage
    footer={<PrimaryButton onPress={onPress} testID={buttonTestID} text={buttonText} />}
    title={strings.idp_cant_access_authenticator_app}
  >
    <Text style={verificationStyles.paragraph}>{introduction}</Text>
    <Text style={verificationStyles.paragraph}>{strings.idp_other_options_alternative}</Text>
  </VerificationPage>
);

/** For who cannot open the authenticator app: leads to the other ways to verify. */
export const IdpMfaAllOtherOptionsScreen = ({
  route,
}: ScreenProps<typeof SCREEN_IDP_ALL_OTHER_OPTIONS>) => {
  const dispatch = useAppDispatch();
  const isMidSession = useAppSelector(getIsMfaAtMidSession);

  return (
    <OtherOptions
      buttonTestID="idpMfaAllOtherOptionsScreenSignInAnotherWayButton"
      buttonText={
        isMidSession
          ? strings.idp_verify_in_another_way_button
          : strings.idp_sign_in_another_way_button_sentence_case
      }
      introduction={strings.idp_no_problem_another_method_to_verify}
      onPress={() =>
        dispatch(nextMfaStep(SCREEN_IDP_ALL_OTHER_OPTIONS, getPassedNavigationProps(route)))
      }
    />
  );
};

/** The same page of an edition in which only client service can help. */
export const IdpMfaOtherOptionsScreen = (_props: ScreenProps<typeof SCREEN_IDP_OTHER_OPTIONS>) => (
  <OtherOptions
    buttonText={strings.idp_other_options_button}
    introduction={strings.idp_no_problem}
    onPress={() => pushScreen(SCREEN_IDP_CONTACT_US, {})}
  />
);
