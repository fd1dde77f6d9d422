/*
 * Shows an enrolment task as a TaskItem with a title, a sentence, a deadline and an action on
 * press. The kind of the task and its enrolment status together choose one of four variants, which
 * differ in their texts and in what the press starts. Three of them dispatch an action of the
 * enrolment flows, and the fourth only opens the transactions tab.
 */
import { endSentence, joinPhrases } from '../../core/i18n/joining';
import { strings } from '../../core/i18n/strings';
import { pushScreen } from '../../core/navigation/navigation';
import { TRANSACTIONS_TAB } from '../../core/session/tabsSlice';
import { useAppDispatch } from '../../core/store/hooks';
import { isPtpmEnrollmentTask, type EnrolmentTask } from '../../enrolment/enrolmentTasks';
import {
  launchUs423MakeChangesModal,
  ptpmEnrolmentTitle,
  startPtpmEnrolment,
  startUs423EnrolmentFlow,
} from '../../enrolment/planActions';
import { TaskItem } from './TaskItem';
import { deadlineText, sentenceAbout } from './taskTexts';

type EnrolmentTaskItemProps = { readonly task: EnrolmentTask };

/**
 * Without a plan name the whole sentence is left out, as it would end in nothing.
 */
const ptpmSentence = (words: string, { planName }: EnrolmentTask): string =>
  planName ? endSentence(joinPhrases(words, planName)) : '';

/**
 * The title comes from the task through ptpmEnrolmentTitle, and the press hands over the whole
 * task, whereas the Us423 variants pass on just two ids.
 */
const PtpmEnrollmentTaskItem = ({ task }: EnrolmentTaskItemProps) => {
  const dispatch = useAppDispatch();

  return (
    <TaskItem
      content={ptpmSentence(strings.task_item_ptpm_enrollment_eligible_description, task)}
      date={deadlineText(
        strings.task_item_ptpm_enrollment_eligible_deadline_message,
        task.expiresOn,
      )}
      onPress={() => dispatch(startPtpmEnrolment(task))}
      testID="ptpmEnrollment"
      title={ptpmEnrolmentTitle(task)}
    />
  );
};

/** The change itself is made on the transactions tab. */
const PtpmChangeEnrollmentTaskItem = ({ task }: EnrolmentTaskItemProps) => (
  <TaskItem
    content={ptpmSentence(strings.task_item_ptpm_enrollment_enrolled_description, task)}
    date={deadlineText(strings.task_item_ptpm_enrollment_enrolled_deadline_message, task.expiresOn)}
    onPress={() => pushScreen(TRANSACTIONS_TAB, {})}
    testID="ptpmChangeEnrollment"
    title={strings.task_item_ptpm_enrollment_enrolled_title}
  />
);

/**
 * Shared by both Us423 variants: the deadline reads the same before and after enrolment.
 */
const us423Deadline = ({ expiresOn }: EnrolmentTask): string =>
  deadlineText(strings.tx_task_item_us423enrolment_eligible_deadline_message, expiresOn);

const Us423EnrollmentTaskItem = ({ task }: EnrolmentTaskItemProps) => {
  const dispatch = useAppDispatch();
  const { savingsPlanId, offeringSubscriptionId } = task;
  // A lookup by level instead of a condition: a task with the level OFFERING gets the second text.
  // A further level needs an entry in this table and in that of Us423ChangeEnrollmentTaskItem, or
  // its description is undefined.
  const description = {
    SAVINGS_PLAN: strings.tx_task_item_us423enrolment_eligible_savings_level_description,
    OFFERING: strings.tx_task_item_us423enrolment_eligible_offering_level_description,
  }[task.planEnrollmentLevel];

  // Both ids are passed on whatever the level is; the choice between them is left to the action.
  return (
    <TaskItem
      content={sentenceAbout(task.planName, description)}
      date={us423Deadline(task)}
      onPress={() => dispatch(startUs423EnrolmentFlow(savingsPlanId, offeringSubscriptionId))}
      testID="us423Enrollment"
      title={strings.tx_task_item_us423enrolment_card_title}
    />
  );
};

/**
 * Mirrors Us423EnrollmentTaskItem for those already enrolled: the same ids and deadline, but other
 * descriptions, and the press opens the dialog for changes instead of the enrolment flow.
 */
const Us423ChangeEnrollmentTaskItem = ({ task }: EnrolmentTaskItemProps) => {
  const dispatch = useAppDispatch();
  const { savingsPlanId, offeringSubscriptionId } = task;
  const description = {
    SAVINGS_PLAN: strings.tx_task_item_us423enrolment_savings_level_enrolled_description,
    OFFERING: strings.tx_task_item_us423enrolment_offering_level_enrolled_description,
  }[task.planEnrollmentLevel];

  // The title is the very string that PtpmChangeEnrollmentTaskItem uses, so a change to that text
  // shows on both cards.
  return (
    <TaskItem
      content={sentenceAbout(task.planName, description)}
      date={us423Deadline(task)}
      onPress={() => dispatch(launchUs423MakeChangesModal(savingsPlanId, offeringSubscriptionId))}
      testID="us423ChangeEnrollment"
      title={strings.task_item_ptpm_enrollment_enrolled_title}
    />
  );
};

/** The invitation to join a purchase plan; who takes part already may change how. */
export const EnrolmentTaskItem = ({ task }: EnrolmentTaskItemProps) => {
  // Only the exact status ENROLLED leads to a card for changes; a task with another status is
  // shown as an invitation.
  const isEnrolled = task.enrollmentStatus === 'ENROLLED';
  // The kind is settled before the status matters. A task that fails this test is treated as
  // Us423, so a third kind would need its own branch above the last return.
  if (isPtpmEnrollmentTask(task)) {
    return isEnrolled ? (
      <PtpmChangeEnrollmentTaskItem task={task} />
    ) : (
      <PtpmEnrollmentTaskItem task={task} />
    );
  }
  return isEnrolled ? (
    <Us423ChangeEnrollmentTaskItem task={task} />
  ) : (
    <Us423EnrollmentTaskItem task={task} />
  );
};
