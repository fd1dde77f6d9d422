import { useMemo } from 'react';
import { StyleSheet } from 'react-native';

import { withoutNulls } from '../core/net/requests';
import { useAppSelector } from '../core/store/hooks';
import { FailureMessages } from '../ui/messages/FailureMessages';
import { OvOuterScrollView } from '../ui/pages/OvOuterScrollView';
import { Colors } from '../ui/theme/colors';
import type { FormErrorMessage } from './formRecords';
import { selectFormSchema } from './formsSlice';

const styles = StyleSheet.create({ content: { padding: 16 } });

/** What stands in the way of the whole form; the page that was sent lies beneath. */
export const FormSchemaErrorScreen = () => {
  const formErrors = useAppSelector(state => selectFormSchema(state).form.formErrors);
  const errorMessages = useMemo(
    () =>
      withoutNulls<readonly FormErrorMessage[]>(formErrors ?? []).flatMap(
        ({ errorMessage }) => errorMessage ?? [],
      ),
    [formErrors],
  );

  return (
    <OvOuterScrollView
      backgroundColor={Colors.contentBackground}
      contentContainerStyle={styles.content}
    >
      <FailureMessages messages={errorMessages} />
    </OvOuterScrollView>
  );
};
