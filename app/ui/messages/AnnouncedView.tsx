import { useEffect } from 'react';
import { AccessibilityInfo, View, type ViewProps } from 'react-native';
import { isPlatformIOS } from '../../core/device/device';
import { isStringPresent, type Maybe } from '../../core/values/valueTests';

type AnnouncedViewProps = ViewProps & { readonly message: Maybe<string> };

/** Holds a message that a screen reader is to say as soon as it shows, wherever it reads just then. */
export const AnnouncedView = ({ message, ...viewProps }: AnnouncedViewProps) => {
  useEffect(() => {
    // An iPhone knows no live regions.
    if (isPlatformIOS() && isStringPresent(message)) {
      // Queued, since it still says which button was pressed.
      AccessibilityInfo.announceForAccessibilityWithOptions(message, { queue: true });
    }
  }, [message]);

  return <View accessibilityLiveRegion="polite" {...viewProps} />;
};
