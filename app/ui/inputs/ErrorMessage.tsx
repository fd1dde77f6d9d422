/*
 * Passes the message on to the shared display with an alert icon, and keeps a gap of 8 to what
 * stands above.
 */
import { StyleSheet } from 'react-native';
import alertIcon from '../../images/icon/alertWhite.png';
import { ErrorMessageWithIcon } from '../messages/ErrorMessageWithIcon';

const styles = StyleSheet.create({ message: { marginTop: 8 } });

/** What is wrong with the field above. */
export const ErrorMessage = ({ message }: { readonly message?: string }) => (
  <ErrorMessageWithIcon
    imageSource={alertIcon}
    message={message}
    otherStyleProps={styles.message}
  />
);
