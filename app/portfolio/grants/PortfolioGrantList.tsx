/*
 * Renders grant summaries as a list of separated rows. For each row the grant's fund is looked up
 * by fundPK among the funds given, and a tap opens the detail screen with the same summary object.
 * The highlight callbacks of the list go to the row, so that pressing it can affect the separators
 * beside it.
 */
import { StyleSheet, type FlatListProps } from 'react-native';

import { pushScreen } from '../../core/navigation/navigation';
import { SCREEN_PORTFOLIO_GRANT_DETAIL } from '../../core/navigation/routeNames';
import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import { FlatListWithSeparator } from '../../ui/rows/FlatListWithSeparator';
import { CommonStyles } from '../../ui/theme/styles';
import type { GrantSummary } from './grantRecords';
import { findListedFund } from '../listedFunds';
import { PortfolioGrantListItemCell } from './PortfolioGrantListItemCell';

const styles = StyleSheet.create({ content: { paddingBottom: 36 } });

/**
 * Callers may set only these list props; the data, the keys and the row rendering stay with this
 * component, which writes them after the spread.
 */
type PortfolioGrantListProps = Pick<
  FlatListProps<GrantSummary>,
  'ListHeaderComponent' | 'ListFooterComponent' | 'refreshControl'
> & {
  readonly grants: readonly GrantSummary[];
  /**
   * May be undefined: the lookup then finds no fund, and the rows appear without their outstanding
   * quantity.
   */
  readonly simpleFundInfos: readonly SimpleFundInfo[] | undefined;
};

/** Grants that open their details, between what else a view shows. */
export const PortfolioGrantList = ({
  grants,
  simpleFundInfos,
  ...listProps
}: PortfolioGrantListProps) => (
  <FlatListWithSeparator
    {...listProps}
    contentContainerStyle={styles.content}
    data={grants}
    keyExtractor={grant => grant.employeeGrantPK}
    renderItem={({ item: grant, separators }) => (
      <PortfolioGrantListItemCell
        grantSummary={grant}
        onHighlight={separators.highlight}
        onSelect={() => pushScreen(SCREEN_PORTFOLIO_GRANT_DETAIL, { grantSummary: grant })}
        onUnhighlight={separators.unhighlight}
        simpleFundInfo={findListedFund(simpleFundInfos, grant.fundPK)}
      />
    )}
    style={CommonStyles.outsideContainer}
  />
);
