/*
 * Draws one retail account as an overview row that can always be opened. The heading and the
 * sections come from the helpers in retailAccountSummary, and AmountRows writes the amounts. A tap
 * pushes the details screen with the account as its parameter and a title from the same helpers,
 * so heading and title name the shares alike.
 */
import { Fragment } from 'react';
import { StyleSheet, Text } from 'react-native';

import { pushScreen } from '../../core/navigation/navigation';
import { SCREEN_PORTFOLIO_RETAIL_ACCOUNT_DETAILS } from '../../core/navigation/routeNames';
import { joinTexts } from '../../core/values/formatString';
import { OvTouchFeedback } from '../../ui/rows/OvTouchFeedback';
import { Colors } from '../../ui/theme/colors';
import { ovFontStyle, ovTypography } from '../../ui/theme/typography';
import { AmountRows } from './AmountRows';
import type { DisplayType } from '../displayType';
import { OverviewRow } from './OverviewRow';
import type { RetailAccount } from '../portfolioQueries';
import {
  getDetailsTitle,
  getFormattedHeaderText,
  getRetailAccountSections,
} from './retailAccountSummary';

/**
 * The ticker is nested inside the name, so it inherits the small type and overrides the font style
 * and the colour.
 */
const styles = StyleSheet.create({
  name: { ...ovTypography('Small'), color: Colors.paragraphSubTextColour },
  ticker: { ...ovFontStyle('bold'), color: Colors.bodyText },
});

type PortfolioRetailAccountSummaryRowProps = {
  /**
   * Handed to the details screen whole, so that screen receives the account as it was when the row
   * was drawn. Its holdings may be null; the row then has a heading and no amounts.
   */
  readonly retailAccount: RetailAccount;
  /**
   * VALUE shows market values; any other display type shows quantities.
   */
  readonly displayType: DisplayType;
};

/** An account at the Zalbrook firm in the overview. */
export const PortfolioRetailAccountSummaryRow = ({
  retailAccount,
  displayType,
}: PortfolioRetailAccountSummaryRowProps) => (
  <OvTouchFeedback
    onPress={() =>
      pushScreen(
        SCREEN_PORTFOLIO_RETAIL_ACCOUNT_DETAILS,
        { retailAccount },
        getDetailsTitle(retailAccount),
      )
    }
  >
    <OverviewRow heading={getFormattedHeaderText(retailAccount)} showDisclosureIndicator>
      {getRetailAccountSections(retailAccount, displayType).map(({ holding, rows }, index) => (
        // The shares keep their order as long as the row is shown.
        <Fragment key={index}>
          {holding && (
            <Text style={styles.name}>
              <Text style={styles.ticker}>{joinTexts(':', holding.symbol, holding.exchange)}</Text>
              {` ${joinTexts(' - ', holding.symbol, holding.exchange)}`}
            </Text>
          )}
          <AmountRows rows={rows} />
        </Fragment>
      ))}
    </OverviewRow>
  </OvTouchFeedback>
);
