/*
 * Translates an action sheet request into the form that the host page draws. A press comes back
 * through the callback as the row's index in `options.options`.
 */
import type { ActionSheetIOSOptions } from 'react-native';
import { hostPage } from './hostBridge';

export const ActionSheetIOS = {
  showActionSheetWithOptions(
    options: ActionSheetIOSOptions,
    callback: (buttonIndex: number) => void,
  ): void {
    const { cancelButtonIndex, destructiveButtonIndex, disabledButtonIndices } = options;
    // Takes a single index, a list or nothing: 2 becomes [2], [1, 2] stays as it is, and undefined
    // becomes [].
    const destructive = [destructiveButtonIndex ?? []].flat();

    hostPage().showActionSheet({
      title: options.title ?? '',
      message: options.message ?? '',
      choices: options.options.map((text, index) => ({
        text,
        kind:
          index === cancelButtonIndex
            ? 'cancel'
            : destructive.includes(index)
              ? 'destructive'
              : 'default',
        disabled: disabledButtonIndices?.includes(index) ?? false,
        press: () => callback(index),
      })),
      dismiss: () => {
        if (cancelButtonIndex !== undefined) {
          callback(cancelButtonIndex);
        }
      },
    });
  },
};
