/*
 * Fills the page when there is nothing to list, and still takes the refresh control so that the
 * participant can load again from here.
 */
import { strings } from '../core/i18n/strings';
import { EmptyStateView } from '../ui/pages/EmptyStateView';
import type { RefreshControlElement } from '../ui/pages/PageRefreshControl';

export const PortfolioChunkZeroView = ({
  refreshControl,
}: {
  readonly refreshControl: RefreshControlElement;
}) => (
  <EmptyStateView
    refreshControl={refreshControl}
    subText={strings.zero_view_sub_message}
    titleText={strings.zero_view_message}
  />
);
