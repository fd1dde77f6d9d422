// oxlint-disable-next-line no-restricted-imports -- Only this file takes it as it is.
import { ActionSheetIOS } from 'react-native';

import { onceSeen, openDialog } from '../navigation/tapsAndDialogs';

interface Choice {
  readonly text: string;
  readonly onPress: () => void;
}

/**
 * What an iPhone lets choose from below. The second of two fast taps neither opens another one nor
 * chooses from it.
 */
export const showActionSheet = onceSeen((choices: readonly Choice[], cancelText: string): void =>
  openDialog(answering =>
    ActionSheetIOS.showActionSheetWithOptions(
      {
        cancelButtonIndex: choices.length,
        options: [...choices.map(({ text }) => text), cancelText],
      },
      answering(index => choices[index]?.onPress()),
    ),
  ),
);
