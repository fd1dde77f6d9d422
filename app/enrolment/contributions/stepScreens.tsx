import type { FunctionComponent } from 'react';

import type { NavigationHandle } from '../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import type { AppAction, AppThunk } from '../../core/store/types';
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
  'selectOverview' | 'selectWorkflow'
> {
  readonly choose: (choice: Partial<Workflow>) => AppAction;
  readonly next: (current?: Step) => AppThunk;
}

/** Makes the pages of an enrolment into the screens of its steps, as a route asks for them. */
export const stepScreens =
  <Overview, Workflow, Step extends string>({
    selectOverview,
    selectWorkflow,
    choose,
    next,
  }: Enrolment<Overview, Workflow, Step>) =>
  (step: Step, Page: FunctionComponent<StepProps<Overview, Workflow>>) => {
    const StepScreen = ({ navigation }: Pick<StepProps<Overview, Workflow>, 'navigation'>) => {
      const dispatch = useAppDispatch();
      const overview = useAppSelector(selectOverview);
      const workflow = useAppSelector(selectWorkflow);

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
