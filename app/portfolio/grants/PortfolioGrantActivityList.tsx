import { FlatListWithSeparator } from '../../ui/rows/FlatListWithSeparator';
import { CommonStyles } from '../../ui/theme/styles';
import type { GrantActivity, GrantActivityRow } from './grantRecords';
import { PortfolioGrantActivityRowComponent } from './PortfolioGrantActivityRowComponent';

/** What opens the list of all upcoming, or of all past events. */
export type GrantActivityRouteProps = {
  readonly activity: GrantActivity;
  readonly showGrants: boolean;
};

type PortfolioGrantActivityListProps = GrantActivityRouteProps & {
  readonly rows: readonly GrantActivityRow[] | undefined;
};

export const PortfolioGrantActivityList = ({
  activity,
  showGrants,
  rows,
}: PortfolioGrantActivityListProps) => (
  <FlatListWithSeparator
    data={rows}
    keyExtractor={(_row, index) => String(index)}
    renderItem={({ item }) => (
      <PortfolioGrantActivityRowComponent
        activity={activity}
        activityRow={item}
        showGrants={showGrants}
      />
    )}
    style={CommonStyles.outsideContainer}
  />
);
