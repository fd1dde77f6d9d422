import { strings } from '../../core/i18n/strings';
import {
  getPassedNavigationProps,
  popScreen,
  type ScreenProps,
} from '../../core/navigation/navigation';
import type { SCREEN_GRANT_AGREEMENT_HTML_TEMPLATE } from '../../core/navigation/routeNames';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { DefaultOrvellaUserCSS } from '../../ui/html/defaultOrvellaUserCSS';
import { ServicePage } from '../../ui/html/ServicePage';
import { OvSimpleLoadingScreen } from '../../ui/pages/OvSimpleLoadingScreen';
import { useLoadOrAsk } from '../../ui/pages/useLoadOrAsk';
import { getGrantAgreementTemplate } from './grantAgreementActions';
import type { GrantAgreementDocument } from './grantAgreementApi';
import { selectGrantTemplate } from './grantAgreementSlice';

declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_GRANT_AGREEMENT_HTML_TEMPLATE]: {
      readonly grantId: number;
      readonly templateId: GrantAgreementDocument['templateId'];
      readonly markAgreementAsViewed: () => void;
    };
  }
}

export const GrantAgreementHTMLTemplateScreen = ({
  navigation,
  route,
}: ScreenProps<typeof SCREEN_GRANT_AGREEMENT_HTML_TEMPLATE>) => {
  const { grantId, templateId, markAgreementAsViewed } = getPassedNavigationProps(route);
  const dispatch = useAppDispatch();
  const html = useAppSelector(selectGrantTemplate);

  useLoadOrAsk({
    load: () => dispatch(getGrantAgreementTemplate(grantId, templateId)),
    onLoaded: markAgreementAsViewed,
    onCancel: () => popScreen(navigation),
    errorMessage: strings.grant_agreement_get_agreement_error_message,
  });

  return html === undefined ? (
    <OvSimpleLoadingScreen />
  ) : (
    <ServicePage
      html={html}
      testID="grantAgreementHtmlTemplateWebView"
      userStyles={DefaultOrvellaUserCSS}
    />
  );
};
