/*
 * Shows a disclaimer passed in through navigation, with links cut out together with their wording.
 * The lazy match stops at the first closing tag, so text between two links stays, and the word
 * boundary spares tags such as abbr.
 */
import { getPassedNavigationProps, type ScreenProps } from '../../../core/navigation/navigation';
import type { SCREEN_TX_HISTORY_DETAIL_DISCLAIMER } from '../../../core/navigation/routeNames';
import { ServicePage } from '../../../ui/html/ServicePage';

declare module '../../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_TX_HISTORY_DETAIL_DISCLAIMER]: { readonly disclaimerHtml: string };
  }
}

/** Its links lead to pages of the transaction, which is over. */
export const TxHistoryDetailDisclaimerScreen = ({
  route,
}: ScreenProps<typeof SCREEN_TX_HISTORY_DETAIL_DISCLAIMER>) => (
  <ServicePage
    html={getPassedNavigationProps(route).disclaimerHtml.replace(/<a\b.*?<\/a>/gi, '')}
    testID="txHistoryDetailDisclaimerWebView"
  />
);
