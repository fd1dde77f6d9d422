/*
 * Shows a spinner and, once mounted, dispatches the thunk that resets the form state, fetches the
 * form and puts its first page in place of this screen.
 */
import { useEffect, useEffectEvent } from 'react';

import { getPassedNavigationProps, type ScreenProps } from '../core/navigation/navigation';
import type { SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_START } from '../core/navigation/routeNames';
import { useAppDispatch } from '../core/store/hooks';
import { LoadingSpinner } from '../ui/messages/LoadingSpinner';
import { Colors } from '../ui/theme/colors';
import { beginFormSchemaWorkflow } from './formsActions';

/** In view until the first page is there. */
export const FormSchemaStartScreen = ({
  route,
}: ScreenProps<typeof SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_START>) => {
  const dispatch = useAppDispatch();
  const begin = useEffectEvent(
    () => void dispatch(beginFormSchemaWorkflow(getPassedNavigationProps(route))),
  );

  // The empty list keeps a rerender from beginning again, which would reset the form.
  useEffect(() => begin(), []);

  return <LoadingSpinner backgroundColor={Colors.contentBackground} />;
};
