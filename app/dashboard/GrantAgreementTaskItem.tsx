/*
 * Turns a grant acceptance task into a dashboard row with its own title, text and grant date. A
 * press goes through the store and then to navigation.
 */
import { pushScreen } from '../core/navigation/navigation';
import { SCREEN_GRANT_AGREEMENT_MODAL } from '../core/navigation/routeNames';
import { useAppDispatch } from '../core/store/hooks';
import { formatJsonLocalDate } from '../core/values/formatDates';
import { setCurrentGrantId } from '../enrolment/grantAgreementSlice';
import type { GrantAcceptanceTask } from '../messages/notificationsApi';
import { getTaskItemContent, getTaskItemTitle } from './grantAgreementTexts';
import { TaskItem } from './TaskItem';

export const GrantAgreementTaskItem = ({ task }: { readonly task: GrantAcceptanceTask }) => {
  const dispatch = useAppDispatch();
  const openAgreement = () => {
    // The id must be in the store before the modal opens, because the route is pushed with empty
    // parameters and can't tell which grant was pressed.
    dispatch(setCurrentGrantId(task.grantId));
    pushScreen(SCREEN_GRANT_AGREEMENT_MODAL, {});
  };

  // An acceptance method other than ONLINE still gives a row, but one without a press handler.
  return (
    <TaskItem
      content={getTaskItemContent(task)}
      date={formatJsonLocalDate(task.grantDate)}
      onPress={task.acceptanceMethod === 'ONLINE' ? openAgreement : undefined}
      testID="taskItemGrantAgreement"
      title={getTaskItemTitle(task)}
    />
  );
};
