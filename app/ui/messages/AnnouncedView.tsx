import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { AccessibilityInfo, View, type ViewProps } from 'react-native';
import { isPlatformIOS } from '../../core/device/device';
import { isStringPresent, type Maybe } from '../../core/values/valueTests';

type AnnouncedViewProps = ViewProps & { readonly message: Maybe<string> };

/** Holds a message that a screen reader is to say as soon as it shows, wherever it reads just then. */
export const AnnouncedView = ({ message, ...viewProps }: AnnouncedViewProps) => {
  const screen = use(NavigationContext);
  const announce = useEffectEvent(() => {
    // What loads anew beneath the page in view has nothing to say.
    const isCovered = screen?.isFocused() === false;
    // An iPhone knows no live regions.
    if (isPlatformIOS() && isStringPresent(message) && !isCovered) {
      // Queued, since it still says which button was pressed.
      AccessibilityInfo.announceForAccessibilityWithOptions(message, { queue: true });
    }
  });
  useEffect(() => announce(), [message]);

  return <View accessibilityLiveRegion="polite" {...viewProps} />;
};
