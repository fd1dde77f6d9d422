import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import {
  SCREEN_DISPLAY_PDF,
  SCREEN_DOCUMENT_LOADING,
  SCREEN_GRANT_AGREEMENT_DECLINE_REASON,
  SCREEN_GRANT_AGREEMENT_DECLINED,
  SCREEN_GRANT_AGREEMENT_HTML_TEMPLATE,
  type SCREEN_GRANT_AGREEMENT_MODAL,
  SCREEN_GRANT_AGREEMENT_OVERVIEW,
  SCREEN_GRANT_AGREEMENT_START,
  SCREEN_GRANT_AGREEMENT_SUCCESS,
} from '../../core/navigation/routeNames';
import { strings, type StringCatalogueTable } from '../../core/i18n/strings';
import { DocumentLoadingScreen } from '../../documents/DocumentLoadingScreen';
import { pdfHeader, PDFViewerScreen } from '../../documents/PDFViewerScreen';
import { ModalCancelWithoutConfirmationButton } from '../../ui/navigation/headerCancelButtons';
import { getHeaderWithTitle } from '../../ui/navigation/headers';
import { LightPageStatusBar } from '../../ui/navigation/LightPageStatusBar';
import {
  OvNativeStackNavigator,
  type ScreenOptionsInput,
} from '../../ui/navigation/OvNativeStackNavigator';
import { route } from '../../ui/navigation/route';
import { defaultStackNavigatorConfig } from '../../ui/navigation/stackAppearance';
import { GrantAgreementDeclineReasonScreen } from './GrantAgreementDeclineReasonScreen';
import { GrantAgreementHTMLTemplateScreen } from './GrantAgreementHTMLTemplateScreen';
import {
  GrantAgreementDeclinedScreen,
  GrantAgreementSuccessScreen,
} from './grantAgreementOutcomes';
import { GrantAgreementOverviewScreen } from './GrantAgreementOverviewScreen';
import { GrantAgreementStartScreen } from './GrantAgreementStartScreen';

const cancellable =
  (title?: keyof StringCatalogueTable) =>
  ({ navigation }: ScreenOptionsInput) => ({
    ...getHeaderWithTitle(title && strings[title]),
    headerRight: () => <ModalCancelWithoutConfirmationButton navigation={navigation} />,
  });

const LoadingWithoutHeader = (props: ScreenProps<typeof SCREEN_DOCUMENT_LOADING>) => (
  <>
    <LightPageStatusBar />
    <DocumentLoadingScreen {...props} />
  </>
);

export const routes = [
  route(SCREEN_GRANT_AGREEMENT_START, () => GrantAgreementStartScreen, cancellable()),
  route(
    SCREEN_GRANT_AGREEMENT_OVERVIEW,
    () => GrantAgreementOverviewScreen,
    input => ({
      ...cancellable('grant_agreement_workflow_title')(input),
      animation: 'none',
    }),
  ),
  route(
    SCREEN_GRANT_AGREEMENT_HTML_TEMPLATE,
    () => GrantAgreementHTMLTemplateScreen,
    cancellable('grant_agreement_view_agreement_title'),
  ),
  route(SCREEN_DOCUMENT_LOADING, () => LoadingWithoutHeader, { headerShown: false }),
  route(
    SCREEN_GRANT_AGREEMENT_SUCCESS,
    () => GrantAgreementSuccessScreen,
    'grant_agreement_workflow_title',
  ),
  route(
    SCREEN_GRANT_AGREEMENT_DECLINED,
    () => GrantAgreementDeclinedScreen,
    'grant_agreement_workflow_title',
  ),
  route(
    SCREEN_GRANT_AGREEMENT_DECLINE_REASON,
    () => GrantAgreementDeclineReasonScreen,
    'grant_agreement_workflow_title',
  ),
  route(SCREEN_DISPLAY_PDF, () => PDFViewerScreen, pdfHeader),
];

/** A new grant to be read, and accepted or declined. */
export const GrantAgreementModal = ({
  route: opened,
}: ScreenProps<typeof SCREEN_GRANT_AGREEMENT_MODAL>) => (
  <OvNativeStackNavigator
    initialParams={{ props: getPassedNavigationProps(opened) }}
    routes={routes}
    screenOptions={defaultStackNavigatorConfig}
  />
);
