// oxlint-disable-next-line no-restricted-imports -- Only this file takes it as it is.
import { ActionSheetIOS } from 'react-native';

import { dialogOpens, onceSeen } from '../navigation/changingView';

interface Choice {
  readonly text: string;
  readonly onPress: () => void;
}

/** What an iPhone lets choose from below. Until that covers the page, a second tap would open another. */
export const showActionSheet = onceSeen((choices: readonly Choice[], cancelText: string): void => {
  const close = dialogOpens();
  ActionSheetIOS.showActionSheetWithOptions(
    {
      cancelButtonIndex: choices.length,
      options: [...choices.map(({ text }) => text), cancelText],
    },
    index => {
      close();
      choices[index]?.onPress();
    },
  );
});
