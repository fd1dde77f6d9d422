import type { FunctionComponent } from 'react';

import { FENNICK } from '../../core/brand/brandIdentity';
import { strings } from '../../core/i18n/strings';
import { isRootScreenInStack, type ScreenProps } from '../../core/navigation/navigation';
import {
  SCREEN_IDP_ALL_OTHER_OPTIONS,
  SCREEN_IDP_CALL_OR_TEXT,
  SCREEN_IDP_CONTACT_US,
  SCREEN_IDP_CSC_OTP,
  SCREEN_IDP_MULTIFACTOR_AUTH,
  SCREEN_IDP_OTHER_OPTIONS,
  SCREEN_IDP_PHONE_OTP_ENTRY,
  SCREEN_IDP_START,
} from '../../core/navigation/routeNames';
import { selectBrand, selectLaunchData } from '../../core/session/launchSlice';
import { useAppSelector } from '../../core/store/hooks';
import { HeaderRightButton } from '../../ui/navigation/HeaderRightButton';
import { LightPageStatusBar } from '../../ui/navigation/LightPageStatusBar';
import {
  OvNativeStackNavigator,
  type ScreenOptionsInput,
} from '../../ui/navigation/OvNativeStackNavigator';
import { route } from '../../ui/navigation/route';
import { getIdpStackNavigatorConfig } from '../../ui/navigation/stackAppearance';
import { tID } from '../../ui/theme/testIds';
import { IdpMfaCallOrTextScreen } from './IdpMfaCallOrTextScreen';
import { IdpMfaContactUsScreen } from './IdpMfaContactUsScreen';
import { IdpMfaCscOtpScreen } from './IdpMfaCscOtpScreen';
import { IdpMfaPhoneOtpEntryScreen } from './IdpMfaPhoneOtpEntryScreen';
import { IdpMfaStartScreen } from './IdpMfaStartScreen';
import { IdpMfaTotpScreen } from './IdpMfaTotpScreen';
import { isSteppingUpAtLogin } from './mfaSteps';
import { IdpMfaAllOtherOptionsScreen, IdpMfaOtherOptionsScreen } from './otherOptionsScreens';
import type { MidSessionMfaRouteProps } from './routeProps';
import { leaveMfa } from './useIdpMfaAndroidBackButtonHandler';

type IdpMfaCancelButtonProps = Pick<ScreenOptionsInput, 'navigation'> & {
  readonly color: string | undefined;
  readonly testID: string;
};

const IdpMfaCancelButton = ({ navigation, color, testID }: IdpMfaCancelButtonProps) => {
  const isAtLogin = useAppSelector(state => isSteppingUpAtLogin(selectLaunchData(state)));

  return (
    <HeaderRightButton
      onPress={() => leaveMfa(navigation, !isAtLogin)}
      testID={tID(`cancelButton-${testID}`)}
      text={strings.button_cancel}
      textStyle={{ color }}
    />
  );
};

const page = <Name extends string>(
  routeName: Name,
  screen: FunctionComponent<ScreenProps<NoInfer<Name>>>,
  testID: string,
) =>
  route(
    routeName,
    () => screen,
    ({ navigation }) => ({
      title: strings.idp_security_title,
      headerBackVisible: !isRootScreenInStack(navigation),
      headerRight: ({ tintColor }) => (
        <IdpMfaCancelButton color={tintColor} navigation={navigation} testID={testID} />
      ),
    }),
  );

export const routes = [
  page(SCREEN_IDP_START, IdpMfaStartScreen, 'idpStartScreen'),
  page(SCREEN_IDP_MULTIFACTOR_AUTH, IdpMfaTotpScreen, 'idpTotpScreen'),
  page(SCREEN_IDP_OTHER_OPTIONS, IdpMfaOtherOptionsScreen, 'idpOtherOptionScreen'),
  page(SCREEN_IDP_ALL_OTHER_OPTIONS, IdpMfaAllOtherOptionsScreen, 'idpAllOtherScreen'),
  page(SCREEN_IDP_CALL_OR_TEXT, IdpMfaCallOrTextScreen, 'idpCallOrTextScreen'),
  page(SCREEN_IDP_PHONE_OTP_ENTRY, IdpMfaPhoneOtpEntryScreen, 'idpPhoneEntryScreen'),
  page(SCREEN_IDP_CSC_OTP, IdpMfaCscOtpScreen, 'idpCscOtpEntryScreen'),
  page(SCREEN_IDP_CONTACT_US, IdpMfaContactUsScreen, 'idpContactUsScreen'),
];

type OvIdpRoutesProps = {
  /** At sign-in nothing is passed. */
  readonly route?: { readonly params?: { readonly props: MidSessionMfaRouteProps } };
};

/** The pages of a verification: at sign-in in place of the app, else in a modal over the settings. */
export const OvIdpRoutes = ({ route: opened }: OvIdpRoutesProps) => {
  const brand = useAppSelector(selectBrand);

  return (
    <>
      {brand !== FENNICK && <LightPageStatusBar />}
      <OvNativeStackNavigator
        initialParams={{ props: { ...opened?.params?.props } }}
        routes={routes}
        screenOptions={getIdpStackNavigatorConfig(brand)}
      />
    </>
  );
};
