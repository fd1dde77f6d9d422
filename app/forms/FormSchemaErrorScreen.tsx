import { useMemo } from 'react';

import { withoutNulls } from '../core/net/requests';
import { useAppSelector } from '../core/store/hooks';
import { TxErrorPageComponent } from '../transactions/framework/pages/TxErrorPageComponent';
import { OvOuterScrollView } from '../ui/pages/OvOuterScrollView';
import { Colors } from '../ui/theme/colors';
import type { FormErrorMessage } from './formRecords';
import { selectFormSchema } from './formsSlice';

/** What stands in the way of the whole form; the page that was sent lies beneath. */
export const FormSchemaErrorScreen = () => {
  const { formErrors } = useAppSelector(selectFormSchema).form;
  const errorMessages = useMemo(
    () =>
      withoutNulls<readonly FormErrorMessage[]>(formErrors ?? []).flatMap(
        ({ errorMessage }) => errorMessage ?? [],
      ),
    [formErrors],
  );

  return (
    <OvOuterScrollView backgroundColor={Colors.contentBackground}>
      <TxErrorPageComponent errorMessages={errorMessages} />
    </OvOuterScrollView>
  );
};
