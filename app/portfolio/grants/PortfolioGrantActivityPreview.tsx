import { Fragment } from 'react';

import { ListRowSeparator } from '../../ui/rows/ListRowSeparator';
import { OvKeyValueHeaderRow } from '../../ui/rows/OvKeyValueHeaderRow';
import type { GrantActivity, GrantActivityRow } from './grantRecords';
import { MoreItemsRow } from '../components/MoreItemsRow';
import { PortfolioGrantActivityRowComponent } from './PortfolioGrantActivityRowComponent';

/** How many events a page shows of a longer list. */
export const PREVIEW_LENGTH = 3;

type PortfolioGrantActivityPreviewProps = {
  readonly testID?: string;
  readonly headerText: string;
  readonly activity: GrantActivity;
  readonly rows: readonly GrantActivityRow[];
  readonly moreText: string;
  /** Opens the whole list; without it there is nothing more to see. */
  readonly onMore: (() => void) | undefined;
};

/** The first events of a list; nothing when it is empty. */
export const PortfolioGrantActivityPreview = ({
  testID,
  headerText,
  activity,
  rows,
  moreText,
  onMore,
}: PortfolioGrantActivityPreviewProps) =>
  rows.length > 0 && (
    <>
      <OvKeyValueHeaderRow headerText={headerText} testID={testID} />
      {rows.slice(0, PREVIEW_LENGTH).map((row, index) => (
        // Events have no key of their own, and the same one can come twice.
        <Fragment key={index}>
          <PortfolioGrantActivityRowComponent
            activity={activity}
            activityRow={row}
            showGrants={false}
          />
          <ListRowSeparator />
        </Fragment>
      ))}
      {onMore && <MoreItemsRow onPress={onMore} text={moreText} />}
    </>
  );
