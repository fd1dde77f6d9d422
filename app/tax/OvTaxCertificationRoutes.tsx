/*
 * Runs the tax certification as a stack of its own, once for the sign-in and once for the
 * settings. The table of routes ties each screen name to a component and to one of a few header
 * styles: none, sign-out, cancel, or cancel with the current step. Both entry points render the
 * same component and differ only in isReCertifying, which travels to the screens as an initial
 * parameter. Which screen follows which is not laid down here. When the stack is unmounted, one
 * cleanup resets the state in the store and the locale, so the screens need not do it themselves.
 */
import { useEffect } from 'react';

import { strings } from '../core/i18n/strings';
import {
  SCREEN_TAX_CERTIFICATION_2FA_DATE_OF_BIRTH,
  SCREEN_TAX_CERTIFICATION_2FA_EMAIL_SELECT,
  SCREEN_TAX_CERTIFICATION_2FA_OTP_INPUT,
  SCREEN_TAX_CERTIFICATION_BACKUP_WITHHOLDING,
  SCREEN_TAX_CERTIFICATION_CANCEL_CONFIRMATION,
  SCREEN_TAX_CERTIFICATION_CITIZENSHIP_COUNTRY,
  SCREEN_TAX_CERTIFICATION_COMPLETE,
  SCREEN_TAX_CERTIFICATION_DECERTIFIED,
  SCREEN_TAX_CERTIFICATION_EXEMPTION_REASON,
  SCREEN_TAX_CERTIFICATION_FOREIGN_TAX_IDENTIFIER,
  SCREEN_TAX_CERTIFICATION_FOREIGN_TAX_IDENTIFIER_CHOICE,
  SCREEN_TAX_CERTIFICATION_LETTER_OF_EXPLANATION,
  SCREEN_TAX_CERTIFICATION_MAILING_ADDRESS_CHOICE,
  SCREEN_TAX_CERTIFICATION_MAILING_ADDRESS_COUNTRY,
  SCREEN_TAX_CERTIFICATION_MAILING_ADDRESS_INPUT,
  SCREEN_TAX_CERTIFICATION_MAILING_ADDRESS_PROVINCE,
  SCREEN_TAX_CERTIFICATION_MISSING_2FA_REQUIREMENTS_ERROR,
  SCREEN_TAX_CERTIFICATION_MISSING_INFORMATION_ERROR,
  SCREEN_TAX_CERTIFICATION_PLACE_OF_BIRTH_CONFIRMATION,
  SCREEN_TAX_CERTIFICATION_RENOUNCED_CITIZENSHIP,
  SCREEN_TAX_CERTIFICATION_START,
  SCREEN_TAX_CERTIFICATION_SUBJECT_TO_TAXATION,
  SCREEN_TAX_CERTIFICATION_TAX_TREATY_CHOICE,
  SCREEN_TAX_CERTIFICATION_US_INDICIA_DETECTED,
  SCREEN_TAX_CERTIFICATION_US_PERSON,
  SCREEN_TAX_CERTIFICATION_VALIDATION_ERRORS,
  SCREEN_TAX_CERTIFICATION_W8_DATE_OF_BIRTH,
  SCREEN_TAX_CERTIFICATION_W8_DECLARATION,
  SCREEN_TAX_CERTIFICATION_W8_PERMANENT_ADDRESS,
  SCREEN_TAX_CERTIFICATION_W8_TAX_IDENTIFIER,
  SCREEN_TAX_CERTIFICATION_W9_DECLARATION,
  SCREEN_TAX_CERTIFICATION_W9_PERMANENT_ADDRESS,
  SCREEN_TAX_CERTIFICATION_W9_TAX_IDENTIFIER,
  SCREEN_TAX_CERTIFICATION_WELCOME,
  SCREEN_TAX_CERTIFICATION_WORKFLOW_NOT_ALLOWED_ERROR,
} from '../core/navigation/routeNames';
import { setLocaleForSession } from '../core/session/sessionDialect';
import { useAppDispatch } from '../core/store/hooks';
import { LightPageStatusBar } from '../ui/navigation/LightPageStatusBar';
import {
  OvNativeStackNavigator,
  type ScreenOptions,
  type ScreenOptionsInput,
} from '../ui/navigation/OvNativeStackNavigator';
import { route } from '../ui/navigation/route';
import { lightStackNavigatorConfig } from '../ui/navigation/stackAppearance';
import {
  ForeignTaxIdentifierChoiceScreen,
  MailingAddressChoiceScreen,
  TaxTreatyChoiceScreen,
} from './pages/choiceScreens';
import {
  MailingAddressCountryScreen,
  TaxCertificationProvinceScreen,
  CitizenshipCountryScreen,
} from './pages/countryScreens';
import { W8DateOfBirthScreen, SecondFactorDateOfBirthScreen } from './pages/dateOfBirthScreens';
import { W9DeclarationScreen, W8DeclarationScreen } from './pages/declarationScreens';
import {
  TaxCertification2FAEmailSelectScreen,
  TaxCertification2FAOTPInputScreen,
} from './pages/emailCodeScreens';
import { ExemptionReasonScreen } from './pages/ExemptionReasonScreen';
import { MailingAddressInputScreen } from './pages/MailingAddressInputScreen';
import {
  TaxCertificationDecertifiedScreen,
  TaxCertificationWorkflowNotAllowedErrorScreen,
  TaxCertificationMissing2FARequirementsScreen,
  TaxCertificationUSIndiciaDetectedScreen,
  TaxCertificationMissingInformationScreen,
  LetterOfExplanationScreen,
  CancelConfirmationScreen,
} from './pages/offlineScreens';
import {
  W9PermanentAddressScreen,
  W8PermanentAddressScreen,
} from './pages/permanentAddressScreens';
import {
  TaxCertificationUsPersonScreen,
  TaxCertificationPlaceOfBirthConfirmationScreen,
  TaxCertificationRenouncedCitizenshipScreen,
  TaxCertificationSubjectToTaxationScreen,
} from './pages/questionScreens';
import { TaxCertificationBackupWithholdingScreen } from './pages/TaxCertificationBackupWithholdingScreen';
import { TaxCertificationCertifiedScreen } from './pages/TaxCertificationCertifiedScreen';
import { TaxCertificationStartScreen } from './pages/TaxCertificationStartScreen';
import { TaxCertificationValidationErrorsScreen } from './pages/TaxCertificationValidationErrorsScreen';
import { TaxCertificationWelcomeScreen } from './pages/TaxCertificationWelcomeScreen';
import {
  W9TaxIdentifierScreen,
  ForeignTaxIdentifierScreen,
  W8TaxIdentifierScreen,
} from './pages/taxIdentifierScreens';
import {
  TaxCertificationHeader,
  TaxCertificationHeaderCancelButton,
  TaxCertificationHeaderSignOutButton,
} from './taxCertificationHeaders';
import { openTaxCertification } from './taxCertificationSlice';

