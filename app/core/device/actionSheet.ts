// oxlint-disable-next-line no-restricted-imports -- Only this file takes it as it is.
import { ActionSheetIOS } from 'react-native';

import { dialogOpens, onceSeen } from '../navigation/changingView';

interface Choice {
  readonly text: string;
  readonly onPress: () => void;
}

const show = (choices: readonly Choice[], cancelText: string): void => {
  const close = dialogOpens();
  ActionSheetIOS.showActionSheetWithOptions(
    {
      cancelButtonIndex: choices.length,
      options: [...choices.map(({ text }) => text), cancelText],
    },
    index => {
      if (close()) {
        show(choices, cancelText);
      } else {
        choices[index]?.onPress();
      }
    },
  );
};

/**
 * What an iPhone lets choose from below. The second of two fast taps neither opens another one nor
 * chooses from it.
 */
export const showActionSheet = onceSeen(show);
