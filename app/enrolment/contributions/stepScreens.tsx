import type { FunctionComponent } from 'react';

import type { NavigationHandle } from '../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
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

/** Makes the pages of an enrolment into the screens of its steps, as a route asks for them. */
export const stepScreens =
  <Overview extends Offer, Workflow, Step extends string>({
    select,
    selectOverview,
    stepsOf,
    choose,
    next,
    lookAgain,
  }: Enrolment<Overview, Workflow, Step>) =>
  (step: Step, Page: FunctionComponent<StepProps<Overview, Workflow>>) => {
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
