/*
 * Shows what a page looks like while it loads, when it has nothing to show and when it fails. Most
 * of these views are made to fill a screen, so they stand in a ScreenFrame; the spinner needs only
 * a Stack. No request is made: each state is fixed by the props.
 */
import { EmptyStateView } from '../../../app/ui/pages/EmptyStateView';
import { PageGuard } from '../../../app/ui/pages/PageGuard';
import { ErrorStateView } from '../../../app/ui/pages/ErrorStateView';
import { LoadingSpinnerWithText } from '../../../app/ui/messages/LoadingSpinnerWithText';
import { OvKeyValueHeaderRow } from '../../../app/ui/rows/OvKeyValueHeaderRow';
import { OvSimpleLoadingScreen } from '../../../app/ui/pages/OvSimpleLoadingScreen';
import { OvSimpleRpcErrorScreen } from '../../../app/ui/pages/OvSimpleRpcErrorScreen';
import { PageRefreshControl } from '../../../app/ui/pages/PageRefreshControl';
import type { ExhibitGroup } from './exhibits';
import { ScreenFrame } from './ScreenFrame';
import { Stack } from './Stack';

/**
 * One element serves four exhibits. React elements are immutable descriptions, so each place
 * mounts its own control from it. Since refreshing stays false and onRefresh does nothing, a pull
 * has no lasting effect.
 */
const refreshControl = <PageRefreshControl onRefresh={() => undefined} refreshing={false} />;

/**
 * The text of OvSimpleRpcErrorScreen is in braces so that \n\n becomes a blank line; in a plain
 * JSX attribute the backslashes would be shown.
 */
export const states: ExhibitGroup = {
  title: 'Loading, empty and failed screens',
  exhibits: [
    {
      title: 'LoadingSpinnerWithText',
      element: (
        <Stack>
          <LoadingSpinnerWithText text="Loading phone numbers from your profile..." />
        </Stack>
      ),
    },
    {
      title: 'OvSimpleLoadingScreen',
      element: (
        <ScreenFrame>
          <OvSimpleLoadingScreen header={<OvKeyValueHeaderRow headerText="Its header" />} />
        </ScreenFrame>
      ),
    },
    {
      title: 'EmptyStateView',
      element: (
        <ScreenFrame>
          <EmptyStateView
            refreshControl={refreshControl}
            subText="So sit back, relax, and have a cup of tea."
            titleText="We have nothing to show you right now."
          />
        </ScreenFrame>
      ),
    },
    {
      title: 'ErrorStateView',
      element: (
        <ScreenFrame>
          <ErrorStateView refreshControl={refreshControl} />
        </ScreenFrame>
      ),
    },
    {
      title: 'OvSimpleRpcErrorScreen',
      element: (
        <ScreenFrame>
          <OvSimpleRpcErrorScreen
            messageText={
              'There was an error processing your request\n\nPlease try again later or contact our service team to assist you.'
            }
            refreshControl={refreshControl}
          />
        </ScreenFrame>
      ),
    },
    {
      title: 'PageGuard around what cannot be drawn',
      element: (
        <ScreenFrame>
          <PageGuard refreshControl={refreshControl}>
            {() => {
              // Thrown when the function is called during rendering, not when this module loads.
              // Throwing while the element is built would stop the import, and with it every
              // group.
              throw new Error('Nothing to draw');
            }}
          </PageGuard>
        </ScreenFrame>
      ),
    },
  ],
};
