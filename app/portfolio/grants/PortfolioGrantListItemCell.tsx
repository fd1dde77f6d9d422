/*
 * Turns a grant summary into the date, name and description of a portfolio list row. The
 * description is the outstanding quantity put into a translated pattern: "1200" in a fund of units
 * becomes "1,200 Outstanding".
 */
import { strings } from '../../core/i18n/strings';
import { formatJsonLocalDate } from '../../core/values/formatDates';
import { formatString } from '../../core/values/formatString';
import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import { tID } from '../../ui/theme/testIds';
import type { GrantSummary } from './grantRecords';
import { grantTitle, outstandingText } from './grantTexts';
import {
  PortfolioListItemCell,
  type ListItemCellHandlers,
} from '../components/PortfolioListItemCell';

type PortfolioGrantListItemCellProps = ListItemCellHandlers & {
  readonly grantSummary: GrantSummary;
  /** Without it nobody can tell whether units or money are outstanding. */
  readonly simpleFundInfo: SimpleFundInfo | undefined;
};

/**
 * An expired grant, or one whose fund is not listed, gets an undefined description but keeps its
 * row with date and name. What is left of the props after the first two are the press handlers,
 * which go to the shared cell unchanged.
 */
export const PortfolioGrantListItemCell = ({
  grantSummary,
  simpleFundInfo,
  ...handlers
}: PortfolioGrantListItemCellProps) => (
  <PortfolioListItemCell
    {...handlers}
    date={formatJsonLocalDate(grantSummary.grantDate)}
    description={
      grantSummary.expired || !simpleFundInfo
        ? undefined
        : formatString(
            strings.portfolio_grant_grantListOutstanding,
            outstandingText(grantSummary, simpleFundInfo),
          )
    }
    name={grantTitle(grantSummary)}
    testID={tID(`portfolioGrantRow-${grantSummary.employeeGrantPK}`)}
  />
);
