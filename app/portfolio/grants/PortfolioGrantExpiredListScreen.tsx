/*
 * Lists the expired grants of one award type under a heading. Both the grants and the funds come
 * from the objects passed on navigation, not from the store, so the list is as old as the view
 * that opened it.
 */
import { strings } from '../../core/i18n/strings';
import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_PORTFOLIO_GRANT_EXPIRED_LIST } from '../../core/navigation/routeNames';
import { OvKeyValueHeaderRow } from '../../ui/rows/OvKeyValueHeaderRow';
import { PortfolioGrantList } from './PortfolioGrantList';
import type { AwardTypeChunk, PortfolioSummary } from '../portfolioRecords';

declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_PORTFOLIO_GRANT_EXPIRED_LIST]: {
      readonly portfolioSummary: PortfolioSummary;
      readonly portfolioChunk: AwardTypeChunk;
    };
  }
}

export const PortfolioGrantExpiredListScreen = ({
  route,
}: ScreenProps<typeof SCREEN_PORTFOLIO_GRANT_EXPIRED_LIST>) => {
  const { portfolioSummary, portfolioChunk } = getPassedNavigationProps(route);
  // An absent award type, or one without a grants field, gives an empty list, and the heading then
  // stands alone.
  const { grants = [] } = portfolioChunk.awardType ?? {};

  return (
    <PortfolioGrantList
      grants={grants.filter(({ expired }) => expired)}
      ListHeaderComponent={
        <OvKeyValueHeaderRow headerText={strings.portfolio_grant_expiredGrantList} />
      }
      simpleFundInfos={portfolioSummary.simpleFundInfos}
    />
  );
};
