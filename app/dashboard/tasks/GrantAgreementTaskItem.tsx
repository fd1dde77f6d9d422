/*
 * Draws the dashboard row for a grant that waits for acceptance. The acceptance method decides the
 * title, the description and whether a press opens the agreement modal. The two text functions
 * work from the task alone, and the component passes their results to TaskItem.
 */
import { getAppName } from '../../core/brand/brandIdentity';
import { strings } from '../../core/i18n/strings';
import { pushScreen } from '../../core/navigation/navigation';
import { SCREEN_GRANT_AGREEMENT_MODAL } from '../../core/navigation/routeNames';
import { formatJsonLocalDate } from '../../core/values/formatDates';
import { formatString } from '../../core/values/formatString';
import { isStringNullOrEmpty } from '../../core/values/valueTests';
import type { GrantAcceptanceTask } from '../../messages/notificationsApi';
import { TaskItem } from './TaskItem';

export const getTaskItemTitle = ({ acceptanceMethod }: GrantAcceptanceTask): string => {
  switch (acceptanceMethod) {
    case 'ONLINE':
      return strings.task_item_grant_agreement_online_title;
    case 'ELECTRONIC_SIGNATURE':
    case 'ELECTRONIC_SPOUSAL_SIGNATURE':
      return strings.task_item_grant_agreement_electronic_signature_title;
    // PRINTED shares its branch with the default, so a method that is unknown or missing is titled
    // as a printed agreement.
    case 'PRINTED':
    default:
      return strings.task_item_grant_agreement_printed_title;
  }
};

/** What is left to do, and where. */
export const getTaskItemContent = (task: GrantAcceptanceTask): string => {
  switch (task.acceptanceMethod) {
    case 'ONLINE':
      return strings.task_item_grant_agreement_online_description;
    case 'ELECTRONIC_SIGNATURE':
    case 'ELECTRONIC_SPOUSAL_SIGNATURE':
      return formatString(
        strings.task_item_grant_agreement_must_use_web_to_electronically_sign,
        getAppName(),
      );
    case 'PRINTED':
    default:
      // Without a printed date the text is about signing in and printing; with one it names the
      // grant instead. The operator || skips empty strings too: an empty grantName with
      // grantNumber '12' puts '12' in the sentence.
      return isStringNullOrEmpty(task.printedDate)
        ? formatString(strings.task_item_grant_agreement_sign_in_and_print, getAppName())
        : formatString(
            strings.task_item_grant_agreement_has_been_printed_acknowledge_required,
            task.grantName || task.grantNumber || '',
          );
  }
};

export const GrantAgreementTaskItem = ({ task }: { readonly task: GrantAcceptanceTask }) => {
  const { grantId } = task;
  // Reaches the row only for ONLINE. For the other methods TaskItem gets no onPress and draws a
  // row that cannot be pressed.
  const openAgreement = () => pushScreen(SCREEN_GRANT_AGREEMENT_MODAL, { grantId });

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
