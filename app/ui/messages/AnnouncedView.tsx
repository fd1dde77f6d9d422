import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useReducer, useRef } from 'react';
import { AccessibilityInfo, View, type ViewProps } from 'react-native';
import { isPlatformIOS } from '../../core/device/device';
import { isDialogOpen } from '../../core/navigation/tapsAndDialogs';
import { isStringPresent, type Maybe } from '../../core/values/valueTests';

type AnnouncedViewProps = ViewProps & { readonly message: Maybe<string> };

const messagesInView = new Set<() => void>();

/** For buttons: whoever presses one again, and stays with the same message, hears it again. */
export const repeatMessages = (): void => messagesInView.forEach(repeat => repeat());

/** Holds a message that a screen reader is to say as soon as it shows, wherever it reads just then. */
export const AnnouncedView = ({ message, ...viewProps }: AnnouncedViewProps) => {
  const screen = use(NavigationContext);
  const said = useRef<Maybe<string>>(undefined);
  const [repeats, repeat] = useReducer((count: number) => count + 1, 0);

  const announce = useEffectEvent(() => {
    const isRepeated = message === said.current;
    said.current = message;
    // What loads anew beneath the page in view has nothing to say, nor has what a dialog answers.
    const isCovered = screen?.isFocused() === false || (isRepeated && isDialogOpen());
    // An iPhone knows no live regions, and Android's say only what is new.
    if ((isPlatformIOS() || isRepeated) && isStringPresent(message) && !isCovered) {
      // Queued, since it still says which button was pressed.
      AccessibilityInfo.announceForAccessibilityWithOptions(message, { queue: true });
    }
  });
  useEffect(() => announce(), [message, repeats]);

  useEffect(() => {
    messagesInView.add(repeat);
    return () => {
      messagesInView.delete(repeat);
    };
  }, []);

  // Without a message, Android is not to read what the view shows.
  return (
    <View accessibilityLiveRegion={isStringPresent(message) ? 'polite' : 'none'} {...viewProps} />
  );
};
