import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '../core/store/hooks';
import { LoadingSpinner } from '../ui/messages/LoadingSpinner';
import { Colors } from '../ui/theme/colors';
import { getFormSchema } from './formsActions';
import { selectFormSchema } from './formsSlice';

/** In view until the first page is there. */
export const FormSchemaStartScreen = () => {
  const dispatch = useAppDispatch();
  const run = useAppSelector(state => selectFormSchema(state).run);

  useEffect(() => {
    void dispatch(getFormSchema());
  }, [dispatch, run]);

  return <LoadingSpinner backgroundColor={Colors.contentBackground} />;
};
