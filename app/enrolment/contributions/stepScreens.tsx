import { useEffect, type FunctionComponent } from 'react';

import { isRootScreenInStack, type NavigationHandle } from '../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import type { AppAction, AppThunk } from '../../core/store/types';
import { useLookInDoubt } from '../../ui/pages/useLookInDoubt';
import type { EnrolmentSteps } from './nextStep';

/** What every page of an enrolment is given. */
export interface StepProps<Overview, Workflow> {
  readonly navigation: NavigationHandle;
  readonly overview: Overview;
  readonly workflow: Workflow;
  /** To the step that follows from this choice. */
  readonly goOn: (choice?: Partial<Workflow>) => void;
}

interface Enrolment<Overview, Workflow, Step> extends Pick<
  EnrolmentSteps<Overview, Workflow, Step>,
  'selectOverview' | 'selectWorkflow' | 'settledStepOf'
> {
  readonly choose: (choice: Partial<Workflow>) => AppAction;
  readonly next: (current?: Step) => AppThunk;
  readonly loadOverviewAgain: AppThunk<Promise<unknown>>;
}

/** Makes the pages of an enrolment into the screens of its steps, as a route asks for them. */
export const stepScreens =
  <Overview, Workflow, Step extends string>({
    selectOverview,
    selectWorkflow,
    settledStepOf,
    choose,
    next,
    loadOverviewAgain,
  }: Enrolment<Overview, Workflow, Step>) =>
  (step: Step, Page: FunctionComponent<StepProps<Overview, Workflow>>, isOutcome = false) => {
    const StepScreen = ({ navigation }: Pick<StepProps<Overview, Workflow>, 'navigation'>) => {
      const dispatch = useAppDispatch();
      const overview = useAppSelector(selectOverview);
      const workflow = useAppSelector(selectWorkflow);

      // Whoever tries again sees first how they take part by now.
      useLookInDoubt(() => {
        if (isRootScreenInStack(navigation) && !isOutcome) {
          void dispatch(loadOverviewAgain);
        }
      });

      // On later pages they hear of it when they go on.
      useEffect(() => {
        const settledStep = overview && settledStepOf(workflow, overview);
        const isInView = isRootScreenInStack(navigation) && navigation.isFocused();
        if (settledStep && settledStep !== step && isInView && !isOutcome) {
          dispatch(next());
        }
      }, [dispatch, navigation, overview, workflow]);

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
