/*
 * Builds the nested stack in which one form runs, from the spinner over its pages to the error or
 * completion screen. The props given to the modal, a flow and a success callback, go into the
 * stack as initial params, where the start screen picks them up to begin the form. From then on
 * the thunks of the form move between these routes, and the pages share one route that is opened
 * again for each section. Unmounting the stack resets the form state.
 */
import { useEffect } from 'react';

import {
  getPassedNavigationProps,
  isRootScreenInStack,
  type ScreenProps,
} from '../core/navigation/navigation';
import {
  SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_COMPLETE,
  SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_ERROR,
  type SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_MODAL,
  SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_SECTION,
  SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_START,
} from '../core/navigation/routeNames';
import { useAppDispatch } from '../core/store/hooks';
import { getHeaderWithTitleOrOverride } from '../ui/navigation/headers';
import {
  OvNativeStackNavigator,
  type ScreenOptionsInput,
} from '../ui/navigation/OvNativeStackNavigator';
import { route, titledByCaller } from '../ui/navigation/route';
import { defaultStackNavigatorConfig } from '../ui/navigation/stackAppearance';
import { FormSchemaCompleteScreen } from './FormSchemaCompleteScreen';
import { FormSchemaErrorScreen } from './FormSchemaErrorScreen';
import { FormSchemaHeaderCancelButton } from './FormSchemaHeaderCancelButton';
import { FormSchemaSectionScreen } from './FormSchemaSectionScreen';
import { FormSchemaStartScreen } from './FormSchemaStartScreen';
import { resetForm } from './formsSlice';

/**
 * The button gets the navigation of the screen whose header it sits in. Where a route spreads
 * these options first, a key written after them wins.
 */
const cancellable = ({ route: opened, navigation }: ScreenOptionsInput) => ({
  ...getHeaderWithTitleOrOverride(opened, ''),
  headerRight: () => <FormSchemaHeaderCancelButton navigation={navigation} />,
});

export const routes = [
  route(
    SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_START,
    () => FormSchemaStartScreen,
    input => ({
      ...cancellable(input),
      headerTitle: '',
    }),
  ),
  route(
    SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_SECTION,
    () => FormSchemaSectionScreen,
    input => ({
      ...cancellable(input),
      // The first page takes the place of the spinner.
      animation: isRootScreenInStack(input.navigation) ? 'none' : 'default',
    }),
  ),
  route(SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_ERROR, () => FormSchemaErrorScreen, cancellable),
  route(
    SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_COMPLETE,
    () => FormSchemaCompleteScreen,
    titledByCaller(),
  ),
];

/** A form that the service describes page by page; it leaves nothing behind when it closes. */
export const FormSchemaWorkflowRoutes = ({
  route: opened,
}: ScreenProps<typeof SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_MODAL>) => {
  const dispatch = useAppDispatch();

  // Nothing happens on mount: the inner function is the cleanup and runs when the stack goes away.
  // A request may still be under way then; its answer finds another run in the state and leaves
  // the slice alone.
  useEffect(() => () => void dispatch(resetForm()), [dispatch]);

  return (
    <OvNativeStackNavigator
      initialParams={{ props: getPassedNavigationProps(opened) }}
      routes={routes}
      screenOptions={defaultStackNavigatorConfig}
    />
  );
};
