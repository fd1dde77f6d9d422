import { useAppSelector } from '../../core/store/hooks';
import type { RootState } from '../../core/store/types';
import { FlatListWithSeparator } from '../../ui/rows/FlatListWithSeparator';
import { CommonStyles } from '../../ui/theme/styles';
import { findAwardTypeChunk } from '../portfolioChunks';
import { selectGrantDetail, selectPortfolioSummary } from '../portfolioSlice';
import type { GrantActivity } from './grantRecords';
import { PortfolioGrantActivityRowComponent } from './PortfolioGrantActivityRowComponent';

/** What opens the list of all upcoming, or of all past events: of one grant, or of an award type. */
export type GrantActivityRouteProps = { readonly activity: GrantActivity } & (
  | { readonly employeeGrantPK: string }
  | { readonly awardTypePK: string }
);

const selectActivity = (
  state: RootState,
  opened: GrantActivityRouteProps,
): GrantActivity | undefined =>
  'employeeGrantPK' in opened
    ? selectGrantDetail(state, opened.employeeGrantPK)?.payload?.activity
    : findAwardTypeChunk(selectPortfolioSummary(state)?.payload, opened.awardTypePK)?.awardType
        ?.activity;

type PortfolioGrantActivityListProps = {
  readonly opened: GrantActivityRouteProps;
  readonly rows: 'futureRows' | 'pastRows';
};

export const PortfolioGrantActivityList = ({ opened, rows }: PortfolioGrantActivityListProps) => {
  // A transaction, or a grant that is accepted, changes the events while the list is open.
  const activity = useAppSelector(state => selectActivity(state, opened)) ?? opened.activity;

  return (
    <FlatListWithSeparator
      data={activity[rows]}
      keyExtractor={(_row, index) => String(index)}
      renderItem={({ item }) => (
        <PortfolioGrantActivityRowComponent
          activity={activity}
          activityRow={item}
          showGrants={'awardTypePK' in opened}
        />
      )}
      style={CommonStyles.outsideContainer}
    />
  );
};
