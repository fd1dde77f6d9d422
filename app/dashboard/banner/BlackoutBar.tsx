/*
 * Shows a message in the narrow icon bar, coloured with the theme's blackout background and icon
 * colours.
 */
import { GenericMessageBarWithIcon } from '../../ui/messages/messageBars';
import { Colors } from '../../ui/theme/colors';

export const BlackoutBar = ({ message }: { readonly message: string }) => (
  <GenericMessageBarWithIcon
    backgroundColor={Colors.blackoutBackgroundColor}
    iconColor={Colors.blackoutIconColor}
    message={message}
    size="narrow"
  />
);