/**
 * For the first and the completing screen, which stand without the navigator's header.
 */
const noHeader: ScreenOptions = { headerShown: false };

/**
 * The header of screens where the certification stops or waits, such as the errors and the letter
 * of explanation. The title is looked up when the options are worked out, not once when the module
 * loads, because the locale can change while the app runs.
 */
const withSignOut = ({ navigation }: ScreenOptionsInput) => ({
  title: strings.tax_certification_modal_title,
  // The button gets the navigation object of its own screen as a prop, since the header is drawn
  // by the navigator and not by the screen.
  headerRight: () => <TaxCertificationHeaderSignOutButton navigation={navigation} />,
});

/**
 * The base of the two header styles below, which spread it and then replace or add one key. A
 * change here therefore reaches the question screens, the steps and the second-factor screens
 * alike.
 */
const withCancel = ({ navigation }: ScreenOptionsInput) => ({
  title: strings.tax_certification_modal_title,
  headerRight: () => <TaxCertificationHeaderCancelButton navigation={navigation} />,
});

/**
 * The title has to follow the spread, or the one from withCancel would win. Only the choice of an
 * email address uses this; the code and the date of birth that belong to the same check keep the
 * title of the certification.
 */
const withSecurityTitle = (input: ScreenOptionsInput) => ({
  ...withCancel(input),
  title: strings.general_security,
});

