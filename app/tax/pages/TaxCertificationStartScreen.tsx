/*
 * Fetches the tax certification behind a loading screen and then sends the participant to the
 * first page that fits. Two callbacks given to useLoadOrAsk share the work: load opens the
 * certification in the store and yields the data, and onLoaded fills the forms, switches the
 * language if the data names one, and resets the navigation.
 */
import { overrideLocaleForSession } from '../../core/session/sessionDialect';
import { mapRestParticipantAPILocaleToOvPtpApiLocale, strings } from '../../core/i18n/strings';
import {
  dismissModal,
  getPassedNavigationProps,
  resetStackToScreen,
  type ScreenProps,
} from '../../core/navigation/navigation';
import {
  SCREEN_TAX_CERTIFICATION_DECERTIFIED,
  SCREEN_TAX_CERTIFICATION_US_PERSON,
  type SCREEN_TAX_CERTIFICATION_START,
} from '../../core/navigation/routeNames';
import { logout } from '../../core/session/logout';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { useLoadOrAsk } from '../../ui/pages/useLoadOrAsk';
import { OvSimpleLoadingScreen } from '../../ui/pages/OvSimpleLoadingScreen';
import { startTaxCertificationWorkflow } from '../taxCertificationActions';
import {
  fillTaxForms,
  openTaxCertification,
  selectTaxCertification,
} from '../taxCertificationSlice';

declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    /**
     * Decides whether data in the store may be reused and what cancelling does.
     */
    [SCREEN_TAX_CERTIFICATION_START]: { readonly isReCertifying: boolean };
  }
}

/** Gets the forms, and goes on in the language that the participant has at the service. */
export const TaxCertificationStartScreen = ({
  navigation,
  route,
}: ScreenProps<typeof SCREEN_TAX_CERTIFICATION_START>) => {
  const dispatch = useAppDispatch();
  const { isReCertifying } = getPassedNavigationProps(route);
  const loaded = useAppSelector(selectTaxCertification);

  // Cancelling closes the modal when recertifying; otherwise it logs the participant out, under a
  // button text that says so.
  useLoadOrAsk({
    load: async () => {
      // Dispatched on each load, also when the data at hand is reused.
      dispatch(openTaxCertification(isReCertifying));
      // The settings have loaded it already.
      return isReCertifying && loaded ? loaded : dispatch(startTaxCertificationWorkflow());
    },
    // The forms are filled before the stack is reset, because the pages that follow read them from
    // the store.
    onLoaded: data => {
      dispatch(fillTaxForms(data));
      if (data.locale) {
        dispatch(
          overrideLocaleForSession(mapRestParticipantAPILocaleToOvPtpApiLocale(data.locale)),
        );
      }
      // Any status other than 'DECERTIFIED', also a missing one, leads to the US person page.
      resetStackToScreen(
        data.certificationStatus?.status === 'DECERTIFIED'
          ? SCREEN_TAX_CERTIFICATION_DECERTIFIED
          : SCREEN_TAX_CERTIFICATION_US_PERSON,
        {},
      );
    },
    errorTitle: strings.tax_certification_something_went_wrong,
    errorMessage: strings.tax_certification_try_again_long,
    ...(isReCertifying
      ? { onCancel: () => dismissModal(navigation) }
      : { cancelText: strings.settingsOverview_logout, onCancel: () => logout(false) }),
  });

  return <OvSimpleLoadingScreen />;
};
