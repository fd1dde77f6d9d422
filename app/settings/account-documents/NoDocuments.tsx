import { strings } from '../../core/i18n/strings';
import { EmptyStateView } from '../../ui/pages/EmptyStateView';
import type { RefreshControlElement } from '../../ui/pages/PageRefreshControl';

/** Tells where else to look, in place of a list without rows. */
export const NoDocuments = ({
  refreshControl,
}: {
  readonly refreshControl?: RefreshControlElement;
}) => (
  <EmptyStateView
    refreshControl={refreshControl}
    subText={strings.settingsScreen_loginWithBrowserToViewDocuments}
    titleText={strings.settingsScreen_cantFindWhatYouArelookingFor}
  />
);