/**
 * Adds a headerTitle to what withCancel gives. React Navigation draws that component in place of
 * the plain title, while the title itself stays set in the options.
 */
const withStep = (input: ScreenOptionsInput) => ({
  ...withCancel(input),
  // The step is told by the name of the route, so there is no number to keep up to date when
  // screens are added. The header has to recognise each name that is registered with withStep, and
  // a renamed route changes what it receives.
  headerTitle: () => <TaxCertificationHeader currentStep={input.route.name} />,
});

/**
 * The start screen comes first on purpose to keep: a React Navigation stack opens its first route
 * when it is told no other, and none is named below. The order of the rest follows the flow for
 * the reader and does not decide where a screen leads. Each component is given through a function,
 * and the last argument may be an object, like noHeader, or a function of the navigation and
 * route, like withStep.
 */
export const routes = [
  route(SCREEN_TAX_CERTIFICATION_START, () => TaxCertificationStartScreen, noHeader),
  route(SCREEN_TAX_CERTIFICATION_DECERTIFIED, () => TaxCertificationDecertifiedScreen, withSignOut),
  route(SCREEN_TAX_CERTIFICATION_US_PERSON, () => TaxCertificationUsPersonScreen, withCancel),
  route(
    SCREEN_TAX_CERTIFICATION_PLACE_OF_BIRTH_CONFIRMATION,
    () => TaxCertificationPlaceOfBirthConfirmationScreen,
    withCancel,
  ),
  route(
    SCREEN_TAX_CERTIFICATION_RENOUNCED_CITIZENSHIP,
    () => TaxCertificationRenouncedCitizenshipScreen,
    withCancel,
  ),
  route(
    SCREEN_TAX_CERTIFICATION_SUBJECT_TO_TAXATION,
    () => TaxCertificationSubjectToTaxationScreen,
    withCancel,
  ),
  route(
    SCREEN_TAX_CERTIFICATION_WORKFLOW_NOT_ALLOWED_ERROR,
    () => TaxCertificationWorkflowNotAllowedErrorScreen,
    withSignOut,
  ),
  route(
    SCREEN_TAX_CERTIFICATION_MISSING_2FA_REQUIREMENTS_ERROR,
    () => TaxCertificationMissing2FARequirementsScreen,
    withSignOut,
  ),
  route(
    SCREEN_TAX_CERTIFICATION_US_INDICIA_DETECTED,
    () => TaxCertificationUSIndiciaDetectedScreen,
    withSignOut,
  ),
  route(
    SCREEN_TAX_CERTIFICATION_MISSING_INFORMATION_ERROR,
    () => TaxCertificationMissingInformationScreen,
    withSignOut,
  ),
  route(SCREEN_TAX_CERTIFICATION_WELCOME, () => TaxCertificationWelcomeScreen, withStep),
  route(SCREEN_TAX_CERTIFICATION_W9_PERMANENT_ADDRESS, () => W9PermanentAddressScreen, withStep),
  route(SCREEN_TAX_CERTIFICATION_W9_TAX_IDENTIFIER, () => W9TaxIdentifierScreen, withStep),
  route(
    SCREEN_TAX_CERTIFICATION_BACKUP_WITHHOLDING,
    () => TaxCertificationBackupWithholdingScreen,
    withStep,
  ),
  route(SCREEN_TAX_CERTIFICATION_W9_DECLARATION, () => W9DeclarationScreen, withStep),
  route(
    SCREEN_TAX_CERTIFICATION_FOREIGN_TAX_IDENTIFIER_CHOICE,
    () => ForeignTaxIdentifierChoiceScreen,
    withStep,
  ),
  route(
    SCREEN_TAX_CERTIFICATION_FOREIGN_TAX_IDENTIFIER,
    () => ForeignTaxIdentifierScreen,
    withStep,
  ),
  route(SCREEN_TAX_CERTIFICATION_EXEMPTION_REASON, () => ExemptionReasonScreen, withStep),
  route(
    SCREEN_TAX_CERTIFICATION_LETTER_OF_EXPLANATION,
    () => LetterOfExplanationScreen,
    withSignOut,
  ),
  route(SCREEN_TAX_CERTIFICATION_W8_PERMANENT_ADDRESS, () => W8PermanentAddressScreen, withStep),
  route(
    SCREEN_TAX_CERTIFICATION_MAILING_ADDRESS_CHOICE,
    () => MailingAddressChoiceScreen,
    withStep,
  ),
  route(
    SCREEN_TAX_CERTIFICATION_MAILING_ADDRESS_COUNTRY,
    () => MailingAddressCountryScreen,
    withStep,
  ),
  route(
    SCREEN_TAX_CERTIFICATION_MAILING_ADDRESS_PROVINCE,
    () => TaxCertificationProvinceScreen,
    withStep,
  ),
  route(SCREEN_TAX_CERTIFICATION_MAILING_ADDRESS_INPUT, () => MailingAddressInputScreen, withStep),
  route(SCREEN_TAX_CERTIFICATION_W8_DATE_OF_BIRTH, () => W8DateOfBirthScreen, withStep),
  route(SCREEN_TAX_CERTIFICATION_CITIZENSHIP_COUNTRY, () => CitizenshipCountryScreen, withStep),
  route(SCREEN_TAX_CERTIFICATION_W8_TAX_IDENTIFIER, () => W8TaxIdentifierScreen, withStep),
  route(SCREEN_TAX_CERTIFICATION_TAX_TREATY_CHOICE, () => TaxTreatyChoiceScreen, withStep),
  route(SCREEN_TAX_CERTIFICATION_W8_DECLARATION, () => W8DeclarationScreen, withStep),
  route(
    SCREEN_TAX_CERTIFICATION_2FA_EMAIL_SELECT,
    () => TaxCertification2FAEmailSelectScreen,
    withSecurityTitle,
  ),
  route(
    SCREEN_TAX_CERTIFICATION_2FA_OTP_INPUT,
    () => TaxCertification2FAOTPInputScreen,
    withCancel,
  ),
  route(
    SCREEN_TAX_CERTIFICATION_2FA_DATE_OF_BIRTH,
    () => SecondFactorDateOfBirthScreen,
    withCancel,
  ),
  route(
    SCREEN_TAX_CERTIFICATION_VALIDATION_ERRORS,
    () => TaxCertificationValidationErrorsScreen,
    withSignOut,
  ),
  route(SCREEN_TAX_CERTIFICATION_COMPLETE, () => TaxCertificationCertifiedScreen, noHeader),
  route(SCREEN_TAX_CERTIFICATION_CANCEL_CONFIRMATION, () => CancelConfirmationScreen, withSignOut),
];

