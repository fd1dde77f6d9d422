/*
 * Shows a message with an icon in the error colours. The bar is drawn even without a message, so
 * its owner decides when it appears.
 */
import { Colors } from '../theme/colors';
import { tID } from '../theme/testIds';
import { GenericMessageBarWithIcon } from './GenericMessageBarWithIcon';

export const ErrorBar = ({ message }: { readonly message?: string }) => (
  <GenericMessageBarWithIcon
    backgroundColor={Colors.genericErrorBackground}
    iconColor={Colors.errorIconColor}
    message={message}
    size="regular"
    testID={tID('errorBar')}
  />
);
