/*
 * Shows an optional message in a narrow GenericMessageBar with the warning background.
 */
import { Colors } from '../theme/colors';
import { GenericMessageBar } from './GenericMessageBar';

export const WarningBar = ({ message }: { readonly message?: string }) => (
  <GenericMessageBar
    backgroundColor={Colors.warningBackgroundColor}
    message={message}
    size="narrow"
  />
);