/**
 * The certification. However it is left, nothing of what was entered stays, and the app speaks the
 * language of the sign-in again.
 */
const TaxCertification = ({ isReCertifying }: { readonly isReCertifying: boolean }) => {
  const dispatch = useAppDispatch();

  // The effect does nothing when it starts; all its work is in the function it returns, which
  // React calls on unmounting. It would also be called whenever a dependency changed, so only the
  // stable dispatch may be listed. A value that changes during the flow would reset the
  // certification halfway through.
  useEffect(
    () => () => {
      // Tied to unmounting rather than to a button, this also covers ways out that no screen
      // handles, such as the modal being closed from outside.
      dispatch(openTaxCertification(false));
      dispatch(setLocaleForSession());
    },
    [dispatch],
  );

  // The flag sits inside an object called "props", so a screen finds it at
  // route.params.props.isReCertifying. React Navigation merges initial parameters by their
  // top-level keys: a call that passes "props" of its own replaces this object as a whole, flag
  // included. The routes are one constant shared by both entry points, which is why the flag is
  // handed over here and not written into them.
  return (
    <>
      <LightPageStatusBar />
      <OvNativeStackNavigator
        initialParams={{ props: { isReCertifying } }}
        routes={routes}
        screenOptions={lightStackNavigatorConfig}
      />
    </>
  );
};

/** Asked for at sign-in, in place of the app. */
export const OvTaxCertificationRoutes = () => <TaxCertification isReCertifying={false} />;

/** Begun from the settings, over them. */
export const ReCertificationModal = () => <TaxCertification isReCertifying />;
