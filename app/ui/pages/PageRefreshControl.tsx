import type { ReactElement } from 'react';
// oxlint-disable-next-line no-restricted-imports -- Only this file takes it as it is.
import { RefreshControl, type RefreshControlProps } from 'react-native';

import { Colors } from '../theme/colors';
import { useLookInDoubt } from './useLookInDoubt';

/** What a screen hands to the list or scroll view that it contains. */
export type RefreshControlElement = ReactElement<RefreshControlProps>;

/**
 * Pull to refresh in the colour of the edition. What it loads is also loaded unseen where the page can no
 * longer be trusted. Lists lay their own props over the given ones.
 */
export const PageRefreshControl = (props: RefreshControlProps) => {
  useLookInDoubt(props.onRefresh);

  return (
    <RefreshControl
      colors={[Colors.lightBackgroundInteractiveColor]}
      tintColor={Colors.lightBackgroundInteractiveColor}
      {...props}
    />
  );
};
