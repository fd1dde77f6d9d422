import { RefreshControl, type RefreshControlProps } from 'react-native';

import { Colors } from '../../ui/theme/colors';

/** Pull to refresh in the colour of the edition. Lists lay their own props over the given ones. */
export const TintedRefreshControl = (props: RefreshControlProps) => (
  <RefreshControl
    colors={[Colors.lightBackgroundInteractiveColor]}
    tintColor={Colors.lightBackgroundInteractiveColor}
    {...props}
  />
);
