/*
 * Shows the HTML of a direction form that the previous screen passes along as a navigation prop.
 * Nothing is loaded here, and the module declaration gives the route its prop type.
 */
import { getPassedNavigationProps, type ScreenProps } from '../../../core/navigation/navigation';
import type { SCREEN_TX_HISTORY_DETAIL_DIRECTION_FORM } from '../../../core/navigation/routeNames';
import { ServicePage } from '../../../ui/html/ServicePage';

declare module '../../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_TX_HISTORY_DETAIL_DIRECTION_FORM]: { readonly directionFormHtml: string };
  }
}

export const TxHistoryDetailDirectionFormScreen = ({
  route,
}: ScreenProps<typeof SCREEN_TX_HISTORY_DETAIL_DIRECTION_FORM>) => (
  <ServicePage
    html={getPassedNavigationProps(route).directionFormHtml}
    testID="txHistoryDetailDirectionFormWebView"
  />
);
