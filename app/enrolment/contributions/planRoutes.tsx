import type { FunctionComponent } from 'react';

import { strings } from '../../core/i18n/strings';
import {
  dismissModal,
  getPassedNavigationProps,
  isRootScreenInStack,
  type NavigationHandle,
  type ScreenProps,
} from '../../core/navigation/navigation';
import type { PassedRouteProps } from '../../core/navigation/routeProps';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import type { AppThunk } from '../../core/store/types';
import { cancelButton } from '../../ui/navigation/headerCancelButtons';
import type { ScreenOptionsInput } from '../../ui/navigation/OvNativeStackNavigator';
import { route } from '../../ui/navigation/route';
import { OvSimpleLoadingScreen } from '../../ui/pages/OvSimpleLoadingScreen';
import { useLoadOrAsk } from '../../ui/pages/useLoadOrAsk';
import { useLookInDoubt } from '../../ui/pages/useLookInDoubt';
import type { Enrolment, Offer } from './createEnrolment';

/** What every page of an enrolment is given. */
export interface StepProps<Overview, Workflow> {
  readonly navigation: NavigationHandle;
  readonly overview: Overview;
  readonly workflow: Workflow;
  /** To the step that follows from this choice. */
  readonly goOn: (choice?: Partial<Workflow>) => void;
}

/** Makes the pages of an enrolment into the routes of its modals. */
export const planRoutes = <Overview extends Offer, Workflow, Step extends string>(
  { select, selectOverview, stepsOf, choose, next, lookAgain }: Enrolment<Overview, Workflow, Step>,
  Header: FunctionComponent<{ readonly currentStep: Step }>,
  cancelTestID: string,
) => {
  type Page = FunctionComponent<StepProps<Overview, Workflow>>;

  const CancelButton = cancelButton(cancelTestID);

  const cancellable = ({ navigation }: ScreenOptionsInput) => ({
    headerRight: () => <CancelButton navigation={navigation} />,
  });

  /** Loads what the modal is about. */
  const start = <Name extends string>(
    name: Name,
    load: (opened: PassedRouteProps<Name>['props']) => AppThunk<Promise<Overview | undefined>>,
    headerRight = cancellable,
  ) => {
    const StartScreen = ({ navigation, route: opened }: ScreenProps<Name>) => {
      const dispatch = useAppDispatch();

      useLoadOrAsk({
        load: () => dispatch(load(getPassedNavigationProps(opened))),
        onLoaded: () => dispatch(next()),
        onCancel: () => dismissModal(navigation),
        errorTitle: strings.general_error,
        errorMessage: strings.ptpm_enrolment_initial_get_error_message,
      });

      return <OvSimpleLoadingScreen />;
    };
    return route(
      name,
      () => StartScreen,
      input => ({ ...headerRight(input), headerTitle: '' }),
    );
  };

  const screenOf = (step: Step, Page: Page) => {
    const StepScreen = ({ navigation }: Pick<StepProps<Overview, Workflow>, 'navigation'>) => {
      const dispatch = useAppDispatch();
      const overview = useAppSelector(selectOverview);
      const workflow = useAppSelector(state => select(state).workflow);
      const isFirst = overview && stepsOf(workflow, overview)[0] === step;

      useLookInDoubt(isFirst ? () => void dispatch(lookAgain(navigation)) : undefined);

      const goOn = (choice?: Partial<Workflow>) => {
        if (choice) {
          dispatch(choose(choice));
        }
        dispatch(next(step));
      };

      return (
        overview && (
          <Page goOn={goOn} navigation={navigation} overview={overview} workflow={workflow} />
        )
      );
    };
    return () => StepScreen;
  };

  const step = <Name extends Step>(name: Name, page: Page, headerRight = cancellable) =>
    route(name, screenOf(name, page), input => ({
      ...headerRight(input),
      headerTitle: () => <Header currentStep={name} />,
      // It takes the place of the page that loaded.
      animation: isRootScreenInStack(input.navigation) ? 'none' : 'default',
    }));

  const outcome = <Name extends Step>(name: Name, page: Page) =>
    route(name, screenOf(name, page), { headerShown: false });

  return { cancellable, start, step, outcome };
};
