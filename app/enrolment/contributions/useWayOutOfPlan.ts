import { useEffect } from 'react';

import { strings } from '../../core/i18n/strings';
import type { NavigationHandle } from '../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { emptyRequest } from '../../core/store/loadRequest';
import { useWayOut } from '../../ui/navigation/useWayOut';
import type { Enrolment, Offer } from './createEnrolment';

/** Asks whoever leaves the modal of a plan before what was begun is lost. */
export const useWayOutOfPlan = <Overview extends Offer, Workflow, Step extends string>(
  navigation: NavigationHandle,
  { select, submissionSlice }: Enrolment<Overview, Workflow, Step>,
  isUnderWay: boolean,
  question = {
    message: strings.ptpm_enrolment_change_cancel_confirmation_message,
    yes: strings.ptpm_enrolment_change_cancel_confirmation_positive_action,
  },
): void => {
  const dispatch = useAppDispatch();
  const { startEnrolment, submitContributions } = useAppSelector(state => select(state).rawData);
  const isOver = startEnrolment.error || submitContributions.data;

  // What may have gone through cannot be cancelled any more, until the modal is closed.
  useEffect(() => () => dispatch(emptyRequest(submissionSlice)), [dispatch, submissionSlice]);
  useWayOut(navigation, isUnderWay && !isOver ? 'ASK' : 'OPEN', { title: '', ...question });
};
